/*
 * Draws a bottom tab bar for a React Navigation tab navigator, with its entries taken from
 * `marketingTabs`. It keeps no state: the navigator's state tells which tab is active, and a tap
 * dispatches a jump, after which the navigator passes in its new state.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { TabActions } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { marketingTabs } from './marketingTabs';

export function MarketingTabBar({ state, navigation }: BottomTabBarProps) {
  // The inset becomes padding inside the bar, so the tabs stay clear of the system's area at the
  // bottom while the background still reaches the edge.
  const { bottom } = useSafeAreaInsets();
  return (
    <ShadowBox startColor="rgba(5, 187, 255, 0.1)" distance={4} style={[styles.bar, { paddingBottom: bottom }]}>
      {marketingTabs.map(({ key, label, icon: Icon }, index) => {
        // Compares positions, not keys, so `marketingTabs` must have the same order as the
        // navigator's routes; otherwise the wrong tab is lit. An index of 1 lights the second
        // entry.
        const isActive = state.index === index;
        // The active tab is disabled, so a tap on it dispatches nothing. `key` must also be the
        // route's name, as `jumpTo` finds the tab by it.
        return (
          <Touch
            key={key}
            accessibilityRole="tab"
            accessibilityState={{ selected: isActive }}
            disabled={isActive}
            style={styles.tab}
            onPress={() => navigation.dispatch(TabActions.jumpTo(key))}
          >
            <Icon size={20} color={isActive ? colors.primary : colors.c9} />
            <Txt size={12} color={isActive ? 'c3' : 'c9'}>
              {label}
            </Txt>
          </Touch>
        );
      })}
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: colors.cf },
  tab: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center', gap: 2 },
});
