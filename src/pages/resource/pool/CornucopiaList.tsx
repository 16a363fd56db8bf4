/*
 * Lists leads under a filter bar and offers unlocking, transferring and relating them from their
 * cards. `useListFilter` turns the route's start values and the user's choices into `params`,
 * `List` fetches with these, and `addToLead` shapes each lead before `LeadCard` draws it. The
 * transfer and relate dialogs are mounted once for the whole list, and cards reach them through
 * refs. The unlock dialog comes as an element from `useUnlock` and has to be rendered here.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { menuConfig } from '@/api/appConfig';
import { clockOffset } from '@/api/clockOffset';
import type { CornucopiaItem } from '@/api/record/resource/lead';
import { FilterBar } from '@/components/filter/FilterBar';
import { useListFilter } from '@/components/filter/useListFilter';
import { List, type ListHandle } from '@/components/list/List';
import { TransferDialog, type TransferHandle } from '@/components/record/transfer/TransferDialog';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { Txt } from '@/components/ui/Txt';
import { spacings } from '@/components/ui/theme';
import { setting } from '@/platform/settings';
import { usePermission } from '@/store/rights';
import { useAppInfo } from '@/store/useAppInfo';
import { LeadFigureButtons } from '../figure/LeadFigureButtons';
import { LeadCard } from '../lead/card/LeadCard';
import { useAcceptedToday } from '../lead/FourProhibitionsDialog';
import { addToLead } from '../lead/leadRows';
import { useLeadChanges } from '../lead/useLeadChanges';
import { cornucopiaFilters } from './cornucopiaFilters';
import type { LeadListStart } from './leadListStart';
import { RelateCustomerDialog, type RelateHandle } from './RelateCustomerDialog';
import { useUnlock } from './useUnlock';

const unlocking = { pathId: 'PA1651112260739854337', key: 'unlock' };

const named = [
  'detail|residentialQuarterNo|houseNo|cityCode|areaCode|businessCode|employeeId|suspectEmployeeId|companyId',
  'companyId',
];

/** Height of the buttons that float over the list. */
const floating = 160;

/** The leads that the platform has collected for the user's company, to be unlocked and taken over. */
export function CornucopiaList({ route }: { route?: { params?: LeadListStart } }) {
  // `conditions` is split off because the filter hook takes it as `init`; the rest is passed on
  // under its own names. Without route params both are empty and the list opens with its defaults.
  const { conditions, ...start } = route?.params ?? {};
  const isSolo = useAppInfo((info) => info.isSolo);
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const cId = useAppInfo((info) => info.cId);
  const eId = useAppInfo((info) => info.eId);
  // `start` is spread last, so a value from the route wins over one of the same name set here.
  const { params, bar } = useListFilter(cornucopiaFilters, {
    type: 'cornucopia',
    base: { sort: 'accessTime:desc' },
    init: conditions,
    ...start,
  });
  // Filled by `List` and shared with `useLeadChanges`, which gets the ref rather than the handle
  // because the handle doesn't exist until the list has mounted.
  const list = useRef<ListHandle<CornucopiaItem>>(null);
  // The cards call this through `?.`, so a press does nothing while the dialog isn't mounted. The
  // same holds for `relations`.
  const transfers = useRef<TransferHandle>(null);
  const relations = useRef<RelateHandle>(null);
  // Undefined until the list reports a total, and shown as a dash until then. The `??` lets a
  // total of 0 appear as 0.
  const [total, setTotal] = useState<number>();
  const diff = useClockOffset();
  const { unlock, dialog } = useUnlock();
  // Handed to the cards the other way round, as `forbidUnLock`, just as `acceptedToday` becomes
  // `forbidWatchResource`.
  const mayUnlock = usePermission(menuConfig.cornucopia, unlocking);
  const acceptedToday = useAcceptedToday();
  // Governs two things together: whether the filter bar hides its special part and whether the
  // cards show the number of suspects.
  const isSpecial = isPlatform || cId === setting('FOOTPRINT_COMPANY');
  useLeadChanges(list);

  return (
    <View style={styles.page}>
      <FilterBar
        {...bar}
        filterTypes={isSolo ? bar.filterTypes?.slice(0, 1) : bar.filterTypes}
        searchKey="fuzzySearch"
        date
        hiddenSpecial={!isSpecial}
      >
        <View style={styles.count}>
          <Txt size={12} color="c6">
            已为您找到
            <Txt size={12} color="primary">
              {total ?? '—'}
            </Txt>
            条客户
          </Txt>
          <LearnGuideButton type="cornucopiaList" text="教程" height={36} textSize={12} paddingR={0} impose={isSolo} />
        </View>
        <List
          ref={list}
          fetchName="getCornucopiaList"
          isEs
          params={params}
          translateKeys={named}
          formatRes={(lead, names) => addToLead(lead, names, { isSolo, eId })}
          handleTotalNum={setTotal}
          endRoom={floating}
          renderItem={(lead) => (
            <LeadCard
              lead={lead}
              isSolo={isSolo}
              isPlatform={isPlatform}
              showSuspectNum={isSpecial}
              forbidWatchResource={!acceptedToday}
              forbidUnLock={!mayUnlock}
              diff={diff}
              unlock={unlock}
              transfer={(...lead) => transfers.current?.transfer(...lead)}
              related={(...lead) => relations.current?.related(...lead)}
            />
          )}
        />
      </FilterBar>
      <LeadFigureButtons />
      <TransferDialog ref={transfers} />
      <RelateCustomerDialog ref={relations} />
      {dialog}
    </View>
  );
}

/** By how much the phone's clock is behind, once that is known. */
function useClockOffset() {
  // Starts undefined rather than 0, so a card can tell an offset that isn't known yet from a clock
  // that is right.
  const [diff, setDiff] = useState<number>();
  // The empty dependency list asks for the offset once per mount; its arrival renders the list
  // again with `diff` set.
  useEffect(() => {
    void clockOffset().then(setDiff);
  }, []);
  return diff;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  count: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 36,
    paddingHorizontal: spacings.page,
  },
});
