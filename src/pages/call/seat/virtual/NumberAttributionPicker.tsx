/*
 * Edits two parts of a filter that the parent holds: the city and the digits of a number. Each
 * change is passed up as a partial value, so one part doesn't touch the other. The digits come
 * from the search input, while a chosen city first has to be translated by a request. Just the
 * picker's visibility and the cancel flag are kept here.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import CircleX from 'lucide-react-native/icons/circle-x';
import MapPin from 'lucide-react-native/icons/map-pin';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type CancelFlag, request } from '@/api/request';
import { FilterSearchInput } from '@/components/filter/FilterSearchInput';
import { CityPicker } from '@/components/picker/city/CityPicker';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import type { VirtualNumberValues } from './virtualNumberFilters';

interface NumberAttributionPickerProps {
  value: VirtualNumberValues;
  changeValue(part: Partial<VirtualNumberValues>): void;
}

/** Filters numbers by their city or their digits. */
export function NumberAttributionPicker({ value, changeValue }: NumberAttributionPickerProps) {
  const [choosing, setChoosing] = useState(false);
  // A ref, so that the object handed to the request is still the same one when clear is pressed in
  // a later render.
  const cancelFlag = useRef<CancelFlag>({});
  // The picker closes at once, but the filter changes when the translation arrives. Until then the
  // old city stays on show.
  const choose = (code: string) => {
    setChoosing(false);
    // Numbers are stored with the name of their city, not its code.
    request({
      fetchName: 'translateCode',
      params: [code],
      cancelFlag: cancelFlag.current,
      success(names) {
        // The answer is keyed by code. If it lacks the code or its name, the filter keeps its
        // former city instead of being emptied.
        const { name } = names[code] ?? {};
        if (name) changeValue({ belongAddress: name });
      },
    });
  };
  const clear = () => {
    // Cancelled before the filter is emptied, since a translation still under way would otherwise
    // bring the city back.
    cancelFlag.current.cancel?.();
    changeValue({ belongAddress: '' });
  };

  return (
    <View style={styles.row}>
      <Touch style={styles.place} onPress={() => setChoosing(true)}>
        <MapPin size={14} color={colors.primary} />
        <Txt numberOfLines={1} style={styles.name}>
          {value.belongAddress || '不限'}
        </Txt>
        {!value.belongAddress && <ChevronDown size={14} color={colors.c9} />}
      </Touch>
      {value.belongAddress && (
        <Touch accessibilityLabel="清空归属地" hitSlop={10} onPress={clear}>
          <CircleX size={14} color={colors.caf} />
        </Touch>
      )}
      <FilterSearchInput
        small
        placeholder="请搜索"
        delay={500}
        initValue={value.phoneNo}
        handleChange={(phoneNo) => changeValue({ phoneNo })}
        style={styles.search}
      />
      <CityPicker visible={choosing} title="号码归属地" onClose={() => setChoosing(false)} onChange={choose} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingTop: 8, paddingHorizontal: spacings.page },
  place: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: 110, height: 32 },
  name: { flexShrink: 1 },
  search: { flex: 1, marginLeft: 6 },
});
