import dayjs from 'dayjs';
import Copy from 'lucide-react-native/icons/copy';
import { StyleSheet, View } from 'react-native';
import { type PhoneKind, type PhoneVerifyTask, phoneTaskStates } from '@/api/record/setting/phoneTask';
import { Button } from '@/components/ui/button/Button';
import { Card } from '@/components/ui/Card';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors, spacings } from '@/components/ui/theme';
import { phoneCounts } from './phoneCounts';

interface PhoneTaskCardProps {
  task: PhoneVerifyTask;
  /** Copies the numbers of a kind. */
  copy(status: PhoneKind): void;
  restart(): void;
}

/** Height with the margin above the card. */
export const phoneTaskHeight = 128;

const states = {
  [phoneTaskStates.succeeded]: { name: '成功', bgColor: colors.bg3, color: colors.primary },
  [phoneTaskStates.failed]: { name: '失败', bgColor: colors.warningBg, color: colors.warning },
};
const running = { name: '执行中', bgColor: colors.cf6, color: colors.c9 };

export function PhoneTaskCard({ task, copy, restart }: PhoneTaskCardProps) {
  const { createTime, total, taskStatus, statusInfo } = task;
  const { name, ...look } = states[taskStatus as keyof typeof states] ?? running;
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <View style={styles.dot} />
        <Txt size={16} style={styles.time}>
          {createTime ? dayjs(createTime).format('YYYY-MM-DD HH:mm') : '—'}
        </Txt>
        <TagChip {...look}>{name}</TagChip>
      </View>
      <Txt size={12} color="c9" style={styles.total}>
        上传了{total ?? 0}个
      </Txt>
      {Number(taskStatus) === phoneTaskStates.failed ? (
        <Button label="重新启动" kind="light" size="small" square style={styles.restart} onPress={restart} />
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.kinds}>
          {phoneCounts(statusInfo).map(({ status, name: kind, count }) => (
            <Touch
              key={status}
              disabled={!count}
              accessibilityLabel={`${kind}${count}个`}
              style={styles.kind}
              onPress={() => copy(status)}
            >
              <Txt size={12} color="c9">
                {kind}
              </Txt>
              <View style={styles.count}>
                <Txt size={16} bold>
                  {count}
                </Txt>
                {count > 0 && <Copy size={10} color={colors.primary} />}
              </View>
            </Touch>
          ))}
        </ScrollView>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: phoneTaskHeight - spacings.card, marginHorizontal: spacings.page, marginTop: spacings.card },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.primary },
  time: { flex: 1 },
  total: { marginTop: 4, marginLeft: 16 },
  restart: { marginTop: 'auto' },
  kinds: { flexGrow: 1, justifyContent: 'space-between', alignItems: 'flex-end' },
  kind: { minWidth: 50, alignItems: 'center', gap: 2 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
