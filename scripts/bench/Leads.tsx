import { useRef } from 'react';
import { TransferDialog, type TransferHandle } from '@/components/record/transfer/TransferDialog';
import { Button } from '@/components/ui/Button';
import { Page } from '@/components/ui/screen/Page';

const leads = [
  { name: '陆先生', keyType: '4-0', poolNo: 'PL1700000000000000002' },
  { name: '精密机械科技', keyType: '10-0', poolNo: 'PL1700000000000000004' },
];

/** Two leads to take over: one that any agent can pay for, and one that nobody can. */
export default function Leads() {
  const dialog = useRef<TransferHandle>(null);
  return (
    <Page>
      {leads.map(({ name, ...lead }) => (
        <Button key={name} label={name} onPress={() => dialog.current?.transfer(lead, undefined, name)} />
      ))}
      <TransferDialog ref={dialog} />
    </Page>
  );
}
