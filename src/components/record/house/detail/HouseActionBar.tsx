import type { LucideIcon } from 'lucide-react-native';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Toast } from '@/api/toast';
import { Tooltip } from '@/components/ui/dialog/Tooltip';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';

const useBarBottom = () => Math.max(20, useSafeAreaInsets().bottom);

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

const BarFace = ({ icon: Icon, label, color = colors.c9, filled }: BarFaceProps) => (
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

export interface BarOption {
  label: string;
  danger?: boolean;
  /** Missing where nothing is built for it yet. */
  onPress?(): void;
}

interface BarOptionsProps {
  options: readonly BarOption[];
  /** As wide as the bar, unless told. */
  width?: number;
  /** What opens them. */
  children: ReactNode;
}

function BarOptions({ options, width, children }: BarOptionsProps) {
  const window = useWindowDimensions();
  return (
    <View style={styles.part}>
      <Tooltip
        backgroundColor={colors.cf}
        marginLeft={8}
        marginRight={8}
        component={(close) => (
          <View style={{ width: width ?? window.width - 2 * spacings.page }}>
            {options.map(({ label, danger, onPress }, i) => (
              <Touch
                key={label}
                accessibilityRole="menuitem"
                style={[styles.option, i > 0 && styles.apart]}
                onPress={() => {
                  close();
                  if (onPress) onPress();
                  else Toast.show('开发中..');
                }}
              >
                <Txt color={danger ? 'red' : 'c3'}>{label}</Txt>
              </Touch>
            ))}
          </View>
        )}
      >
        {children}
      </Tooltip>
    </View>
  );
}

/** A button that opens a menu above the bar. */
export const BarMenu = ({ options, ...face }: BarFaceProps & { options: readonly BarOption[] }) => (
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
export const BarShareMenu = ({ options }: { options: readonly BarOption[] }) => (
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
  option: { height: 48, alignItems: 'center', justifyContent: 'center' },
  apart: { borderTopWidth: 1, borderColor: colors.cf6 },
});
