/*
 * Lists follow-ups under a filter bar, for one owner if the route has an id and without a fixed
 * owner otherwise. `isSH` switches the owner field, the operation and the title between listings
 * and customers. `useListFilter` supplies both the bar's props and the parameters for the list. A
 * 'follow' signal has two effects: the list reloads after a delay, and for a customer's page the
 * customer is signalled as changed.
 */
import { useRef, useState } from 'react';
import type { FollowUpRecord } from '@/api/record/follow/followUp';
import { FilterBar } from '@/components/filter/FilterBar';
import { useListFilter } from '@/components/filter/useListFilter';
import { List, type ListHandle } from '@/components/list/List';
import { useLateSignal } from '@/components/record/useRecordChange';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { emitRefresh } from '@/store/emitRefresh';
import { useRefreshListener } from '@/store/useRefreshListener';
import { FollowListFooter } from './FollowListFooter';
import { followFilters } from './followFilters';
import { FollowItem } from './item/FollowItem';
import { type FollowRow, toFollowRow } from './item/followRow';
import { useFollowActions } from './item/useFollowActions';

/** Milliseconds after which the search index behind the list knows of a change. */
const indexedAfter = 1000;

/** The follow-ups of a customer, of a listing, or of all customers that the user may see. */
export function CustomerFollows({ route, navigation }: ScreenProps<'CustomerFollows'>) {
  // The page can be opened without parameters; then no owner is fixed and the footer isn't shown.
  const { id, isSH, showCustomer, menuId } = route.params ?? {};
  const owner = isSH ? { secondHouseNo: id } : { myCustomerNo: id };
  // The owner goes into `fixed`, apart from the filters that the user sets. The sort goes by
  // `isTop` first and by `createTime` within it, both descending.
  const { params, bar } = useListFilter(followFilters, {
    type: 'follows',
    hiddenCity: true,
    base: { sort: 'isTop:desc|createTime:desc' },
    fixed: id ? owner : {},
  });
  const list = useRef<ListHandle<FollowUpRecord>>(null);
  // Set when the list reports that it is ready; the footer waits for this.
  const [ready, setReady] = useState(false);
  const { actions, dialogs } = useFollowActions(isSH);

  // A reload right at the signal could still bring the list as it was before the change.
  useLateSignal('follow', indexedAfter, () => list.current?.reload());
  // Runs without the delay, as it fetches nothing from the list's index. Listings are left out
  // because their id isn't a customer's number.
  useRefreshListener('follow', (changed) => {
    // The signal of a reply doesn't name the customer, but a reply changes the customer's last follow-up too.
    if (changed !== true && id && !isSH) emitRefresh('customer', { myCustomerNo: id });
  });

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={isSH ? '二手房跟进' : '客户跟进'} goBack={navigation.goBack} />
      <FilterBar {...bar} date hiddenCity searchKey="fuzzySearch" searchPosition="city">
        <List
          ref={list}
          fetchName={isSH ? 'SHFollowList' : 'customerFollowList'}
          params={params}
          isEs
          menuId={menuId}
          translateKeys={['followUpEmployee', 'myCustomerNo']}
          formatRes={toFollowRow}
          handleReady={() => setReady(true)}
          renderItem={(row) => (
            <FollowItem info={row as FollowRow} isSH={isSH} showCustomer={showCustomer} actions={actions} />
          )}
        />
      </FilterBar>
      {ready && id && <FollowListFooter id={id} isSH={isSH} />}
      {dialogs}
    </Page>
  );
}
