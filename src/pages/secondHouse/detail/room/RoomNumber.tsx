/*
 * Shows the room number masked as *** until `useFullRoom` has fetched it, next to buttons that
 * depend on who is looking. The eye calls `toggle`, which either requests the number or hides the
 * one on show, and it is disabled while a request runs. Two further buttons open the log of looks
 * and the log of changes.
 */
import { useNavigation } from '@react-navigation/native';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import History from 'lucide-react-native/icons/history';
import ScanEye from 'lucide-react-native/icons/scan-eye';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { useAppInfo } from '@/store/useAppInfo';
import { useListingRight } from '../../useListingRight';
import { IconButton } from '../IconButton';
import type { ToldListing } from '../toldListing';
import { useFullRoom } from './useFullRoom';

interface RoomNumberProps {
  listing: ToldListing;
  /** The listing is kept by the user's company. */
  isSelf: boolean;
}

/** The home's number. Only some users may see it whole, and the backend logs every look. */
export function RoomNumber({ listing, isSelf }: RoomNumberProps) {
  const { secondHouseNo, buildingNo } = listing;
  const navigation = useNavigation<Navigation>();
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const mayReveal = useListingRight('fullRoom');
  const { fullName, busy, toggle } = useFullRoom(listing);
  // The building alone decides whether a number counts as set. This return has to stay below the
  // hooks: React needs the same hooks in the same order on each render, and a listing may gain or
  // lose its building while this is mounted.
  if (!buildingNo) return <Txt color="c9">未设置</Txt>;

  // A platform user counts as a keeper of any listing. Keepers get both logs, but the eye also
  // needs the `fullRoom` right, so a keeper without it sees *** and the logs.
  const isKeeper = isSelf || isPlatform;
  const openLooks = () =>
    navigation.push('CheckNoLog', {
      id: secondHouseNo,
      fetchName: 'getSHRoomLog',
      fieldName: 'secondHouseNo',
      title: '房号查看记录',
      hiddenTips: true,
    });
  const openChanges = () =>
    navigation.push('OperateLog', { fetchName: 'SHEditLog', fieldName: 'roomKey', secondHouseNo });
  return (
    <View style={styles.row}>
      <Txt style={styles.name}>{fullName ?? '***'}</Txt>
      {isKeeper && mayReveal && (
        <IconButton
          icon={fullName ? EyeOff : Eye}
          label={fullName ? '隐藏房号' : '查看房号'}
          disabled={busy}
          onPress={toggle}
        />
      )}
      {isKeeper && (
        <>
          <IconButton icon={ScanEye} label="房号查看记录" onPress={openLooks} />
          <IconButton icon={History} label="房号修改记录" onPress={openChanges} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flexShrink: 1 },
});
