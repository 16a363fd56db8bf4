/*
 * Shows a ranking for a chosen place, with a banner, a tab for each kind of ranking and a picker
 * for the place. The tab and the place codes are the state that drives the request: a change to
 * either gives useRecord another query, and the result goes to RankedHouses. The route supplies
 * the kind of house, which stays fixed here, and the first codes. The same codes feed the place
 * names in the banner and the picker's value.
 */
import { Image } from 'expo-image';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import MapPin from 'lucide-react-native/icons/map-pin';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { rankedKinds } from '@/api/record/house/ranking';
import { CityPicker } from '@/components/picker/city/CityPicker';
import { codesOf, toPlace } from '@/components/picker/city/place';
import { useNames } from '@/components/picker/useNames';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { FocusAwareStatusBar } from '@/components/ui/screen/FocusAwareStatusBar';
import { BackButton } from '@/components/ui/screen/leave/BackButton';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { CardTabs } from '@/components/ui/tab/CardTabs';
import { colors, radii, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { RankedHouses } from './RankedHouses';

/**
 * Each key is also the fetchName of its ranking, so renaming one changes what is requested. The
 * const assertion keeps the keys as literal types, from which the type of the active tab is
 * derived.
 */
const rankTabs = [
  { key: 'popularHouse', label: '人气', banner: require('@/asset/img/community/popular.svg') },
  { key: 'hotSellHouse', label: '热销', banner: require('@/asset/img/community/sold.svg') },
  { key: 'hotSearchHouse', label: '热搜', banner: require('@/asset/img/community/searched.svg') },
] as const;

/**
 * Kept outside the component, so useRecord gets the same array on each render.
 */
const translateKeys = ['cityCode', 'areaCode', 'businessCode', 'decorateType', 'sellStatus', 'ownPromotionStatus'];

/** The best communities or new houses of a city, an area or a business circle. */
export function RankList({ route, navigation }: ScreenProps<'RankList'>) {
  const { houseType } = route.params;
  const barHeight = useAppInfo((info) => info.barHeight);
  // The route's codes are only the starting value; from then on the picker decides.
  const [codes, setCodes] = useState(route.params.codes);
  const [active, setActive] = useState<(typeof rankTabs)[number]['key']>('popularHouse');
  const [choosing, setChoosing] = useState(false);
  // The codes are split into the named parts that the request takes, and codesOf turns these back
  // into a list, so the names on screen belong to the place that is queried.
  const place = toPlace(codes);
  const names = useNames(codesOf(place));
  const record = useRecord({ fetchName: active, params: { houseType, ...place }, translateKeys });

  // A code whose name isn't known, perhaps because names are still loading, shows as a dash and
  // keeps its position: three codes with the middle one unnamed read "A/—/C". With no codes at all
  // the joined text is empty, and the banner shows a single dash.
  const placeText = codesOf(place).map((code) => names[code]?.name || '—');
  // The picker closes as soon as a place is reported, so there is no separate step to confirm.
  const choose = (chosen: string) => {
    setCodes(chosen);
    setChoosing(false);
  };

  // The spinner is shown only while there is no data to show. If the record still holds data
  // during a load, the list stays in place; other cases, such as a failure, are left to
  // WhenLoaded. In the banner the picture comes first, so that the back button and the pill are
  // drawn over it.
  return (
    <Page immersion backgroundColor={colors.bg}>
      <FocusAwareStatusBar barStyle="light-content" />
      <View style={styles.banner}>
        <Image source={rankTabs.find(({ key }) => key === active)?.banner} style={styles.picture} />
        <BackButton style={[styles.back, { top: barHeight }]} onPress={navigation.goBack}>
          <ArrowLeft size={22} color={colors.cf} />
        </BackButton>
        <Touch style={styles.pill} accessibilityLabel="榜单区域" onPress={() => setChoosing(true)}>
          <Txt size={12} color="cf" style={styles.kind}>
            {houseType === rankedKinds.community ? '小区' : '楼盘'}
          </Txt>
          <View style={styles.divider} />
          <MapPin size={12} color={colors.cf} />
          <Txt size={12} color="cf" numberOfLines={1} style={styles.place}>
            {placeText.join('/') || '—'}
          </Txt>
          <ChevronDown size={12} color={colors.cf} />
        </Touch>
      </View>
      <View style={styles.tabs}>
        <CardTabs hiddenCard tabs={rankTabs} activeKey={active} onChange={(key) => setActive(key)} />
      </View>
      {record.loading && !record.data ? (
        <View style={styles.loading}>
          <ActivityIndicator color={colors.primary} />
          <Txt color="c9">加载中...</Txt>
        </View>
      ) : (
        <WhenLoaded record={record}>
          <RankedHouses houseType={houseType} houses={record.data ?? []} />
        </WhenLoaded>
      )}
      <CityPicker
        title="榜单区域"
        visible={choosing}
        level={3}
        changeOnSelected
        value={codes}
        onChange={choose}
        onClose={() => setChoosing(false)}
      />
    </Page>
  );
}

const bannerHeight = 213;

/**
 * The tabs are 40 high and pulled up by 20, so their upper half covers the banner's lower edge.
 * The pill sits 36 above that edge, which leaves 16 between it and the tabs; changing one of these
 * numbers shifts that gap. In the pill only the place may shrink, so a long name is cut while the
 * kind stays whole.
 */
const styles = StyleSheet.create({
  banner: { height: bannerHeight },
  picture: {
    ...StyleSheet.absoluteFill,
    borderBottomLeftRadius: radii.sheet,
    borderBottomRightRadius: radii.sheet,
    // A browser would drag the picture.
    pointerEvents: 'none',
  },
  back: { position: 'absolute', left: 0, width: 54, height: 44, alignItems: 'center', justifyContent: 'center' },
  pill: {
    position: 'absolute',
    left: spacings.page,
    bottom: 36,
    maxWidth: '80%',
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
  divider: { width: 1, height: 12, backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  kind: { flexShrink: 0 },
  place: { flexShrink: 1 },
  tabs: {
    height: 40,
    marginTop: -20,
    marginHorizontal: spacings.page,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
  },
  loading: { alignItems: 'center', gap: 10, marginTop: 100 },
});
