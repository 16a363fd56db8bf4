/*
 * Draws a row of equally wide tabs and hands the key of a pressed one to `onChange`. It remembers
 * nothing itself: the highlight moves once the caller passes the new key back as `activeKey`.
 */
import { StyleSheet, View } from 'react-native';
import { Touch } from '../Touch';
import { Txt } from '../Txt';

interface HeaderTabsProps<Key extends string> {
  tabs: readonly { label: string; key: Key }[];
  activeKey: Key;
  /**
   * `NoInfer` keeps the handler from widening `Key`, which is inferred from the other props.
   */
  onChange(key: NoInfer<Key>): void;
}

/** The sides of a screen, in the place of its title. */
export const HeaderTabs = <Key extends string>({ tabs, activeKey, onChange }: HeaderTabsProps<Key>) => (
  <View style={styles.tabs} accessibilityRole="tablist">
    {tabs.map(({ key, label }) => {
      // The active tab is also disabled, so pressing it doesn't report the same key again.
      const isActive = key === activeKey;
      return (
        <Touch
          key={key}
          accessibilityRole="tab"
          aria-selected={isActive}
          disabled={isActive}
          style={styles.tab}
          onPress={() => onChange(key)}
        >
          <Txt size={isActive ? 16 : 14} bold={isActive} color={isActive ? 'primary' : 'c6'}>
            {label}
          </Txt>
        </Touch>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  tabs: { flex: 1, flexDirection: 'row', paddingRight: 16 },
  tab: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
});
