import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Popup } from '@/components/ui/dialog/Popup';
import { colors } from '@/components/ui/theme';

interface ListPopupProps {
  visible: boolean;
  title?: string;
  /** The caller hides it. */
  onClose(visible?: false): void;
  /** A list of records in which some are chosen; it is made anew at each opening. */
  children: ReactNode;
}

/** The sheet in which records are picked: as high as the screen allows. */
export function ListPopup({ visible, title, onClose, children }: ListPopupProps) {
  const { height } = useWindowDimensions();
  return (
    <Popup visible={visible} title={title} onClose={onClose}>
      <View style={[styles.body, { height }]}>{children}</View>
    </Popup>
  );
}

const styles = StyleSheet.create({
  body: { flexShrink: 1, backgroundColor: colors.bg },
});
