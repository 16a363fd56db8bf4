/*
 * Draws a row of titles and reports the tab that is pressed. It holds no state: the parent passes
 * `activeKey` and has to change it in `onChange`, or the same title stays marked.
 */
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';

interface ChoiceTabsProps<Tab extends { label: string; key: string }> {
  tabs: readonly Tab[];
  activeKey: string;
  /**
   * `NoInfer` makes the type follow from `tabs` alone, so a handler can't widen it.
   */
  onChange(tab: NoInfer<Tab>): void;
}

/** Titles of a section's lists: the one that is shown stands out. */
export const ChoiceTabs = <Tab extends { label: string; key: string }>(props: ChoiceTabsProps<Tab>) => (
  <View style={styles.tabs}>
    {props.tabs.map((tab) => {
      // The active tab is larger, bold and disabled, so pressing it again doesn't call `onChange`.
      const active = tab.key === props.activeKey;
      return (
        <Touch
          key={tab.key}
          accessibilityRole="tab"
          aria-selected={active}
          disabled={active}
          style={styles.tab}
          onPress={() => props.onChange(tab)}
        >
          <Txt size={active ? 18 : 16} bold={active} color={active ? 'primary' : 'c9'}>
            {tab.label}
          </Txt>
        </Touch>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: 16 },
  tab: { height: 40, justifyContent: 'center' },
});
