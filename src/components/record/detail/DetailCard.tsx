import type { LucideIcon } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { Button } from '@/components/ui/button/Button';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { type Color, colors, isDeletion, spacings } from '@/components/ui/theme';
import { Tip } from '@/components/ui/tip/Tip';

interface DetailCardProps {
  title: string;
  /** In brackets after the title: a unit or a number. */
  subTitle?: string;
  /** Explains the title. */
  tips?: string;
  /** Right behind the title. */
  beside?: ReactNode;
  /** At the far end of the title's row: a `MoreLink`, an `EditLink` or a button. */
  right?: ReactNode;
  /** Where a tap anywhere on it leads. */
  onPress?(): void;
  children?: ReactNode;
}

/** One section of a record's page. */
export const DetailCard = ({ title, subTitle, tips, beside, right, onPress, children }: DetailCardProps) => (
  <Card style={styles.card} onPress={onPress}>
    <View style={styles.head}>
      <Txt size={16} bold accessibilityRole="header">
        {title}
      </Txt>
      {subTitle && (
        <Txt size={12} color="c9">
          ({subTitle})
        </Txt>
      )}
      {tips && <Tip message={tips} />}
      {beside}
      <View style={styles.right}>{right}</View>
    </View>
    {children}
  </Card>
);

/** The tutorials of one section, in its title's row. */
export const SectionGuide = ({ type }: { type: string }) => (
  <LearnGuideButton type={type} size={14} height={26} paddingL={0} paddingR={0} />
);

interface CardButtonProps {
  icon: LucideIcon;
  label: string;
  color?: Color;
  disabled?: boolean;
  onPress(): void;
}

/** The round button in the corner of a section that can be changed. */
export function CardButton({ icon: Icon, label, disabled, onPress, ...look }: CardButtonProps) {
  const color = look.color ?? (isDeletion(label) ? 'red' : 'primary');
  return (
    <Touch accessibilityLabel={label} disabled={disabled} hitSlop={8} style={styles.button} onPress={onPress}>
      <Icon size={14} color={colors[color]} />
    </Touch>
  );
}

/** In place of a section's rows that could not be loaded. */
export const LoadAgain = ({ onPress }: { onPress(): void }) => (
  <Button label="重新加载" kind="light" size="small" style={styles.again} onPress={onPress} />
);

const styles = StyleSheet.create({
  card: { gap: 10, marginHorizontal: spacings.page, marginTop: spacings.card },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 26 },
  right: { flexGrow: 1, alignItems: 'flex-end' },
  again: { alignSelf: 'center' },
  button: {
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bg3,
  },
});
