/*
 * Shows the steps of a picker as a row of tabs and reports the one that is tapped. It holds no
 * state: the caller decides which step is active and what each label says.
 */
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { TabTouch } from '@/components/ui/tab/TabTouch';
import { colors, spacings } from '@/components/ui/theme';

export interface StepTab<Step> {
  /**
   * Also serves as the React key, so each step may occur only once in a row.
   */
  step: Step;
  /** What is chosen there, or the request to choose. */
  label: string;
  disabled?: boolean;
}

interface StepTabsProps<Step> {
  tabs: readonly StepTab<Step>[];
  active: Step;
  onPress(step: Step): void;
}

/** The steps of a picker in which each choice opens the next: a tap goes back to one. */
export const StepTabs = <Step extends string | number>({ tabs, active, onPress }: StepTabsProps<Step>) => (
  <View style={styles.tabs}>
    {tabs.map(({ step, label, disabled }) => {
      // Underlines the tab even if it is disabled, when only the label turns grey.
      const isActive = step === active;
      const color = isActive ? 'primary' : 'c3';
      return (
        <TabTouch
          key={step}
          active={isActive}
          disabled={disabled}
          onPress={() => onPress(step)}
          style={[styles.tab, isActive && styles.active]}
        >
          <Txt numberOfLines={1} color={disabled ? 'c9' : color}>
            {label}
          </Txt>
        </TabTouch>
      );
    })}
  </View>
);

/**
 * Each tab has a bottom border of 2, transparent unless active, so labels don't shift when the
 * line appears.
 */
const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    gap: 24,
    paddingHorizontal: spacings.page,
    borderBottomWidth: 1,
    borderColor: colors.cf6,
  },
  tab: { flexShrink: 1, height: 40, justifyContent: 'center', borderBottomWidth: 2, borderColor: 'transparent' },
  active: { borderColor: colors.primary },
});
