/*
 * Shows the chosen department or employees on a button and opens a picker to change them. The
 * choice itself belongs to the parent and comes back through props; here lives just whether the
 * picker is open. Picking and clearing both go through choose, which closes the picker and reports
 * the two values together.
 */
import { useState } from 'react';
import type { DeptNode } from '@/api/record/organization/department';
import type { PickedEmployee } from '@/api/record/organization/employee';
import { ScopeButton } from '@/components/filter/statistics/ScopeButton';
import { DeptEmpPicker } from '@/components/picker/organization/DeptEmpPicker';
import { useAppInfo } from '@/store/useAppInfo';

interface DeptEmpScopeSelectProps {
  /**
   * Null when no department is chosen.
   */
  departmentId: string | null;
  employees: PickedEmployee[];
  onChange(departmentId: string | null, employees: PickedEmployee[]): void;
}

/** A department or some employees of the user's company; neither stands for all of it. */
export function DeptEmpScopeSelect({ departmentId, employees, onChange }: DeptEmpScopeSelectProps) {
  const deptTree = useAppInfo((info) => info.deptTree);
  const [visible, setVisible] = useState(false);
  // Stays null without a choice, so the label can fall through to 部门人员. An id that isn't in the
  // tree, for instance while the tree is still empty, shows as 未知. Employees come before the
  // department in the label: two of them read A、B.
  const department = departmentId && (nameIn(deptTree, departmentId) ?? '未知');
  // Takes its parameters from onChange, so it fits the picker's callback and the clearing call
  // alike.
  const choose = (...chosen: Parameters<typeof onChange>) => {
    setVisible(false);
    onChange(...chosen);
  };
  return (
    <>
      <ScopeButton
        label={employees.map(({ name }) => name ?? '—').join('、') || department || '部门人员'}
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

/**
 * Searches depth first and stops at the first name found. A node without children counts as a
 * leaf, and an empty tree gives undefined.
 */
function nameIn(tree: readonly DeptNode[], id: string): string | undefined {
  for (const { departmentId, name, children } of tree) {
    const found = departmentId === id ? name : nameIn(children ?? [], id);
    if (found) return found;
  }
}
