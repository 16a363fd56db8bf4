/*
 * Draws a number with its city, an optional line on its kind, and an unbind button; the caller
 * decides what unbinding does. Missing text is shown as —. The codes in extra are turned into
 * numbers before they are compared, so '1' and 1 count as the same, and an absent code becomes NaN
 * and falls to the second label of its pair.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import { ownNumberShown } from '@/api/record/app/signIn';
import { type VirtualNumber, virtualOperator } from '@/api/record/call/virtualNumber';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/**
 * Without extra the line on the kind is left out, as for AI numbers.
 */
interface SeatNumberCardProps {
  /** The city of the number. */
  tag?: string;
  number?: string;
  /** What kind of virtual number it is. */
  extra?: Pick<VirtualNumber, 'belongType' | 'displayType'>;
  /**
   * Takes no argument, so the caller has to close over the number it concerns.
   */
  handleUnBind(): void;
}

/** One of the numbers of a seat. */
export const SeatNumberCard = ({ tag, number, extra, handleUnBind }: SeatNumberCardProps) => (
  <View style={styles.card}>
    <View style={styles.tag}>
      <MapPin size={10} color={colors.c9} />
      <Txt size={10} color="c9" numberOfLines={1}>
        {tag || '—'}
      </Txt>
    </View>
    <Txt numberOfLines={1} style={styles.number}>
      {number || '—'}
    </Txt>
    {extra && (
      <Txt size={10} color="c6" style={styles.extra}>
        {Number(extra.belongType) === virtualOperator ? '虚商' : '运营商'} |{' '}
        {Number(extra.displayType) === ownNumberShown ? '显经纪人' : '显小号'}
      </Txt>
    )}
    <Touch style={styles.release} onPress={handleUnBind}>
      <Txt size={12} color="c6">
        解绑
      </Txt>
    </Touch>
  </View>
);

/**
 * The tag sits in the top left corner of the card, where overflow hidden clips its square corner
 * to the card's rounded border.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: colors.ce, borderRadius: 8, overflow: 'hidden' },
  tag: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    height: 18,
    paddingHorizontal: 6,
    borderBottomRightRadius: 8,
    backgroundColor: colors.cf6,
  },
  number: { lineHeight: 30, textAlign: 'center' },
  extra: { lineHeight: 20, marginBottom: 6, textAlign: 'center', backgroundColor: colors.cf9 },
  release: { height: 34, alignItems: 'center', justifyContent: 'center', borderTopWidth: 1, borderColor: colors.ce },
});
