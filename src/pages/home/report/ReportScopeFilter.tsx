/*
 * Draws a row with the date filter and the controls that choose whose figures are wanted, and
 * hands each choice to the parent through callbacks. Platform users choose a company, others a
 * department or employees, and solo users see the dates alone. The time belongs to the parent,
 * while the chosen department and employees are kept here, so `onScope` is the parent's only news
 * of them. Nothing is sent on mount, so the parent starts with a scope of its own.
 */
import UserRound from 'lucide-react-native/icons/user-round';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportSubjects } from '@/api/record/home/report';
import type { PickedEmployee } from '@/api/record/organization/employee';
import { CompanyScopeSelect } from '@/components/filter/statistics/CompanyScopeSelect';
import { DeptEmpScopeSelect } from '@/components/filter/statistics/DeptEmpScopeSelect';
import type { StatTime } from '@/components/filter/statistics/datePresets';
import { StatDateFilter } from '@/components/filter/statistics/StatDateFilter';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import type { ReportScope } from './Report';

interface ReportScopeFilterProps {
  companyName: string;
  time: StatTime;
  onTime(time: StatTime): void;
  /** `companyName` comes with a company that was chosen. */
  onScope(scope: ReportScope, companyName?: string): void;
}

/** Whose figures the report shows, and of which time. */
export function ReportScopeFilter({ companyName, time, onTime, onScope }: ReportScopeFilterProps) {
  const { isPlatform, isSolo, cId = '', dId = null, eId = '', eName } = useAppInfo();
  const [departmentId, setDepartmentId] = useState<string | null>(null);
  const [employees, setEmployees] = useState<PickedEmployee[]>([]);
  // Worked out from the selection instead of being stored, so picking just oneself in the
  // department select lights the button too, and adding a second employee turns it off.
  const isSelf = employees.length === 1 && employees[0]?.employeeId === eId;

  // The narrowest choice wins: employees before department, department before the whole company.
  // Employees 7 and 9 are sent as "7|9", and the department is then kept only for the select.
  const choose = (department: string | null, chosen: PickedEmployee[]) => {
    setDepartmentId(department);
    setEmployees(chosen);
    if (chosen.length)
      onScope({ idType: reportSubjects.employees, ids: chosen.map((one) => one.employeeId).join('|') });
    else if (department) onScope({ idType: reportSubjects.department, ids: department });
    else onScope({ idType: reportSubjects.company, ids: cId });
  };
  // A second press clears the department as well as the employee, which takes the report back to
  // the whole company.
  const toggleSelf = () => (isSelf ? choose(null, []) : choose(dId, [{ employeeId: eId, name: eName }]));

  const date = <StatDateFilter time={time} onChange={onTime} />;
  if (isPlatform)
    return (
      <View style={styles.row}>
        <CompanyScopeSelect
          isPlatform
          companyName={companyName}
          onChange={(ids, name) => onScope({ idType: reportSubjects.company, ids }, name)}
        />
        {date}
      </View>
    );
  return (
    <View style={styles.row}>
      {date}
      {!isSolo && (
        <>
          <DeptEmpScopeSelect departmentId={departmentId} employees={employees} onChange={choose} />
          <Touch
            style={styles.self}
            accessibilityLabel="只看自己"
            accessibilityState={{ selected: isSelf }}
            onPress={toggleSelf}
          >
            <UserRound size={18} color={isSelf ? colors.primary : colors.c9} />
          </Touch>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 44, marginBottom: 10, backgroundColor: colors.cf },
  self: { width: 52, height: 44, alignItems: 'center', justifyContent: 'center' },
});
