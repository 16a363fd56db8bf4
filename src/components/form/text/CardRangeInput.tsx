/*
 * Draws two text boxes side by side and reports them as one pair. Each change builds a new pair
 * from the typed text and the other half of the current value, so this component keeps no copy of
 * its own. Preset tags send their pair through the same `report`, and `checkRange` judges the
 * result with the rules taken from the props.
 */
import { type KeyboardTypeOptions, StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { FieldFrame } from '../FieldFrame';
import { FieldInput } from '../FieldInput';
import { type FieldProps, isLocked, type Lockable, listOf } from '../FieldProps';
import { type Preset, PresetTags } from '../PresetTags';
import { useField } from '../useField';
import { checkRange, type Pair, type RangeRule } from './textChecks';

interface RangeInputKeys extends RangeRule {
  keyboardType?: KeyboardTypeOptions;
  options?: readonly Preset<Pair>[];
}

interface CardRangeInputProps extends RangeInputKeys, Lockable, Omit<FieldProps<Pair>, 'value'> {
  /** An empty text until first edited. */
  value?: Pair | '' | null;
}

/** A low and a high value. */
export function CardRangeInput(props: CardRangeInputProps) {
  const { options, keyboardType } = props;
  // An empty text and null both become undefined here, so the code below deals with a pair or with
  // nothing.
  const value = props.value || undefined;
  // Two empty texts are no value.
  const locked = isLocked({ ...props, initData: listOf(props.initData).join('') });
  const { hint, report } = useField({ ...props, value }, (pair) => checkRange(props, pair));

  // `place` is the index in the pair. With ['100', '120'], changing box 0 to 90 reports ['90',
  // '120']; without a value it reports ['90', '']. Clearing both boxes reports ['', ''], not an
  // empty text.
  const box = (place: 0 | 1, placeholder: string) => (
    <FieldInput
      accessibilityLabel={`${placeholder}${props.label ?? ''}`}
      value={value?.[place]}
      onChangeText={(text) => report(place ? [value?.[0] ?? '', text] : [text, value?.[1] ?? ''])}
      disabled={locked}
      keyboardType={keyboardType}
      placeholder={placeholder}
      style={styles.input}
    />
  );
  return (
    <FieldFrame
      {...props}
      hint={hint}
      disabled={locked}
      right={
        <View style={styles.pair}>
          {box(0, '最小')}
          <Txt color="c9">-</Txt>
          {box(1, '最大')}
        </View>
      }
    >
      {options && <PresetTags options={options} disabled={locked} onPress={report} />}
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  pair: { flex: 1, minWidth: 180, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
  input: {
    flex: 1,
    maxWidth: 80,
    height: 30,
    textAlign: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.cf6,
  },
});
