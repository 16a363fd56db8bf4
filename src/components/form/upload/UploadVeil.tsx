/*
 * Darkens the whole of its parent and writes the progress on it, rounded down: 99.9 reads 99%, and
 * 100% appears only at 100.
 */
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';

/** Over a picture that is on its way. */
export function UploadVeil({ percent }: { percent: number }) {
  return (
    <View style={styles.veil}>
      <Txt size={12} color="cf">
        {Math.floor(percent)}%
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
});
