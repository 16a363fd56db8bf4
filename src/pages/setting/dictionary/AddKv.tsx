/*
 * Collects a new dictionary, its name, state, kind and entries, and sends it all in one addKv
 * write. The draft lives in useFormEditor, and the fields change it through `change`. Entries
 * edited in KvItemsEditor only reach the draft through keepEntry; they are not written one by one.
 * The kind applies to all entries alike, which is why changing it empties them.
 */
import { StyleSheet, View } from 'react-native';
import { kvTypes } from '@/api/record/setting/kvDict';
import { Toast } from '@/api/toast';
import { randomText } from '@/api/value/randomText';
import { CardRadio } from '@/components/form/choice/CardRadio';
import { CardSwitch } from '@/components/form/choice/CardSwitch';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { CardTextArea } from '@/components/form/text/CardTextArea';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { useConfirm } from '@/store/useConfirm';
import { KvItemsEditor } from './KvItemsEditor';
import { type KvEntry, sentEntry } from './kvEntry';

interface Draft {
  name: string;
  enabled: boolean;
  kind: Kind;
  entries: KvEntry[];
}

type Kind = 'field' | 'interval';

const kinds = [
  { key: 'field', label: '字段' },
  { key: 'interval', label: '区间值' },
] as const;

/**
 * Serves both as the draft the form opens with and as the fallback while `values` is undefined.
 */
const begun: Draft = { name: '', enabled: true, kind: 'field', entries: [] };

/** A new dictionary with its entries. */
export function AddKv({ route, navigation, title }: ScreenProps<'AddKv'>) {
  const { page, values, change } = useFormEditor<Draft>({
    route,
    navigation,
    opened: begun,
    // The position in the draft becomes the sort number: three entries are sent with 0, 1 and 2.
    // Note that validStatus runs against the switch, with 0 for enabled and 1 for disabled.
    save: ({ name, enabled, kind, entries }, write) =>
      write({
        fetchName: 'addKv',
        params: {
          name,
          kvType: kvTypes.field,
          validStatus: enabled ? 0 : 1,
          isInterval: kind === 'interval',
          children: entries.map((entry, sort) => ({ ...sentEntry(entry), sort })),
        },
        success: () => Toast.show('新增成功'),
      }),
  });
  const { name, enabled, kind, entries } = values ?? begun;
  const confirm = useConfirm();

  // Plain entries and intervals do not mix, so a change of kind always clears the list. The
  // question is asked only if there is something to lose; on refusal nothing changes and the radio
  // keeps its old value.
  const changeKind = async (next: Kind) => {
    const question = {
      title: `确认更换为${next === 'interval' ? '区间值' : '字段值'}吗？`,
      message: '更换之后，当前已填写的【包含KV】将会全部清空。',
      okText: '确认更换',
    };
    if (!entries.length || (await confirm(question))) change({ kind: next, entries: [] });
  };
  // An entry whose id is already in the draft replaces that one in its place; any other is
  // appended. The new id is set after the spread, so it wins over whatever id the entry came with,
  // and a later edit can find the entry by it.
  const keepEntry = (entry: KvEntry) => {
    const known = entries.some(({ id }) => id === entry.id);
    const changed = entries.map((one) => (one.id === entry.id ? entry : one));
    change({ entries: known ? changed : [...entries, { ...entry, id: randomText(8) }] });
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={page.goBack} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <View pointerEvents={page.saving ? 'none' : 'auto'}>
          <CardTextArea
            required
            multiline
            label="字典名称"
            placeholder="请输入字典名称"
            value={name}
            changeValue={(typed) => change({ name: typed })}
          />
          <CardSwitch label="是否启用" value={enabled} changeValue={(on) => change({ enabled: on })} />
          <CardRadio
            label="字段/区间值"
            options={kinds}
            value={kind}
            changeValue={(next) => changeKind(next as Kind)}
          />
          <KvItemsEditor
            isInterval={kind === 'interval'}
            items={entries}
            save={(entry, hide) => {
              // No request is involved here, so the entry dialog can be closed as soon as the
              // draft has the entry.
              keepEntry(entry);
              hide();
            }}
          />
        </View>
      </ScrollView>
      <BottomActions
        rightText="保存"
        disabled={!name.trim() || !entries.length}
        busy={page.saving}
        onLeft={page.goBack}
        onRight={page.save}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { paddingVertical: spacings.card } });
