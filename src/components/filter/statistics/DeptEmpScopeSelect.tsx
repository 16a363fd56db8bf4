/*
 * Joins a button and a picker for departments and employees, with the choice itself held by the
 * parent. Both picking and clearing go through `choose`, which closes the picker before it
 * reports.
 */
import { useState } from 'react';
import type { PickedEmployee } from '@/api/record/organization/employee';
import { DeptEmpPicker } from '@/components/picker/organization/DeptEmpPicker';
import { useAppInfo } from '@/store/useAppInfo';
import { scopeName } from '../single/ScopeFilter';
import { ScopeButton } from './ScopeButton';

interface DeptEmpScopeSelectProps {
  departmentId?: string | null;
  employees: PickedEmployee[];
  /** Stands in place of the choice until there is one. */
  placeholder?: string;
  /** See `ScopeButton`. */
  active?: boolean;
  /**
   * Cleared means `null` and an empty array, so `employees` is an array here in that case too.
   */
  onChange(departmentId: string | null, employees: PickedEmployee[]): void;
}

/** A department or some employees of the user's company; neither stands for all of it. */
export function DeptEmpScopeSelect(props: DeptEmpScopeSelectProps) {
  const { departmentId, employees, placeholder = '部门人员', active, onChange } = props;
  const deptTree = useAppInfo((info) => info.deptTree);
  const [visible, setVisible] = useState(false);
  // Takes its parameters from `onChange`, so it can be handed to the picker directly and follows
  // any change of that signature.
  const choose = (...chosen: Parameters<typeof onChange>) => {
    setVisible(false);
    onChange(...chosen);
  };
  // `scopeName` gives an empty string when neither part is set, hence `||` and not `??` before the
  // placeholder.
  return (
    <>
      <ScopeButton
        label={scopeName({ departmentId, employees }, deptTree) || placeholder}
        active={active}
        onPress={() => setVisible(true)}
      />
      <DeptEmpPicker
        visible={visible}
        title="部门-人员"
        tree={deptTree}
        value={departmentId}
        empValue={employees}
        clearable
        onClear={() => choose(null, [])}
        onClose={() => setVisible(false)}
        onChange={choose}
      />
    </>
  );
}
