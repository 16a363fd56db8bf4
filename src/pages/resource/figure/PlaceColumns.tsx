/*
 * Shows four columns side by side, each counting the leads by a smaller kind of place within the
 * choice made to its left. `PlaceColumns` keeps the chosen codes, and each column has its own
 * request through `usePlaceCounts`. A tap changes the choice, which changes the parameters of the
 * columns to the right. The first city counts as chosen until the user picks one, so areas and
 * houses follow without a tap.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CornucopiaQuery, LeadPlaceField } from '@/api/record/resource/leadQuery';
import { Empty } from '@/components/list/Empty';
import { LoadingOverlay } from '@/components/media/video/LoadingOverlay';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/**
 * The codes chosen so far. Choosing replaces the whole object, so codes of smaller places vanish
 * when a larger one changes.
 */
type Place = Pick<CornucopiaQuery, 'cityCode' | 'areaCode' | 'businessCode'>;

interface PlaceCount {
  /** Code of the place; missing in the row "不限", which stands for all of them. */
  id?: string;
  name: string;
  count: number;
}

/** Counts the leads at `place` by the smaller places in it; without `place` nothing is asked. */
function usePlaceCounts(query: CornucopiaQuery, aggsField: LeadPlaceField, place?: Place) {
  // Only the facet is read, so a page of one record is enough. `query` is spread last and would
  // override the place or the page size if it held the same fields. An empty `place` object still
  // asks, as it is truthy; undefined leaves `fetchName` undefined.
  const { names, ...record } = useRecord({
    fetchName: place && 'getCornucopiaList',
    params: { aggsField, ...place, pageSize: 1, ...query },
  });
  // Each facet entry holds its code under the name of the field asked for: with `areaCode`, an
  // entry { areaCode: 'x', count: 3 } becomes { id: 'x', count: 3 } plus its name. Entries without
  // a code are dropped, since they could be neither named nor chosen.
  const rows = (record.data?.facet ?? []).flatMap((found): PlaceCount[] => {
    const id = found[aggsField];
    if (!id) return [];
    // Cities, areas and houses share this lookup, so a second name field is tried before the dash.
    const { name, residentialQuartersName } = names[id] ?? {};
    return [{ id, name: name || residentialQuartersName || '—', count: found.count ?? 0 }];
  });
  return { record, rows };
}

/** Puts the row "不限", with the count of the whole larger place, before the others. */
const withAll = (rows: PlaceCount[], all?: PlaceCount): PlaceCount[] =>
  rows.length ? [{ name: '不限', count: all?.count ?? 0 }, ...rows] : [];

/** Counts leads from the city down to the house; a tap on a place opens what is in it. */
export function PlaceColumns({ query }: { query: CornucopiaQuery }) {
  const [chosen, choose] = useState<Place>({});
  // All four hooks run on every render, as React requires; a column that isn't due yet passes
  // undefined instead of skipping its hook.
  const cities = usePlaceCounts(query, 'cityCode', {});
  const { areaCode, businessCode } = chosen;
  // Falls back to the first city of the answer without storing it, so `chosen` stays empty until a
  // tap.
  const cityCode = chosen.cityCode ?? cities.rows[0]?.id;
  const areas = usePlaceCounts(query, 'areaCode', cityCode ? { cityCode } : undefined);
  // Asked only once an area is chosen; with "不限" in the area column this column stays away.
  const businesses = usePlaceCounts(query, 'businessCode', areaCode ? { areaCode } : undefined);
  // Houses follow the narrowest choice: the business area if chosen, else the area, else the city.
  // Picking "不限" therefore widens the houses again.
  const houses = usePlaceCounts(query, 'houseNo', smallest({ cityCode, areaCode, businessCode }));
  const isLoading = [cities, areas, businesses, houses].some(({ record }) => record.loading);
  // The chosen rows supply the count for "不限" in the next column: a city with 30 leads puts
  // "不限(30)" on top of its areas.
  const city = cities.rows.find(({ id }) => id === cityCode);
  const area = areas.rows.find(({ id }) => id === areaCode);

  return (
    <View style={styles.page}>
      <WhenLoaded record={cities.record} skeleton={<View />}>
        {cities.rows.length === 0 && <Empty tips="暂无数据~" />}
        <View style={styles.columns}>
          <Column title="城市" rows={cities.rows} chosen={cityCode} choose={(id) => choose({ cityCode: id })} />
          <Column
            title="城区"
            rows={withAll(areas.rows, city)}
            chosen={areaCode}
            choose={(id) => choose({ cityCode, areaCode: id })}
          />
          <Column
            title="商圈"
            rows={withAll(businesses.rows, area)}
            chosen={businessCode}
            choose={(id) => choose({ cityCode, areaCode, businessCode: id })}
          />
          <Column title="楼盘" rows={houses.rows} />
        </View>
      </WhenLoaded>
      <LoadingOverlay show={isLoading} />
    </View>
  );
}

/**
 * Returns a single code, from the smallest place upwards, and undefined while not even a city is
 * known, which keeps the request from being made.
 */
function smallest({ cityCode, areaCode, businessCode }: Place): Place | undefined {
  if (businessCode) return { businessCode };
  if (areaCode) return { areaCode };
  return cityCode ? { cityCode } : undefined;
}

interface ColumnProps {
  title: string;
  rows: PlaceCount[];
  chosen?: string;
  /** Opens the next smaller places; missing in the last column. */
  choose?(id?: string): void;
}

function Column({ title, rows, chosen, choose }: ColumnProps) {
  // An empty column takes no width, so the others share the space.
  if (!rows.length) return null;
  return (
    <View style={styles.column}>
      <Txt size={12} color="c9" style={styles.title}>
        {title}
      </Txt>
      <FlatList
        data={rows}
        extraData={chosen}
        keyExtractor={({ id = '' }) => id}
        renderItem={({ item: { id, name, count } }) => {
          // The row "不限" has no id, so it equals an undefined `chosen` and is marked while nothing
          // is picked. The test for `choose` keeps the last column, which has no choice, from
          // marking anything.
          const isChosen = Boolean(choose) && id === chosen;
          return (
            <Touch
              disabled={!choose || isChosen}
              accessibilityState={{ selected: isChosen }}
              style={[styles.cell, isChosen && styles.chosen]}
              onPress={() => choose?.(id)}
            >
              <Txt size={12} color={isChosen ? 'primary' : 'c3'}>
                {name}({count})
              </Txt>
            </Touch>
          );
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, borderTopWidth: 1, borderColor: colors.cf6 },
  columns: { flex: 1, flexDirection: 'row' },
  column: { flex: 1 },
  title: { lineHeight: 34, paddingHorizontal: 8, backgroundColor: colors.bg },
  cell: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRightWidth: 2,
    borderColor: colors.cf,
  },
  chosen: { backgroundColor: colors.bg3, borderColor: colors.primary },
});
