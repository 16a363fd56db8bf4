/*
 * Draws small tappable labels that wrap onto further lines, and hands the key of the tapped one to
 * the caller. Nothing is remembered here, so showing the result is left to the field around it.
 */
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

export interface Preset<Value> {
  label: string;
  /**
   * Goes to `onPress` unchanged. React tells the tags apart by label, so two options may share
   * this but not a label.
   */
  key: Value;
}

interface PresetTagsProps<Value> {
  options: readonly Preset<Value>[];
  disabled?: boolean;
  onPress(value: Value): void;
}

/** Common values of a field, one tap away. */
export function PresetTags<Value>({ options, disabled, onPress }: PresetTagsProps<Value>) {
  return (
    <View style={styles.tags}>
      {options.map(({ label, key }) => (
        <Touch hitSlop={4} key={label} disabled={disabled} onPress={() => onPress(key)} style={styles.tag}>
          <Txt size={12} color={disabled ? 'cc' : 'c6'}>
            {label}
          </Txt>
        </Touch>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 12, paddingBottom: 12 },
  tag: { paddingHorizontal: 10, paddingVertical: 5, borderRadius: 4, backgroundColor: colors.cf6 },
});
