/*
 * Lists the houses that were viewed by the visitors the route params describe, one bordered card
 * for each house. The params become the query, `List` loads the records and is told to translate
 * `houseNo`, and `Row` hands the number with its house info to `FootprintHouseCard`. Above that
 * card stand the number and time of the views, below it two captions with an explaining tip.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BrowsedHouse } from '@/api/record/follow/footprint';
import { List } from '@/components/list/List';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';
import { Tip } from '@/components/ui/tip/Tip';
import { FootprintHouseCard } from './FootprintHouseCard';
import { ownerQuery } from './useFootprintCounts';

/** The houses that visitors looked at. */
export function TrackHouse({ route, navigation }: ScreenProps<'TrackHouse'>) {
  // The initializer runs on the first render only, so the query keeps its identity when the screen
  // renders again.
  const [query] = useState(() => ownerQuery(route.params));
  return (
    <Page>
      <Header title="浏览楼盘" goBack={navigation.goBack} />
      <List
        isEs
        showLog
        fetchName="trackHouseList"
        params={query}
        translateKeys={['houseNo']}
        renderItem={(house) => <Row house={house} />}
      />
    </Page>
  );
}

/**
 * Missing views count as 0. The check on `createTime` is needed because dayjs(undefined) stands
 * for the current moment, so a record without a time would otherwise claim to have been viewed
 * just now.
 */
function Row({ house: { houseNo, houseNoInfo, views, createTime } }: { house: BrowsedHouse }) {
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Txt size={12} color="c6">
          浏览次数：{views || 0}
        </Txt>
        <Txt size={12} color="c9">
          浏览时间：{createTime ? dayjs(createTime).format('YYYY-MM-DD HH:mm:ss') : '—'}
        </Txt>
      </View>
      <FootprintHouseCard houseNo={houseNo} house={houseNoInfo} />
      <View style={styles.bottom}>
        <Figure label="带看次数" tips="带看次数是计算本公司该楼盘所有客户的带看" />
        <Figure label="带看人数" tips="带看人数是计算本公司该楼盘所有客户的带看" />
      </View>
    </View>
  );
}

/**
 * Both figures have flex: 1, so they share the bottom row equally whatever the length of their
 * captions.
 */
const Figure = ({ label, tips }: { label: string; tips: string }) => (
  <View style={styles.figure}>
    <Tip message={tips} size={12} />
    <Txt size={12} color="c9">
      {label}：-
    </Txt>
  </View>
);

/**
 * Clipping the overflow keeps the grey background of the top line inside the card's rounded
 * corners. That line may wrap, which moves the time below the number of views when the two don't
 * fit side by side.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: spacings.page,
    marginTop: 10,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
    overflow: 'hidden',
  },
  top: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 10,
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    paddingVertical: 7,
    backgroundColor: colors.bg3,
  },
  bottom: { flexDirection: 'row', paddingHorizontal: 10, paddingVertical: 7 },
  figure: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
});
