/*
 * Lists the customers of one uncalled kind at a time, with a tab for each kind and its count in
 * the label. The route gives the first tab, the counts to begin with and the scope of the query.
 * Choosing a tab changes `type`, which changes the query's parameters, and the rows that arrive
 * then correct the count of that tab. Pressing the customer strip in a row opens the customer's
 * details.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type UncalledCustomer, uncalledKinds } from '@/api/record/home/report';
import { Empty } from '@/components/list/Empty';
import { StaticRecyclerList } from '@/components/list/StaticRecyclerList';
import { CustomerStrip } from '@/components/record/customer/CustomerStrip';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Card } from '@/components/ui/Card';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { TabTouch } from '@/components/ui/tab/TabTouch';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';

/**
 * The list is told this height, and the card style takes 10 off it for its minimum, which gives
 * 120. Content that makes a card much taller needs a new value here.
 */
const rowHeight = 130;
const spinnerTime = 200;

/**
 * Each `kind` serves three ends: it picks the count in `counts`, marks the active tab, and is sent
 * as `type` in the query.
 */
const tabs = [
  { label: '未拨打', kind: uncalledKinds.notCalled },
  { label: '未接通', kind: uncalledKinds.notReached },
];

/** Customers who came from leads and whom nobody has called, or nobody has reached. */
export function ReportUnCallInfo({ route, navigation }: ScreenProps<'ReportUnCallInfo'>) {
  // `countInfo` and `first` only seed the state below, so later changes to these two parameters
  // have no effect on a mounted screen. What is left in `scope` goes into the query as it is.
  const { countInfo, type: first, ...scope } = route.params;
  const [type, setType] = useState(first);
  // Keyed by kind, so that the tab not yet opened can show its number before its rows have been
  // asked for.
  const [counts, setCounts] = useState({
    [uncalledKinds.notCalled]: countInfo.notCall,
    [uncalledKinds.notReached]: countInfo.notReceive,
  });
  // `type` is part of the parameters, so each tab has a query of its own. The rows below read
  // `myCustomerNoInfo` and `topEmployeeIdInfo`, which go with the two keys named here.
  const record = useRecord({
    fetchName: 'unCallInfo',
    params: { ...scope, type },
    translateKeys: ['myCustomerNo', 'topEmployeeId'],
  });
  const rows = record.data;
  // The number of loaded rows replaces the one from the route, and the other tab keeps its own:
  // with counts of 5 and 3, four rows on the first tab give 4 and 3. Without rows the old count
  // stays.
  useEffect(() => {
    if (rows) setCounts((before) => ({ ...before, [type]: rows.length }));
  }, [rows, type]);

  // The list's `done` is called after a fixed 200 milliseconds and doesn't wait for the answer, so
  // it runs even when the request fails.
  const refresh = (done: () => void) => {
    record.refresh();
    setTimeout(done, spinnerTime);
  };
  return (
    <Page backgroundColor={colors.bg}>
      <Header title="客户呼叫情况" goBack={navigation.goBack} />
      <View style={styles.tabs} accessibilityRole="tablist">
        {tabs.map(({ label, kind }) => (
          <Tab
            key={kind}
            label={counts[kind] ? `${label}（${counts[kind]}）` : label}
            isActive={kind === type}
            onPress={() => setType(kind)}
          />
        ))}
      </View>
      <WhenLoaded record={record}>
        {rows?.length ? (
          <StaticRecyclerList
            key={type}
            infos={rows}
            height={rowHeight}
            showFooter
            refresh={refresh}
            renderItem={(customer) => (
              <CustomerRow
                customer={customer}
                onPress={() => navigation.push('CustomerDetail', { id: customer.myCustomerNo })}
              />
            )}
          />
        ) : (
          <Empty tips="暂无呼叫数据~" showBtn onRefresh={record.refresh} />
        )}
      </WhenLoaded>
    </Page>
  );
}

/**
 * The mark under the active label is positioned absolutely, so it takes no room and the label
 * doesn't move up when the tab is chosen.
 */
function Tab({ label, isActive, onPress }: { label: string; isActive: boolean; onPress(): void }) {
  return (
    <TabTouch active={isActive} style={styles.tab} onPress={onPress}>
      <Txt size={isActive ? 16 : 14} bold={isActive} color={isActive ? 'primary' : 'c6'}>
        {label}
      </Txt>
      {isActive && <View style={styles.mark} />}
    </TabTouch>
  );
}

/**
 * Both info objects may be absent, hence the optional chaining and the dashes. Only the strip
 * receives `onPress`; the phone number and the employee line don't react to a press.
 */
function CustomerRow({ customer, onPress }: { customer: UncalledCustomer; onPress(): void }) {
  const { myCustomerNoInfo, topEmployeeIdInfo } = customer;
  return (
    <Card apart style={styles.card}>
      <Txt size={18} bold>
        {customer.phone || '—'}
      </Txt>
      <CustomerStrip
        contactsBase={myCustomerNoInfo?.contactsBase}
        photo={myCustomerNoInfo?.customerAvatar}
        status={myCustomerNoInfo?.statusName}
        entrustDate={customer.entrustDate}
        onPress={onPress}
      />
      <View style={styles.line}>
        <View style={styles.employee}>
          <Avatar size={20} photo={topEmployeeIdInfo?.photo} />
          <Txt size={12} numberOfLines={1} style={styles.name}>
            {topEmployeeIdInfo?.name || '—'}
          </Txt>
        </View>
        <Txt size={12} color="c9">
          转客户时间：{customer.createTime || '—'}
        </Txt>
      </View>
    </Card>
  );
}

/**
 * `line` wraps, so a long employee name pushes the time onto a second line. `maxWidth` on
 * `employee` together with `flexShrink` on `name` cuts the name off before it can leave the card.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', height: 44, marginBottom: 10, backgroundColor: colors.cf },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  mark: { position: 'absolute', bottom: 0, width: 32, height: 4, borderRadius: 2, backgroundColor: colors.primary },
  card: { minHeight: rowHeight - 10, justifyContent: 'space-between', gap: 6 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', columnGap: 6 },
  employee: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
});
