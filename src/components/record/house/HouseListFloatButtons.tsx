/*
 * Floats two round buttons at the right edge: one reports the action `map`, the other calls
 * `backTop`. Scrolling is the caller's part, which tells through `showBackTop` when the second
 * button is due.
 */
import ArrowUpToLine from 'lucide-react-native/icons/arrow-up-to-line';
import MapPinned from 'lucide-react-native/icons/map-pinned';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';

interface HouseListFloatButtonsProps {
  handleAction(action: 'map'): void;
  /** Scrolls to the top; offered while `showBackTop` is set. */
  backTop?(): void;
  showBackTop?: boolean;
  /** How far above the lower edge they stand. */
  bottom?: number;
}

/**
 * The round buttons of 60 and 40 with the gap of 10 between them; a change to any of these sizes
 * in the styles has to be made here too.
 */
export const floatHeight = 110;

/** Over lists and pages of houses: what is around them, and the way back to the top. */
export function HouseListFloatButtons({ handleAction, backTop, showBackTop, bottom = 70 }: HouseListFloatButtonsProps) {
  // Both are needed: the flag alone would offer a button that leads nowhere. While false, the
  // button stays mounted but is transparent, disabled and closed to touches.
  const canGoUp = Boolean(backTop && showBackTop);
  return (
    <View style={[styles.column, { bottom }]}>
      <Touch style={styles.around} onPress={() => handleAction('map')}>
        <MapPinned size={20} color={colors.cf} />
        <Txt size={12} color="cf">
          周边
        </Txt>
      </Touch>
      <Touch
        accessibilityLabel="回到顶部"
        disabled={!canGoUp}
        accessibilityElementsHidden={!canGoUp}
        style={[styles.top, !canGoUp && styles.hidden]}
        onPress={backTop}
      >
        <ArrowUpToLine size={18} color={colors.cf} />
      </Touch>
    </View>
  );
}

/**
 * `box-none` lets touches beside the buttons through to the list below, which the column would
 * otherwise block over its whole height.
 */
const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    right: spacings.page,
    height: floatHeight,
    alignItems: 'center',
    gap: 10,
    pointerEvents: 'box-none',
  },
  around: {
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderWidth: 4,
    borderColor: colors.bg4,
    backgroundColor: 'rgba(0, 144, 255, 0.8)',
  },
  top: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
  hidden: { opacity: 0, pointerEvents: 'none' },
});
