/*
 * Loads one footprint by its id and shows it as a column of cards. The answer holds the record and
 * the visitor's counts, while the customer and the house are looked up in `names` by their
 * numbers. All cards get their data as props from `TrackDetail`, which is the only one to fetch.
 * The cards for the house and the place appear only when the record has them.
 */
import { StyleSheet, View } from 'react-native';
import type { HouseInfo } from '@/api/record/customer/customer';
import type { FootprintRecord, FootprintVisitor } from '@/api/record/follow/footprint';
import { ipPlaces } from '@/api/value/ipPlaces';
import { MapPreview } from '@/components/form/place/MapPreview';
import { InfoList } from '@/components/list/InfoList';
import { DashedLine } from '@/components/list/timeline/DashedLine';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { SectionCard } from '@/components/ui/SectionCard';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { FootprintHouseCard } from '../FootprintHouseCard';
import { TrackMapEntry } from '../TrackMapEntry';
import { TrackBrowseInfo } from './TrackBrowseInfo';
import { TrackCustomerCard } from './TrackCustomerCard';

/** One visit to the firm's sites in full. */
export function TrackDetail({ route, navigation }: ScreenProps<'TrackDetail'>) {
  const { id, myCustomerNo } = route.params;
  // Without an id there is no `fetchName`, so no request is named. An empty `myCustomerNo` is left
  // out of the params altogether, as spreading an empty string adds no keys.
  const record = useRecord({
    fetchName: id ? 'trackDetail' : undefined,
    params: { id, ...(myCustomerNo && { myCustomerNo }) },
  });
  const { data, names } = record;
  // The fallback lets the code below read fields of `info` before anything has loaded; each of
  // them is then undefined.
  const info = data?.footmarkEsBean ?? { id };
  const counts = data?.globalFootmarkCount ?? {};
  // Customers and houses share the one lookup table, so its entries have no precise type. The cast
  // is not checked at run time, and undefined stays possible when the number isn't in the table.
  const customer = names[myCustomerNo] as FootprintVisitor | undefined;
  // An undefined value can't be an index in TypeScript, hence the empty string for a record
  // without a house.
  const house = names[info.houseNo ?? ''] as HouseInfo | undefined;
  // Both are needed for the map. Mind the order below: x is the longitude and y the latitude.
  const { latitude, longitude } = info;

  // The header stands outside `WhenLoaded`, so going back doesn't depend on the record.
  return (
    <Page backgroundColor={colors.bg}>
      <Header title="查看详情" goBack={navigation.goBack} />
      <WhenLoaded record={record}>
        <ScrollView contentContainerStyle={styles.content}>
          <TrackCustomerCard myCustomerNo={myCustomerNo} customerInfo={customer} counterInfo={counts} />
          <TrackBrowseInfo info={info} existId={counts.existId} />
          {Boolean(info.houseNo) && (
            <SectionCard title="关联">
              <View style={styles.house}>
                <FootprintHouseCard houseNo={info.houseNo} house={house} />
              </View>
            </SectionCard>
          )}
          {Boolean(latitude && longitude) && (
            <SectionCard title="定位" hiddenLine>
              <View style={styles.map}>
                <MapPreview x={longitude} y={latitude} marginTop={0} />
              </View>
            </SectionCard>
          )}
          <TrackMapEntry id={myCustomerNo} height={50} />
          <TrackDeviceInfo info={info} />
          <TrackIdInfo info={info} />
        </ScrollView>
      </WhenLoaded>
    </Page>
  );
}

/**
 * The label doubles as the key, so labels must differ within one list. Called with a label alone
 * it makes a row without a value. The arrow function around it in `map` is needed, since `map`
 * would otherwise pass the index as the value. The constants from here on are defined after
 * `TrackDetail`, which works because it uses them only when it renders.
 */
const row = (label: string, value?: string) => ({ key: label, label, value });

/** From where and with what the visitor came; the sites don't tell the device yet. */
const TrackDeviceInfo = ({ info }: { info: FootprintRecord }) => (
  <SectionCard title="手机版本">
    <InfoList
      infos={[
        ...['手机型号', '设备号', '操作系统', '版本号'].map((label) => row(label)),
        row('IP所属城市', ipPlaces(info.ipAddress).join('-')),
        row('当前IP', info.ip),
      ]}
    />
  </SectionCard>
);

/** What identifies the visitor on each site. */
const TrackIdInfo = ({ info }: { info: FootprintRecord }) => (
  <SectionCard title="ID信息">
    <InfoList infos={[row('userID', info.employeeId), row('openId'), { ...row('URL', info.url), numberOfLines: 1 }]} />
    <DashedLine level style={styles.dashes} />
    <InfoList
      infos={[
        row('设备ID', info.deviceCoding),
        row('手机ID', info.phoneCoding),
        row('抖音', info.douyinUnionId),
        row('百度', info.baiduUnionId),
        row('微信', info.wxUnionId),
        row('快手'),
        row('支付宝'),
      ]}
    />
  </SectionCard>
);

/**
 * The gap of 10 separates the cards, so a card that isn't rendered leaves no hole in the column.
 */
const styles = StyleSheet.create({
  content: { gap: 10, padding: spacings.page },
  dashes: { marginHorizontal: 10 },
  house: { padding: 10 },
  map: { paddingHorizontal: 10, paddingBottom: 10 },
});
