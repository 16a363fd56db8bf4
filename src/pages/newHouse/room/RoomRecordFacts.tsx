import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Amount } from '@/api/record/amount';
import type { DealRecord, RoomRecord, SpecialRecord } from '@/api/record/newHouse/roomRecord';
import { knownAmount } from '@/api/value/knownAmount';
import { type CommunityBuildings, roomFacts } from '@/components/record/house/building/roomNames';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { UpdaterLine } from './UpdaterLine';

interface RoomRecordFactsProps {
  record: RoomRecord;
  /** The buildings, from which the home's name and layout are read, once they have loaded. */
  community?: CommunityBuildings;
  /** The facts of the special offer or of the sale. */
  children: ReactNode;
}

const unknown: CommunityBuildings = { buildings: [], layouts: {} };

/** A special offer or a sale: its home, its facts, and who entered it. */
export function RoomRecordFacts({ record, community = unknown, children }: RoomRecordFactsProps) {
  const { title, picture } = roomFacts(record.roomNo, community);
  return (
    <>
      <View style={styles.home}>
        <HouseThumb url={picture} style={styles.picture} />
        <View style={styles.texts}>
          <Txt numberOfLines={2}>{title || '—'}</Txt>
          <View style={styles.told}>{children}</View>
        </View>
      </View>
      <View style={styles.rule} />
      <UpdaterLine record={record} />
    </>
  );
}

/** What a special offer costs now and did before. */
export const SpecialPrices = ({ special }: { special: SpecialRecord }) => (
  <>
    <Price label="特价" price={special.currentPrice} />
    <Txt size={12} color="c9" style={styles.before}>
      原价:{knownAmount(special.originalPrice) ?? '—'}万
    </Txt>
  </>
);

/** What a home was sold for, and when. */
export const DealFacts = ({ deal }: { deal: DealRecord }) => (
  <>
    <Price label="成交价格" price={deal.dealPrice} />
    <Txt size={12} color="c9">
      成交时间：{deal.dealTime?.split(' ')[0] || '—'}
    </Txt>
  </>
);

const Price = ({ label, price }: { label: string; price?: Amount }) => (
  <Txt size={12} color="primary" style={styles.price}>
    {label}：
    <Txt size={18} bold color="primary">
      {knownAmount(price) ?? '—'}
    </Txt>
    万
  </Txt>
);

const styles = StyleSheet.create({
  home: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 46, height: 46 },
  texts: { flex: 1, gap: 4 },
  told: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'space-between', gap: 4 },
  price: { lineHeight: 22 },
  before: { textDecorationLine: 'line-through' },
  rule: { height: 1, backgroundColor: colors.cf6 },
});
