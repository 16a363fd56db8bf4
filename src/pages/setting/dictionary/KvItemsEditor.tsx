import Pencil from 'lucide-react-native/icons/pencil';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import type { EditorWrite } from '@/components/form/editor/EditorSheet';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { Onto } from '@/components/form/editor/useSave';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import type { FormFieldSchema } from '@/components/form/schema';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import type { KvEntry } from './kvEntry';

interface KvItemsEditorProps {
  /** Id of the dictionary; missing for a new one. */
  id?: string;
  isInterval?: boolean;
  items: readonly KvEntry[];
  /** Either keeps the entry for a new dictionary and calls `hide`, or sends it with `write`. */
  save(entry: KvEntry, hide: () => void, write: EditorWrite, onto: Onto<Partial<KvEntry>>): void;
}

const nameRow: FormFieldSchema<KvEntry> = {
  type: 'cardTextInput',
  key: 'name',
  label: '字段名',
  required: true,
  placeholder: '请输入字段名称',
};
const end = { type: 'cardTextInput', required: true, keyboardType: 'numeric' } as const;
const intervalRows: FormFieldSchema<KvEntry>[] = [
  nameRow,
  { ...end, key: 'from', label: '起始值', placeholder: '请输入起始值' },
  { ...end, key: 'to', label: '结束值', placeholder: '请输入结束值' },
];

/** Lists the entries of a dictionary, and adds and edits them. */
export function KvItemsEditor({ id: dictionary, isInterval, items, save }: KvItemsEditorProps) {
  const editor = useSheet<KvEntry>();
  const id = editor.about?.id;

  const check = ({ name = '', from, to }: Partial<KvEntry>, write: EditorWrite, onto: Onto<Partial<KvEntry>>) => {
    if (items.some((other) => other.id !== id && other.name === name)) Toast.show('该字段名已存在，请检查');
    else save({ id, name, from, to }, editor.state.onClose, write, onto);
  };

  return (
    <FieldFrame
      label="包含KV"
      subLabel={`共${items.length}个`}
      right={<FieldAction icon={Plus} label="新增" onPress={() => editor.open()} />}
    >
      <View style={styles.entries}>
        {items.map((entry) => (
          <View key={entry.id} style={styles.entry}>
            <Txt style={styles.name}>{entry.name}</Txt>
            {isInterval && <Txt color="c9">{`${entry.from || 'A'}-${entry.to || 'B'}`}</Txt>}
            <Touch hitSlop={10} accessibilityLabel={`编辑${entry.name}`} onPress={() => editor.open(entry)}>
              <Pencil size={16} color={colors.c9} />
            </Touch>
          </View>
        ))}
      </View>
      <FormSheet<KvEntry>
        {...editor.state}
        title={editor.about ? '修改KV' : '新增KV'}
        about={[dictionary, id]}
        opened={editor.about}
        forms={isInterval ? intervalRows : [nameRow]}
        isComplete={({ name, from, to }) => Boolean(name && (!isInterval || (from && to)))}
        save={check}
      />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  entries: { gap: 8, paddingHorizontal: 12, paddingBottom: 12 },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 10,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
  },
  name: { flex: 1 },
});
