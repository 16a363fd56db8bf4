import { StyleSheet, View } from 'react-native';
import type { MapFilter } from '@/api/record/house/mapSearch';
import { signedPromotion } from '@/api/record/newHouse/newHouse';
import { FilterBar } from '@/components/filter/FilterBar';
import { newHouseFilters } from '@/components/record/newHouse/newHouseFilters';
import { radii } from '@/components/ui/theme';

const { filter = [], other, formatFilter } = newHouseFilters;
const items = filter.filter(({ key }) => key !== 'deliveryTime');

/** At first the map shows the houses that the firm has a contract to sell. */
export const firstFilter: MapFilter = { ownPromotionStatus: signedPromotion };

/** The filters above the map, the same for communities and new houses. */
export const MapFilterBar = ({ change }: { change(filter: MapFilter): void }) => (
  <View style={styles.bar}>
    <FilterBar
      absolute
      hiddenTop
      config={items}
      other={other}
      formatFilter={formatFilter}
      initValue={{ ownPromotionStatus: [signedPromotion] }}
      changeValue={change}
      style={styles.box}
    />
  </View>
);

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'box-none' },
  box: { boxShadow: '0 2px 8px rgba(0, 0, 0, 0.12)', borderRadius: radii.card },
});
