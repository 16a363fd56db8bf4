/*
 * Shows the chosen place as names joined by slashes, in a row that opens the picker when tapped.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet } from 'react-native';
import type { Names } from '@/api/record/names';
import { codesOf, toPlace } from '@/components/picker/city/place';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { FieldRow } from '../fields/FieldRow';

interface PlaceRowProps {
  /** Place codes joined by "|". */
  place: string;
  names: Names;
  onPress(): void;
}

export function PlaceRow({ place, names, onPress }: PlaceRowProps) {
  // A code without a name gives an empty array, which flatMap drops: codes 1, 2 and 3 with names
  // for 1 and 3 show two names. The dash means that no place is set; a place whose names are not
  // there yet shows an empty text.
  const known = codesOf(toPlace(place)).flatMap((code) => names[code]?.name || []);
  return (
    <Touch onPress={onPress} accessibilityLabel="城市-区域-商圈">
      <FieldRow leading={MapPin}>
        <Txt size={16} numberOfLines={1} style={styles.text}>
          {place ? known.join('/') : '—'}
        </Txt>
        <ChevronRight size={16} color={colors.caf} />
      </FieldRow>
    </Touch>
  );
}

const styles = StyleSheet.create({ text: { flex: 1 } });
