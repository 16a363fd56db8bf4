import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { TabActions } from '@react-navigation/native';
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet } from 'react-native';
import { FootBar } from '../screen/FootBar';
import { useKeyboardHeight } from '../screen/useKeyboardHeight';
import { Txt } from '../Txt';
import { colors } from '../theme';
import { TabTouch } from './TabTouch';

interface TabBarProps extends BottomTabBarProps {
  /** In the order of the navigator's screens, which their keys name. */
  tabs: readonly { key: string; label: string; icon: LucideIcon }[];
}

/** The bar below the tabs of an area. */
export function BottomTabBar({ state, navigation, tabs }: TabBarProps) {
  const keyboard = useKeyboardHeight();
  // It lies behind the keyboard then, for which the tab above it keeps room already.
  if (keyboard) return null;
  return (
    <FootBar style={styles.bar}>
      {tabs.map(({ key, label, icon: Icon }, index) => {
        const isActive = state.index === index;
        return (
          <TabTouch
            key={key}
            active={isActive}
            style={styles.tab}
            onPress={() => navigation.dispatch(TabActions.jumpTo(key))}
          >
            <Icon size={20} color={isActive ? colors.primary : colors.c9} />
            <Txt size={12} color={isActive ? 'c3' : 'c9'}>
              {label}
            </Txt>
          </TabTouch>
        );
      })}
    </FootBar>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center', gap: 2 },
});
