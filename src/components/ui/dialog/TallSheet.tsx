import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppInfo } from '@/store/useAppInfo';
import { colors, radii } from '../theme';
import { Overlay } from './Overlay';

interface TallSheetProps {
  visible: boolean;
  /** The system's back button; the caller hides the sheet. */
  onClose(): void;
  children: ReactNode;
}

/** A sheet that fills the screen up to the status bar, whatever it holds. */
export function TallSheet({ visible, onClose, children }: TallSheetProps) {
  const barHeight = useAppInfo((info) => info.barHeight);
  return (
    <Overlay visible={visible} modal at="fill" onClose={onClose}>
      <View style={[styles.sheet, { marginTop: barHeight || 44 }]}>{children}</View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
    backgroundColor: colors.cf,
    overflow: 'hidden',
  },
});
