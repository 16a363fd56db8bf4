/*
 * Shows the filters that suit the viewer and the account, and reports each choice as a partial
 * query for the owner to merge. What is chosen is read back from the query, except for the picked
 * employees, whose records are kept here because the query has only their ids. Choosing a company
 * goes through ofCompany, which also drops the creators of the company before.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { platformCompanyId } from '@/api/appConfig';
import type { PickedEmployee } from '@/api/record/organization/employee';
import { type BillQuery, billTypes } from '@/api/record/resource/bills';
import { DeptEmpScopeSelect } from '@/components/filter/statistics/DeptEmpScopeSelect';
import { ScopeButton } from '@/components/filter/statistics/ScopeButton';
import { CompanyPickerModal } from '@/components/picker/organization/CompanyPickerModal';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { OptionFilterButton } from '../OptionFilterButton';
import { BillTimeFilter } from './BillTimeFilter';
import { inTime, ofCompany, timeOf } from './billQuery';

/**
 * Shared by the bar and its parts, so that they can pass the query on as it is. In a change,
 * undefined clears a field.
 */
interface FilterProps {
  query: BillQuery;
  onChange(changed: Partial<BillQuery>): void;
}

/** Filters bills by company, kind, time and creator. */
export function BillFilterBar({ query, onChange }: FilterProps) {
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const isSolo = useAppInfo((info) => info.isSolo);
  // Single agents have nobody to choose among.
  const hasCreators = !isSolo && !query.companyName && !query.employeeName;
  return (
    <View style={styles.bar}>
      {isPlatform && <BillCompanyFilter query={query} onChange={onChange} />}
      <OptionFilterButton
        title="账单类型"
        placeholder="类型"
        options={billTypes}
        value={query.businessIdPrefix}
        onChange={(businessIdPrefix) => onChange({ businessIdPrefix })}
      />
      <BillTimeFilter time={timeOf(query)} onChange={(time) => onChange(inTime(time))} />
      {hasCreators && <BillCreatorFilter query={query} onChange={onChange} />}
    </View>
  );
}

/**
 * Stands for the account being looked at, so its button is always active. An employee's account
 * offers no other company, and the name is plain text there.
 */
function BillCompanyFilter({ query: { employeeName, companyName, companyId }, onChange }: FilterProps) {
  const [open, setOpen] = useState(false);
  // The viewer's own company comes without a name in the query and is labelled "公司"; the platform
  // is known by its id.
  const name = companyId === platformCompanyId ? '平台' : companyName;
  if (employeeName)
    return (
      <Txt color="primary" numberOfLines={1} style={styles.employee}>
        {employeeName}
      </Txt>
    );
  return (
    <>
      <ScopeButton active label={name || '公司'} onPress={() => setOpen(true)} />
      <CompanyPickerModal
        visible={open}
        title="选择公司"
        onClose={setOpen}
        onConfirm={([company]) => company && onChange(ofCompany(company.companyId, company.name))}
      />
    </>
  );
}

/** Filters bills by the employees, or the department, that caused them. */
function BillCreatorFilter({ query: { departmentIdList }, onChange }: FilterProps) {
  // Lives as long as the filter is shown. Once the query names another company the bar leaves this
  // filter out, and the picked employees go with it.
  const [employees, setEmployees] = useState<PickedEmployee[]>([]);
  // The query takes a list, but one department at most is ever put into it here.
  const departmentId = departmentIdList?.[0];
  return (
    <DeptEmpScopeSelect
      placeholder="部门/人员"
      departmentId={departmentId}
      employees={employees}
      active={employees.length > 0 || departmentId !== undefined}
      onChange={(departmentId, employees) => {
        setEmployees(employees);
        // EP1 and EP2 become "EP1|EP2". Nobody picked joins to an empty string, which must become
        // undefined to count as no filter.
        const createId = employees.map(({ employeeId }) => employeeId).join('|') || undefined;
        // Employees take precedence over their department, so the two are never sent together.
        // Both keys are given each time, because the merge would otherwise keep the earlier choice
        // of the other one.
        onChange({ createId, departmentIdList: createId || !departmentId ? undefined : [departmentId] });
      }}
    />
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: colors.cf },
  employee: { flex: 1, textAlign: 'center' },
});
