import { StyleSheet, View } from 'react-native';
import type { Amount } from '@/api/record/amount';
import { aiTaskStatuses } from '@/api/record/call/aiTask';
import { type CallTask, taskTargets } from '@/api/record/call/callTask';
import { FigureBoxes } from '@/components/record/detail/FigureBoxes';
import { Button } from '@/components/ui/button/Button';
import { notYet } from '@/components/ui/notYet';
import { SwipeAction } from '@/components/ui/SwipeAction';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';
import { TaskCreator } from './TaskCreator';
import { TaskTag } from './TaskTag';
import { aiTaskState, groupCallState } from './taskStates';

interface CallTaskCardProps {
  /** Robots make the calls, not employees. */
  AI?: boolean;
  /** Only the employee who made a task can start it. */
  disabled: boolean;
  info: CallTask & { id: string; taskStatus?: Amount; callNum?: number; totalCallNum?: number; rate?: string };
  start(): void;
  /** Missing where a task has no page. */
  open?(): void;
}

/** The height of each card, with the gap above it. */
export const taskCardHeight = 166;

/** One task, for robots or for employees. */
export function CallTaskCard({ AI, disabled, info, start, open }: CallTaskCardProps) {
  const { id, taskStatus, callNum, successNum, rate } = info;
  const isFinished = Number(taskStatus) === aiTaskStatuses.finished;
  const Frame = open ? Touch : View;
  return (
    <SwipeAction owner={id} label="移除" color="cf" backgroundColor={colors.red} style={styles.frame} onPress={notYet}>
      <Frame
        // Not announced as a button, since it contains others.
        accessibilityRole={undefined}
        style={styles.card}
        onPress={open}
      >
        <View style={styles.head}>
          <View style={styles.texts}>
            <Txt bold numberOfLines={3} style={styles.name}>
              {info.taskName || '—'}
            </Txt>
            <View style={styles.state}>
              <TaskTag look={AI ? aiTaskState(taskStatus) : groupCallState(taskStatus)} />
              <Progress done={callNum} total={info.totalCallNum} />
            </View>
          </View>
          <Button
            square
            kind="light"
            size="small"
            label={isFinished ? '重新拨打' : '立即拨打'}
            color={disabled ? colors.c9 : undefined}
            disabled={disabled}
            style={styles.button}
            onPress={start}
          />
        </View>
        <FigureBoxes
          figures={[
            { label: targetsLabel(info), value: `${info.customerNum ?? 0}` },
            { label: '拨打总数', value: `${callNum ?? 0}` },
            { label: '接通数', value: `${successNum ?? 0}` },
            { label: '接通率', value: rate ?? '0' },
          ]}
        />
        <TaskCreator creator={info.createIdInfo} time={info.createTime?.split(' ')[0]} />
      </Frame>
    </SwipeAction>
  );
}

/** The label for a task's number of customers, or of houses whose owners it calls. */
export const targetsLabel = ({ taskType }: CallTask) => (Number(taskType) === taskTargets.owners ? '房源数' : '客户数');

/** How many of the numbers have been called; some more than once. */
function Progress({ done, total }: { done?: number; total?: number }) {
  const share = done && total ? Math.min(1, done / total) : 0;
  return (
    <View style={styles.progress}>
      <View style={[styles.done, { width: `${share * 100}%` }]} />
      <Txt size={10} color="c6" numberOfLines={1} style={styles.count}>
        拨打进度
      </Txt>
      <Txt size={10} color="c6">
        {done ?? 0}/{total ?? 0}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginTop: spacings.card, marginHorizontal: spacings.page, borderRadius: radii.card },
  card: { minHeight: taskCardHeight - spacings.card, gap: 6, padding: 8, backgroundColor: colors.cf },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  texts: { flex: 1, gap: 2 },
  name: { lineHeight: 20 },
  state: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  progress: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 20,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: colors.cf6,
    overflow: 'hidden',
  },
  done: { position: 'absolute', left: 0, top: 0, bottom: 0, backgroundColor: colors.bg4 },
  count: { flex: 1 },
  button: { paddingHorizontal: 8 },
});
