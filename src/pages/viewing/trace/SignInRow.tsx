/*
 * Draws one check-in as a bordered block with the employee, the place and a row of three actions.
 * The block keeps no state: the parent decides which check-in is on the map and passes `isActive`,
 * and a press on the last action calls `locate` so that the parent can switch. That action changes
 * its label and loses its handler while the check-in is the one shown.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import { SexMark } from '@/components/record/SexMark';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors, radii } from '@/components/ui/theme';
import type { SignIn } from '../routes';

interface SignInRowProps {
  /**
   * Its `employeeIdInfo` is optional and has to be filled in by the caller; the row looks nobody
   * up.
   */
  sign: SignIn;
  /** The map shows this check-in. */
  isActive: boolean;
  /** Shows the check-in on the map. */
  locate(): void;
}

/** Who checked in on a viewing, when and where. */
export function SignInRow({ sign, isActive, locate }: SignInRowProps) {
  // `person` may be undefined, so each read of it is guarded, and the name and department fall
  // back to a dash.
  const { employeeIdInfo: person, label, createTime, addressName } = sign;
  return (
    <View style={styles.block}>
      <View style={styles.person}>
        <Avatar size={40} photo={person?.photo} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Txt numberOfLines={1} style={styles.shrink}>
              {person?.name || '—'}
            </Txt>
            <SexMark sex={person?.gender} />
            <TagChip size={10} color={colors.primary} bgColor={colors.bg3}>
              {label || '—'}
            </TagChip>
          </View>
          <View style={styles.line}>
            <Txt size={12} color="c9" numberOfLines={1} style={styles.fill}>
              {person?.departmentName || '—'}
            </Txt>
            <Txt size={12} color="c9">
              {createTime || '—'}
            </Txt>
          </View>
        </View>
      </View>
      <View style={styles.line}>
        <MapPin size={14} color={colors.primary} />
        <Txt size={12} color="c6" numberOfLines={2} style={styles.fill}>
          {addressName || '—'}
        </Txt>
      </View>
      <View style={styles.actions}>
        <Action label="备注" />
        <Action label="查看附件" />
        <Action label={isActive ? '当前定位' : '显示定位'} onPress={isActive ? undefined : locate} />
      </View>
    </View>
  );
}

/**
 * The handler alone decides the look: without `onPress` the action is disabled and grey, with it
 * the label is in the primary colour. An active row thus shows its last action in grey.
 */
const Action = ({ label, onPress }: { label: string; onPress?(): void }) => (
  <Touch disabled={!onPress} style={styles.action} onPress={onPress}>
    <Txt size={12} color={onPress ? 'primary' : 'c9'}>
      {label}
    </Txt>
  </Touch>
);

/**
 * `block` brings its own margin of 10 above, which a list has to offset if its first row should
 * sit flush. It has no padding below, since the actions close it. Their margin of -10 on both
 * sides cancels the block's padding, so the line above them runs from border to border. `fill`
 * takes the free width of a line, while `shrink` only gives way when a name is too long.
 */
const styles = StyleSheet.create({
  block: {
    gap: 8,
    marginTop: 10,
    paddingTop: 10,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrink: { flexShrink: 1 },
  fill: { flex: 1 },
  actions: { flexDirection: 'row', marginHorizontal: -10, borderTopWidth: 1, borderColor: colors.ce },
  action: { flex: 1, height: 40, alignItems: 'center', justifyContent: 'center' },
});
