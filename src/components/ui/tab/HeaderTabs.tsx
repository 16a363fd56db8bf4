/*
 * Draws tabs that fill the free width of a header and reports taps by key. The parent owns the
 * choice: `activeKey` alone decides which label is larger, bold and coloured, and `TabTouch` keeps
 * that one from being pressed.
 */
import { StyleSheet, View } from 'react-native';
import { Txt } from '../Txt';
import { colors } from '../theme';
import { TabTouch } from './TabTouch';

interface HeaderTabsProps<Key extends string> {
  tabs: readonly { label: string; key: Key }[];
  /**
   * Without it, or with a key that is not in `tabs`, no tab is drawn as open and each can be
   * pressed.
   */
  activeKey?: Key;
  /** Draws a small mark under the open one. */
  marked?: boolean;
  onChange(key: NoInfer<Key>): void;
}

/** In a header, in place of a title. */
export const HeaderTabs = <Key extends string>({ tabs, activeKey, marked, onChange }: HeaderTabsProps<Key>) => (
  <View accessibilityRole="tablist" style={styles.tabs}>
    {tabs.map(({ label, key }) => {
      const active = key === activeKey;
      return (
        <TabTouch key={key} active={active} style={styles.tab} onPress={() => onChange(key)}>
          <Txt size={active ? 16 : 14} color={active ? 'primary' : 'c6'} bold={active}>
            {label}
          </Txt>
          {marked && active && <View style={styles.mark} />}
        </TabTouch>
      );
    })}
  </View>
);

/**
 * `flexGrow` without a zero basis shares out only the spare width, so a longer label gets a wider
 * tab. The mark is positioned absolutely and doesn't push the label up.
 */
const styles = StyleSheet.create({
  tabs: { flex: 1, flexDirection: 'row', paddingRight: 16 },
  tab: { flexGrow: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  mark: { position: 'absolute', bottom: 4, width: 16, height: 3, borderRadius: 2, backgroundColor: colors.primary },
});
