/*
 * Draws a round bubble with a name and a count under it. Its size is fixed whatever the texts are:
 * the name is cut to one line, and both lines stay narrower than the disc.
 */
import { StyleSheet, View } from 'react-native';
import { FitTxt } from '@/components/ui/FitTxt';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/** An area or a business circle with the number of its houses. */
export const AreaBubble = ({ name, count }: { name: string; count: number }) => (
  <View style={styles.frame}>
    <ShadowBox distance={4} radius={30} startColor="rgba(0,144,255,0.27)" style={styles.disc}>
      <Txt size={10} numberOfLines={1} style={styles.line}>
        {name}
      </Txt>
      <FitTxt size={12} bold color="primary" style={styles.line}>
        {count}个
      </FitTxt>
    </ShadowBox>
  </View>
);

/**
 * The disc of 60 and a padding of 4 on both sides, as far as the shadow reaches, make up the
 * frame's 68.
 */
const styles = StyleSheet.create({
  frame: { width: 68, height: 68, padding: 4 },
  disc: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center', gap: 2, backgroundColor: colors.cf },
  line: { maxWidth: 54 },
});
