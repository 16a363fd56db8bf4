/*
 * Joins the filter bar, the record list, pinning and sharing for new houses. The filters yield
 * `params`, with which RecordList fetches and draws a NewHouseCard for each house; the cards' taps
 * lead to the detail page, the share sheet or the pin question. The list and the sheet are steered
 * through refs. Signals about pins and communities reload the list from here, while changes to new
 * houses themselves are left to RecordList.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { NewHouseQuery, NewHouseRecord } from '@/api/record/newHouse/newHouse';
import { useListFilter } from '@/components/filter/useListFilter';
import type { ListHandle } from '@/components/list/List';
import { ShareSheet, type ShareSheetHandle } from '@/components/share/ShareSheet';
import type { Navigation } from '@/components/ui/screen/route';
import { useWrite } from '@/store/useWrite';
import { HouseListFloatButtons } from '../house/HouseListFloatButtons';
import { HouseListFooter } from '../house/HouseListFooter';
import { usePin } from '../house/usePin';
import { RecordList, type RecordListProps } from '../RecordList';
import { useLateSignal, useRecordChange } from '../useRecordChange';
import { NewHouseCard } from './NewHouseCard';
import { newHouseFilters } from './newHouseFilters';

/**
 * These are parameter names as `formatFilter` sends them, not keys of the filter values: a chosen
 * place is `cityCode` here, not `codes`.
 */
const translateKeys = ['cityCode', 'areaCode', 'businessCode', 'sellStatus', 'ownPromotionStatus', 'decorateType'];

/** The search index knows of a pin a moment later. */
const indexedAfter = 1000;

/** The new houses on sale, under their filters; in a picker they are chosen. */
export function NewHouseList({ extraParams, size = 10, ...props }: RecordListProps<NewHouseRecord, NewHouseQuery>) {
  // A caller's `extraParams` enter as the base of the filters, not as props of the list.
  const { params, bar } = useListFilter(newHouseFilters, { type: 'newhouse', base: extraParams });
  const navigation = useNavigation<Navigation>();
  // Null until the list is mounted, hence the optional calls: a signal that comes earlier is
  // simply passed over.
  const list = useRef<ListHandle<NewHouseRecord>>(null);
  const share = useRef<ShareSheetHandle>(null);
  // Reloading at once could bring the old order back, so this waits 1000 ms after the signal.
  useLateSignal('newHouseTop', indexedAfter, () => list.current?.reload());
  // Names, places and half of how complete a record is come from the communities.
  useRecordChange('community', () => list.current?.reload());
  const { write } = useWrite();
  // Runs only after the user has confirmed, with `isTop` already the state to reach: 1 for a house
  // that isn't pinned, 0 for one that is. The house number goes out under another name,
  // `hbNewHouseNo`. This callback leaves the list as it is; the `newHouseTop` signal has it
  // reloaded.
  const pin = usePin<NewHouseRecord>(({ newHouseNo }, isTop) =>
    write({ fetchName: 'toggleNewHouseTop', params: { isTop, hbNewHouseNo: newHouseNo } }),
  );

  return (
    <>
      <RecordList
        {...props}
        size={size}
        list={list}
        fetchName="newHouseList"
        params={params}
        translateKeys={translateKeys}
        bar={{ ...bar, searchKey: 'fuzzySearch', searchPosition: 'dept' }}
        changes={{ signal: 'newHouse', numberKey: 'newHouseNo' }}
        rowHeight={183}
        renderItem={(house, _index, _isLast, isActive) => (
          <NewHouseCard
            info={house}
            selectMode={props.selectMode}
            isActive={isActive}
            handleClick={() => navigation.push('NewHouseDetail', { id: house.newHouseNo })}
            handleShare={() => share.current?.share(house.newHouseNo)}
            toggleTop={() => pin(house)}
          />
        )}
      >
        <HouseListFooter
          guide="newhouseList"
          hiddenGuideText
          addText="新增新房"
          onAdd={() => navigation.navigate('AddNewHouse')}
        />
        <HouseListFloatButtons
          handleAction={() => navigation.push('MapSearch', { type: 'loupan', city: params.cityCode })}
        />
      </RecordList>
      <ShareSheet ref={share} />
    </>
  );
}
