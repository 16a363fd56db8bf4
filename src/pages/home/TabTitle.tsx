import { StyleSheet } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { spacings } from '@/components/ui/theme';

/** Heads a tab of the home screen, from which no way leads back. */
export function TabTitle({ title }: { title: string }) {
  return (
    <Txt size={18} bold style={styles.title} accessibilityRole="header">
      {title}
    </Txt>
  );
}

const styles = StyleSheet.create({ title: { paddingHorizontal: spacings.page, lineHeight: 44 } });
