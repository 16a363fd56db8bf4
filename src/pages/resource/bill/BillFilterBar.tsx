import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { platformCompanyId } from '@/api/appConfig';
import type { PickedEmployee } from '@/api/record/organization/employee';
import { type BillQuery, billTypes } from '@/api/record/resource/bills';
import { DeptEmpFilter } from '@/components/filter/bar/DeptEmpFilter';
import { OptionPicker } from '@/components/picker/OptionPicker';
import { CompanyPickerModal } from '@/components/picker/organization/CompanyPickerModal';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { BillTimeFilter } from './BillTimeFilter';
import { inTime, ofCompany, timeOf } from './billQuery';
import { FilterButton } from './FilterButton';

interface FilterProps {
  query: BillQuery;
  onChange(changed: Partial<BillQuery>): void;
}

/** Whose bills, of what, when and by whom. */
export function BillFilterBar({ query, onChange }: FilterProps) {
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const isOwnCompany = !query.companyName && !query.employeeName;
  return (
    <View style={styles.bar}>
      {isPlatform && <BillCompanyFilter query={query} onChange={onChange} />}
      <BillTypeFilter query={query} onChange={onChange} />
      <BillTimeFilter time={timeOf(query)} onChange={(time) => onChange(inTime(time))} />
      {isOwnCompany && <BillCreatorFilter query={query} onChange={onChange} />}
    </View>
  );
}

function BillCompanyFilter({ query: { employeeName, companyName, companyId }, onChange }: FilterProps) {
  const [open, setOpen] = useState(false);
  if (employeeName) return <FilterButton placeholder="" value={employeeName} />;
  return (
    <>
      <FilterButton
        placeholder="公司"
        value={companyId === platformCompanyId ? '平台' : companyName}
        onPress={() => setOpen(true)}
      />
      <CompanyPickerModal
        visible={open}
        title="选择公司"
        onClose={setOpen}
        onConfirm={([company]) => company && onChange(ofCompany(company.companyId, company.name))}
      />
    </>
  );
}

function BillTypeFilter({ query: { businessIdPrefix }, onChange }: FilterProps) {
  const [open, setOpen] = useState(false);
  const choose = (id?: string) => {
    setOpen(false);
    onChange({ businessIdPrefix: id === 'none' ? undefined : id });
  };
  return (
    <>
      <FilterButton
        placeholder="类型"
        value={billTypes.find(({ id }) => id === businessIdPrefix)?.name}
        onPress={() => setOpen(true)}
      />
      <OptionPicker
        visible={open}
        title="账单类型"
        options={billTypes}
        value={businessIdPrefix}
        onChange={choose}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

/** Employees, or everybody in a department. */
function BillCreatorFilter({ query: { departmentIdList }, onChange }: FilterProps) {
  const [employees, setEmployees] = useState<PickedEmployee[] | null>();
  return (
    <DeptEmpFilter
      normal
      label="部门/人员"
      title="部门-人员"
      value={departmentIdList?.[0]}
      empValue={employees}
      changeValue={({ departmentId, employees }) => {
        setEmployees(employees);
        const createId = employees?.map(({ employeeId }) => employeeId).join('|') || undefined;
        onChange({ createId, departmentIdList: createId || !departmentId ? undefined : [departmentId] });
      }}
    />
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 12, paddingHorizontal: spacings.page, backgroundColor: colors.cf },
});
