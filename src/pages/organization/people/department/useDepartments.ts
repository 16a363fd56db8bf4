/*
 * Loads the departments level by level and keeps them as one tree of children lists and open ids.
 * The top is read on mount and whenever isResign changes, and lower levels are read as they are
 * opened. A full load replaces the tree, while refresh events merge fresh rows into it and leave
 * open what is open. Requests are tracked per parent, so a level can be read again without
 * disturbing the others.
 */
import { useEffect, useRef, useState } from 'react';
import { type DepartmentRecord, noParent } from '@/api/record/organization/department';
import { type CancelFlag, request } from '@/api/request';
import { Toast } from '@/api/toast';
import { useRefreshListener } from '@/store/useRefreshListener';

interface Tree {
  /**
   * The setting this tree was loaded with, which tells after a failed load whether it may stay.
   */
  isResign: boolean;
  /** The loaded children of each department, by its `departmentId`. */
  below: Record<string, readonly DepartmentRecord[] | undefined>;
  /** Ids of the departments that are expanded. */
  open: readonly string[];
}

/** The query for the departments at the top of the tree. */
export const topLevel = (isResign: boolean) => ({
  isResign,
  current: 1,
  size: 99,
  orders: [{ asc: false, column: 'update_time' }],
});
const translateKeys = ['managerId'];

/** The firm's departments, loaded level by level. */
export function useDepartments(isResign: boolean) {
  // Undefined until the top level has been loaded.
  const [tree, setTree] = useState<Tree>();
  const [error, setError] = useState<string>();
  const [loading, setLoading] = useState(true);
  /** Cancels an older request for the same parent. */
  const [flags] = useState(() => new Map<string, CancelFlag>());

  // Hands out the same object for a parent each time. That is how a second request can find and
  // cancel the first.
  const flagOf = (parentId: string) => {
    const flag = flags.get(parentId) ?? {};
    flags.set(parentId, flag);
    return flag;
  };
  const cancelAll = () => {
    for (const { cancel } of flags.values()) cancel?.();
  };
  // Starts from scratch. Requests for lower levels are cancelled first, since a late answer would
  // otherwise put rows from before the reload into the new tree.
  const load = () => {
    cancelAll();
    setLoading(true);
    request({
      fetchName: 'departmentList',
      params: topLevel(isResign),
      translateKeys,
      cancelFlag: flagOf(noParent),
      success({ records }) {
        setError(undefined);
        setTree({ isResign, below: { [noParent]: records ?? [] }, open: [] });
      },
      fail({ message }) {
        Toast.failedLoad(message);
        setError(message);
        // After a failed reload the old tree stays, but not after a switch of isResign, when its
        // counts would contradict the checkbox.
        setTree((kept) => (kept?.isResign === isResign ? kept : undefined));
      },
      final: () => setLoading(false),
    });
  };
  const latest = useRef({ load, cancelAll });
  // Has to stand before the effect that loads. Effects run in order, so after a switch the ref
  // already holds the load that uses the new isResign.
  useEffect(() => {
    latest.current = { load, cancelAll };
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: asks for other departments
  useEffect(() => latest.current.load(), [isResign]);
  useEffect(() => () => latest.current.cancelAll(), []);

  // Does nothing while there is no tree, so an answer for a lower level can't create one without a
  // top.
  const change = (changed: (tree: Tree) => Partial<Tree>) => setTree((kept) => kept && { ...kept, ...changed(kept) });

  const keep = (parentId: string, found: DepartmentRecord[]) =>
    change(({ below, open }) => ({ below: { ...below, [parentId]: anew(below[parentId], found) }, open }));
  const readBelow = (parentId: string) =>
    request({
      fetchName: 'getDepartmentsById',
      params: { parentId, isResign },
      translateKeys,
      cancelFlag: flagOf(parentId),
      success: (found) => keep(parentId, found),
      // A department whose first read fails is closed again. If its children were known from
      // before, they stay and so does the open state.
      fail({ message }) {
        Toast.failedLoad(message);
        // Left expanded, the department would look empty.
        change((kept) => (kept.below[parentId] ? {} : { open: kept.open.filter((id) => id !== parentId) }));
      },
    });
  // Closing keeps the children in below, so opening again shows them at once while they are read
  // anew.
  const toggle = ({ departmentId }: DepartmentRecord) => {
    if (tree?.open.includes(departmentId))
      return change(({ below, open }) => ({ below, open: open.filter((id) => id !== departmentId) }));
    change(({ below, open }) => ({ below, open: [...open, departmentId] }));
    readBelow(departmentId);
  };
  // Without a tree, or during a full load, there is nothing dependable to merge into, so it loads
  // from the start. Otherwise the top and each open department are read in place, without setting
  // loading.
  const readAnew = () => {
    if (!tree || loading) return load();
    request({
      fetchName: 'departmentList',
      params: topLevel(isResign),
      translateKeys,
      cancelFlag: flagOf(noParent),
      success: ({ records }) => keep(noParent, records ?? []),
    });
    tree.open.forEach(readBelow);
  };
  useRefreshListener('department', readAnew);
  useRefreshListener('employee', readAnew);

  return {
    tree,
    error,
    loading,
    reload: load,
    toggle,
  };
}

/** After a reload known rows keep their order, and new ones come first. */
function anew(rows: readonly DepartmentRecord[] = [], found: readonly DepartmentRecord[]) {
  // Known rows a, b and an answer b, c give c, b: c is new, a is gone, and b is taken from the
  // answer so its data is fresh.
  const added = found.filter(({ id }) => !rows.some((row) => row.id === id));
  return [...added, ...rows.flatMap(({ id }) => found.find((one) => one.id === id) ?? [])];
}
