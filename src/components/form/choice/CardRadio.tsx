/*
 * Draws the options as radio buttons beside the label, so a choice takes one tap and no sheet. The
 * chosen mark comes from the form's value alone and moves when the form passes the reported key
 * back. Tapping the chosen option does nothing, so a choice can be replaced here but not cleared.
 */
import Circle from 'lucide-react-native/icons/circle';
import CircleDot from 'lucide-react-native/icons/circle-dot';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { notChosen } from '../checks';
import { FieldFrame } from '../FieldFrame';
import type { FieldProps } from '../FieldProps';
import type { Preset } from '../PresetTags';
import { useField } from '../useField';

type Key = string | number;

interface RadioKeys {
  /**
   * Left out, the two options of `callerNumbers` are offered.
   */
  options?: readonly Preset<Key>[];
  marginB?: number;
}

/** What an outgoing call shows. */
const callerNumbers: Preset<Key>[] = [
  { label: '显示经纪人号码', key: 'agent' },
  { label: '小号', key: 'phone' },
];

/** One of a few options that all show. */
export function CardRadio(props: RadioKeys & FieldProps<Key>) {
  const { value, options = callerNumbers, marginB } = props;
  // The number 0 is turned into '' and so counts as no choice in a required field.
  const { hint, report } = useField(props, (key) => notChosen(props, key || ''));
  return (
    <View style={{ marginBottom: marginB }}>
      <FieldFrame
        {...props}
        hint={hint}
        right={
          <View style={styles.options}>
            {options.map(({ label, key }) => {
              // Compared as text, because a value may be stored as "1" where the option's key is
              // 1. An undefined value becomes "undefined" and matches no ordinary key.
              const chosen = String(key) === String(value);
              return (
                <Touch
                  key={key}
                  style={styles.option}
                  accessibilityRole="radio"
                  accessibilityState={{ checked: chosen }}
                  onPress={() => !chosen && report(key)}
                >
                  {chosen ? <CircleDot size={18} color={colors.primary} /> : <Circle size={18} color={colors.cd9} />}
                  <Txt>{label}</Txt>
                </Touch>
              );
            })}
          </View>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  options: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 16 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 34 },
});
