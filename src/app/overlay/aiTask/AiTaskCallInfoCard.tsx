/*
 * Sums up one call of the robot: the name of the other side, the length of the call, the record it
 * belongs to, the task and the script. Both `call` and `task` may be missing, and then dashes
 * stand in for names and the rows can't be pressed. A press hands a path with its params to
 * `open`, so the card doesn't navigate by itself.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AITaskDetail } from '@/api/record/call/aiTask';
import { taskTargets } from '@/api/record/call/callTask';
import { toMinutes } from '@/components/media/clock';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, radii, spacings } from '@/components/ui/theme';
import type { AiCallEntry } from './aiCalls';
import { useNow } from './useNow';

interface AiTaskCallInfoCardProps {
  call?: AiCallEntry;
  task?: AITaskDetail;
  open(path: string, params: object): void;
}

/** Whom the robot talks to, for which task, and by which script. */
export function AiTaskCallInfoCard({ call, task, open }: AiTaskCallInfoCardProps) {
  const now = useNow();
  // The empty default lets `startsWith` below work without a call.
  const { myCustomerNo = '', myCustomerName, myCustomerNoInfo } = call?.customer ?? {};
  // `||` instead of `??`, so that an empty name also gives way to the next one and finally to the
  // dash.
  const name = myCustomerNoInfo?.residentialQuartersName || myCustomerName || '—';
  // Counts up to `now` until there is a hang-up time, which then fixes the length. Connected at
  // 10,000 ms and seen at 75,400 ms, a call shows 65 seconds. `Math.max` keeps the length at 0 if
  // `now` is still older than the connection.
  const seconds = call ? Math.max(0, Math.round(((call.hangUpTime ?? now) - call.connectTime) / 1000)) : 0;
  // The prefix of the number decides which detail page opens and whether the entrust date is
  // shown; the label of the row goes by the type of the task instead.
  const isCustomer = myCustomerNo.startsWith('KY');
  // The cast gives access to these fields as optional strings without checking them. Of an
  // `entrustDate` such as "2024-05-01 08:30" only the part before the space is shown.
  const { homePage, photo, entrustDate } = (myCustomerNoInfo ?? {}) as Record<string, string | undefined>;
  const scriptId = task?.script?.scriptId;

  // Offered only when `myCustomerNo` isn't empty, so the detail page gets a usable id.
  const openRecord = () => open(isCustomer ? 'CustomerDetail' : 'SecondHouseDetail', { id: myCustomerNo });
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Txt size={16} bold style={styles.name}>
          {name}
        </Txt>
        <View style={styles.time}>
          <Txt size={12} style={styles.timeText}>
            {`00:${toMinutes(seconds)}`}
          </Txt>
        </View>
      </View>
      <Row
        label={`所属${Number(task?.taskType) === taskTargets.owners ? '房源' : '客户'}：`}
        onPress={myCustomerNo ? openRecord : undefined}
        style={styles.record}
      >
        <Avatar photo={homePage || photo} size={20} />
        <Txt numberOfLines={1} style={styles.name}>
          {name}
        </Txt>
        {isCustomer && (
          <Txt size={12} color="c9">
            {`委托：${entrustDate?.split(' ')[0] || '—'}`}
          </Txt>
        )}
      </Row>
      <Row label="所属任务：" onPress={task && (() => open('AICallDetail', { id: task.taskId }))}>
        <Txt style={styles.link}>{task?.taskName || '—'}</Txt>
      </Row>
      <Row label="话术模板：" onPress={scriptId ? () => open('ProcedureDetail', { id: scriptId }) : undefined}>
        <Txt style={styles.link}>{task?.script?.scriptName || '—'}</Txt>
      </Row>
    </View>
  );
}

interface RowProps {
  label: string;
  onPress?(): void;
  style?: object;
  children: ReactNode;
}

/**
 * `onPress` alone decides whether a row is a link: without it the touch is disabled and the arrow
 * is left out.
 */
const Row = ({ label, onPress, style, children }: RowProps) => (
  <Touch disabled={!onPress} onPress={onPress} style={[styles.row, style]}>
    <Txt color="c9">{label}</Txt>
    {children}
    {onPress && <ChevronRight size={14} color={colors.caf} />}
  </Touch>
);

const styles = StyleSheet.create({
  card: { gap: 10, paddingHorizontal: spacings.page, paddingVertical: 10 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1 },
  time: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 12, backgroundColor: '#E8FFE6' },
  timeText: { color: '#10C200' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 24 },
  record: { padding: 10, borderRadius: radii.card, backgroundColor: colors.cf6 },
  link: { flex: 1, textDecorationLine: 'underline' },
});
