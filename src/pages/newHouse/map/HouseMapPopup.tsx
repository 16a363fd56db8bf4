/*
 * Shows the house that was picked on the map, either in a popup or as a card in place that adds a
 * row leading to customers. Both load the house by its number through `useMapHouse` and hand the
 * whole record to `HouseMapSummary`, which also deals with waiting and errors. Whether a card is
 * open is the caller's state, changed here only through `close`.
 */
import { useNavigation } from '@react-navigation/native';
import ChevronsDown from 'lucide-react-native/icons/chevrons-down';
import { StyleSheet, View } from 'react-native';
import { getDistance } from '@/api/value/getDistance';
import { openHouseByNo } from '@/components/record/house/openHouseByNo';
import { Popup } from '@/components/ui/dialog/Popup';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import type { MapPoint } from '@/platform/map/types';
import { HouseMapSummary } from './HouseMapSummary';
import { useMapHouse } from './useMapHouse';

interface CardProps {
  houseNo: string;
  close(): void;
}

/** The house that was tapped on the map; leads to its page. */
export const HouseMapPopup = ({ visible, ...card }: CardProps & { visible: boolean }) => (
  <Popup visible={visible} hiddenTitle backToClose onClose={card.close}>
    <HouseCard {...card} />
  </Popup>
);

/**
 * As a component of its own it starts loading only when `Popup` renders its children.
 */
function HouseCard({ houseNo, close }: CardProps) {
  const navigation = useNavigation<Navigation>();
  const record = useMapHouse(houseNo);
  // Going to another page doesn't change the caller's state, so the popup is closed first;
  // otherwise it would still count as open afterwards.
  const open = () => {
    close();
    openHouseByNo(navigation, houseNo);
  };
  return (
    <>
      <Touch style={styles.grip} accessibilityLabel="收起" onPress={close}>
        <ChevronsDown size={18} color={colors.cc} />
      </Touch>
      <HouseMapSummary record={record} onPress={open} />
      <View style={styles.end} />
    </>
  );
}

interface CustomerCardProps extends CardProps {
  /** The house that the customer's search started from. */
  position?: MapPoint;
}

/** The card of a house on the map of customers, which also leads to the customers of the house. */
export function CustomerHouseCard({ houseNo, close, position }: CustomerCardProps) {
  const navigation = useNavigation<Navigation>();
  const record = useMapHouse(houseNo);
  const { data } = record;
  const open = () => {
    close();
    openHouseByNo(navigation, houseNo);
  };
  // Unlike `open`, this leaves the card open. City and name come from the loaded house, which is
  // why the row can't be pressed before there is data.
  const openCustomers = () =>
    navigation.push('MainService', {
      screen: 'Customer',
      params: { cityCode: data?.cityCode, houseName: data?.residentialQuartersName, impose: true },
    });

  // A missing coordinate becomes NaN and an empty one 0. Both are falsy, so the distance is then
  // 0, and the summary leaves its line out.
  const [latitude, longitude] = [Number(data?.latitude), Number(data?.longitude)];
  const distance =
    position && latitude && longitude
      ? getDistance(Number(position.latitude), Number(position.longitude), latitude, longitude)
      : 0;
  return (
    <View style={styles.card}>
      <HouseMapSummary small record={record} onPress={open} distance={distance} />
      <Touch disabled={!data} style={styles.customers} onPress={openCustomers}>
        <Txt size={12} color="c6">
          客户数：—
        </Txt>
        <Txt size={12} color="c6">
          平台客户数：—
        </Txt>
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  grip: { height: 32, alignItems: 'center', justifyContent: 'center' },
  end: { height: 12 },
  card: {
    borderRadius: radii.card,
    backgroundColor: colors.cf,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.15)',
  },
  customers: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    marginHorizontal: 12,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderColor: colors.cf6,
  },
});
