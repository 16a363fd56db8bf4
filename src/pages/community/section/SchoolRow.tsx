/*
 * Draws a school as a thumbnail beside its name, with the address and the distance on a line
 * below. A set flag adds a label to the thumbnail, and a missing address becomes a dash.
 */
import { StyleSheet, View } from 'react-native';
import type { AroundPlace } from '@/api/record/community/aroundPlace';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { Txt } from '@/components/ui/Txt';

/** A school near a community, and how far away it is. */
export const SchoolRow = ({ school: { name, address, distance, photos, flag } }: { school: AroundPlace }) => (
  <View style={styles.school}>
    <HouseThumb url={photos} label={flag ? '自定义' : undefined} style={styles.picture} />
    <View style={styles.texts}>
      <Txt size={16} numberOfLines={2}>
        {name}
      </Txt>
      <View style={styles.line}>
        <Txt size={12} color="c9" numberOfLines={1} style={styles.address}>
          {address || '—'}
        </Txt>
        <Txt size={12} color="c9">
          {distance || '—'}m
        </Txt>
      </View>
    </View>
  </View>
);

/**
 * The address takes the width that the distance leaves and is cut to one line, so a long address
 * can't push the distance out of the row.
 */
const styles = StyleSheet.create({
  school: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 60, height: 45 },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', gap: 10 },
  address: { flex: 1 },
});
