import Lock from 'lucide-react-native/icons/lock';
import { StyleSheet, View } from 'react-native';
import type { LockRecord } from '@/api/record/call/lockRecord';
import { officeOf } from '@/api/value/officeOf';
import { RecordPlayer } from '@/components/call/RecordPlayer';
import { CardAction, CardActions } from '@/components/ui/button/CardActions';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors, spacings } from '@/components/ui/theme';

interface LockCardProps {
  record: LockRecord;
  unlock(): void;
  openTranscript(): void;
}

/** Height with the margin below the card. */
export const lockCardHeight = 200;

/** A call whose words were checked, and whether the account that made it is locked. */
export function LockCard({ record, unlock, openTranscript }: LockCardProps) {
  const { isBanned, employeeIdInfo: employee } = record;
  const times = [
    ['通话时间', record.startTime],
    ['创建时间', record.createTime],
    ['更新时间', record.updateTime],
  ];
  return (
    <Card style={styles.card}>
      <View style={styles.caller}>
        <Avatar size={40} photo={employee?.photo} />
        <View style={styles.texts}>
          <View style={styles.name}>
            <Txt numberOfLines={1} style={styles.shrinking}>
              {employee?.name || '—'}
            </Txt>
            {/* This tag stays whole beside a long name. */}
            <View>
              {isBanned ? (
                <TagChip size={10} bgColor={colors.warningBg} color={colors.warning}>
                  封禁
                </TagChip>
              ) : (
                <TagChip size={10} bgColor={colors.successBg} color={colors.success}>
                  正常
                </TagChip>
              )}
            </View>
          </View>
          <Txt size={12} color="c9" numberOfLines={1}>
            {officeOf(employee)}
          </Txt>
        </View>
        {isBanned && <Lock size={28} color={colors.warning} />}
      </View>
      <View style={styles.times}>
        {times.map(([label, time]) => (
          <Txt key={label} size={10} color="c9" style={styles.time}>
            {label}：{time || '—'}
          </Txt>
        ))}
      </View>
      <RecordPlayer url={record.callRecorder} time={record.callTime} marginTop={6} />
      <CardActions style={styles.actions}>
        <CardAction label={isBanned ? '解封' : '封禁'} color="success" onPress={isBanned ? unlock : undefined} />
        <CardAction label="翻译录音" color="primary" onPress={openTranscript} />
      </CardActions>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: lockCardHeight - spacings.card,
    marginHorizontal: spacings.page,
    marginBottom: spacings.card,
    paddingHorizontal: 12,
    paddingBottom: 0,
  },
  caller: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 4 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrinking: { flexShrink: 1 },
  times: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 8, rowGap: 2 },
  /** Two in a line where they fit. */
  time: { minWidth: '50%' },
  actions: { marginTop: 'auto' },
});
