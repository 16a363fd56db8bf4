import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { watermarkExemptDevices } from '@/api/appConfig';
import { font } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';

const columns = 4;
const rows = 5;

/** The user's name over every screen, so that a screenshot tells who took it. */
export function Watermark() {
  const name = useAppInfo(({ eName }) => eName);
  const exempt = useAppInfo(({ deviceInfo }) => watermarkExemptDevices.includes(deviceInfo.macAddress ?? ''));
  const { width, height } = useWindowDimensions();
  if (!name || exempt) return null;
  return (
    <View style={styles.layer} aria-hidden>
      {Array.from({ length: columns * rows }, (_, tile) => tile).map((tile) => (
        <View key={tile} style={[styles.tile, { width: width / columns, height: height / rows }]}>
          <Text allowFontScaling={false} style={styles.text}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    flexWrap: 'wrap',
    // The rotated tiles reach beyond the screen, and a browser would let the user scroll the whole app to them.
    overflow: 'hidden',
    pointerEvents: 'none',
    // Otherwise a double click on the screen below would select the names.
    userSelect: 'none',
  },
  tile: { alignItems: 'center', justifyContent: 'center', transform: [{ rotate: '-45deg' }] },
  text: { ...font, color: 'rgba(0, 0, 0, 0.06)', userSelect: 'none' },
});
