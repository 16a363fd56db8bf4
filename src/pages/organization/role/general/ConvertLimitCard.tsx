/*
 * Sums up the rule on turning leads into customers and opens the dialog that edits it. The rule
 * stores the kinds that are closed, so the open ones shown here are worked out by taking those
 * away from leadKinds.
 */
import { useState } from 'react';
import { InfoList } from '@/components/list/InfoList';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { EditLink } from '@/components/ui/button/EditLink';
import { Txt } from '@/components/ui/Txt';
import { ConvertLimitDialog } from './ConvertLimitDialog';
import { allClosed, leadKinds } from './checkedRules';
import type { RuleProps } from './RuleProps';

/** Which leads members may turn into customers, and how many. */
export function ConvertLimitCard({ roleId, rules, locked }: RuleProps) {
  const [editing, setEditing] = useState(false);
  // Without a stored rule no kind is closed and the count is missing, which reads as 不限制. A value
  // of 5 reads as 5次.
  const { closeItem = [], value } = rules.changeToMyCustomerLimit ?? {};
  // Keeps the order of leadKinds, whatever the order in closeItem.
  const open = Object.entries(leadKinds).filter(([kind]) => !closeItem.includes(kind));
  return (
    <DetailCard title="转客户限制" right={!locked && <EditLink onPress={() => setEditing(true)} />}>
      {allClosed(closeItem) ? (
        <Txt color="c9">未开启转客户权限</Txt>
      ) : (
        <InfoList
          paddingTop={0}
          paddingH={0}
          infos={[
            { key: 'kinds', label: '可转客户类型', value: open.map(([, name]) => name).join('/') },
            { key: 'count', label: '每天可转次数', value: value ? `${value}次` : '不限制' },
          ]}
        />
      )}
      <ConvertLimitDialog roleId={roleId} rules={rules} visible={editing} onClose={setEditing} />
    </DetailCard>
  );
}
