/*
 * Draws the analysis tab of a customer from fixed sample rows, without props, state or requests.
 * The rows are built once when the module loads, and two cards pass them to `InfoList` under the
 * subtitle "示例", which tells the user that they are examples. The button at the end leads to
 * `notYet`.
 */
import { StyleSheet, View } from 'react-native';
import { InfoList, type InfoRow } from '@/components/list/InfoList';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { Button } from '@/components/ui/button/Button';
import { notYet } from '@/components/ui/notYet';

/**
 * The label doubles as the key, so labels must differ within one list. Without a width a row takes
 * the full line; with '50%' two of them share it.
 */
const row = (label: string, value: string, width: InfoRow['width'] = '100%'): InfoRow => ({
  key: label,
  label,
  value,
  width,
  numberOfLines: 2,
});

// Sample data: the backend doesn't work out a customer's preferences yet.
const newHouse = [
  row('商圈', '湖东', '50%'),
  row('小区', '湖滨花园', '50%'),
  row('心理价位', '0-200万', '50%'),
  row('居室偏好', '3室', '50%'),
  row('面积偏好', '小户型', '50%'),
];
/**
 * These texts are long, so they keep the default full width and may wrap to a second line.
 */
const viewingTimes = [
  row('线上偏好', '休息日18:00-21:00，适合推荐房源'),
  row('线下偏好', '休息日09:00-12:00，适合推荐房源'),
];

const NewHousePreferenceCard = () => (
  <DetailCard title="新房偏好" subTitle="示例">
    <InfoList infos={newHouse} paddingTop={0} paddingH={0} />
  </DetailCard>
);

/**
 * Holds no content but an empty space 80 high, which keeps the card from collapsing to its title.
 */
const AiRecommendCard = () => (
  <DetailCard title="AI推荐">
    <View style={styles.empty} />
  </DetailCard>
);

const ViewingTimePreferenceCard = () => (
  <DetailCard title="看房时间偏好" subTitle="示例">
    <InfoList infos={viewingTimes} paddingTop={0} paddingH={0} />
  </DetailCard>
);

/** What the customer's behaviour says about them. */
export const AnalysisSection = () => (
  <>
    <NewHousePreferenceCard />
    <AiRecommendCard />
    <ViewingTimePreferenceCard />
    <Button label="查看更多解读详情" kind="light" size="small" style={styles.more} onPress={notYet} />
  </>
);

const styles = StyleSheet.create({
  empty: { height: 80 },
  more: { alignSelf: 'center', marginTop: 16 },
});
