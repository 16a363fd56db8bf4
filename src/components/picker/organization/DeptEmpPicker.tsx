/*
 * Lets someone choose a department on one tab and employees on the other, in one popup. Choice
 * keeps the department, the employees and the open tab together, so switching tabs loses nothing.
 * The department decides which employees are listed and which total is asked from the server. The
 * caller gets department and employees together through onChange when the right button is pressed.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DeptNode } from '@/api/record/organization/department';
import type { EmployeeRecord, PickedEmployee } from '@/api/record/organization/employee';
import { type CancelFlag, request } from '@/api/request';
import { EmployeeSelectList } from '@/components/record/organization/EmployeeSelectList';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Txt } from '@/components/ui/Txt';
import { TabTouch } from '@/components/ui/tab/TabTouch';
import { colors, spacings } from '@/components/ui/theme';
import { DeptColumns } from './DeptColumns';

interface ChoiceProps {
  tree?: readonly DeptNode[];
  /** The chosen `departmentId`. */
  value?: string | null;
  empValue?: readonly PickedEmployee[] | null;
  /** The left button clears the choice instead of closing the picker. */
  clearable?: boolean;
  onClear?(): void;
  /** The caller hides the picker. */
  onClose(): void;
  /**
   * The id is null when just employees were chosen, and the list may be empty when just a
   * department was; the disabled button rules out both at once.
   */
  onChange(departmentId: string | null, employees: PickedEmployee[]): void;
}

interface DeptEmpPickerProps extends ChoiceProps {
  visible: boolean;
  title?: string;
}

/** A department, some of its employees, or both. */
export function DeptEmpPicker({ visible, title, ...choice }: DeptEmpPickerProps) {
  return (
    <Popup visible={visible} title={title} onClose={choice.onClose}>
      <Choice {...choice} />
    </Popup>
  );
}

function Choice({ tree = [], value = null, empValue, clearable, onClear, onClose, onChange }: ChoiceProps) {
  const [departmentId, setDepartmentId] = useKeptState('department', value);
  // A copy, because the caller's list is read-only and may be null.
  const [employees, setEmployees] = useKeptState('employees', [...(empValue ?? [])]);
  const [tab, setTab] = useKeptState<'dept' | 'ep'>('tab', 'dept');
  const count = useEmployeeCount(departmentId);

  // Employees chosen under the former department are dropped. A second tap on the same department
  // doesn't get here, since DeptColumns disables the chosen row.
  const chooseDepartment = (chosen: string) => {
    setDepartmentId(chosen);
    setEmployees([]);
  };
  // If leaving out the tapped id makes the list shorter, the employee was in it and is removed;
  // otherwise they are added at the end. From a, b a tap on a leaves b, and a tap on c gives a, b,
  // c. Just the three fields of a PickedEmployee are kept of the record.
  const toggle = ({ employeeId, name, photo }: EmployeeRecord) =>
    setEmployees((before) => {
      const others = before.filter((one) => one.employeeId !== employeeId);
      return others.length < before.length ? others : [...before, { employeeId, name, photo }];
    });

  // The second tab shows the chosen number and the total, such as 2/35, with a dash while the
  // total is unknown; a total of 0 is shown as 0.
  return (
    <>
      <View style={styles.tabs}>
        <Tab label="部门" active={tab === 'dept'} onPress={() => setTab('dept')} />
        <Tab label={`人员(${employees.length}/${count ?? '—'})`} active={tab === 'ep'} onPress={() => setTab('ep')} />
      </View>
      <View style={[styles.body, tab === 'ep' && styles.cards]}>
        {tab === 'dept' ? (
          <DeptColumns tree={tree} value={departmentId} onChange={chooseDepartment} />
        ) : (
          <EmployeeSelectList
            selecteds={employees}
            toggleSelected={toggle}
            extraParams={{ deptId: departmentId ?? '' }}
            maxFilterHeight={250}
            showTotal={false}
          />
        )}
      </View>
      <BottomActions
        leftText={clearable ? '清除' : '取消'}
        onLeft={clearable ? onClear : onClose}
        disabled={!departmentId && !employees.length}
        onRight={() => onChange(departmentId, employees)}
      />
    </>
  );
}

/** How many people work in a department, as far as known; everywhere without one. */
function useEmployeeCount(departmentId: string | null): number | undefined {
  const [count, setCount] = useState<number>();
  const cancelFlag = useRef<CancelFlag>({});
  // Runs again for each new department. React calls the cleanup first, so the former request is
  // cancelled before the next one begins and a late answer can't replace the newer total.
  useEffect(() => {
    const flag = cancelFlag.current;
    // Just the total is read, so a page of one employee is enough.
    request({
      fetchName: 'publicEmployeeList',
      params: { deptId: departmentId ?? undefined, size: 1, dimissionFlag: true },
      cancelFlag: flag,
      // An answer without a total counts as 0, while a failed request takes the number away. Until
      // either happens the former number stays.
      success: ({ total }) => setCount(total || 0),
      final: (ok) => !ok && setCount(undefined),
    });
    return () => flag.cancel?.();
  }, [departmentId]);
  return count;
}

function Tab({ label, active, onPress }: { label: string; active: boolean; onPress(): void }) {
  return (
    <TabTouch active={active} onPress={onPress} style={[styles.tab, active && styles.active]}>
      <Txt color={active ? 'primary' : 'c9'}>{label}</Txt>
    </TabTouch>
  );
}

/**
 * A tab has its line in transparent too, so labels don't move when it becomes active. The body is
 * as high as the strip in DeptColumns, which keeps the buttons in place when the tab changes.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', paddingHorizontal: spacings.page, gap: 24 },
  tab: { height: 40, justifyContent: 'center', borderBottomWidth: 2, borderColor: 'transparent' },
  active: { borderColor: colors.primary },
  body: { height: 400, flexShrink: 1 },
  cards: { backgroundColor: colors.bg },
});
