/*
 * Lets the user narrow a list to employees or a department and shows the choice as a label. The
 * picker reports both parts together as one `Scope`, while clearing reports `undefined`.
 * `scopeName` turns a scope into text and needs the department tree for that, since a scope holds
 * only the department's id.
 */
import { useState } from 'react';
import type { DeptNode } from '@/api/record/organization/department';
import type { PickedEmployee } from '@/api/record/organization/employee';
import { pathTo } from '@/components/picker/organization/DeptColumns';
import { DeptEmpPicker } from '@/components/picker/organization/DeptEmpPicker';
import { useAppInfo } from '@/store/useAppInfo';
import { FilterLabel } from './FilterLabel';

/** Some employees, or else a whole department. */
export interface Scope {
  departmentId?: string | null;
  /**
   * Empty when the department alone counts; with at least one entry, the label ignores
   * `departmentId`.
   */
  employees: PickedEmployee[];
}

interface ScopeFilterProps {
  /** Missing for everybody. */
  scope?: Scope;
  placeholder: string;
  onChange(scope?: Scope): void;
}

/** Whose records a list shows. */
export function ScopeFilter({ scope, placeholder, onChange }: ScopeFilterProps) {
  const deptTree = useAppInfo((info) => info.deptTree);
  const [open, setOpen] = useState(false);
  const choose = (chosen?: Scope) => {
    setOpen(false);
    onChange(chosen);
  };
  return (
    <>
      <FilterLabel text={scopeName(scope, deptTree)} placeholder={placeholder} onPress={() => setOpen(true)} />
      <DeptEmpPicker
        visible={open}
        title="部门-人员"
        clearable
        tree={deptTree}
        value={scope?.departmentId}
        empValue={scope?.employees}
        onChange={(departmentId, employees) => choose({ departmentId, employees })}
        onClear={() => choose()}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

/** Empty for everybody. */
export function scopeName(scope: Scope | undefined, tree: readonly DeptNode[]): string {
  // Employees come first and are all listed, with a dash for a missing name: A and a nameless one
  // give "A、—".
  if (scope?.employees.length) return scope.employees.map(({ name }) => name || '—').join('、');
  // The last step of the path is the department itself. An id that the tree doesn't hold gives
  // "未知", so the label doesn't look as if nothing were chosen.
  return scope?.departmentId ? (pathTo(tree, scope.departmentId).at(-1)?.name ?? '未知') : '';
}
