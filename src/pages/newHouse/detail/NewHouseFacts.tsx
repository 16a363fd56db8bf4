/*
 * Shows the promotion status, a few facts of the community and the project's place on the map. The
 * whole block is one touch area that opens the basic information, with two links inside it that
 * lead elsewhere: to the log of promotion changes and to the surroundings. Missing texts show a
 * dash instead of leaving a gap.
 */
import { useNavigation } from '@react-navigation/native';
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import { InfoList } from '@/components/list/InfoList';
import { half } from '@/components/list/infoRows';
import { placeLine } from '@/components/record/house/houseFacts';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import type { NewHouseCardProps } from './NewHouseBasicCard';
import { RecordLink } from './NewHouseFigures';

/** How a project is sold, and where it is. */
export function NewHouseFacts({ newHouseNo, house, community, openAll }: NewHouseCardProps & { openAll(): void }) {
  const navigation = useNavigation<Navigation>();
  const { residentialQuartersName, residentialQuarterNo, longitude, latitude } = house;
  // Asks for the same log as the action bar does, but names a field, so that it is about the
  // promotion status alone.
  const promotion = { fetchName: 'newHouseLog', fieldName: 'promotionStatus', newHouseNo } as const;
  // Both coordinates must be numbers other than zero: "120.6" and "31.3" count, while "0", an
  // empty string or a missing value turns into 0 or NaN and greys out the link. The community's
  // number is needed too, as the surroundings page is opened with it.
  const isPlaced = Boolean(Number(longitude) && Number(latitude) && residentialQuarterNo);
  const openSurrounding = () => {
    // Also tells TypeScript that the number is a string from here on; isPlaced is a plain boolean
    // and can't narrow it.
    if (!residentialQuarterNo) return;
    navigation.push('Surrounding', { residentialQuartersName, residentialQuarterNo, longitude, latitude });
  };

  return (
    // Not announced as a button, since it contains links.
    <Touch accessibilityRole={undefined} onPress={openAll}>
      <InfoList
        paddingTop={4}
        paddingH={0}
        infos={[
          {
            key: 'promotion',
            label: '促销状态',
            renderValue: (
              <View style={styles.promotion}>
                <Txt style={styles.text}>{house.ownPromotionStatusName || '—'}</Txt>
                <RecordLink onPress={() => navigation.push('OperateLog', promotion)} />
              </View>
            ),
          },
          half('物业类型', community?.propertyTypeName),
          half('装修情况', community?.decorateTypeName),
          // The backend doesn't tell it yet.
          { key: 'subway', label: '地铁信息' },
        ]}
      />
      <Touch hitSlop={8} accessibilityRole="link" disabled={!isPlaced} style={styles.place} onPress={openSurrounding}>
        <MapPin size={12} color={isPlaced ? colors.primary : colors.caf} />
        <Txt size={12} color={isPlaced ? 'primary' : 'c9'} style={[styles.text, isPlaced && styles.link]}>
          {placeLine(house) || '—'}
        </Txt>
      </Touch>
    </Touch>
  );
}

/**
 * The flexible text takes the free width and so pushes the log link to the end of its row.
 */
const styles = StyleSheet.create({
  // Cancels the padding of the list's rows, so that the link reaches the end of the card.
  promotion: { flex: 1, flexDirection: 'row', alignItems: 'baseline', gap: 8, marginRight: -8 },
  text: { flex: 1 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  link: { textDecorationLine: 'underline' },
});
