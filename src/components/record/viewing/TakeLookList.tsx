/*
 * Lists viewings below a filter bar, for browsing as well as for picking. The filters and the
 * fixed conditions are merged into `params`, with which `List` loads its rows, and each row is
 * drawn by `TakeLookCard`. When browsing, a tap opens the viewing; with `selectMode` the card gets
 * a `selected` state instead and leaves the taps to the list. A refresh signal reloads the rows
 * through the list's handle.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TakeLookQuery, TakeLookRecord } from '@/api/record/viewing/takeLook';
import { FilterBar } from '@/components/filter/FilterBar';
import { useListFilter } from '@/components/filter/useListFilter';
import { List, type ListHandle } from '@/components/list/List';
import type { RecordListProps } from '@/components/record/RecordList';
import type { Navigation } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import { TakeLookCard } from './TakeLookCard';
import { takeLookFilters } from './takeLookFilters';
import { nameColleagues, viewingKeys } from './viewings';

interface TakeLookListProps extends RecordListProps<TakeLookRecord, TakeLookQuery> {
  /** Whose viewings; those of all companies for the empty text, which only the platform's staff gets. */
  companyId?: string;
  /** Below the last row. */
  endRoom?: number;
  /** Floats above the rows. */
  children?: ReactNode;
}

/** The viewings of a company under their filters; with `selectMode` a picker chooses from them. */
export function TakeLookList(props: TakeLookListProps) {
  // What stays in `list`, such as `endRoom`, goes to `List` unchanged.
  const { companyId, extraParams, selectMode, onConfirm, onClose, children, ...list } = props;
  const navigation = useNavigation<Navigation>();
  // The empty text stands for all companies.
  const own = useAppInfo((info) => (info.isPlatform ? '' : info.cId));
  // `??` keeps an empty `companyId` that was passed on purpose; `||` would replace it by the
  // user's own company. It stands after `extraParams`, so it wins over a `companyId` in there.
  const { params, bar } = useListFilter(takeLookFilters, {
    type: 'takeInfo',
    hiddenCity: true,
    base: { ...extraParams, companyId: companyId ?? own },
  });
  const rows = useRef<ListHandle<TakeLookRecord>>(null);
  // Only the plain signal `true` reloads the list; a signal that carries details of a change is
  // ignored here.
  useRefreshListener('takelook', (change) => change === true && rows.current?.reload());
  return (
    <View style={styles.page}>
      <FilterBar {...bar} hiddenCity date searchKey="fuzzy" searchPosition="city">
        {/* Under the panels of the filters. */}
        <View style={styles.page}>
          <List
            {...list}
            ref={rows}
            fetchName="takeLookList"
            params={params}
            translateKeys={viewingKeys}
            formatRes={nameColleagues}
            selectMode={selectMode}
            onConfirm={onConfirm}
            onClose={() => onClose?.(false)}
            renderItem={(info, _index, _isLast, isSelected) => (
              <TakeLookCard
                info={info}
                selected={selectMode && isSelected}
                onPress={() => navigation.push('TakeDetail', { id: info.lookId })}
              />
            )}
          />
          {children}
        </View>
      </FilterBar>
    </View>
  );
}

/**
 * Used twice, around the filter bar and around the rows in it, since both have to fill the height.
 */
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.bg } });
