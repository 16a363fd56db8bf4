import dayjs from 'dayjs';
import Plus from 'lucide-react-native/icons/plus';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ReminderRecord } from '@/api/record/follow/reminder';
import { List, type ListHandle } from '@/components/list/List';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import { RemindCalendar } from './RemindCalendar';
import { RemindMonthFilter } from './RemindMonthFilter';
import { RemindOrgFilter } from './RemindOrgFilter';
import { RemindRow } from './RemindRow';
import { RemindStatusFilter } from './RemindStatusFilter';
import { type RemindFilter, remindQuery, startFilter, weekdays } from './remindFilter';
import { useRemindActions } from './useRemindActions';

/** Reminders by their due time, under a calendar. */
export function RemindList({ navigation }: ScreenProps<'RemindList'>) {
  const isAdmin = useAppInfo((info) => info.isAdmin);
  const [filter, setFilter] = useState(startFilter);
  const [query, setQuery] = useState(() => remindQuery(filter));
  const list = useRef<ListHandle<ReminderRecord>>(null);
  useRefreshListener('remind', () => list.current?.refresh());
  const { complete, remove } = useRemindActions();

  const change = (changed: Partial<RemindFilter>) => {
    const next = { ...filter, ...changed };
    setFilter(next);
    setQuery(remindQuery(next));
  };
  const { time, correctTime } = filter;

  return (
    <Page>
      <Header
        hiddenTitle
        goBack={navigation.goBack}
        right={
          <Touch hitSlop={8} accessibilityLabel="新建提醒" onPress={() => navigation.push('AddRemind')}>
            <Plus size={22} color={colors.c6} />
          </Touch>
        }
      />
      <View style={styles.filters}>
        <RemindMonthFilter time={time} onChange={(chosen) => change({ time: chosen })} />
        <RemindStatusFilter status={filter.status} onChange={(status) => change({ status })} />
        {isAdmin && <RemindOrgFilter org={filter.org} onChange={(org) => change({ org })} />}
      </View>
      <RemindCalendar
        time={time}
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
        itemHeight={140}
        fixedHeight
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
