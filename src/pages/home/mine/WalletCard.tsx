/*
 * Shows balances from the info record in one of two layouts. A solo user gets two figures and a
 * recharge link; others also get the company balance and a scrolling row of tiles. Company figures
 * are masked unless the user is an administrator. Taps pass an open step to gotoPage, or undefined
 * for tiles without one.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { MyInfo } from '@/api/record/home/myInfo';
import { toMoney } from '@/api/value/format';
import { MoreLink } from '@/components/ui/button/MoreLink';
import { Card } from '@/components/ui/Card';
import { FitTxt } from '@/components/ui/FitTxt';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { useAppInfo } from '@/store/useAppInfo';
import type { GotoPage, OpenPage } from './entry';

interface WalletCardProps {
  info?: MyInfo;
  gotoPage: GotoPage;
}

interface Tile {
  title: string;
  value?: string;
  /**
   * The two colours of the tile's gradient, in order.
   */
  tint: readonly [string, string];
  open?: OpenPage;
}

const recharge: OpenPage = ({ push }) => push('Recharge');

/** The coins that the user can spend, and what they have bought. Only administrators see those of the company. */
export function WalletCard({ info, gotoPage }: WalletCardProps) {
  const isSolo = useAppInfo((info) => info.isSolo);
  const isAdmin = useAppInfo((info) => info.isAdmin);
  // The fallback for the count depends on loading: '—' while info is missing, 0 when info is there
  // without a count.
  const { payAccountBalanceDTO: balance, totalRemainingNum = info ? 0 : '—' } = info ?? {};
  // Tells "not loaded" from "no amount": without info it gives a dash, and with info even an
  // undefined amount goes to toMoney.
  const told = (amount?: number) => (info ? toMoney(amount) : '—');
  const own = <Figure label="个人Tesmora币" value={told(balance?.userBalance)} />;
  const gift = <Figure label="推荐返现" value={told(balance?.userGiftAmount)} />;
  // The hooks stand above this return, so they run in the same order whichever layout is chosen.
  if (isSolo)
    return (
      <Card style={styles.card}>
        <View style={styles.title}>
          <Txt size={16}>余额</Txt>
          <MoreLink label="充值Tesmora币" onPress={() => gotoPage(recharge)} />
        </View>
        <View style={styles.figures}>
          {own}
          {gift}
        </View>
      </Card>
    );

  // An administrator with 12 left reads '12条', one without info yet '—条', and others '****条'. A
  // tile without value shows its title alone. Titles serve as keys and must differ.
  const tiles: Tile[] = [
    { title: '充值余额', tint: ['#E2F0FF', '#C4E1FF'], open: recharge },
    {
      title: '购买资源包',
      value: `${isAdmin ? totalRemainingNum : '****'}条`,
      tint: ['#FFF1E0', '#FFDFBD'],
      open: ({ push }) => push('BuyResource'),
    },
    { title: '购买客户包', value: '0条', tint: ['#E6F8EC', '#C9EFD6'] },
    { title: '小号购买', value: '0个', tint: ['#EEEBFF', '#D9D3FF'] },
    { title: '购买话费包', value: '0分钟', tint: ['#E1F7F8', '#BFECEF'] },
    { title: '积分兑换', tint: ['#FFE9EE', '#FFD0DA'] },
  ];
  return (
    <Card style={styles.card}>
      <View style={styles.figures}>
        {own}
        <Figure label="公司Tesmora币" value={isAdmin ? told(balance?.companyBalance) : '*****'} />
        {gift}
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
        {tiles.map(({ title, value, tint, open }) => (
          <Touch key={title} onPress={() => gotoPage(open)}>
            <LinearGradient colors={tint} end={{ x: 1, y: 1 }} style={styles.tile}>
              <Txt size={12}>{title}</Txt>
              {value && (
                <Txt size={12} color="c6" numberOfLines={1}>
                  {value}
                </Txt>
              )}
            </LinearGradient>
          </Touch>
        ))}
      </ScrollView>
    </Card>
  );
}

const Figure = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.figure}>
    <FitTxt size={16} bold>
      {value}
    </FitTxt>
    <FitTxt size={12} color="c6">
      {label}
    </FitTxt>
  </View>
);

/**
 * The card has no horizontal padding, so the tiles can scroll to its edges; the rows inside bring
 * their own.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 0, paddingVertical: 14, marginBottom: 10 },
  title: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 10, paddingBottom: 14 },
  figures: { flexDirection: 'row' },
  figure: { flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 6 },
  tiles: { gap: 8, paddingHorizontal: 10, paddingTop: 14 },
  tile: { minWidth: 88, height: 70, justifyContent: 'center', gap: 6, paddingHorizontal: 10, borderRadius: 8 },
});
