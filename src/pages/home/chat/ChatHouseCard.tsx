/*
 * Turns a house number from a chat message into a small card with picture, name, place and price.
 * The record is fetched by that number, and the answer is keyed by it too. Until it is there, a
 * box with a spinner shows; without an answer, a line to try again; otherwise the card, which
 * opens the house when tapped.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { knownAmount } from '@/api/value/knownAmount';
import { toUri } from '@/api/value/toUri';
import { openHouseByNo } from '@/components/record/house/openHouseByNo';
import { PlaceLine } from '@/components/record/house/PlaceLine';
import { useRecord } from '@/components/record/useRecord';
import { retryLine } from '@/components/ui/screen/LoadBoundary';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface HouseFacts {
  name?: string;
  residentialQuartersName?: string;
  homePage?: string;
  cityName?: string;
  areaName?: string;
  businessName?: string;
  averagePrice?: number;
}

/** A card for a house of any kind that was sent in a chat. */
export function ChatHouseCard({ houseNo }: { houseNo: string }) {
  const navigation = useNavigation<Navigation>();
  const { data, loading, refresh } = useRecord({ fetchName: 'translate', params: { translateObj: houseNo } });
  // This check comes before the one for missing data, or the retry line would show during the
  // first load.
  if (loading)
    return (
      <View style={styles.loading}>
        <ActivityIndicator color={colors.primary} />
        <Txt size={12} color="c9">
          房源信息加载中...
        </Txt>
      </View>
    );

  if (!data) return retryLine(refresh);
  // An answer that lacks this number still gives a card, with dashes for name and price and the
  // placeholder picture.
  const house: HouseFacts = data[houseNo] ?? {};
  // Missing parts are dropped before joining, so a city "A" without an area but with a business
  // name "B" gives "A/B", not "A//B".
  const place = [house.cityName, house.areaName, house.businessName].filter(Boolean).join('/');
  return (
    <Touch style={styles.card} onPress={() => openHouseByNo(navigation, houseNo)}>
      <Image
        source={house.homePage ? toUri(house.homePage, 'middle') : require('@/asset/img/record/house.svg')}
        style={styles.picture}
      />
      <Txt bold numberOfLines={1}>
        {house.residentialQuartersName || house.name || '—'}
      </Txt>
      <PlaceLine text={place} />
      <View style={styles.line}>
        <Txt size={16} bold color="primary">
          {knownAmount(house.averagePrice) ?? '—'}
        </Txt>
        <Txt size={12} color="c6">
          元/㎡
        </Txt>
        <Txt size={10} color="primary" style={styles.tag}>
          在售
        </Txt>
      </View>
    </Touch>
  );
}

/**
 * The loading box is as wide as the card and as high as its picture, so a bubble keeps its width
 * when the card replaces the box.
 */
const styles = StyleSheet.create({
  loading: { width: 200, height: 88, alignItems: 'center', justifyContent: 'center', gap: 8 },
  card: { width: 200, gap: 6 },
  picture: { width: 200, height: 88, borderRadius: 8, backgroundColor: colors.bg },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  tag: { marginLeft: 4, paddingHorizontal: 4, lineHeight: 16, borderRadius: 4, backgroundColor: colors.bg3 },
});
