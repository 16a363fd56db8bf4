/*
 * Turns a community's score record into one card per category, each a two-column grid of scored
 * items. Rules from communityScoreRules are paired with points and people through scoreOf, then
 * filtered by the chosen status. Pressing a cell hands its item to the useSheet state, and that
 * item decides what the one shared detail modal at the end of the list shows and fetches.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import UserRound from 'lucide-react-native/icons/user-round';
import { StyleSheet, View } from 'react-native';
import type { CommunityNo } from '@/api/record/community/communityDetail';
import type { CommunityScore } from '@/api/record/community/communityScore';
import { ScoreDetailModal } from '@/components/record/house/score/ScoreDetailModal';
import { fitsScoreFilter, type ScoreFilter } from '@/components/record/house/score/ScoreFilterTabs';
import { Card } from '@/components/ui/Card';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { communityScoreRules, type ItemScore, type ScoreItem, scoreOf, sumOf } from './communityScoreRules';

interface ScoreItemListProps extends CommunityNo {
  status: ScoreFilter;
  scoreInfo: CommunityScore;
}

/** By category: what has earned the community points, and what still could. */
export function ScoreItemList({ residentialQuarterNo, status, scoreInfo }: ScoreItemListProps) {
  // One modal serves all cells, and it is mounted only once an item has been opened. An item with
  // a fieldName is fetched by that name, with its own key as childNo; an item without one sends
  // its key as the fieldName and no childNo.
  const { about: item, open, state } = useSheet<ScoreItem>();
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {communityScoreRules.map(({ key, title, children }) => {
        // The score is worked out for all items of the category before filtering, because the
        // total in the card's head sums this full list. Switching the filter therefore changes the
        // cells but not the total.
        const scored = children.map((one) => ({ item: one, score: scoreOf(one, scoreInfo) }));
        const shown = scored.filter(({ score }) => fitsScoreFilter(score.points, status));
        // A category with nothing left after the filter gets no card at all, rather than a head
        // above an empty grid.
        if (!shown.length) return null;
        // Cells are half as wide as the card, so two make a row, and i % 4 > 1 tints every second
        // row: indexes 2 and 3, then 6 and 7. An odd count leaves a gap at the end, filled by a
        // blank cell that must match its row. With 7 items the last has index 6 and is tinted, and
        // 7 % 4 is 3, so the filler is tinted too; with 5 neither is.
        return (
          <Card key={key} apart style={styles.card}>
            <View style={styles.head}>
              <Txt bold style={styles.title}>
                {title}
              </Txt>
              <Txt size={12} color="c6">
                现有分:{sumOf(scored.map(({ score }) => score.points))}
              </Txt>
            </View>
            <View style={styles.grid}>
              {shown.map((one, i) => (
                <Cell key={one.item.key} {...one} isTinted={i % 4 > 1} onPress={() => open(one.item)} />
              ))}
              {shown.length % 2 === 1 && <View style={[styles.cell, shown.length % 4 === 3 && styles.tinted]} />}
            </View>
          </Card>
        );
      })}
      {item && (
        <ScoreDetailModal
          {...state}
          label={item.label}
          tips={item.tips}
          added={item.fieldName && `一张${item.label}`}
          fetchName="communityPointDetail"
          params={{
            residentialQuarterNo,
            fieldName: item.fieldName ?? item.key,
            ...(item.fieldName && { childNo: item.key }),
          }}
        />
      )}
    </ScrollView>
  );
}

interface CellProps {
  item: ScoreItem;
  score: ItemScore;
  isTinted: boolean;
  onPress(): void;
}

function Cell({ item, score: { points, people }, isTinted, onPress }: CellProps) {
  // Falsy points also disable the press below, so the modal opens just for items that have earned
  // something.
  const color = points ? 'primary' : 'red';
  const Icon = points ? CircleCheck : CircleAlert;
  return (
    <Touch disabled={!points} style={[styles.cell, isTinted && styles.tinted]} onPress={onPress}>
      <Txt size={12} color="c6" numberOfLines={1}>
        {item.label}
      </Txt>
      <View style={styles.figures}>
        <Icon size={14} color={colors[color]} />
        <Txt color={color} style={styles.points}>
          +{points}
        </Txt>
        <UserRound size={12} color={colors.c9} />
        <Txt size={12} color="c9">
          {people}
        </Txt>
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  card: { padding: 0, overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 10 },
  title: { flex: 1, lineHeight: 20 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%', gap: 6, padding: 10 },
  tinted: { backgroundColor: colors.cf9 },
  figures: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  points: { flex: 1 },
});
