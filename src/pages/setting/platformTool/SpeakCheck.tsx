import dayjs from 'dayjs';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LockQuery, LockRecord } from '@/api/record/call/lockRecord';
import { Toast } from '@/api/toast';
import { FilterSearchInput } from '@/components/filter/FilterSearchInput';
import { List, type ListHandle } from '@/components/list/List';
import { type DateRange, DateRangePicker } from '@/components/picker/date/DateRangePicker';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { notYet } from '@/components/ui/notYet';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { CardTabs } from '@/components/ui/tab/CardTabs';
import { colors } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';
import { LockCard, lockCardHeight } from './LockCard';

const tabs = [
  { label: '全部', key: 0, isBanned: undefined },
  { label: '正常', key: 1, isBanned: false },
  { label: '已封禁', key: 2, isBanned: true },
];

/** Accounts that were locked for what was said in a call; here they are unlocked. */
export function SpeakCheck({ navigation }: ScreenProps<'SpeakCheck'>) {
  const [query, setQuery] = useState<LockQuery>({});
  const [choosing, setChoosing] = useState(false);
  const list = useRef<ListHandle<LockRecord>>(null);
  const { write } = useWrite();

  const filter = (changed: LockQuery) => {
    const { startTime, endTime, isBanned } = { ...query, ...changed };
    setQuery({ ...(startTime && { startTime, endTime }), ...(isBanned !== undefined && { isBanned }) });
  };
  const chooseDays = (days?: DateRange) => {
    setChoosing(false);
    filter({ startTime: days && `${days[0]} 00:00:00`, endTime: days && `${days[1]} 23:59:59` });
  };
  const unlock = ({ callRecordNo, logBeanId }: LockRecord) =>
    write({
      ask: { message: '确认解封该账号吗？', okText: '解封' },
      fetchName: 'unlockRecord',
      params: { logBeanId, type: 0 },
      success() {
        Toast.show('操作成功');
        list.current?.update({ callRecordNo, isBanned: false, updateTime: dayjs().format('YYYY-MM-DD HH:mm:ss') });
      },
      final: (_, isUnanswered) => isUnanswered && list.current?.reload(),
    });

  return (
    <Page backgroundColor={colors.bg}>
      <Header
        goBack={navigation.goBack}
        titleComponent={
          <View style={styles.head}>
            <FilterSearchInput
              small
              placeholder="请输入关键字"
              // The backend can't search by keyword yet.
              handleChange={(text) => text && notYet()}
              style={styles.search}
            />
            <Touch accessibilityLabel="通话时间" style={styles.days} onPress={() => setChoosing(true)}>
              <CalendarDays size={18} color={query.startTime ? colors.primary : colors.c9} />
            </Touch>
            <LearnGuideButton type="speakCheck" />
          </View>
        }
      />
      <CardTabs
        fullLength
        tabs={tabs}
        activeKey={tabs.findIndex(({ isBanned }) => isBanned === query.isBanned)}
        onChange={(key) => filter({ isBanned: tabs[key]?.isBanned })}
      />
      <List
        ref={list}
        fetchName="lockRecordList"
        params={query}
        size={14}
        idKey="callRecordNo"
        translateKeys={['employeeId']}
        rowHeight={lockCardHeight}
        renderItem={(record) => (
          <LockCard
            record={record}
            unlock={() => unlock(record)}
            openTranscript={() =>
              navigation.push('RecordTranslate', {
                params: { myCustomerNo: record.relevanceId, relatedRecordId: record.callActionId ?? '' },
              })
            }
          />
        )}
      />
      <DateRangePicker
        visible={choosing}
        title="通话时间"
        mode="range"
        initValue={
          query.startTime && query.endTime ? [query.startTime.slice(0, 10), query.endTime.slice(0, 10)] : undefined
        }
        changeValue={chooseDays}
        onClose={() => setChoosing(false)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  head: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingRight: 6 },
  search: { flex: 1 },
  days: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
});
