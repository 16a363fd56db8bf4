/*
 * Draws the milestones of a company or site as a timeline and lets the user add, edit or remove
 * them. The list comes from the JSON text in eventsContext of the loaded record. Adding and
 * editing go through one sheet, while removing writes directly; both build their write with
 * eventsChange, which works on the stored list and not on the one drawn here.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import type { EventEntry } from '@/api/record/organization/companyDetail';
import { readList } from '@/api/value/readJson';
import { Empty } from '@/components/list/Empty';
import { TimelinePoint } from '@/components/list/timeline/TimelinePoint';
import { CardButton } from '@/components/record/detail/DetailCard';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Card } from '@/components/ui/Card';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';
import { EventEditor } from './EventEditor';
import { eventsChange, withoutEvent } from './pageChange';
import { SitePageActionBar } from './SitePageActionBar';
import { usePageRecord } from './usePageRecord';

/** The page with a company's milestones, of the company or of its site. */
export function Events({ navigation, route: { params } }: ScreenProps<'Events'>) {
  const record = usePageRecord(params);
  // Parsed anew on each render and not copied into state, so a refreshed record shows up without
  // further steps.
  const events = readList<EventEntry>(record.data?.eventsContext);
  // What the sheet is about decides its mode: opened with a milestone it edits that one, opened
  // with nothing from the action bar it adds a new one.
  const editor = useSheet<EventEntry>();
  const { write, writing } = useWrite();

  // withoutEvent looks for the id in the stored list. If a colleague has already removed the
  // milestone, it yields undefined, and the user gets a toast and a refresh in place of a write of
  // an unchanged list.
  const remove = (id: number) =>
    write({
      ask: { message: '确认删除该事件？', okText: '删除' },
      ...eventsChange(params, withoutEvent(id)),
    });

  // Milestones appear in stored order; the sorting by time happens in eventsChange when they are
  // saved. A single milestone is both first and last on the timeline. The card buttons are
  // disabled during a removal, so a second one cannot be started from them meanwhile.
  return (
    <Page backgroundColor={colors.bg}>
      <Header title="大事记" goBack={navigation.goBack} />
      <View style={styles.content}>
        <WhenLoaded record={record}>
          <ScrollView contentContainerStyle={styles.events}>
            {events.map((event, i) => (
              <TimelinePoint key={event.id} isFirst={i === 0} isLast={i === events.length - 1}>
                <Card>
                  <View style={styles.head}>
                    <Txt size={12} color="c9" style={styles.time}>
                      {event.time}
                    </Txt>
                    <CardButton icon={Pencil} label="编辑" disabled={writing} onPress={() => editor.open(event)} />
                    <CardButton icon={Trash2} label="删除" disabled={writing} onPress={() => remove(event.id)} />
                  </View>
                  <Txt style={styles.text}>{event.content}</Txt>
                </Card>
              </TimelinePoint>
            ))}
            {!events.length && <Empty tips="暂无信息~" />}
          </ScrollView>
        </WhenLoaded>
      </View>
      <SitePageActionBar add page={params} field="eventsContext" disabled={!record.data} edit={() => editor.open()} />
      <EventEditor page={params} event={editor.about} {...editor.state} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  events: { paddingHorizontal: spacings.page, paddingVertical: spacings.card },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 8 },
  time: { flex: 1 },
  text: { lineHeight: 20 },
});
