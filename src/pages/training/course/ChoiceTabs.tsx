/*
 * Draws a row of labels of which one is active, and hands the tapped tab object back to the
 * parent, which keeps the choice.
 */
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { TabTouch } from '@/components/ui/tab/TabTouch';

interface ChoiceTabsProps<Tab extends { label: string }> {
  tabs: readonly Tab[];
  /**
   * NoInfer lets `tabs` alone decide the type, so a value of another type is an error here and
   * doesn't widen Tab.
   */
  active: NoInfer<Tab>;
  onChange(tab: NoInfer<Tab>): void;
}

/** Titles of a section's lists: the one that is shown stands out. */
export const ChoiceTabs = <Tab extends { label: string }>(props: ChoiceTabsProps<Tab>) => (
  <View style={styles.tabs}>
    {props.tabs.map((tab) => {
      // Compared by identity: an equal copy of a tab would leave every label grey.
      const active = tab === props.active;
      return (
        <TabTouch key={tab.label} active={active} style={styles.tab} onPress={() => props.onChange(tab)}>
          <Txt size={active ? 18 : 16} bold={active} color={active ? 'primary' : 'c9'}>
            {tab.label}
          </Txt>
        </TabTouch>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: 16 },
  tab: { height: 40, justifyContent: 'center' },
});
