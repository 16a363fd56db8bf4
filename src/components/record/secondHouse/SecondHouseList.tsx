/*
 * Puts together the page of second-hand listings: the record list with its filter bar, search
 * header, quick tags and footer, and a panel of community suggestions over it. Filter values pass
 * through `useListFilter` into `params`, which feed the list's query and, by `cityCode`, the
 * suggestions. The search header gets `getResult` to ask for suggestions; a chosen one returns to
 * the bar through its ref and so becomes a filter like the others. Search focus and the layout
 * switch are state of this component, not filters.
 */
import { useNavigation } from '@react-navigation/native';
import ArrowUpDown from 'lucide-react-native/icons/arrow-up-down';
import FileInput from 'lucide-react-native/icons/file-input';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SecondHouseQuery, SecondHouseRecord } from '@/api/record/secondHouse/secondHouse';
import type { FilterBarHandle } from '@/components/filter/bar/FilterFrame';
import { useListFilter } from '@/components/filter/useListFilter';
import { Button } from '@/components/ui/button/Button';
import { notYet } from '@/components/ui/notYet';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { HouseListFooter } from '../house/HouseListFooter';
import { RecordList, type RecordListProps } from '../RecordList';
import { CommunitySuggestions } from './CommunitySuggestions';
import { SecondHouseItem } from './SecondHouseItem';
import { SecondHouseQuickTags } from './SecondHouseQuickTags';
import { SecondHouseSearchHeader } from './SecondHouseSearchHeader';
import { secondHouseFilters } from './secondHouseFilters';
import { useCommunitySuggestions } from './useCommunitySuggestions';

/**
 * Outside the component, so the list gets the same array on each render.
 */
const translateKeys = ['cityCode', 'areaCode', 'businessCode', 'houseStatusId', 'decorateType', 'buyTimeKv'];

/** The firm's second-hand listings, under their filters; in a picker they are chosen. */
export function SecondHouseList({ extraParams, ...props }: RecordListProps<SecondHouseRecord, SecondHouseQuery>) {
  // `extraParams` are spread after the sort, so a caller can replace the order by `entrustDate`.
  // They are taken out of `props` and go into the query here, so `RecordList` doesn't get them a
  // second time.
  const { params, bar } = useListFilter(secondHouseFilters, {
    type: 'secondHouse',
    base: { sort: 'entrustDate:desc', ...extraParams },
  });
  // The detail page is opened by `secondHouseNo`, the same key that `changes` names for the list,
  // not by the record's `id`.
  const navigation = useNavigation<Navigation>();
  // The suggestions are drawn outside the bar and get no `changeValue`, so a choice reaches the
  // bar's values through this handle.
  const filters = useRef<FilterBarHandle>(null);
  // Held here because the switch in the bar sets it and the rows read it. It isn't part of
  // `params`, so switching redraws the rows without changing the query.
  const [showRoomLayout, setShowRoomLayout] = useState(false);
  // Set by the search header and read below. The panel needs both focus and at least one
  // community, so a search without rows yet shows neither panel nor spinner.
  const [isFocus, setIsFocus] = useState(false);
  const { communities, loading, getResult } = useCommunitySuggestions(params.cityCode);

  // The panel comes after the list, so it is drawn on top, and its offsets count from `page`. A
  // chosen community without a name is passed on with an empty text, but its number still
  // identifies it.
  return (
    <View style={styles.page}>
      <RecordList
        {...props}
        fetchName="secondHouseList"
        changes={{ signal: 'secondHouse', numberKey: 'secondHouseNo' }}
        params={params}
        translateKeys={translateKeys}
        bar={{
          ...bar,
          ref: filters,
          otherMinusHeight: 350,
          deptNotYet: true,
          headerExtra: (value, changeValue) => (
            <SecondHouseSearchHeader
              value={value}
              changeValue={changeValue}
              isFocus={isFocus}
              setIsFocus={setIsFocus}
              getResult={getResult}
            />
          ),
          // The quick tags work on `value.extra` and report through the bar's own `changeValue`.
          // The label beside them names what the rows show now, not what a press will bring: 封面图
          // at first, 户型图 after one press.
          extra: (value, changeValue) => (
            <View style={styles.quick}>
              <View style={styles.tags}>
                <SecondHouseQuickTags infos={value.extra} changeInfos={changeValue} />
              </View>
              <Touch style={styles.switch} onPress={() => setShowRoomLayout(!showRoomLayout)}>
                <ArrowUpDown size={12} color={colors.primary} style={styles.turned} />
                <Txt size={12} color="primary">
                  {showRoomLayout ? '户型图' : '封面图'}
                </Txt>
              </Touch>
            </View>
          ),
        }}
        rowHeight={140}
        renderItem={(house, _index, _isLast, isActive) => (
          <SecondHouseItem
            info={house}
            showRoomLayout={showRoomLayout}
            selectMode={props.selectMode}
            isActive={isActive}
            handleClick={() => navigation.push('SecondHouseDetail', { id: house.secondHouseNo })}
          />
        )}
      >
        <HouseListFooter
          guide="secondHouseList"
          secondLeft={
            <Button
              kind="link"
              size="small"
              label="导入"
              color={colors.primary}
              icon={<FileInput size={14} color={colors.primary} />}
              onPress={notYet}
            />
          }
          addText="新增二手房"
          onAdd={() => navigation.push('AddSecondHouse')}
        />
      </RecordList>
      {isFocus && communities.length > 0 && (
        <CommunitySuggestions
          communities={communities}
          loading={loading}
          choose={({ residentialQuarterNo, residentialQuartersName = '' }) =>
            filters.current?.handleChange({ fuzzyObj: { id: residentialQuarterNo, text: residentialQuartersName } })
          }
        />
      )}
    </View>
  );
}

/**
 * `minWidth: 0` lets the quick tags become narrower than their content, so the switch keeps its
 * room at the end of the line. The quarter turn makes the up-and-down arrows point left and right.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  quick: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10, paddingBottom: 10 },
  tags: { flex: 1, minWidth: 0 },
  switch: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingLeft: 8, height: 24 },
  turned: { transform: [{ rotate: '90deg' }] },
});
