import Trash2 from 'lucide-react-native/icons/trash-2';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { useBackPress } from '@/components/ui/screen/leave/useBackPress';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';

interface FilterPanelProps {
  /** Where it opens: the lower edge of the row it belongs to. */
  top: number;
  paddingTop?: number;
  avoidMargin?: boolean;
  handleClose(): void;
  children: ReactNode;
}

/** What opens under a filter bar, over the list; a tap beside it or the system's back button closes it. */
export function FilterPanel({ top, paddingTop, avoidMargin, handleClose, children }: FilterPanelProps) {
  useBackPress(true, handleClose);
  return (
    <View style={[styles.layer, { top }]}>
      <Touch pressedOpacity={1} accessibilityLabel="关闭筛选" style={StyleSheet.absoluteFill} onPress={handleClose} />
      <View style={[styles.box, !avoidMargin && styles.apart, { paddingTop }]}>{children}</View>
    </View>
  );
}

interface PanelFooterProps {
  /** Empties what is chosen in the panel; without it the left button leaves. */
  onClear?(): void;
  onCancel(): void;
  onConfirm(): void;
}

export function PanelFooter({ onClear, onCancel, onConfirm }: PanelFooterProps) {
  return (
    <ShadowBox style={styles.footer}>
      <Touch style={styles.left} onPress={onClear ?? onCancel}>
        {onClear && <Trash2 size={14} color={colors.primary} />}
        <Txt color={onClear ? 'primary' : 'c6'}>{onClear ? '清空' : '取消'}</Txt>
      </Touch>
      <Button square label="确定" onPress={onConfirm} style={styles.confirm} />
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 10, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  box: {
    maxHeight: '100%',
    backgroundColor: colors.cf,
    borderBottomLeftRadius: radii.card,
    borderBottomRightRadius: radii.card,
    overflow: 'hidden',
  },
  apart: { marginHorizontal: spacings.page },
  footer: { flexDirection: 'row', paddingVertical: 10, paddingRight: spacings.page, backgroundColor: colors.cf },
  left: { width: 100, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  confirm: { flex: 1 },
});
