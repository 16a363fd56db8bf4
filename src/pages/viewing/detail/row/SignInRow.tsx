/*
 * Draws one check-in as a bordered block: the employee on top, then the place, and the actions at
 * the foot. It holds no state of its own: the caller says through `isActive` whether the map shows
 * this check-in, and is told through `show` when the user wants it there. Texts that are missing
 * appear as a dash.
 */
import { StyleSheet, View } from 'react-native';
import { PlaceLine } from '@/components/record/house/PlaceLine';
import { SexMark } from '@/components/record/SexMark';
import { CardAction, CardActions } from '@/components/ui/CardActions';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, radii } from '@/components/ui/theme';
import type { SignIn } from '../../routes';

interface SignInRowProps {
  signIn: SignIn;
  /** The map shows where it was. */
  isActive: boolean;
  /**
   * Called only while the row is not active, since the action has no handler otherwise.
   */
  show(): void;
}

/** Who was where on a viewing, and when. */
export function SignInRow({ signIn, isActive, show }: SignInRowProps) {
  // The empty object lets the fields below be read when no employee came with the check-in. A
  // default like this steps in for undefined, not for null.
  const { employeeIdInfo: employee = {}, label, createTime, addressName } = signIn;
  return (
    <View style={styles.row}>
      <View style={styles.head}>
        <Avatar size={40} photo={employee.photo} sex={employee.gender} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Txt numberOfLines={1} style={styles.shrink}>
              {employee.name || '—'}
            </Txt>
            <SexMark sex={employee.gender} />
            <Txt size={10} color="primary" style={styles.tag}>
              {label || '—'}
            </Txt>
          </View>
          <View style={styles.line}>
            <Txt size={12} color="c9" numberOfLines={1} style={styles.department}>
              {employee.departmentName || '—'}
            </Txt>
            <Txt size={12} color="c9">
              {createTime || '—'}
            </Txt>
          </View>
        </View>
      </View>
      <PlaceLine text={addressName || '—'} />
      <CardActions>
        {/* Nothing is shown of them yet. */}
        <CardAction label="备注" />
        <CardAction label="查看附件" />
        <CardAction label={isActive ? '当前定位' : '显示定位'} color="primary" onPress={isActive ? undefined : show} />
      </CardActions>
    </View>
  );
}

/**
 * In the name's line `shrink` lets a long name be cut before it pushes out the marks behind it. In
 * the line below, `department` takes the free width, which moves the time to the right edge. The
 * tag hides its overflow so that its background keeps the round corners.
 */
const styles = StyleSheet.create({
  row: {
    gap: 8,
    paddingTop: 10,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrink: { flexShrink: 1 },
  department: { flex: 1 },
  tag: { paddingHorizontal: 6, lineHeight: 16, borderRadius: 4, backgroundColor: colors.bg3, overflow: 'hidden' },
});
