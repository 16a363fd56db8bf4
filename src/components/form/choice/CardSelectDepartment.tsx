import type { DeptNode } from '@/api/record/organization/department';
import { pathTo } from '@/components/picker/organization/DeptColumns';
import { DeptTreePicker } from '@/components/picker/organization/DeptTreePicker';
import { useNames } from '@/components/picker/useNames';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { filterTree } from '@/store/rights';
import { useAppInfo } from '@/store/useAppInfo';
import { ChoiceRow } from '../ChoiceRow';
import { notChosen } from '../checks';
import type { FieldProps } from '../FieldProps';
import { useField } from '../useField';
import { useOpenPicker } from '../useOpenPicker';

interface SelectDepartmentKeys {
  subLabel?: string;
  /** Which field of the chosen department is kept. */
  idKey?: string;
  /** The right whose rule tells which departments are offered. */
  limitDeptInfo?: { menuId: string; pathId: string; key: string };
}

/** A department of the signed-in user's company. */
export function CardSelectDepartment(props: SelectDepartmentKeys & FieldProps<string>) {
  const { value, label, idKey = 'id', limitDeptInfo } = props;
  const deptTree = useAppInfo((info) => info.deptTree);
  const { hint, report } = useField(props, (id) => notChosen(props, id));
  const [offered, setOffered] = useKeptState<DeptNode[]>(`offered ${label}`, []);
  const [open, setOpen] = useOpenPicker(props.label);
  const listed = value ? pathTo(deptTree, value, idKey).at(-1)?.name : undefined;
  // A department that was added after the sign-in isn't in the tree, so its name is asked for.
  const names = useNames(value && !listed && idKey === 'departmentId' ? [value] : []);

  const show = () => {
    setOffered(limitDeptInfo ? filterTree(limitDeptInfo) : deptTree);
    setOpen(true);
  };
  const choose = (id: string) => {
    setOpen(false);
    report(id);
  };
  return (
    <>
      <ChoiceRow
        {...props}
        hint={hint}
        text={value ? (listed ?? names[value]?.name ?? '—') : undefined}
        onPress={show}
      />
      {open !== undefined && (
        <DeptTreePicker
          visible={open}
          title={label}
          tree={offered}
          idKey={idKey}
          value={value ?? ''}
          onChange={choose}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}
