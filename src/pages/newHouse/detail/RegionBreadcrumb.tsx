/*
 * Shows a project's city, area and business district as a row of links, parted by chevrons. The
 * three links share one handler, which looks at the navigation stack at the moment of the press.
 * It either goes back to the list of projects directly beneath this screen or pushes a new one on
 * top.
 */
import { useNavigation } from '@react-navigation/native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import type { HousePlace } from '@/api/record/house/housePlace';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';

/**
 * Also sets the row's own height below, so a layout that imports it stays in step with the row.
 */
export const regionHeight = 36;

/** Where a project is; leads back to the projects there. */
export function RegionBreadcrumb({ house }: { house: HousePlace }) {
  const navigation = useNavigation<Navigation>();
  const openList = () => {
    // With routes [MainService, detail] and index 1, the entry before is MainService, so the press
    // pops back. At index 0 the lookup gives undefined, and the list is pushed.
    const { routes, index } = navigation.getState();
    // Returning to a list further back would close the screens between, with what the user was doing there.
    const pop = routes[index - 1]?.name === 'MainService';
    if (pop) navigation.navigate('MainService', { screen: 'NewHouse' }, { pop });
    else navigation.push('MainService', { screen: 'NewHouse' });
  };
  // A missing name yields no link, but the chevrons beside it stay.
  const region = (name?: string) =>
    name && (
      <Touch accessibilityRole="link" hitSlop={8} style={styles.region} onPress={openList}>
        <Txt size={12} color="c6" numberOfLines={1}>
          {name}楼盘
        </Txt>
      </Touch>
    );
  return (
    <View style={styles.row}>
      {region(house.cityCodeName)}
      <ChevronRight size={12} color={colors.c9} />
      {region(house.areaCodeName)}
      <ChevronRight size={12} color={colors.c9} />
      {region(house.businessCodeName)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: regionHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: spacings.page,
    backgroundColor: colors.bg3,
  },
  region: { flexShrink: 1 },
});
