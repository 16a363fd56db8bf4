import { StyleSheet, View } from 'react-native';
import { type DepartmentRecord, noParent } from '@/api/record/organization/department';
import { Toast } from '@/api/toast';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { FormFieldSchema } from '@/components/form/schema';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';
import { type DepartmentValues, departmentFields, forms, valuesOf } from './departmentValues';

/** What the sheet opens for; without a department the new one stands at the top. */
export interface DepartmentOpening {
  type: 'top' | 'insert' | 'edit';
  /** The one above the new one, or the one that is edited. */
  department?: DepartmentRecord;
}

interface DepartmentFormProps {
  opening?: DepartmentOpening;
  visible: boolean;
  onClose(): void;
}

const titles = { top: '新增顶级部门', insert: '新增下级部门', edit: '编辑部门' };

/** Adds or edits a department. */
export function DepartmentForm({ opening = { type: 'top' }, visible, onClose }: DepartmentFormProps) {
  const { type, department } = opening;
  const success = () => Toast.show('操作成功');
  return (
    <FormSheet<DepartmentValues>
      visible={visible}
      title={titles[type]}
      initValue={type === 'edit' && department ? valuesOf(department) : newDepartment(department)}
      forms={type === 'insert' ? [parentRow(department?.name), ...forms] : forms}
      onClose={onClose}
      save={(values, write) => {
        if (type === 'edit' && department) return write({ ...departmentEdit(department, values), success });
        const { parentId = noParent } = values;
        write({ fetchName: 'addDepartment', params: { ...departmentFields(values), parentId }, success });
      }}
    />
  );
}

/** All of a department is written, and a colleague may have changed the rest: only lists tell how it is by now. */
function departmentEdit(department: DepartmentRecord, values: Partial<DepartmentValues>) {
  const { id, parentId } = department;
  const changes = changesIn(values, valuesOf(department));
  const edited = (rows: readonly DepartmentRecord[] = []) =>
    departmentFields({ ...valuesOf(rows.find((one) => one.id === id) ?? department), ...changes });
  return {
    fetchName: 'editDepartment' as const,
    params: { id },
    readFirst:
      parentId === noParent
        ? readFirst('departmentList', { isResign: false, current: 1, size: 99 }, ({ records }) => edited(records))
        : readFirst('getDepartmentsById', { parentId, isResign: false }, edited),
  };
}

const parentRow = (name?: string): FormFieldSchema<DepartmentValues> => ({
  type: 'custome',
  key: 'parent',
  custome: (
    <View style={styles.parent}>
      <Txt color="c6">上级部门</Txt>
      <Txt color="c6" numberOfLines={1} style={styles.name}>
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
