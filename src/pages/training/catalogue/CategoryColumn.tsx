/*
 * Lists the kinds of course in a narrow column and marks the chosen one. The caller holds the
 * choice and gets the `id` of a pressed row through `choose`.
 */
import { StyleSheet, View } from 'react-native';
import { courseTypes } from '@/components/tutorial/courseTypes';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { TabTouch } from '@/components/ui/tab/TabTouch';
import { colors } from '@/components/ui/theme';

interface CategoryColumnProps {
  /** The chosen kind of course; missing for all kinds. */
  courseType?: string;
  choose(courseType?: string): void;
}

/**
 * The first row has no `id`, so it is active while `courseType` is missing, and pressing it clears
 * the choice. That is also why the names serve as keys.
 */
const rows: { id?: string; name: string }[] = [{ name: '全部' }, ...courseTypes];

export const CategoryColumn = ({ courseType, choose }: CategoryColumnProps) => (
  <ScrollView showsVerticalScrollIndicator={false} style={styles.column}>
    {rows.map(({ id, name }) => {
      const active = id === courseType;
      return (
        <TabTouch key={name} active={active} style={[styles.row, active && styles.active]} onPress={() => choose(id)}>
          <Txt size={12} color={active ? 'primary' : 'c6'}>
            {name}
          </Txt>
          {active && <View style={styles.mark} />}
        </TabTouch>
      );
    })}
  </ScrollView>
);

/**
 * A scroll view grows by default; `flexGrow: 0` keeps it from doing so.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 0, width: 88, backgroundColor: colors.cf6 },
  row: { height: 50, alignItems: 'center', justifyContent: 'center' },
  active: { backgroundColor: colors.cf },
  mark: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 2, backgroundColor: colors.primary },
});
