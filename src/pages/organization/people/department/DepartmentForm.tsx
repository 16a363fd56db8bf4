import { StyleSheet, View } from 'react-native';
import { type DepartmentRecord, noParent } from '@/api/record/organization/department';
import { Toast } from '@/api/toast';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { Onto } from '@/components/form/editor/useSave';
import type { FormFieldSchema } from '@/components/form/schema';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';
import { emitRefresh } from '@/store/emitRefresh';
import { readFirst } from '@/store/readFirst';
import { type DepartmentValues, departmentFields, forms, newDepartment, valuesOf } from './departmentValues';
import { topLevel } from './useDepartments';

/** What the sheet does: add a department at the top or below another one, or edit one. */
export interface DepartmentOpening {
  type: 'top' | 'insert' | 'edit';
  /** The department to edit, or the one above the new one. */
  department?: DepartmentRecord;
}

interface DepartmentFormProps {
  /** As in the list's query, which is read again before a save. */
  isResign: boolean;
  opening?: DepartmentOpening;
  visible: boolean;
  onClose(): void;
}

const titles = { top: '新增顶级部门', insert: '新增下级部门', edit: '编辑部门' };

/** Adds or edits a department. */
export function DepartmentForm({ isResign, opening = { type: 'top' }, visible, onClose }: DepartmentFormProps) {
  const { type, department } = opening;
  return (
    <FormSheet<DepartmentValues>
      visible={visible}
      title={titles[type]}
      about={[department?.departmentId]}
      opened={type === 'edit' && department ? valuesOf(department) : newDepartment}
      forms={type === 'insert' ? [parentRow(department?.name), ...forms] : forms}
      onClose={onClose}
      save={(values, write, onto) => {
        if (type === 'edit' && department) return write({ ...departmentEdit(department, isResign, onto) });
        const { departmentId: parentId = noParent } = department ?? {};
        write({ fetchName: 'addDepartment', params: { ...departmentFields(values), parentId } });
      }}
    />
  );
}

/** A department is sent whole. How it is by now can only be read from the list in which it stands. */
function departmentEdit(department: DepartmentRecord, isResign: boolean, onto: Onto<Partial<DepartmentValues>>) {
  const { id, parentId } = department;
  const edited = (rows: readonly DepartmentRecord[] = []) => {
    const found = rows.find((one) => one.id === id);
    if (!found) {
      // Somebody has moved or deleted it: sent as it was, it would move back.
      Toast.show('未查到数据，请刷新后重试');
      emitRefresh('department');
      return undefined;
    }
    const { managerIdInfo: _, ...now } = found;
    return { ...now, ...departmentFields(onto(valuesOf(now))) };
  };
  return {
    fetchName: 'editDepartment' as const,
    params: { id },
    readFirst:
      parentId === noParent
        ? readFirst('departmentList', topLevel(isResign), ({ records }) => edited(records))
        : readFirst('getDepartmentsById', { parentId, isResign }, edited),
  };
}

const parentRow = (name?: string): FormFieldSchema<DepartmentValues> => ({
  type: 'custome',
  key: 'parent',
  custome: (
    <View style={styles.parent}>
      <Txt color="c6">上级部门</Txt>
      <Txt color="c6" style={styles.name}>
        {name || '未知部门'}
      </Txt>
    </View>
  ),
});

const styles = StyleSheet.create({
  parent: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    marginHorizontal: spacings.page,
    marginBottom: spacings.card,
    padding: 12,
    borderRadius: radii.card,
    backgroundColor: colors.ce,
  },
  name: { flexShrink: 1 },
});
