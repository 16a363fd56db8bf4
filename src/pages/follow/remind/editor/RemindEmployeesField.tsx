/*
 * Edits the short list of employees whom a reminder is for. `pick` notes a position and opens the
 * picker, and `put` places the chosen employee there. Adding and replacing share this path,
 * because adding uses the position just past the end. Changes go out through `report` from
 * `useField`, which also supplies the hint for an empty list.
 */
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import Repeat from 'lucide-react-native/icons/repeat';
import Trash from 'lucide-react-native/icons/trash-2';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RemindedEmployee } from '@/api/record/follow/reminder';
import { officeOf } from '@/api/value/officeOf';
import { notChosen } from '@/components/form/checks';
import { FieldFrame } from '@/components/form/FieldFrame';
import type { FieldProps } from '@/components/form/FieldProps';
import { useField } from '@/components/form/useField';
import { EmployeePickerModal } from '@/components/picker/organization/EmployeePickerModal';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { mostEmployees } from './reminderForm';

/** Whom the reminder reminds. Single agents have no colleagues: theirs are for themselves. */
export function RemindEmployeesField(props: FieldProps<RemindedEmployee[]>) {
  const isSolo = useAppInfo((info) => info.isSolo);
  const employees = props.value ?? [];
  // An empty array is truthy, so it is passed on as undefined to count as nothing chosen.
  const { hint, report } = useField(props, (people) => notChosen(props, people?.length ? people : undefined));
  // The position in the list at which the picked employee is put.
  const [place, setPlace] = useState(0);
  const [picking, setPicking] = useState(false);
  // Returns the handler instead of acting at once: `pick(1)` in the markup changes no state until
  // the button is pressed.
  const pick = (at: number) => () => {
    setPlace(at);
    setPicking(true);
  };
  const put = (employee: RemindedEmployee) => {
    setPicking(false);
    // An employee who is already listed is not put in again; the picker just closes. This also
    // keeps `employeeId` unique, which the rows use as their key. With A and B listed, putting C
    // at place 1 gives A and C. With A alone, place 1 is past the end, both slices around C hold
    // what is there, and the result is again A and C.
    if (!employees.some(({ employeeId }) => employeeId === employee.employeeId))
      report([...employees.slice(0, place), employee, ...employees.slice(place + 1)]);
  };

  // Has to come after the hooks, which must run in the same order on every render. The field is
  // hidden but its value stays, so a new reminder keeps the user whom `newReminder` put in.
  if (isSolo) return null;
  // The button for adding disappears once `mostEmployees` are listed, and the one for removing
  // shows only with more than one, so removing cannot empty the list.
  return (
    <>
      <FieldFrame
        {...props}
        hint={hint}
        right={
          employees.length < mostEmployees && (
            <Touch hitSlop={10} style={styles.add} accessibilityLabel="添加人员" onPress={pick(employees.length)}>
              <CirclePlus size={18} color={colors.primary} />
            </Touch>
          )
        }
      >
        {employees.map((employee, at) => (
          <View key={employee.employeeId} style={styles.row}>
            <Avatar size={40} photo={employee.photo} style={styles.photo} />
            <View style={styles.text}>
              <Txt numberOfLines={1}>{employee.name || '—'}</Txt>
              <Txt size={12} color="c9" numberOfLines={1}>
                {officeOf(employee)}
              </Txt>
            </View>
            <Touch hitSlop={8} accessibilityLabel="更换人员" onPress={pick(at)}>
              <Repeat size={18} color={colors.primary} />
            </Touch>
            {employees.length > 1 && (
              <Touch
                hitSlop={8}
                accessibilityLabel="移除人员"
                onPress={() => report(employees.filter((one) => one !== employee))}
              >
                <Trash size={18} color={colors.c9} />
              </Touch>
            )}
          </View>
        ))}
      </FieldFrame>
      <EmployeePickerModal
        visible={picking}
        title="选择提醒人员"
        onClose={() => setPicking(false)}
        onConfirm={({ employeeId, name, photo, companyAlias, departmentName }) =>
          put({ employeeId, name, photo, companyAlias, departmentName })
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  add: { marginLeft: 'auto' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 12, paddingBottom: 12 },
  photo: { marginRight: -6 },
  text: { flex: 1, gap: 4 },
});
