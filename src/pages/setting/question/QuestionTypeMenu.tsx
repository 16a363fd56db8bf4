/*
 * Shows the places for questions as a column of tabs. It keeps no state: the parent passes the
 * chosen key, and a tap hands the key of the tapped place back to it.
 */
import { StyleSheet } from 'react-native';
import { questionPlaces } from '@/api/record/setting/question';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { TabTouch } from '@/components/ui/tab/TabTouch';
import { colors } from '@/components/ui/theme';

interface QuestionTypeMenuProps {
  chosen: number;
  onChange(place: number): void;
}

export const QuestionTypeMenu = ({ chosen, onChange }: QuestionTypeMenuProps) => (
  <ScrollView style={styles.menu} accessibilityRole="tablist">
    {questionPlaces.map(({ key, label }) => {
      // One comparison drives the tab's state, its background and the weight and colour of its
      // label, so they can't disagree.
      const active = key === chosen;
      return (
        <TabTouch
          key={key}
          active={active}
          style={[styles.place, active && styles.active]}
          onPress={() => onChange(key)}
        >
          <Txt size={12} bold={active} color={active ? 'c3' : 'c6'} style={styles.label}>
            {label}
          </Txt>
        </TabTouch>
      );
    })}
  </ScrollView>
);

/**
 * The menu neither grows nor shrinks, so it keeps its width of 110 and the questions get the rest
 * of the row.
 */
const styles = StyleSheet.create({
  menu: { flexGrow: 0, flexShrink: 0, width: 110, backgroundColor: colors.cf },
  place: { minHeight: 46, justifyContent: 'center', paddingHorizontal: 10 },
  active: { backgroundColor: colors.bg },
  label: { lineHeight: 18 },
});
