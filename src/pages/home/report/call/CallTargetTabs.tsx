/*
 * Draws three tabs that limit the calls to customers, to owners, or not at all. It keeps no state:
 * the parent passes `target` in and gets the new one back through `onChange`.
 */
import { StyleSheet, View } from 'react-native';
import { type CalledParty, calledParties } from '@/api/record/home/report';
import { Txt } from '@/components/ui/Txt';
import { TabTouch } from '@/components/ui/tab/TabTouch';
import { colors } from '@/components/ui/theme';

/**
 * No limit is `undefined` and not a value of its own, so the labels have to serve as React keys.
 */
const targets = [
  { label: '不限', key: undefined },
  { label: '客户', key: calledParties.customers },
  { label: '业主', key: calledParties.owners },
];

interface CallTargetTabsProps {
  target?: CalledParty;
  onChange(target?: CalledParty): void;
}

export const CallTargetTabs = ({ target, onChange }: CallTargetTabsProps) => (
  <View style={styles.row} accessibilityRole="tablist">
    {targets.map(({ label, key }) => {
      // Strict equality also holds for two undefined values, which makes the first tab active when
      // no target is given.
      const isActive = key === target;
      return (
        <TabTouch
          key={label}
          active={isActive}
          style={[styles.tab, isActive && styles.active]}
          onPress={() => onChange(key)}
        >
          <Txt color={isActive ? 'cf' : 'c6'}>{label}</Txt>
        </TabTouch>
      );
    })}
  </View>
);

/**
 * `active` stands after `tab` in the style array, so its background replaces the grey one.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  tab: {
    flex: 1,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.cf6,
  },
  active: { backgroundColor: colors.primary },
});
