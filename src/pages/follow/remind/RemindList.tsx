/*
 * Shows reminders in a list that can be narrowed by people, status and a single day. Each control
 * hands its part of the filter to `change`, which merges it into the filter state and derives the
 * query from the result; the list gets that query as its params. The month filter and the calendar
 * share the one `time` in the filter, and `correctTime` decides whether that time also limits the
 * list to its day or just places the calendar. The actions for completing and removing are made
 * once here and passed down to the rows.
 */
import dayjs from 'dayjs';
import Plus from 'lucide-react-native/icons/plus';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ReminderRecord } from '@/api/record/follow/reminder';
import { MonthFilter } from '@/components/filter/single/MonthFilter';
import { OptionFilter } from '@/components/filter/single/OptionFilter';
import { List, type ListHandle } from '@/components/list/List';
import { weekdays } from '@/components/picker/date/calendarDays';
import { DayCalendar } from '@/components/picker/date/DayCalendar';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { spacings } from '@/components/ui/theme';
import { useToday } from '@/components/ui/time/useToday';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import { RemindOrgFilter } from './RemindOrgFilter';
import { RemindRow } from './RemindRow';
import { remindStatusOptions } from './reminderTexts';
import { type RemindFilter, remindQuery, startFilter } from './remindFilter';
import { useRemindActions } from './useRemindActions';

/** Reminders by their due time, under a calendar. */
export function RemindList({ navigation }: ScreenProps<'RemindList'>) {
  const isAdmin = useAppInfo((info) => info.isAdmin);
  const [filter, setFilter] = useState(startFilter);
  // Kept in state, not worked out on each render, so that the list gets the same object until
  // `change` runs. Expanding the calendar, for example, renders the page again with unchanged
  // params.
  const [query, setQuery] = useState(() => remindQuery(filter));
  const [expanded, setExpanded] = useState(false);
  const list = useRef<ListHandle<ReminderRecord>>(null);
  // The ref is empty while the list is not mounted, and a refresh is then passed over.
  useRefreshListener('remind', () => list.current?.reload());
  const { complete, remove } = useRemindActions();

  // A key that is passed as undefined overwrites the old one, so `change({ org: undefined })`
  // clears the people and keeps the status. Choosing a month passes `time` alone: a `correctTime`
  // set earlier by tapping a day stays on, and the list moves to the day that the month filter
  // returns.
  const change = (changed: Partial<RemindFilter>) => {
    // Both states are set from `next`, since `filter` keeps its old value until the next render.
    const next = { ...filter, ...changed };
    setFilter(next);
    setQuery(remindQuery(next));
  };
  const today = useToday();
  // Today stands in until a time is chosen, for the calendar and the month label alone, since the
  // query is built from the filter itself. With `time` '2025-03-07' and `correctTime` set, that
  // day is marked, the caption reads 2025年3月7日 with its weekday, and the rows show just the time
  // of day.
  const { time = today, correctTime } = filter;

  return (
    <Page>
      <Header
        hiddenTitle
        goBack={navigation.goBack}
        right={<HeaderAction icon={Plus} label="新建" onPress={() => navigation.push('AddRemind')} />}
      />
      <View style={styles.filters}>
        <MonthFilter time={time} onChange={(chosen) => change({ time: chosen })} />
        <OptionFilter
          multiple
          title="提醒状态"
          placeholder="全部状态"
          options={remindStatusOptions}
          value={filter.status}
          onChange={(status) => change({ status })}
        />
        {isAdmin && <RemindOrgFilter org={filter.org} onChange={(org) => change({ org })} />}
      </View>
      <DayCalendar
        time={time}
        expanded={expanded}
        onExpand={setExpanded}
        active={correctTime ? time : undefined}
        onSelect={(day) => change({ time: day, correctTime: true })}
      />
      <View style={styles.caption}>
        <Txt bold>提醒事项</Txt>
        <Txt size={12} color="c9">
          {correctTime ? `${dayjs(time).format('YYYY年M月D日')} 星期${weekdays[dayjs(time).day()]}` : '全部时间'}
        </Txt>
      </View>
      <List
        ref={list}
        fetchName="remindList"
        params={query}
        translateKeys={['relatedNo']}
        rowHeight={140}
        renderItem={(reminder) => (
          <RemindRow info={reminder} timeOnly={correctTime} complete={complete} remove={remove} />
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  filters: { flexDirection: 'row', paddingHorizontal: spacings.page, gap: 10 },
  caption: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacings.page,
    paddingBottom: 12,
  },
});
