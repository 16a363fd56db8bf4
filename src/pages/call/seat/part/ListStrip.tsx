import { StyleSheet } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/** Above a list that can't be filtered yet. */
export const ListStrip = ({ text }: { text: string }) => (
  <Txt size={12} color="c9" style={styles.strip}>
    {text}
  </Txt>
);

const styles = StyleSheet.create({
  strip: { lineHeight: 36, textAlign: 'center', backgroundColor: colors.cf },
});
