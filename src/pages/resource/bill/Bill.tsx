/*
 * Keeps one query for the whole screen and lets the search field, the type tabs and the filter bar
 * change parts of it. The same query feeds the list and the summary, so both follow every filter.
 * The tab for leads swaps in another list with its own cards and has no summary. A refresh of the
 * coin list refreshes the summary too, as the two are fetched apart.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type BillQuery, packageLog } from '@/api/record/resource/bills';
import { accountTypes } from '@/api/record/resource/payment';
import { FilterSearchInput } from '@/components/filter/FilterSearchInput';
import { List } from '@/components/list/List';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors, spacings } from '@/components/ui/theme';
import { useNewDay } from '@/components/ui/time/useNewDay';
import { useAppInfo } from '@/store/useAppInfo';
import { BillCard, PackageLogCard } from './BillCard';
import { BillFilterBar } from './BillFilterBar';
import { BillSummary } from './BillSummary';
import { BillTypeTabs } from './BillTypeTabs';
import { firstQuery, inTime, timeOf } from './billQuery';
import { useBillSummary } from './useBillSummary';

/** The bills of an account: payments in coins, and for a company also changes of its number of leads. */
export function Bill({ route, navigation }: ScreenProps<'Bill'>) {
  const viewer = useAppInfo();
  // The route and the viewer are read for the first render only; later changes of either don't
  // reset the filters.
  const [query, setQuery] = useState(() => firstQuery(route.params, viewer));
  // Called on the tab for leads too, though nothing shows it there, since a hook may not depend on
  // a condition.
  const summary = useBillSummary(query);
  // Merges into the latest query, so changes made in quick succession add up. A key given as
  // undefined overwrites the old value, which is how a filter is cleared; leaving the key out
  // keeps it.
  const change = (changed: Partial<BillQuery>) => setQuery((before) => ({ ...before, ...changed }));
  // The query holds dates, and "今天" or "本月" means others from then on.
  useNewDay(() => query.timeKey && change(inTime(timeOf(query))));
  const isLog = query.transactionType === packageLog;
  const list = { params: query, translateKeys: ['createId'] };

  return (
    <Page backgroundColor={colors.bg}>
      <Header
        goBack={navigation.goBack}
        titleComponent={
          <FilterSearchInput
            small
            placeholder="搜索账单"
            handleChange={(text) => change({ businessId: text.trim() || undefined })}
            style={styles.search}
          />
        }
      />
      <BillTypeTabs
        active={query.transactionType}
        hasLeads={query.accountType === accountTypes.company}
        onChange={(transactionType) => change({ transactionType })}
      />
      <BillFilterBar query={query} onChange={change} />
      {isLog && <View style={styles.gap} />}
      {!isLog && <BillSummary kind={query.transactionType} total={summary.total} balance={summary.balance} />}
      {isLog ? (
        <List {...list} fetchName="resourcePackageLog" renderItem={(entry) => <PackageLogCard entry={entry} />} />
      ) : (
        <List
          {...list}
          fetchName="billList"
          handleFetch={(kind) => kind === 'refresh' && summary.refresh()}
          renderItem={(bill) => <BillCard bill={bill} />}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  search: { flex: 1, marginRight: spacings.page },
  gap: { height: spacings.card },
});
