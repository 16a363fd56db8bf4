/*
 * Shows whose records a list is restricted to and lets the user change that through a picker or,
 * outside the main row, with buttons for clearing and for choosing oneself. Department and
 * employees come from the parent and go back together as one `DeptChoice`, so that neither is left
 * over from an earlier choice. The tree of departments and the user's own data are read from the
 * app's store; only whether the picker is open is kept here.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import CircleX from 'lucide-react-native/icons/circle-x';
import UserRound from 'lucide-react-native/icons/user-round';
import { StyleSheet, View } from 'react-native';
import type { PickedEmployee } from '@/api/record/organization/employee';
import { pathTo } from '@/components/picker/organization/DeptColumns';
import { DeptEmpPicker } from '@/components/picker/organization/DeptEmpPicker';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import type { DeptChoice } from '../FilterDefinition';

export interface DeptEmpFilterProps {
  /** The chosen department. */
  value?: string | null;
  /**
   * Goes before `value` in the caption: with both given, the names of the employees are shown and
   * not the department.
   */
  empValue?: PickedEmployee[] | null;
  changeValue(choice: DeptChoice): void;
  /** Drawn as an item of the bar's main row. */
  normal?: boolean;
  label?: string;
}

/**
 * Both fields are null, so that clearing removes the employees along with the department.
 */
const nobody: DeptChoice = { departmentId: null, employees: null };

/** Whose records a list shows: a department's, or those of chosen employees. Single agents have only their own. */
export function DeptEmpFilter({ value, empValue, changeValue, normal, label = '部门-人员' }: DeptEmpFilterProps) {
  const isSolo = useAppInfo((info) => info.isSolo);
  const deptTree = useAppInfo((info) => info.deptTree);
  const { departmentId, employeeId, name } = useAppInfo((info) => info.userInfo);
  const [open, setOpen] = useKeptState('open staff', false);
  // Has to stay below the hooks: React needs the same hooks in each render, also when `isSolo`
  // changes.
  if (isSolo) return null;

  const chosen = Boolean(empValue?.length || value);
  // True only if the user is the sole employee chosen; the user among others doesn't count. It
  // colours the button for oneself and disables it.
  const isMe = empValue?.length === 1 && empValue[0]?.employeeId === employeeId;
  // A department is named by the last step of its path: Company, Sales, Team 1 reads "Team 1". If
  // the tree gives no path to it, the caption says "未知" and not the label, because a restriction
  // is still in force.
  const captionOf = () => {
    if (empValue?.length) return empValue.map((one) => one.name).join('、');
    return value ? (pathTo(deptTree, value).at(-1)?.name ?? '未知') : label;
  };
  const several = (empValue?.length ?? 0) > 1;
  const [on, off] = normal ? (['primary', 'c6'] as const) : (['c3', 'c9'] as const);
  const color = chosen ? on : off;
  // For what is chosen or cleared inside the picker, which has to be closed as well. The buttons
  // in the row call `changeValue` directly.
  const choose = (choice: DeptChoice) => {
    setOpen(false);
    changeValue(choice);
  };
  // Does nothing while the user's id is missing. The user's own department goes along, replacing
  // one chosen before.
  const chooseMe = () => employeeId && changeValue({ departmentId, employees: [{ employeeId, name }] });

  return (
    <View style={[styles.row, normal ? several && styles.several : styles.top]}>
      <Touch style={styles.caption} onPress={() => setOpen(true)}>
        <Txt color={color} numberOfLines={1} style={styles.text}>
          {captionOf()}
        </Txt>
        {normal && <ChevronDown size={14} color={chosen ? colors.primary : '#B9B9B9'} />}
      </Touch>
      {!normal && chosen && (
        <Touch style={styles.icon} accessibilityLabel="清除人员" onPress={() => changeValue(nobody)}>
          <CircleX size={14} color={colors.caf} />
        </Touch>
      )}
      {!normal && !chosen && (
        <View style={[styles.icon, styles.inert]}>
          <ChevronDown size={14} color={colors.caf} />
        </View>
      )}
      {!normal && (
        <Touch style={styles.icon} accessibilityLabel="只看自己" disabled={isMe} onPress={chooseMe}>
          <UserRound size={18} color={isMe ? colors.primary : '#A9A9A9'} />
        </Touch>
      )}
      <DeptEmpPicker
        visible={open}
        title={label}
        tree={deptTree}
        value={value}
        empValue={empValue}
        clearable={normal}
        onClose={() => setOpen(false)}
        onClear={() => choose(nobody)}
        onChange={(chosenDept, employees) => choose({ departmentId: chosenDept, employees })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, height: 40, flexDirection: 'row', alignItems: 'center' },
  /** Where several names are chosen, only the first may fit. */
  several: { flexBasis: 66, flexGrow: 5 },
  top: { flexShrink: 1, flexBasis: 0, marginLeft: 10 },
  caption: { flexGrow: 1, flexShrink: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: 2 },
  text: { flexShrink: 1 },
  icon: { width: 30, height: '100%', alignItems: 'center', justifyContent: 'center' },
  inert: { pointerEvents: 'none' },
});
