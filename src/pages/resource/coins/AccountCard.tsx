/*
 * Shows the account that a recharge goes to, with a balance that keeps itself up to date. The own
 * and the company variant each load their record, hand its `refresh` to the shared hook, and pass
 * finished texts to one common layout. The layout knows nothing of records or rights, so masking
 * and formatting have to happen before it.
 */
import Wallet from 'lucide-react-native/icons/wallet';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PayAccountBalance } from '@/api/record/resource/payment';
import { toMoney } from '@/api/value/format';
import { CompanyLogo } from '@/components/record/organization/CompanyLogo';
import { type LoadedRecord, useRecord } from '@/components/record/useRecord';
import { Card } from '@/components/ui/Card';
import { useAppActive } from '@/components/ui/screen/useAppActive';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';

/** The account that a recharge fills: the user's own, or the company's. */
export const AccountCard = ({ isOwn }: { isOwn: boolean }) => (isOwn ? <OwnAccount /> : <CompanyAccount />);

/**
 * Only an admin gets the figure; for others the balance is replaced by asterisks, whether or not
 * the record has loaded.
 */
function CompanyAccount() {
  const { userInfo, cId: companyId, isAdmin } = useAppInfo();
  // Without a company id there is no fetchName; the empty string only satisfies the type of the
  // params.
  const record = useRecord({
    fetchName: companyId ? 'companyBalance' : undefined,
    params: { companyId: companyId ?? '' },
  });
  useFreshBalance(record);
  return (
    <Account
      picture={<CompanyLogo logo={userInfo.logo} />}
      name={userInfo.companyName || '未知公司名称'}
      label="余额(元)"
      balance={isAdmin ? told(record.data, 'companyBalance') : '*****'}
    />
  );
}

function OwnAccount() {
  const userInfo = useAppInfo((info) => info.userInfo);
  // No `employeeId` is given here, unlike on the screen that changes the balance of a chosen
  // employee.
  const record = useRecord({ fetchName: 'userBalance' });
  useFreshBalance(record);
  return (
    <Account
      picture={<Avatar photo={userInfo.photo} size={50} />}
      name={userInfo.name || '—'}
      label="Tesmora币"
      balance={told(record.data, 'userBalance')}
    />
  );
}

/** A balance that hasn't loaded shows a dash and not 0. */
const told = (account: PayAccountBalance | undefined, field: 'companyBalance' | 'userBalance') =>
  account ? toMoney(account[field]) : '—';

/** Reloads the balance when the app comes to the front: the user may have paid in WeChat. */
function useFreshBalance({ refresh }: LoadedRecord<PayAccountBalance>) {
  // `Recharge` emits 'mine' once a payment went through, which brings the new balance onto this
  // card while its screen is still open.
  useRefreshListener('mine', refresh);
  useAppActive(refresh);
}

interface AccountProps {
  picture: ReactNode;
  name: string;
  label: string;
  /**
   * Ready to show: an amount from `toMoney`, a dash or asterisks. It is not a number to calculate
   * with.
   */
  balance: string;
}

const Account = ({ picture, name, label, balance }: AccountProps) => (
  <Card apart style={styles.card}>
    {picture}
    <View style={styles.texts}>
      <Txt size={16} bold numberOfLines={2}>
        {name}
      </Txt>
      <View style={styles.balance}>
        <Wallet size={14} color={colors.primary} />
        <Txt size={12} color="c6">
          {label}：
        </Txt>
        <Txt bold color="primary">
          {balance}
        </Txt>
      </View>
    </View>
  </Card>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  texts: { flex: 1, gap: 8 },
  balance: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
