import type { LucideIcon } from 'lucide-react-native';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type MenuOption, OptionMenu } from '@/components/ui/dialog/OptionMenu';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { useFoot } from '@/components/ui/screen/useFoot';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, isDeletion, radii, spacings } from '@/components/ui/theme';

const useBarBottom = () => Math.max(20, useFoot());

/** How much of the page's lower end the bar takes, with some air above it. */
export const useBarRoom = () => useBarBottom() + barHeight + 10;

/** Floats over the lower end of a house's page with what can be done with the house as a whole. */
export function HouseActionBar({ children }: { children: ReactNode }) {
  const bottom = useBarBottom();
  return (
    <View style={[styles.place, { bottom }]}>
      <ShadowBox distance={16} radius={radii.card} startColor="rgba(0, 162, 255, 0.13)" style={styles.bar}>
        {children}
      </ShadowBox>
    </View>
  );
}

interface BarFaceProps {
  icon: LucideIcon;
  label: string;
  color?: string;
  /** Draws the icon as a solid shape. */
  filled?: boolean;
}

const BarFace = ({ icon: Icon, label, color = isDeletion(label) ? colors.red : colors.c9, filled }: BarFaceProps) => (
  <View style={styles.button}>
    <Icon size={18} color={color} fill={filled ? color : 'none'} />
    <Txt size={10} color="c6" numberOfLines={1}>
      {label}
    </Txt>
  </View>
);

interface BarButtonProps extends BarFaceProps {
  /** Missing where nothing is built for it yet. */
  onPress?(): void;
}

export const BarButton = ({ onPress, ...face }: BarButtonProps) => (
  <Touch disabled={!onPress} style={styles.part} onPress={onPress}>
    <BarFace {...face} />
  </Touch>
);

interface BarOptionsProps {
  options: readonly MenuOption[];
  /** As wide as the bar, unless told. */
  width?: number;
  /** What opens them. */
  children: ReactNode;
}

function BarOptions({ width, ...menu }: BarOptionsProps) {
  const window = useWindowDimensions();
  return (
    <View style={styles.part}>
      <OptionMenu {...menu} width={width ?? window.width - 2 * spacings.page} />
    </View>
  );
}

/** A button that opens a menu above the bar. */
export const BarMenu = ({ options, ...face }: BarFaceProps & { options: readonly MenuOption[] }) => (
  <BarOptions options={options}>
    <BarFace {...face} />
  </BarOptions>
);

const ShareFace = () => <MessageCircle size={30} color="#06CF49" fill="#06CF49" />;

export const BarShareButton = ({ onPress }: { onPress(): void }) => (
  <Touch accessibilityLabel="分享" style={[styles.part, styles.button]} onPress={onPress}>
    <ShareFace />
  </Touch>
);

/** Where there is more than the house itself to share. */
export const BarShareMenu = ({ options }: { options: readonly MenuOption[] }) => (
  <BarOptions options={options} width={200}>
    <View accessibilityLabel="分享" style={styles.button}>
      <ShareFace />
    </View>
  </BarOptions>
);

const barHeight = 50;

const styles = StyleSheet.create({
  place: { position: 'absolute', left: spacings.page, right: spacings.page },
  bar: { flexDirection: 'row', backgroundColor: colors.cf },
  part: { flex: 1 },
  button: { height: barHeight, alignItems: 'center', justifyContent: 'center', gap: 4 },
});
