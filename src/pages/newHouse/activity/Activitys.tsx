/*
 * Lists the activities of one project and lets the user pause, resume or edit them or open their
 * applicants. The list is loaded by project number and read again when an 'activity' refresh is
 * announced; the cards get their data from it and report taps back here. Pausing is written
 * directly after a question, whereas editing goes through one editor sheet shared by the whole
 * list.
 */
import { StyleSheet } from 'react-native';
import type { NewHouseActivity } from '@/api/record/newHouse/activity';
import { Empty } from '@/components/list/Empty';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { ActivityCard } from './ActivityCard';
import { ActivityEditor } from './ActivityEditor';
import { isPaused } from './activityTexts';

/** The promotions of a project, for which buyers sign up. */
export function Activitys({ route, navigation, title }: ScreenProps<'Activitys'>) {
  const { id: newHouseNo } = route.params;
  const record = useRecord({ fetchName: 'activityList', params: { newHouseNo } });
  useRefreshListener('activity', record.refresh);
  // No data counts as an empty list, so the code below needs no check of its own; the hint for an
  // empty list sits inside WhenLoaded.
  const activities = record.data ?? [];
  // `about` is the activity being edited. The editor is rendered only once there is one, and
  // `state` supplies its `visible` and `onClose`.
  const editor = useSheet<NewHouseActivity>();
  const { write } = useWrite();

  const toggle = (activity: NewHouseActivity) => {
    const { activityNo, childId } = activity;
    // This names the action and so is the opposite of the present state: a paused activity is
    // offered 启用 and sends isPause 0, a running one is offered 暂停 and sends isPause 1. The word
    // and the number must be switched together.
    const step = isPaused(activity) ? '启用' : '暂停';
    write({
      ask: { message: `确认${step}该活动？`, okText: step },
      fetchName: 'toggleActivityStatus',
      params: { newHouseNo, activityNo, childId, isPause: isPaused(activity) ? 0 : 1 },
    });
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <WhenLoaded record={record}>
        <ScrollView contentContainerStyle={styles.content}>
          {activities.map((activity) => (
            <ActivityCard
              key={activity.activityNo}
              activity={activity}
              names={record.names}
              toggle={() => toggle(activity)}
              edit={() => editor.open(activity)}
              openApplicants={() => navigation.push('ActivitysSignUp', { activityNo: activity.activityNo, newHouseNo })}
            />
          ))}
          {!activities.length && <Empty tips="暂无活动信息~" />}
        </ScrollView>
      </WhenLoaded>
      {editor.about && <ActivityEditor newHouseNo={newHouseNo} activity={editor.about} {...editor.state} />}
    </Page>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: spacings.card, paddingBottom: 40 } });
