/*
 * Draws a card with picture, name and balance for an account that its caller has already loaded;
 * it fetches nothing itself. `isPerson` switches two things together, the kind of picture and the
 * label that tells coins from yuan, so it must fit the account that the other props describe.
 */
import { StyleSheet, View } from 'react-native';
import { toMoney } from '@/api/value/format';
import { CompanyLogo } from '@/components/record/organization/CompanyLogo';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';

interface AccountBalanceHeaderProps {
  /** The account is an employee's own. */
  isPerson: boolean;
  name?: string;
  logo?: string;
  /**
   * Undefined means not known yet and shows a dash; 0 is a real balance and goes through
   * `toMoney`.
   */
  balance?: number;
}

/** Whose account is changed, and what it holds. */
export const AccountBalanceHeader = ({ isPerson, name, logo, balance }: AccountBalanceHeaderProps) => (
  <Card apart style={styles.card}>
    {isPerson ? <Avatar photo={logo} size={52} /> : <CompanyLogo logo={logo} />}
    <View style={styles.texts}>
      <Txt size={16} bold numberOfLines={2}>
        {name || '—'}
      </Txt>
      <Txt size={12} color="c6">
        {isPerson ? 'Tesmora币' : '余额(元)'}：
        <Txt size={16} bold color="red">
          {balance === undefined ? '—' : toMoney(balance)}
        </Txt>
      </Txt>
    </View>
  </Card>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  texts: { flex: 1, gap: 8 },
});
