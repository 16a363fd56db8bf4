/*
 * The parts of a phone lead's page: the agent, the call, the numbers and the way the caller got to
 * the number. Each takes the same `lead` and turns it into rows, without fetching or keeping
 * anything. Only the agent's card depends on the viewer, whose ids it reads from the app's store.
 * Where the promotion, entry or port isn't known, the last section shows an example text instead
 * of a dash.
 */
import { StyleSheet, View } from 'react-native';
import { InfoList } from '@/components/list/InfoList';
import { half, whole } from '@/components/list/infoRows';
import { Card } from '@/components/ui/Card';
import { SectionCard } from '@/components/ui/SectionCard';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import type { LeadInfo } from '../leadInfo';
import { deviceRow, entryOrExample, portOf, promotionOrExample, withUnit } from './leadFacts';

interface CallSectionProps {
  lead: LeadInfo;
}

/** The agent who called or was called; single agents aren't told of others. */
export function CallEmployeeSection({ lead: { employeeIdInfo, callState } }: CallSectionProps) {
  const eId = useAppInfo((info) => info.eId);
  const isSolo = useAppInfo((info) => info.isSolo);
  // A single agent sees the name and company only on calls of their own. A call without
  // `employeeIdInfo` has no id to match, so it is hidden from them as well and reads 400来电; other
  // viewers see a dash for the name.
  const isHidden = isSolo && employeeIdInfo?.employeeId !== eId;
  // The empty object lets a call without an agent still draw its card. The state beside the name
  // is green for anything but 未接通; a missing state is a grey dash.
  const { photo, name, companyName, departmentName } = employeeIdInfo ?? {};
  return (
    <Card style={styles.employee}>
      <Avatar size={40} photo={photo} />
      <View style={styles.texts}>
        <View style={styles.row}>
          <Txt bold numberOfLines={1} style={styles.shrink}>
            {isHidden ? '400来电' : name || '—'}
          </Txt>
          <Txt size={12} style={{ color: callState && callState !== '未接通' ? colors.success : colors.c9 }}>
            {callState || '—'}
          </Txt>
        </View>
        {!isHidden && (
          <Txt size={12} color="c9" numberOfLines={2}>
            {companyName || '—'}/{departmentName || '—'}
          </Txt>
        )}
      </View>
    </Card>
  );
}

/**
 * Takes what follows the first space, so a date with '10:20:30' behind it gives 10:20:30. A
 * missing time, or one without a space, gives undefined, which leaves the row without a value.
 */
const timeOf = (time = '') => time.split(' ')[1];

/**
 * The date is the part of `createTime` before the space, the counterpart of `timeOf`. Long remarks
 * are held to five lines.
 */
export const CallInfoSection = ({ lead }: CallSectionProps) => (
  <SectionCard title="通话信息">
    <InfoList
      infos={[
        half('通话日期', lead.createTime?.split(' ')[0]),
        half('通话时长', withUnit(lead.callTime, '秒')),
        half('开始时间', timeOf(lead.startTime)),
        half('结束时间', timeOf(lead.endTime)),
        half('来源', lead.sourceId),
        whole('标记状态', lead.markStatusName),
        whole('备注', lead.remarks, { numberOfLines: 5 }),
      ]}
    />
  </SectionCard>
);

/**
 * The third row is built as a string, so it has to supply its own dash for a missing number. The
 * number 138 with a `numberFlag` of '1' reads 138(临时), and with '0' just 138. The extension is
 * listed only for the type 'called'.
 */
export const NumberInfoSection = ({ type, lead }: CallSectionProps & { type: string }) => (
  <SectionCard title="号码信息">
    <InfoList
      infos={[
        whole('主叫号码', lead.callNumber),
        whole('被叫号码', lead.calledNumber),
        whole('营销号/小号', `${lead.number || '—'}${Number(lead.numberFlag) ? '(临时)' : ''}`),
        type === 'called' && whole('分机号', lead.extensionNumber),
      ]}
    />
  </SectionCard>
);

/** How the caller found the number; a sample where that isn't known. */
export const EntryChannelSection = ({ lead }: CallSectionProps) => (
  <SectionCard title="拨打入口">
    <InfoList
      infos={[
        { ...promotionOrExample(lead), width: '100%' },
        entryOrExample(lead),
        half('进入端口', portOf(lead) || '示例：M站-Tesmora', { numberOfLines: 2 }),
        deviceRow(lead),
      ]}
    />
  </SectionCard>
);

/**
 * `texts` takes the width that the avatar leaves, and `shrink` lets a long name be cut so that the
 * call state stays visible.
 */
const styles = StyleSheet.create({
  employee: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  shrink: { flexShrink: 1 },
});
