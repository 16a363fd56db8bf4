/*
 * Shows a project's region, address and coordinates as rows, with a small map below that leads to
 * the surroundings. The rows and the map are drawn from the same `house`, and the text of the
 * Gaode coordinates also decides whether there is a map at all.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { NewHouseDetail } from '@/api/record/newHouse/newHouseDetail';
import { MapPreview } from '@/components/form/place/MapPreview';
import { InfoList } from '@/components/list/InfoList';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { baiduText, gaodeText } from '@/components/record/house/coordinates';
import { regionOf } from '@/components/record/house/houseFacts';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';

/** Where a project is, with the way to what lies around it. */
export function NewHouseAddressCard({ house }: { house: NewHouseDetail }) {
  const navigation = useNavigation<Navigation>();
  const { residentialQuartersName, residentialQuarterNo, longitude, latitude } = house;
  // The surroundings belong to the community, so without its number a press does nothing. The name
  // and coordinates travel along as route parameters.
  const openSurrounding = () => {
    if (!residentialQuarterNo) return;
    navigation.push('Surrounding', { residentialQuartersName, residentialQuarterNo, longitude, latitude });
  };
  return (
    <DetailCard title="楼盘地址">
      <InfoList
        paddingTop={0}
        paddingH={0}
        infos={[
          { key: 'region', label: '小区地址', value: regionOf(house), numberOfLines: 3 },
          { key: 'address', label: '详细地址', value: house.address, numberOfLines: 3 },
          { key: 'baidu', label: '百度坐标', value: baiduText(house) },
          { key: 'gaode', label: '高德坐标', value: gaodeText(house) },
          // The backend doesn't tell it yet.
          { key: 'gaodeId', label: '高德上架ID' },
        ]}
      />
      {gaodeText(house) && (
        <Touch accessibilityLabel="周边配套地图" onPress={openSurrounding}>
          <View style={styles.map}>
            <MapPreview x={longitude} y={latitude} marginTop={0} />
          </View>
        </Touch>
      )}
    </DetailCard>
  );
}

/**
 * The map ignores touches, so a tap on it reaches the `Touch` around it. Otherwise the map could
 * take the tap for itself and the surroundings wouldn't open.
 */
const styles = StyleSheet.create({ map: { pointerEvents: 'none' } });
