import { ScrollView, StyleSheet, View } from 'react-native';
import type { HouseInfo } from '@/api/record/customer/customer';
import type { FootprintVisitor } from '@/api/record/follow/footprint';
import { MapPreview } from '@/components/form/place/MapPreview';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { SectionCard } from '@/components/ui/SectionCard';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors, spacings } from '@/components/ui/theme';
import { FootprintHouseCard } from '../FootprintHouseCard';
import { TrackMapEntry } from '../TrackMapEntry';
import { TrackBrowseInfo } from './TrackBrowseInfo';
import { TrackCustomerCard } from './TrackCustomerCard';
import { TrackDeviceInfo, TrackIdInfo } from './TrackDeviceInfo';

/** One visit to the firm's sites in full. */
export function TrackDetail({ route, navigation }: ScreenProps<'TrackDetail'>) {
  const { id, myCustomerNo } = route.params;
  const record = useRecord({
    fetchName: id ? 'trackDetail' : undefined,
    params: { id, ...(myCustomerNo && { myCustomerNo }) },
  });
  const { data, names } = record;
  const info = data?.footmarkEsBean ?? { id };
  const counts = data?.globalFootmarkCount ?? {};
  const customer = names[myCustomerNo] as FootprintVisitor | undefined;
  const house = names[info.houseNo ?? ''] as HouseInfo | undefined;
  const { latitude, longitude } = info;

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

const styles = StyleSheet.create({
  content: { gap: 10, padding: spacings.page },
  house: { padding: 10 },
  map: { paddingHorizontal: 10, paddingBottom: 10 },
});
