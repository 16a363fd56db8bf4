/*
 * Shows one dictionary and writes each change on its own: its name, its state, or a single entry.
 * Everything on screen is derived from the loaded record, so a change becomes visible only once
 * the record is read again. That happens on a 'kv' refresh, which also reloads the options kept
 * for fields and filters. Entries pass through entryOf on the way in and sentEntry on the way out.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { kvTypes } from '@/api/record/setting/kvDict';
import { Toast } from '@/api/toast';
import { officeOf } from '@/api/value/officeOf';
import { loadKvOptions } from '@/components/filter/kvOptions';
import { CardSwitch } from '@/components/form/choice/CardSwitch';
import type { EditorWrite } from '@/components/form/editor/EditorSheet';
import type { Onto } from '@/components/form/editor/useSave';
import { FieldFrame } from '@/components/form/FieldFrame';
import { TextEntryDialog } from '@/components/form/text/TextEntryDialog';
import { PersonRow } from '@/components/record/PersonRow';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { EditLink } from '@/components/ui/button/EditLink';
import { Card } from '@/components/ui/Card';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { KvItemsEditor } from './KvItemsEditor';
import { entryOf, type KvEntry, sentEntry } from './kvEntry';

/** One dictionary with its entries. Fields and filters offer changes at once. */
export function KvDetail({ route, navigation, title }: ScreenProps<'KvDetail'>) {
  const { id } = route.params;
  const record = useRecord({ fetchName: 'fetchKvDetail', params: { id }, translateKeys: ['updateId'] });
  // Both are needed: the first updates this screen, the second the options that other screens
  // offer for this dictionary.
  useRefreshListener('kv', () => {
    record.refresh();
    loadKvOptions(id, true);
  });
  // The empty object keeps the destructuring from failing before the record is loaded; each value
  // is then undefined.
  const { name, createTime, updateTime, updateIdInfo, isInterval, children } = record.data ?? {};
  // The status may be a number or a text, and "0" has to count as enabled, hence the step through
  // Number.
  const isDisabled = Boolean(Number(record.data?.validStatus));
  const entries = children?.map(entryOf) ?? [];
  const [renaming, setRenaming] = useState(false);
  const { write } = useWrite();

  // Handles both new and existing entries. A new one is added below this dictionary; an existing
  // one is read again first, so that only what was edited here replaces what is stored.
  const save = (entry: KvEntry, _hide: () => void, send: EditorWrite, onto: Onto<Partial<KvEntry>>) => {
    const sent = sentEntry(entry);
    // A new entry goes to the end: with three entries it gets sort 3, as numbering begins at 0.
    // These keys are spread last, so they win over any of the same name in the entry.
    const place = { pid: id, kvType: kvTypes.field, sort: entries.length };
    // A missing id is what marks an entry as new.
    if (!entry.id) return send({ fetchName: 'addKv', params: { ...sent, ...place } });
    send({
      fetchName: 'updateKv',
      params: { id: entry.id, ...sent },
      // The name and the range are sent together: a colleague may have changed the other one.
      readFirst: readFirst('fetchKvDetail', { id }, (dictionary) => {
        // Looks the entry up in the dictionary as just read and lays the edit over it. If it is no
        // longer there, the values from the dialog are sent as they are.
        const now = dictionary.children?.find((one) => one.id === entry.id);
        return now ? sentEntry(onto(entryOf(now))) : sent;
      }),
    });
  };
  const rename = (text: string, send: EditorWrite) => {
    // A name made only of spaces is refused before anything is sent. Trimming serves this check
    // alone; the text itself goes out as typed.
    if (!text.trim()) return Toast.show('字典名称不得为空');
    send({ fetchName: 'updateKv', params: { id, name: text } });
  };
  // Ignores the value the switch passes and reverses the state of the record: an enabled
  // dictionary is sent validStatus 1, a disabled one 0.
  const toggle = () => {
    const step = isDisabled ? '启用' : '禁用';
    write({
      ask: { message: `确认要${step}该字典？`, okText: step },
      fetchName: 'updateKv',
      params: { id, validStatus: isDisabled ? 0 : 1 },
    });
  };

  // The switch takes its value from the record, so it stays put while the question is open and if
  // the user declines. The name dialog sits outside WhenLoaded and has its own visible state.
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <WhenLoaded record={record}>
        <ScrollView contentContainerStyle={styles.content}>
          <Card apart style={styles.head}>
            <View style={styles.texts}>
              <Txt size={16}>{name}</Txt>
              <Txt size={12} color="c9">{`创建时间：${createTime ?? '—'}`}</Txt>
            </View>
            <EditLink onPress={() => setRenaming(true)} />
          </Card>
          <CardSwitch label="当前状态" value={!isDisabled} changeValue={toggle} />
          <FieldFrame label="更新人">
            <View style={styles.updater}>
              <PersonRow
                photo={updateIdInfo?.photo}
                name={updateIdInfo?.name}
                beside={
                  <Txt size={12} color="primary">
                    {updateIdInfo?.userStatusName || '—'}
                  </Txt>
                }
                note={officeOf(updateIdInfo, ' | ')}
              />
              <Txt size={12} color="c9">{`更新时间:${updateTime ?? '—'}`}</Txt>
            </View>
          </FieldFrame>
          <KvItemsEditor id={id} isInterval={isInterval} items={entries} save={save} />
        </ScrollView>
      </WhenLoaded>
      <TextEntryDialog
        visible={renaming}
        title="修改字典名称"
        about={id}
        placeholder="请输入字段名称"
        opened={name}
        onOk={rename}
        onClose={() => setRenaming(false)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: spacings.card },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  texts: { flex: 1, gap: 6 },
  updater: { gap: 10, paddingHorizontal: 12, paddingBottom: 12 },
});
