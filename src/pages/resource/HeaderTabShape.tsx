import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors, gradient } from '@/components/ui/theme';

interface HeaderTabShapeProps {
  isFirst?: boolean;
  isLast?: boolean;
  /** The next tab, or the one before, is active: the corner on that side is rounded. */
  beforeActive?: boolean;
  afterActive?: boolean;
  children: ReactNode;
}

/** The dark shape of a header tab that isn't active. */
export const HeaderTabShape = ({ isFirst, isLast, beforeActive, afterActive, children }: HeaderTabShapeProps) => (
  <View style={styles.tab}>
    {(beforeActive || afterActive) && <View style={styles.below} />}
    <LinearGradient
      colors={['#66719F', '#3F476E']}
      style={[
        styles.tab,
        isFirst && styles.first,
        isLast && styles.last,
        beforeActive && styles.before,
        afterActive && styles.after,
      ]}
    >
      {children}
    </LinearGradient>
  </View>
);

/** The active tab of the header, drawn in one piece with the list below. */
export const ActiveHeaderTab = ({ label }: { label: string }) => (
  <View style={[styles.tab, styles.active]}>
    <View style={styles.lip} />
    <LinearGradient colors={gradient} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.mark} />
    <Txt size={16} bold allowFontScaling={false}>
      {label}
    </Txt>
  </View>
);

const styles = StyleSheet.create({
  tab: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  below: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 20, backgroundColor: colors.cf },
  first: { borderTopLeftRadius: 10 },
  last: { borderTopRightRadius: 10 },
  before: { borderBottomRightRadius: 20 },
  after: { borderBottomLeftRadius: 20 },
  active: { backgroundColor: colors.cf },
  lip: {
    position: 'absolute',
    top: -6,
    left: 0,
    right: 0,
    height: 6,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
    backgroundColor: colors.cf,
  },
  mark: { position: 'absolute', bottom: 10, width: 32, height: 7, borderRadius: 4, opacity: 0.55 },
});
