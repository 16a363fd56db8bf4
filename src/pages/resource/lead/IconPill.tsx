import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface IconPillProps {
  icon: LucideIcon;
  /** Tells screen readers what the number means. */
  label: string;
  text?: string;
}

/** A figure of a lead behind its icon, on a tinted background. */
export const IconPill = ({ icon: Icon, label, text }: IconPillProps) => (
  <View accessibilityLabel={label} style={styles.pill}>
    <Icon size={12} color={colors.primary} />
    {Boolean(text) && (
      <Txt size={10} color="primary">
        {text}
      </Txt>
    )}
  </View>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    height: 18,
    paddingHorizontal: 6,
    borderRadius: 9,
    backgroundColor: colors.bg3,
  },
});
