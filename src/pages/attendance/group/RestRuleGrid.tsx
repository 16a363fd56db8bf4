/*
 * Draws a rotation as one row per week and marks its rest days, for reading or, with onChange, for
 * editing. A cell is identified by the number of its day within the whole rotation, kept as text
 * in restRule, while rulePeriod is the length in days. The grid holds no state: each change builds
 * a new Rotation and hands it to the caller, who passes it back as value.
 */
import CircleMinus from 'lucide-react-native/icons/circle-minus';
import { StyleSheet, View } from 'react-native';
import { weekdayNames } from '@/api/value/weekdayNames';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import type { Rotation } from './groupDraft';

interface RestRuleGridProps {
  value: Rotation;
  /** Lets the rest days be chosen and the last week be removed. */
  onChange?(value: Rotation): void;
}

/**
 * Also the upper limit of the grid, since a longer period finds no further name and adds no row.
 */
const weekNames = ['一', '二', '三', '四'];

/** The weeks of a rotation with their rest days. */
export function RestRuleGrid({ value, onChange }: RestRuleGridProps) {
  const { rulePeriod, restRule } = value;
  // A period of 14 days gives slice(0, 2), so the rows 一 and 二.
  const weeks = weekNames.slice(0, rulePeriod / 7);
  // A newly chosen day goes to the end, so restRule follows the order of pressing and not that of
  // the days.
  const toggle = (cell: string) =>
    onChange?.({
      rulePeriod,
      restRule: restRule.includes(cell) ? restRule.filter((one) => one !== cell) : [...restRule, cell],
    });
  // Takes off the last seven days along with the rest days in them, which would otherwise stay in
  // the rule without a cell to show them. With 14 days and rest on 5, 6 and 12, it leaves 7 days
  // with rest on 5 and 6.
  const removeWeek = () => {
    const period = rulePeriod - 7;
    onChange?.({ rulePeriod: period, restRule: restRule.filter((cell) => Number(cell) < period) });
  };

  // The empty views at both ends of the heading keep the weekdays above their cells. Only the last
  // row can be removed, and not if it is the first, so one week remains.
  return (
    <View style={styles.grid}>
      <View style={styles.row}>
        <View style={styles.name} />
        {weekdayNames.map((name) => (
          <Txt key={name} size={12} color="c9" style={styles.weekday}>
            {name}
          </Txt>
        ))}
        {onChange && <View style={styles.end} />}
      </View>
      {weeks.map((name, week) => (
        <View key={name} style={styles.row}>
          <Txt size={12} color="c6" style={styles.name}>
            第{name}周
          </Txt>
          {weekdayNames.map((weekday, day) => {
            // Counted from 0 across the weeks: the third day of the second week is 2 + 7 * 1, so
            // '9'.
            const cell = String(day + 7 * week);
            const isRest = restRule.includes(cell);
            return (
              <Touch
                key={weekday}
                disabled={!onChange}
                accessibilityLabel={`第${name}周周${weekday}${isRest ? '休' : ''}`}
                style={[styles.cell, isRest && styles.rest]}
                onPress={() => toggle(cell)}
              >
                {isRest && (
                  <Txt size={12} color="cf">
                    休
                  </Txt>
                )}
              </Touch>
            );
          })}
          {onChange && (
            <View style={styles.end}>
              {week > 0 && week === weeks.length - 1 && (
                <Touch hitSlop={8} accessibilityLabel={`删除第${name}周`} onPress={removeWeek}>
                  <CircleMinus size={18} color={colors.red} />
                </Touch>
              )}
            </View>
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { width: 48 },
  weekday: { flex: 1, textAlign: 'center' },
  cell: {
    flex: 1,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.cf6,
  },
  rest: { backgroundColor: colors.primary },
  end: { width: 22, alignItems: 'center' },
});
