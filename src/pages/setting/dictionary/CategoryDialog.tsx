/*
 * Renames a category or adds one, at the top or below a parent, with a single form. If `renamed`
 * is set the name is updated; otherwise a category is added, below `parent` when there is one.
 */
import type { KvDict } from '@/api/record/setting/kvDict';
import type { EditorWrite } from '@/components/form/editor/EditorSheet';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { FormFieldSchema } from '@/components/form/schema';
import type { CategoryType } from './CategoryTree';

/** The category to rename, or the parent of a new one; neither for a new one at the top. */
export interface CategoryEdit {
  renamed?: KvDict;
  parent?: KvDict;
}

interface CategoryDialogProps extends CategoryEdit {
  visible: boolean;
  kvType: CategoryType;
  onClose(): void;
}

interface Values {
  /** Name of the parent. */
  parent?: string;
  name: string;
}

const nameRow: FormFieldSchema<Values> = {
  type: 'cardTextInput',
  key: 'name',
  label: '分类名称',
  required: true,
  placeholder: '请输入分类名称',
};
/**
 * Only tells the user where the new category will go. The parent is sent by id, never by this
 * text.
 */
const parentRow: FormFieldSchema<Values> = {
  type: 'cardTextInput',
  key: 'parent',
  label: '上级分类',
  required: true,
  disabled: true,
};

/** Asks for the name of a category. */
export function CategoryDialog({ visible, kvType, renamed, parent, onClose }: CategoryDialogProps) {
  // Without a parent, pid is left out altogether, which makes a category at the top.
  const save = (typed: string, write: EditorWrite) => {
    if (renamed) write({ fetchName: 'updateKv', params: { id: renamed.id, name: typed } });
    else write({ fetchName: 'addKv', params: { name: typed, kvType, ...(parent && { pid: parent.id }) } });
  };
  // Completeness depends on the name alone, as the user cannot fill in the disabled parent row.
  return (
    <FormSheet<Values>
      visible={visible}
      title={renamed ? '编辑分类名称' : '新增分类'}
      about={[String(kvType), (renamed ?? parent)?.id]}
      opened={renamed ? { name: renamed.name } : { parent: parent?.name }}
      forms={parent ? [parentRow, nameRow] : [nameRow]}
      isComplete={(values) => Boolean(values.name)}
      save={(values, write) => save(values.name ?? '', write)}
      onClose={onClose}
    />
  );
}
