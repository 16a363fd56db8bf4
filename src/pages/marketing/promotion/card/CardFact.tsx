import type { LucideIcon } from 'lucide-react-native';
import Clock from 'lucide-react-native/icons/clock-3';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useTimeAgo } from '@/components/ui/time/useTimeAgo';

interface CardFactProps {
  icon: LucideIcon;
  text: string;
  /** Shows the whole text; others in the line are cut first. */
  fixed?: boolean;
}

/** One of several facts in a line, each with an icon. */
export const CardFact = ({ icon: Icon, text, fixed }: CardFactProps) => (
  <View style={[styles.fact, fixed && styles.fixed]}>
    <Icon size={12} color={colors.c9} />
    <Txt size={12} color="c6" numberOfLines={1} style={styles.text}>
      {text}
    </Txt>
  </View>
);

export const CreatedFact = ({ createTime }: { createTime?: string }) => (
  <CardFact fixed icon={Clock} text={useTimeAgo(createTime)} />
);

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1 },
  fixed: { flexShrink: 0 },
  text: { flexShrink: 1 },
});
