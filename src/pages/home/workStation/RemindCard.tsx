/*
 * Draws a row that leads to the list of reminders and, if one is open, shows its time and title as
 * a link of its own to the detail. `useOpenReminder` asks for the earliest reminder of the
 * signed-in employee and takes the total of the same answer for the badge. It asks on focus, and
 * again while focused when `refreshed`, the employee or its own counter of returns to the app
 * changes.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import BellRing from 'lucide-react-native/icons/bell-ring';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContactBase } from '@/api/record/customer/customer';
import { remindStatuses } from '@/api/record/follow/reminder';
import { type CancelFlag, request } from '@/api/request';
import { readJson } from '@/api/value/readJson';
import type { Navigation } from '@/components/ui/screen/route';
import { useAppActive } from '@/components/ui/screen/useAppActive';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { CountBadge } from '@/components/ui/tag/CountBadge';
import { colors, radii, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';

interface OpenReminder {
  remindNo: string;
  /** How many are open altogether. */
  count: number;
  /**
   * The contact's name; the card shows a dash where it is missing or empty.
   */
  title?: string;
  time?: string;
}

/** The open reminder that is due first, overdue ones included; a change of `refreshed` loads it again. */
export function RemindCard({ refreshed }: { refreshed: number }) {
  const navigation = useNavigation<Navigation>();
  const { reminder, failed } = useOpenReminder(refreshed);
  // A reminder that is already known stays visible when a later request fails, because `failed` is
  // looked at only without one. If none is known, the failure text goes before the text for no
  // reminders, and while loading neither is shown.
  return (
    <Touch
      // Not announced as a button while it contains one.
      accessibilityRole={reminder ? undefined : 'button'}
      style={styles.card}
      onPress={() => navigation.push('RemindList')}
    >
      <View>
        <BellRing size={20} color={colors.primary} />
        {reminder && <CountBadge small count={reminder.count} style={styles.badge} />}
      </View>
      {reminder ? (
        <Touch style={styles.reminder} onPress={() => navigation.push('RemindDetail', { remindNo: reminder.remindNo })}>
          <Txt color="c6" style={styles.time}>
            {reminder.time ?? '—'}
          </Txt>
          <Txt numberOfLines={1} style={styles.title}>
            {reminder.title || '—'}
          </Txt>
        </Touch>
      ) : (
        <>
          <Txt color="c9" style={styles.none}>
            {failed ? '协同提醒加载失败' : reminder === null && '暂无新的协同提醒消息~'}
          </Txt>
          <ChevronRight size={16} color={colors.caf} />
        </>
      )}
    </Touch>
  );
}

/** The reminder is undefined while loading, and null if none is open. */
function useOpenReminder(refreshed: number) {
  const eId = useAppInfo((info) => info.eId);
  const [reminder, setReminder] = useState<OpenReminder | null>();
  // Counts up through `useAppActive`. The value itself is never read; as a dependency it gives
  // `useFocusEffect` a new callback, which is what starts the request again.
  const [returns, setReturns] = useState(0);
  useAppActive(() => setReturns(returns + 1));
  const [failed, setFailed] = useState(false);
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: the numbers only tell to ask again
    useCallback(() => {
      // Each run has its own flag, so its cleanup cancels just the request that it started.
      const cancelFlag: CancelFlag = {};
      request({
        fetchName: 'remindList',
        params: {
          remindEmployeeId: eId,
          remindStatusList: [remindStatuses.due],
          orders: [{ asc: true, column: 'remind_time' }],
          size: 1,
        },
        translateKeys: ['relatedNo'],
        cancelFlag,
        // `failed` is cleared here and not when the request starts, so the failure text stays
        // until an answer has come.
        success({ total, records }) {
          setFailed(false);
          const [first] = records ?? [];
          // Both are needed: without a number the row couldn't open the detail, and without a
          // total the badge would have nothing to count.
          if (!total || !first?.remindNo) return setReminder(null);
          const { remindNo, remindTime, relatedNoInfo } = first;
          const { name } = readJson<ContactBase>(relatedNoInfo?.contactsBase);
          // The count is the total, not the length of `records`, which is limited by `size: 1`:
          // with 7 open reminders one record comes and the badge gets 7. Cutting three characters
          // drops the seconds, so a time ending in 09:30:00 ends in 09:30.
          setReminder({ remindNo, count: total, title: name, time: remindTime?.slice(0, -3) });
        },
        fail: () => setFailed(true),
      });
      // Also runs when the screen loses focus, so an answer doesn't change the row while another
      // screen is in front.
      return () => cancelFlag.cancel?.();
    }, [eId, refreshed, returns]),
  );
  return { reminder, failed };
}

/**
 * The inner link is as high as the row's minimum, 48, so it is easy to hit. It shrinks but doesn't
 * grow, which leaves the space right of a short title to the outer press, the one that opens the
 * list.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    marginHorizontal: spacings.page,
    paddingHorizontal: 12,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
  },
  reminder: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 10, height: 48 },
  time: { flexShrink: 0 },
  title: { flexShrink: 1, textDecorationLine: 'underline' },
  none: { flex: 1 },
  // On the right the assistant's button would cover it on small phones.
  badge: { position: 'absolute', top: -6, left: 12 },
});
