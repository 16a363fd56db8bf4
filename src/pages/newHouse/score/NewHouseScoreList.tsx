/*
 * Draws a row for each rule in `newHouseScoreRules` whose points pass the filter, finding the
 * points in `scoreInfo` under the rule's `key`. Pressing a row that has points opens a modal,
 * which loads the details of that same key. The rules decide which rows exist and in what order: a
 * field of `scoreInfo` without a rule isn't shown, and a rule without a field counts as 0.
 */
import UserRound from 'lucide-react-native/icons/user-round';
import { StyleSheet, View } from 'react-native';
import type { NewHouseScore } from '@/api/record/newHouse/newHouseScore';
import { Empty } from '@/components/list/Empty';
import { ScoreDetailModal } from '@/components/record/house/score/ScoreDetailModal';
import { fitsScoreFilter, type ScoreFilter } from '@/components/record/house/score/ScoreFilterTabs';
import { Card } from '@/components/ui/Card';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { type NewHouseScoreRule, newHouseScoreRules } from './newHouseScoreRules';

interface NewHouseScoreListProps {
  newHouseNo: string;
  status: ScoreFilter;
  scoreInfo: NewHouseScore;
}

/** The parts of a project's record, each with its points; `status` filters them. */
export function NewHouseScoreList({ newHouseNo, status, scoreInfo }: NewHouseScoreListProps) {
  // The whole rule is what the sheet is opened with, since the modal needs its label, its tips and
  // its key.
  const { about: rule, open, state } = useSheet<NewHouseScoreRule>();
  // The filter judges the same number that the row prints, so the two can't disagree.
  const shown = newHouseScoreRules.filter(({ key }) => fitsScoreFilter(pointsOf(scoreInfo[key]), status));
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {shown.map((one) => (
        <ScoreRow key={one.key} label={one.label} score={scoreInfo[one.key]} onPress={() => open(one)} />
      ))}
      {!shown.length && <Empty tips="暂无数据~" />}
      {rule && (
        <ScoreDetailModal
          colleaguesOnly
          {...state}
          label={rule.label}
          tips={rule.tips}
          fetchName="newHouseScoreDetail"
          params={{ newHouseNo, fieldName: rule.key }}
        />
      )}
    </ScrollView>
  );
}

type Score = NewHouseScore[string];

/**
 * A missing score, a missing `fraction` and a text that is no number all come to 0: "5" gives 5,
 * while undefined gives NaN and then 0.
 */
const pointsOf = (score: Score) => Number(score?.fraction) || 0;

function ScoreRow({ label, score, onPress }: { label: string; score: Score; onPress(): void }) {
  // Zero points change the colours of the row and also take away its press handler, so no details
  // can be opened for it.
  const points = pointsOf(score);
  return (
    <Card apart style={styles.row} onPress={points ? onPress : undefined}>
      <View style={styles.line}>
        <Txt bold color={points ? 'c3' : 'c9'}>
          {label}
        </Txt>
        <Txt size={16} bold color={points ? 'primary' : 'red'}>
          +{points}
        </Txt>
      </View>
      <View style={styles.line}>
        <Txt size={12} color="c9">
          最新更新日期：{score?.endTime || '—'}
        </Txt>
        <View accessibilityLabel="贡献人数" style={styles.people}>
          <UserRound size={12} color={colors.c9} />
          <Txt size={12} color="c9">
            {score?.empCount || 0}
          </Txt>
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  row: { gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  people: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
