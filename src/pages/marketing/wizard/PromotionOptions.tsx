/*
 * Draws one switch for each entry of promotionOptions, reads its state from the form and writes
 * the opposite value back through handleUpdate. It keeps no state, so a switch changes its look
 * only once the form has changed.
 */
import { StyleSheet, View } from 'react-native';
import { Grid } from '@/components/ui/Grid';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { CornerTick } from '@/components/ui/tag/CornerTick';
import { colors } from '@/components/ui/theme';
import { promotionOptions, type StepProps } from './marketingForm';

/** Switches that apply to the whole campaign. */
export const PromotionOptions = ({ form, handleUpdate }: StepProps) => (
  <View style={styles.options}>
    <Grid
      gutter={8}
      items={promotionOptions.map(({ key, label }) => {
        // An option that was never set is undefined in the form and counts as off, so its first
        // tap writes true.
        const isOn = Boolean(form[key]);
        return (
          <Touch
            key={key}
            accessibilityRole="switch"
            accessibilityState={{ checked: isOn }}
            style={[styles.option, isOn && styles.on]}
            onPress={() => handleUpdate(key, !isOn)}
          >
            <Txt size={12} color={isOn ? 'primary' : 'c9'} numberOfLines={1}>
              {label}
            </Txt>
            {isOn && <CornerTick />}
          </Touch>
        );
      })}
    />
  </View>
);

/**
 * The option clips its content, which keeps the tick in the corner within the rounded border.
 */
const styles = StyleSheet.create({
  options: { marginTop: 1, paddingTop: 8, paddingHorizontal: 12, backgroundColor: colors.cf },
  option: {
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: 6,
    overflow: 'hidden',
  },
  on: { borderColor: colors.primary, backgroundColor: colors.bg3 },
});
