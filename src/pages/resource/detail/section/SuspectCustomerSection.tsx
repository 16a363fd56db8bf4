/*
 * Draws a card with the number of suspected customers and the state of the search for them, and
 * below it the employee and time linked to that search, if there is an employee. The card loads
 * nothing and keeps no state: it reads the lead and calls `open` when the upper row is tapped. The
 * count decides whether that row reacts.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import LoaderCircle from 'lucide-react-native/icons/loader-circle';
import { StyleSheet, View } from 'react-native';
import { suspectSearch } from '@/api/record/resource/lead';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';
import type { LeadInfo } from '../leadInfo';

/** How many customers may be the visitor, and who paid for the number. */
export function SuspectCustomerSection({ lead, open }: { lead: LeadInfo; open(): void }) {
  const { suspectEmployeeIdInfo: agent, suspectTime } = lead;
  // A missing or non-numeric value becomes 0 rather than NaN. With 0 the row is disabled and the
  // arrow paler, so `open` is called only when there is something to list.
  const count = Number(lead.suspectNum) || 0;
  return (
    <Card>
      <Touch hitSlop={8} style={styles.row} disabled={!count} onPress={open}>
        <Txt bold style={styles.title}>
          疑似客户({count})
        </Txt>
        <SearchState state={Number(lead.suspectFlag)} />
        <ChevronRight size={14} color={count ? colors.c9 : colors.cc} />
      </Touch>
      {agent && (
        <View style={[styles.row, styles.agent]}>
          <Avatar size={20} photo={agent.photo} />
          <Txt size={12} color="c6" numberOfLines={1} style={styles.title}>
            {agent.name || '—'}
          </Txt>
          <Txt size={12} color="c9">
            {suspectTime || '—'}
          </Txt>
        </View>
      )}
    </Card>
  );
}

/**
 * Takes the flag already turned into a number. Both 0 and the NaN of a missing flag show nothing;
 * `suspectSearch.done` shows success, and whatever other number comes counts as still running.
 */
function SearchState({ state }: { state: number }) {
  if (!state) return null;
  const isDone = state === suspectSearch.done;
  const color = isDone ? colors.success : colors.bg1;
  const Icon = isDone ? CircleCheck : LoaderCircle;
  return (
    <>
      <Icon size={14} color={color} />
      <Txt size={12} style={{ color }}>
        {isDone ? '激活成功' : '加速获取中...'}
      </Txt>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flex: 1 },
  agent: { marginTop: 10, paddingTop: 10, borderTopWidth: 1, borderColor: colors.cf6 },
});
