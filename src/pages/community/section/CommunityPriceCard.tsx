/*
 * Draws a community's price card from the record it is given: a note on where the prices come
 * from, three prices, a valuation button, and three figures on size, type and counts. Prices pass
 * through `knownAmount`, and shared helpers make the area and room texts.
 */
import { Image } from 'expo-image';
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import type { CommunityDetail } from '@/api/record/community/communityDetail';
import { knownAmount } from '@/api/value/knownAmount';
import { SectionGuide } from '@/components/record/detail/DetailCard';
import { Figure } from '@/components/record/detail/Figure';
import { areaRange, roomCountsText } from '@/components/record/house/houseFacts';
import { Button } from '@/components/ui/button/Button';
import { Card } from '@/components/ui/Card';
import { notYet } from '@/components/ui/notYet';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';

/** What homes in a community cost, and what kind of homes they are. */
export function CommunityPriceCard({ community }: { community: CommunityDetail }) {
  // `2avg` is not among these, as a name that begins with a digit can't be a variable; it is read
  // by brackets below.
  const { averagePrice, saleAveragePrice, constructionYear, propertyTypeName, buildNum, houseNum } = community;
  // The lower figures reshape stored text: property types parted by '、' are shown with '/', and
  // the years '2001|2005' become 2001、2005. Missing years or room counts give a dash as the label.
  // The two counts fall back to 0 separately, so 12 buildings without a number of homes read 12/0.
  return (
    <Card style={styles.card}>
      <View style={styles.note}>
        <Info size={12} color={colors.c9} />
        <Txt size={12} color="c9" style={styles.text}>
          参考均价手动输入，其他均价为系统自动计算
        </Txt>
        <SectionGuide type="communityPrice" />
      </View>
      <View style={styles.figures}>
        <Figure value={knownAmount(averagePrice)} unit="元/㎡" label="参考均价" color={colors.primary} />
        <Figure value={knownAmount(saleAveragePrice)} unit="元/㎡" label="在售均价" />
        <Figure value={knownAmount(community['2avg'])} unit="元/月" label="2室在租均价" more />
      </View>
      <View style={styles.valuation}>
        <Image source={require('@/asset/img/community/valuation.svg')} contentFit="cover" style={styles.picture} />
        <Button square size="small" label="我要估价" onPress={notYet} />
      </View>
      <View style={styles.figures}>
        <Figure value={areaRange(community)} unit="㎡" label={roomCountsText(community.roomlayoutRoom) || '—'} />
        <Figure
          value={propertyTypeName?.replaceAll('、', '/')}
          label={constructionYear?.replaceAll('|', '、') || '—'}
        />
        <Figure value={`${buildNum || 0}/${houseNum || 0}`} label="楼栋数/房屋数" />
      </View>
    </Card>
  );
}

/**
 * `text` takes the spare width and so pushes the guide to the right edge; `picture` fills what the
 * valuation button leaves.
 */
const styles = StyleSheet.create({
  card: { gap: 10, marginHorizontal: spacings.page, marginTop: spacings.card },
  note: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flex: 1 },
  figures: { flexDirection: 'row', gap: 6 },
  valuation: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { flex: 1, height: 45, borderRadius: 5 },
});
