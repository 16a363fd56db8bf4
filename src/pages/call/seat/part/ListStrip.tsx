import { StyleSheet } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/** A line of text above a list, in the place of filters that aren't built yet. */
export const ListStrip = ({ text }: { text: string }) => (
  <Txt size={12} color="c9" style={styles.strip}>
    {text}
  </Txt>
);

const styles = StyleSheet.create({
  strip: { lineHeight: 36, textAlign: 'center', backgroundColor: colors.cf },
});
