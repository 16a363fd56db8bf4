import { Image } from 'expo-image';
import type { LucideIcon } from 'lucide-react-native';
import { useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/ui/theme';

interface HomeTabIconProps {
  Icon: LucideIcon;
  selected: boolean;
  disabled: boolean;
  /** An animation, shown in place of the icon while the tab is selected. */
  Img?: number;
}

export function HomeTabIcon({ Icon, selected, disabled, Img }: HomeTabIconProps) {
  // The animation is loaded only after the tabs are rendered.
  const playing = useDeferredValue(selected && Img, false);
  return (
    <View style={styles.box}>
      {playing ? <PlayedIcon Icon={Icon} Img={playing} /> : <Icon size={22} color={disabled ? colors.cc : colors.c6} />}
    </View>
  );
}

/** The still icon stands in until the picture has loaded. */
function PlayedIcon({ Icon, Img }: { Icon: LucideIcon; Img: number }) {
  const [loaded, setLoaded] = useState(false);
  return (
    <>
      {!loaded && <Icon size={22} color={colors.c6} />}
      <Image source={Img} style={styles.picture} onLoad={() => setLoaded(true)} />
    </>
  );
}

const styles = StyleSheet.create({
  box: { width: 22, height: 22 },
  picture: { ...StyleSheet.absoluteFill, width: 22, height: 22 },
});
