/*
 * Draws a bar with the tabs of the training area. It holds no choice of its own: the caller says
 * which tab is active and learns through `show` which other one was pressed.
 */
import type { LucideIcon } from 'lucide-react-native';
import BookOpen from 'lucide-react-native/icons/book-open';
import ChartColumn from 'lucide-react-native/icons/chart-column';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import type { TrainingTab } from './routes';

/**
 * The type of `key` lets it be passed to `show` without a cast.
 */
const tabs: { key: TrainingTab; label: string; icon: LucideIcon }[] = [
  { key: 'Home', label: 'Tesmora学堂', icon: GraduationCap },
  { key: 'Course', label: '课程', icon: BookOpen },
  { key: 'Statistics', label: '统计', icon: ChartColumn },
];

/**
 * If `active` is missing or matches no key, no tab is highlighted and each can be pressed.
 */
export function TrainingTabBar({ active, show }: { active?: string; show(tab: TrainingTab): void }) {
  // Added as padding, so that the bar's background reaches the screen's edge while the tabs stay
  // above the system's own area.
  const { bottom } = useSafeAreaInsets();
  return (
    <ShadowBox startColor="rgba(5, 187, 255, 0.1)" distance={4} style={[styles.bar, { paddingBottom: bottom }]}>
      {tabs.map(({ key, label, icon: Icon }) => {
        // The selected tab is also disabled, so pressing it again doesn't call `show`.
        const selected = key === active;
        return (
          <Touch
            key={key}
            accessibilityRole="tab"
            aria-selected={selected}
            disabled={selected}
            style={styles.tab}
            onPress={() => show(key)}
          >
            <Icon size={20} color={selected ? colors.primary : colors.c9} />
            <Txt size={10} color={selected ? 'c3' : 'c9'}>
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
  tab: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center', gap: 4 },
});
