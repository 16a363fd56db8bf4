/*
 * Puts the click count, the two states of the listing and a pill with two links into one wrapping
 * row. The states come straight from the listing's translated names. The click count gets no
 * listing, and both links call the same notYet handler.
 */
import Footprints from 'lucide-react-native/icons/footprints';
import Store from 'lucide-react-native/icons/store';
import { StyleSheet, View } from 'react-native';
import { ClickCount } from '@/components/record/detail/ClickCount';
import { notYet } from '@/components/ui/notYet';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import type { ToldListing } from '../toldListing';

/** The listing's state and kind of trade. Clicks are a placeholder, and the links lead nowhere yet. */
export const ClickStatsRow = ({ listing: { houseStatusIdName, transactionTypeName } }: { listing: ToldListing }) => (
  <View style={styles.row}>
    <ClickCount />
    <State color="#2C923A" text={houseStatusIdName} />
    <State color={colors.primary} text={transactionTypeName} />
    <View style={styles.pill}>
      {[
        { text: '已上架', Icon: Store },
        { text: '带看', Icon: Footprints },
      ].map(({ text, Icon }) => (
        <Touch key={text} accessibilityRole="link" hitSlop={8} style={styles.part} onPress={notYet}>
          <Icon size={12} color={colors.primary} />
          <Txt size={12} color="primary" style={styles.link}>
            {text}
          </Txt>
        </Touch>
      ))}
    </View>
  </View>
);

/**
 * The colour applies only while there is a text to show.
 */
interface StateProps {
  color: string;
  text?: string;
}

/**
 * Draws a dot and a one-line text in the same colour.
 */
function State({ text, ...look }: StateProps) {
  // A missing or empty text turns both the dot and the dash that replaces the text grey, so an
  // unknown state doesn't look like a real one.
  const color = text ? look.color : colors.c9;
  return (
    <View style={[styles.part, styles.shrink]}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Txt size={12} numberOfLines={1} style={[styles.shrink, { color }]}>
        {text || '—'}
      </Txt>
    </View>
  );
}

/**
 * shrink sits on the box as well as on the text: both have to give way before a long state is cut
 * to its one line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  part: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrink: { flexShrink: 1 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  pill: {
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 12,
    backgroundColor: colors.bg3,
  },
  link: { textDecorationLine: 'underline' },
});
