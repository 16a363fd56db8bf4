/*
 * Puts a button with the city and a search field into the header of the map, along with the picker
 * that the button opens. Only whether the picker is open is kept here. The city belongs to the
 * caller, which is told the chosen code through `changeCity` and hands the city back in as `city`.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import MapPin from 'lucide-react-native/icons/map-pin';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FilterSearchInput } from '@/components/filter/FilterSearchInput';
import { CityPicker } from '@/components/picker/city/CityPicker';
import { notYet } from '@/components/ui/notYet';
import { Header } from '@/components/ui/screen/Header';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import type { MapCity } from './useMapCity';

interface MapSearchHeaderProps {
  /**
   * While it's undefined the button shows a dash and the picker opens without a value.
   */
  city?: MapCity;
  changeCity(code: string): void;
  goBack(): void;
}

export function MapSearchHeader({ city, changeCity, goBack }: MapSearchHeaderProps) {
  const [choosing, setChoosing] = useState(false);
  // The picker closes at once; the name on the button changes only when the caller passes another
  // city.
  const choose = (code: string) => {
    setChoosing(false);
    changeCity(code);
  };
  return (
    <>
      <Header
        goBack={goBack}
        titleComponent={
          <View style={styles.row}>
            <Touch style={styles.city} accessibilityLabel="选择城市" onPress={() => setChoosing(true)}>
              <MapPin size={14} color={colors.primary} />
              <Txt numberOfLines={1} style={styles.name}>
                {city?.name || '—'}
              </Txt>
              <ChevronDown size={12} color={colors.c9} />
            </Touch>
            <FilterSearchInput small placeholder="请输入名称" handleChange={notYet} style={styles.search} />
          </View>
        }
      />
      <CityPicker
        title="选择城市"
        visible={choosing}
        value={city?.code}
        onChange={choose}
        onClose={() => setChoosing(false)}
      />
    </>
  );
}

/**
 * The city is at most 120 wide and its name may shrink, so a long name is cut while the search
 * field takes the rest of the row.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: spacings.page },
  city: { maxWidth: 120, height: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
  search: { flex: 1 },
});
