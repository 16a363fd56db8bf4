/*
 * Draws a number as a radio row whose sign and colour tell whether a call shows the user's own
 * number or the virtual one. It keeps no state: the parent says whether the row is chosen and
 * hears of a press.
 */
import Contact from 'lucide-react-native/icons/contact';
import ShieldUser from 'lucide-react-native/icons/shield-user';
import { StyleSheet, View } from 'react-native';
import { ownNumberShown, type PhoneEntry } from '@/api/record/app/signIn';
import { FitTxt } from '@/components/ui/FitTxt';
import { Touch } from '@/components/ui/Touch';
import { colors, radii } from '@/components/ui/theme';

/** One of the numbers from which the user can call. */
export function PhoneChoice({ phone, chosen, onPress }: { phone: PhoneEntry; chosen: boolean; onPress(): void }) {
  const { phoneNo, belongAddress, displayType } = phone;
  // `Number` accepts the type as text or as a number. An undefined one becomes NaN, equals
  // nothing, and so the row is marked as virtual.
  const isOwn = Number(displayType) === ownNumberShown;
  const Sign = isOwn ? Contact : ShieldUser;
  return (
    <Touch
      accessibilityRole="radio"
      accessibilityState={{ checked: chosen }}
      onPress={onPress}
      style={[styles.phone, chosen && styles.chosen]}
    >
      <View accessibilityLabel={isOwn ? '显示本人号码' : '显示小号'}>
        <Sign size={16} color={isOwn ? colors.warning : colors.success} />
      </View>
      <FitTxt color={chosen ? 'primary' : 'c3'} style={styles.shrink}>
        {phoneNo}
        {belongAddress ? `(${belongAddress})` : ''}
      </FitTxt>
    </Touch>
  );
}

/**
 * `shrink` lets a long number with its place narrow instead of running out of the row.
 */
const styles = StyleSheet.create({
  phone: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
  },
  chosen: { borderColor: colors.primary, backgroundColor: colors.bg3 },
  shrink: { flexShrink: 1 },
});
