/*
 * Draws a bottom sheet inside an `Overlay`: an optional title row, the content, and beneath the
 * sheet an empty view as tall as the keyboard, which lifts it. The sizes of window, bars, keyboard
 * and inset together cap the height of the content. Whether it is open is up to the caller:
 * closing only calls `onClose`, and the sheet goes once `visible` is passed as false.
 */
import X from 'lucide-react-native/icons/x';
import { type ReactNode, use } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useAppState } from '@/store/store';
import { clearFoot, FootContext } from '../screen/useFoot';
import { useKeyboardHeight } from '../screen/useKeyboardHeight';
import { Touch } from '../Touch';
import { Txt } from '../Txt';
import { colors, radii } from '../theme';
import { Overlay } from './Overlay';

interface PopupProps {
  visible: boolean;
  /** The caller hides the sheet. */
  onClose?(visible: false): void;
  title?: string;
  /**
   * Takes the close button away with the title, since both stand in the same row.
   */
  hiddenTitle?: boolean;
  /** A tap beside the sheet closes it too. */
  backToClose?: boolean;
  children: ReactNode;
}

/**
 * Also the width of the cells on both sides of the title: being equal, they keep it centred.
 */
const titleHeight = 56;

/**
 * The sheet at the bottom of the screen in which every picker opens. It grows with its content up to the whole screen.
 */
export function Popup({ visible, onClose, title, hiddenTitle, backToClose, children }: PopupProps) {
  const window = useWindowDimensions();
  // Without the fallback, a missing `vHeight` would turn `maxHeight` into NaN.
  const vHeight = useAppState(({ systemInfo }) => systemInfo.vHeight ?? 0);
  const barHeight = useAppState(({ systemInfo }) => systemInfo.barHeight);
  const keyboard = useKeyboardHeight();
  const insets = use(SafeAreaInsetsContext);
  // With the keyboard up, the view beneath already lifts the sheet off the screen's edge; the
  // inset would only add a gap.
  const bottom = keyboard ? 0 : (insets?.bottom ?? 0);
  // Limits the content alone. In a window of 800 with `vHeight` 0, a bar of 40 and an inset of 34
  // it gets 800 - 56 - 40 - 34 = 670; a keyboard of 300 sets the inset to 0 and leaves 404.
  const maxHeight = window.height + vHeight - keyboard - titleHeight - barHeight - bottom;
  const close = () => onClose?.(false);

  return (
    <Overlay visible={visible} at="bottom" modal={!backToClose} onClose={close}>
      <View style={[styles.sheet, { paddingBottom: bottom }]}>
        {!hiddenTitle && (
          <View style={styles.titleRow}>
            <View style={styles.side} />
            <Txt size={16} numberOfLines={1} style={styles.title} accessibilityRole="header">
              {title || '标题'}
            </Txt>
            <Touch onPress={close} style={styles.side} accessibilityLabel="关闭">
              <X size={16} color="#c7c7c7" />
            </Touch>
          </View>
        )}
        <FootContext value={clearFoot}>
          <View style={{ maxHeight }}>{children}</View>
        </FootContext>
      </View>
      <View style={{ height: keyboard }} />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: {
    backgroundColor: colors.cf,
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
    overflow: 'hidden',
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', height: titleHeight },
  side: { width: titleHeight, height: titleHeight, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, textAlign: 'center', fontWeight: '600', color: '#3d3d3d' },
});
