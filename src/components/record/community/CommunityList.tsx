/*
 * Lists the communities that match the filters and turns taps on a card into navigation, sharing
 * or pinning. The filter's `params` feed both the list and the map button, so the map opens on the
 * city chosen here. Pinning goes through usePin to a write, and the "communityTop" signal then
 * makes the list reload. In a picker the same list runs with `selectMode`, which reaches both
 * RecordList and each card.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { CommunityQuery, CommunityRecord } from '@/api/record/community/community';
import { useListFilter } from '@/components/filter/useListFilter';
import type { ListHandle } from '@/components/list/List';
import { ShareSheet, type ShareSheetHandle } from '@/components/share/ShareSheet';
import type { Navigation } from '@/components/ui/screen/route';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { HouseListFloatButtons } from '../house/HouseListFloatButtons';
import { HouseListFooter } from '../house/HouseListFooter';
import { usePin } from '../house/usePin';
import { RecordList, type RecordListProps } from '../RecordList';
import { CommunityCard } from './CommunityCard';
import { communityFilters } from './communityFilters';

/**
 * Kept outside the component so that every render passes the same array.
 */
const translateKeys = ['customerTag', 'decorateType', 'level', 'cityCode', 'areaCode', 'businessCode'];

/** All residential communities, under their filters; in a picker they are chosen. */
export function CommunityList({ extraParams, ...props }: RecordListProps<CommunityRecord, CommunityQuery>) {
  // The caller's `extraParams` are the base of the filter rather than a prop of RecordList, so
  // they are taken out of `props` above.
  const { params, bar } = useListFilter(communityFilters, { type: 'community', base: extraParams });
  const navigation = useNavigation<Navigation>();
  const list = useRef<ListHandle<CommunityRecord>>(null);
  // One sheet serves all rows: each card hands over its own community number when it is shared.
  const share = useRef<ShareSheetHandle>(null);
  // The ref is empty until the list is mounted; a signal before that does nothing.
  useRefreshListener('communityTop', () => list.current?.reload());
  const { write } = useWrite();
  // The new `isTop` is handed in by usePin, so it must not be worked out again from the record
  // here. Only the flag and the community number are sent.
  const pin = usePin<CommunityRecord>(({ residentialQuarterNo }, isTop) =>
    write({ fetchName: 'toggleCommunityTop', params: { isTop, residentialQuarterNo } }),
  );

  return (
    <>
      <RecordList
        {...props}
        list={list}
        fetchName="communityList"
        params={params}
        translateKeys={translateKeys}
        bar={{ ...bar, searchKey: 'fuzzySearch', searchPosition: 'dept' }}
        changes={{ signal: 'community', numberKey: 'residentialQuarterNo' }}
        rowHeight={193}
        renderItem={(community, _index, _isLast, isActive, choose) => (
          <CommunityCard
            info={community}
            selectMode={props.selectMode}
            isActive={isActive}
            choose={choose}
            handleClick={() => navigation.push('CommunityDetail', { id: community.residentialQuarterNo })}
            handleShare={() => share.current?.share(community.residentialQuarterNo)}
            toggleTop={() => pin(community)}
          />
        )}
      >
        <HouseListFooter
          guide="addCommunity"
          hiddenGuideText
          addText="新增小区"
          onAdd={() => navigation.navigate('AddCommunity')}
        />
        <HouseListFloatButtons
          handleAction={() => navigation.push('MapSearch', { type: 'community', city: params.cityCode })}
        />
      </RecordList>
      <ShareSheet ref={share} />
    </>
  );
}
