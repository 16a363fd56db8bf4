import { useNavigation } from '@react-navigation/native';
import type { Amount } from '@/api/record/amount';
import type { HouseDetail } from '@/api/record/house/houseDetail';
import { Toast } from '@/api/toast';
import { consumerPage } from '@/components/share/consumerPage';
import { useOpenWebPage } from '@/components/share/useOpenWebPage';
import type { Navigation } from '@/components/ui/screen/route';
import type { LoadedRecord } from '../../useRecord';

type Placed = HouseDetail & { longitude?: Amount; latitude?: Amount };

/** What the consumer site calls the pages of each kind. */
const sitePages = { loupan: 'loupan', community: 'xiaoqu' };

/** Where a house is to be seen outside its own page: among others on the map, and on the consumer site. */
export function useHouseLinks(type: keyof typeof sitePages, record: Pick<LoadedRecord<Placed>, 'data' | 'names'>) {
  const navigation = useNavigation<Navigation>();
  const openWebPage = useOpenWebPage();
  const { cityCode = '', phonetic, ...house } = record.data ?? {};
  return {
    openMap() {
      const [latitude, longitude] = [Number(house.latitude), Number(house.longitude)];
      const position = latitude && longitude ? { latitude, longitude } : undefined;
      navigation.push('MapSearch', { type, city: cityCode || undefined, position });
    },
    openOnSite() {
      const city = record.names[cityCode]?.firstLetters;
      if (city && phonetic) void openWebPage(consumerPage(city, sitePages[type], `p_${phonetic}`));
      else Toast.show('数据异常，无法跳转');
    },
  };
}
