/*
 * Shows a company's balance and the ways to add to it. The balance is a record of its own, read by
 * `companyId` and read again on either of two refresh signals, so it can change without the
 * company's record being loaded anew. A switch beside the heading turns the single recharge button
 * into a row of three actions. Both forms share one recharge handler, which picks the page by who
 * is looking.
 */
import { useNavigation } from '@react-navigation/native';
import type { LucideIcon } from 'lucide-react-native';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import Package from 'lucide-react-native/icons/package';
import Phone from 'lucide-react-native/icons/phone';
import Rows2 from 'lucide-react-native/icons/rows-2';
import Wallet from 'lucide-react-native/icons/wallet';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CompanyDetail } from '@/api/record/organization/companyDetail';
import { toMoney } from '@/api/value/format';
import { useRecord } from '@/components/record/useRecord';
import { Button } from '@/components/ui/button/Button';
import { FitTxt } from '@/components/ui/FitTxt';
import { notYet } from '@/components/ui/notYet';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';

interface CompanyAccountProps {
  company: CompanyDetail;
  isPlatform: boolean;
  /** Drawn between the balance and the buttons. */
  children: ReactNode;
}

/** What the company has to spend; the platform's staff change it by hand, others pay. */
export function CompanyAccount({ company, isPlatform, children }: CompanyAccountProps) {
  const { companyId, name, logo } = company;
  const navigation = useNavigation<Navigation>();
  // Until there's data the amount is a dash. The test is on the record, not on the number, so a
  // balance of 0 is still shown as money.
  const { data, refresh } = useRecord({ fetchName: 'companyBalance', params: { companyId } });
  useRefreshListener('balance', refresh);
  useRefreshListener('mine', refresh);
  // Closed at first, and forgotten when the card is unmounted.
  const [open, setOpen] = useState(false);

  // The staff's page is told which company to change, with the name and logo to show; `Recharge`
  // is opened without parameters.
  const recharge = () =>
    isPlatform ? navigation.push('ChangeBalance', { companyId, name, logo }) : navigation.push('Recharge');

  // The icon shows the layout that a tap leads to, not the present one: rows while the actions are
  // open, a grid while they are closed.
  const Layout = open ? Rows2 : LayoutGrid;
  return (
    <>
      <View style={styles.balance}>
        <View style={styles.line}>
          <Txt size={12} color="c6">
            余额（元）
          </Txt>
          <Touch
            accessibilityLabel={open ? '收起更多操作' : '更多操作'}
            aria-expanded={open}
            hitSlop={12}
            onPress={() => setOpen(!open)}
          >
            <Layout size={16} color={colors.primary} />
          </Touch>
        </View>
        <View style={styles.line}>
          <FitTxt size={24} bold style={styles.amount}>
            {data ? toMoney(data.companyBalance) : '—'}
          </FitTxt>
          <Button
            label="消费明细"
            kind="outline"
            size="xsmall"
            onPress={() => navigation.push('Bill', { companyId, name })}
          />
        </View>
        <Txt size={10} color="c9">
          已交保证金：1000元
        </Txt>
      </View>
      {children}
      {open ? (
        <View style={styles.actions}>
          <Action icon={Wallet} label="充值余额" onPress={recharge} />
          <Action icon={Package} label="购买资源包" onPress={notYet} />
          <Action icon={Phone} label="购买小号" onPress={notYet} />
        </View>
      ) : (
        <Button square label="充值余额" onPress={recharge} />
      )}
    </>
  );
}

/**
 * One of the open actions; `flex` gives the three of them equal widths.
 */
const Action = ({ icon: Icon, label, onPress }: { icon: LucideIcon; label: string; onPress(): void }) => (
  <Touch style={styles.action} onPress={onPress}>
    <Icon size={20} color={colors.primary} />
    <Txt size={12}>{label}</Txt>
  </Touch>
);

const styles = StyleSheet.create({
  balance: { gap: 8, padding: 12, borderRadius: radii.card, backgroundColor: colors.bg3 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  amount: { flex: 1 },
  actions: { flexDirection: 'row' },
  action: { flex: 1, alignItems: 'center', gap: 6, paddingVertical: 4 },
});
