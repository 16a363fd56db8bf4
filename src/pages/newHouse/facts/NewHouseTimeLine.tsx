/*
 * Shows the dated events of a project's sale, and adds, edits and deletes them. The entries aren't
 * a record of their own: `timeLineOf` takes them out of the project's record, which is loaded with
 * just the columns needed. One sheet serves both adding and editing, told apart by whether it was
 * opened with an entry. Changes go out through separate write calls, and the list is reloaded by
 * way of the 'newHouse' refresh listener.
 */
import dayjs from 'dayjs';
import Pencil from 'lucide-react-native/icons/pencil';
import Plus from 'lucide-react-native/icons/plus';
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import type { TimeLineEntry } from '@/api/record/newHouse/newHouseDetail';
import { Toast } from '@/api/toast';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { FormFieldSchema } from '@/components/form/schema';
import { Empty } from '@/components/list/Empty';
import { TimelinePoint } from '@/components/list/timeline/TimelinePoint';
import { CardButton } from '@/components/record/detail/DetailCard';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Card } from '@/components/ui/Card';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { timeLineOf } from './timeLineOf';

/**
 * Shared by the page and by the read before an edit, so both get the same columns and `timeLineOf`
 * can work on either result. Column names are joined by `|`.
 */
const queryOf = (newHouseNo: string) => ({ newHouseNo, selectColumns: 'open_time_line|new_house_no' });

/** All that happens on the way to a project's sale. */
export function NewHouseTimeLine({ route, navigation, title }: ScreenProps<'NewHouseTimeLine'>) {
  const { id: newHouseNo } = route.params;
  const record = useRecord({ fetchName: 'newHouseDetail', params: queryOf(newHouseNo) });
  useRefreshListener('newHouse', record.refresh);
  // Before the project is there, an empty object stands in for it, so the entries can be worked
  // out on the first render too.
  const entries = timeLineOf(record.data ?? {});
  // The plus button opens it without an entry, which means a new one; the pencil passes the entry
  // to edit.
  const editor = useSheet<TimeLineEntry>();
  const { write } = useWrite();

  // Goes out with the question in `ask`. Both numbers are sent: the project's and the entry's.
  const remove = ({ id }: TimeLineEntry) =>
    write({
      ask: { title: '删除', message: '确认删除该信息？' },
      fetchName: 'deleteNewHouseTimeLine',
      params: { newHouseNo, id },
      success: () => Toast.show('删除成功'),
    });

  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title={title}
        goBack={navigation.goBack}
        right={
          <HeaderAction hiddenLabel icon={Plus} label="新增" disabled={!record.data} onPress={() => editor.open()} />
        }
      />
      <WhenLoaded record={record}>
        <ScrollView contentContainerStyle={styles.content}>
          {entries.length > 0 && (
            <Card>
              {entries.map((entry, index) => (
                <TimelinePoint key={entry.id} isFirst={index === 0} isLast={index === entries.length - 1}>
                  <Entry entry={entry} edit={() => editor.open(entry)} remove={() => remove(entry)} />
                </TimelinePoint>
              ))}
            </Card>
          )}
          {!entries.length && <Empty tips="暂无数据~" />}
        </ScrollView>
      </WhenLoaded>
      <TimeLineItemEditor newHouseNo={newHouseNo} entry={editor.about} {...editor.state} />
    </Page>
  );
}

function Entry({ entry, edit, remove }: { entry: TimeLineEntry; edit(): void; remove(): void }) {
  // The flag is converted first, so 1 and "1" both hide the delete and edit buttons. A missing
  // flag becomes NaN, which isn't 1, so the buttons are shown.
  const { lineTime, info, lineFlag } = entry;
  return (
    <View style={styles.entry}>
      <View style={styles.texts}>
        <Txt size={12} color="c6">
          {lineTime ? dayjs(lineTime).format('YYYY年MM月DD日') : '—'}
        </Txt>
        <Txt style={styles.info}>{info || '—'}</Txt>
      </View>
      {Number(lineFlag) !== 1 && (
        <>
          <CardButton icon={Trash} label="删除" onPress={remove} />
          <CardButton icon={Pencil} label="编辑" onPress={edit} />
        </>
      )}
    </View>
  );
}

/**
 * Both keys must be present, though their values may be undefined, as they can be in a stored
 * entry.
 */
type EntryValues = Record<'lineTime' | 'info', string | undefined>;

interface TimeLineItemEditorProps {
  newHouseNo: string;
  /** The entry to edit; missing for a new one. */
  entry?: TimeLineEntry;
  visible: boolean;
  onClose(visible: false): void;
}

/**
 * `about` joins the project's number with the entry's id, so it differs from one entry to the next
 * and for a new one, whose id is undefined. A new entry also has no opening values.
 */
const TimeLineItemEditor = ({ newHouseNo, entry, visible, onClose }: TimeLineItemEditorProps) => (
  <FormSheet<EntryValues>
    visible={visible}
    title="开盘时间轴"
    about={[newHouseNo, entry?.id]}
    forms={entryForms}
    opened={entry && valuesOf(entry)}
    onClose={onClose}
    save={(values, write, onto) => {
      // A new entry has no stored state to read first, so the entered values are sent as they are.
      // The return keeps the edit below from running as well.
      if (!entry) return write({ fetchName: 'addNewHouseTimeLine', params: { ...values, newHouseNo } });
      // The entry is looked up by id in the freshly read project, since its place in the list may
      // have changed. If it is no longer there, the values it had when the sheet opened are used
      // instead.
      const { id } = entry;
      write({
        fetchName: 'editNewHouseTimeLine',
        params: { newHouseNo, id },
        readFirst: readFirst('newHouseDetail', queryOf(newHouseNo), (house) =>
          onto(valuesOf(timeLineOf(house).find((one) => one.id === id) ?? entry)),
        ),
      });
    }}
  />
);

/**
 * Leaves out the id and the flag, so just the two fields of the form reach `onto` and the write.
 */
const valuesOf = ({ lineTime, info }: TimeLineEntry): EntryValues => ({ lineTime, info });

/**
 * The year limit is worked out once, when the module loads: loaded in 2030, the dates reach to
 * 2035.
 */
const entryForms: FormFieldSchema<EntryValues>[] = [
  {
    type: 'cardSingleDate',
    key: 'lineTime',
    label: '时间',
    required: true,
    maxYear: dayjs().year() + 5,
  },
  { type: 'cardTextArea', key: 'info', label: '事件描述', multiline: true, required: true },
];

const styles = StyleSheet.create({
  content: { padding: spacings.page },
  entry: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 6 },
  info: { lineHeight: 20 },
});
