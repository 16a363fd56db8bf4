/*
 * Edits rest days that repeat after some weeks: the plus makes the period a week longer, and the
 * grid changes the rotation itself.
 */
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { StyleSheet, View } from 'react-native';
import { FieldFrame } from '@/components/form/FieldFrame';
import type { FieldProps } from '@/components/form/FieldProps';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import { type Rotation, rotationOf } from '../groupDraft';
import { RestRuleGrid } from '../RestRuleGrid';

/**
 * In days, so four weeks. The plus is offered below this only: 7, 14 and 21 can grow, 28 can't.
 */
const longest = 28;

export function RotationField({ value, changeValue, ...look }: FieldProps<Rotation>) {
  // Unset reads as one week without rest days. A week is added at the end, so the day numbers
  // chosen before keep their meaning.
  const rotation = value ?? rotationOf({});
  return (
    <FieldFrame
      {...look}
      right={
        rotation.rulePeriod < longest && (
          <Touch
            repeats
            hitSlop={10}
            style={styles.add}
            accessibilityLabel="增加一周"
            onPress={() => changeValue({ ...rotation, rulePeriod: rotation.rulePeriod + 7 })}
          >
            <CirclePlus size={18} color={colors.primary} />
          </Touch>
        )
      }
    >
      <View style={styles.grid}>
        <RestRuleGrid value={rotation} onChange={changeValue} />
      </View>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  add: { marginLeft: 'auto' },
  grid: { paddingHorizontal: 12, paddingBottom: 12 },
});
