import { useEffect, useRef, useState } from 'react';
import { type DepartmentRecord, noParent } from '@/api/record/organization/department';
import { type CancelFlag, request } from '@/api/request';
import { Toast } from '@/api/toast';

interface Tree {
  /** The departments that are known below each, by its `departmentId`. */
  below: Record<string, readonly DepartmentRecord[] | undefined>;
  /** Whose departments are shown. */
  open: readonly string[];
}

const orders = [{ asc: false, column: 'update_time' }];
const translateKeys = ['managerId'];

/** The firm's departments, loaded level by level; what is added or edited here takes its place without a reload. */
export function useDepartments(isResign: boolean) {
  const [tree, setTree] = useState<Tree>();
  const [error, setError] = useState<string>();
  const [loading, setLoading] = useState(true);
  /** By parent: only the newest answer counts. */
  const [flags] = useState(() => new Map<string, CancelFlag>());

  const flagOf = (parentId: string) => {
    const flag = flags.get(parentId) ?? {};
    flags.set(parentId, flag);
    return flag;
  };
  const cancelAll = () => {
    for (const { cancel } of flags.values()) cancel?.();
  };
  const load = () => {
    cancelAll();
    setLoading(true);
    request({
      fetchName: 'departmentList',
      params: { isResign, current: 1, size: 99, orders },
      translateKeys,
      cancelFlag: flagOf(noParent),
      success({ records }) {
        setError(undefined);
        setTree({ below: { [noParent]: records ?? [] }, open: [] });
      },
      fail({ message }) {
        Toast.show(message);
        setError(message);
      },
      final: () => setLoading(false),
    });
  };
  const latest = useRef({ load, cancelAll });
  useEffect(() => {
    latest.current = { load, cancelAll };
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: asks for other departments
  useEffect(() => latest.current.load(), [isResign]);
  useEffect(() => () => latest.current.cancelAll(), []);

  const change = (changed: (tree: Tree) => Tree) => setTree((kept) => kept && changed(kept));

  const toggle = ({ departmentId }: DepartmentRecord) => {
    if (tree?.open.includes(departmentId))
      return change(({ below, open }) => ({ below, open: open.filter((id) => id !== departmentId) }));
    change(({ below, open }) => ({ below, open: [...open, departmentId] }));
    request({
      fetchName: 'getDepartmentsById',
      params: { parentId: departmentId, isResign },
      translateKeys,
      cancelFlag: flagOf(departmentId),
      success: (found) => change(({ below, open }) => ({ below: { ...below, [departmentId]: found }, open })),
      fail({ message }) {
        Toast.show(message);
        // Open, it would look as if nothing stood below it.
        change((kept) =>
          kept.below[departmentId] ? kept : { ...kept, open: kept.open.filter((id) => id !== departmentId) },
        );
      },
    });
  };

  return {
    tree,
    error,
    loading,
    reload: load,
    toggle,
    added: (department: DepartmentRecord) => change((kept) => withAdded(kept, department)),
    edited: (department: DepartmentRecord) => change((kept) => withEdited(kept, department)),
  };
}

const mapRows = ({ below, open }: Tree, map: (row: DepartmentRecord) => DepartmentRecord): Tree => ({
  below: Object.fromEntries(Object.entries(below).map(([parentId, rows]) => [parentId, rows?.map(map)])),
  open,
});

/** First among those that are shown; a closed parent only counts it, and loads it once it is opened. */
function withAdded(tree: Tree, department: DepartmentRecord): Tree {
  const { parentId } = department;
  const { below, open } = mapRows(tree, (row) =>
    row.departmentId === parentId ? { ...row, childrenCount: (row.childrenCount ?? 0) + 1 } : row,
  );
  if (parentId !== noParent && !open.includes(parentId)) return { below, open };
  return { below: { ...below, [parentId]: [department, ...(below[parentId] ?? [])] }, open };
}

const withEdited = (tree: Tree, department: DepartmentRecord): Tree =>
  mapRows(tree, (row) => (row.id === department.id ? { ...row, ...department } : row));
