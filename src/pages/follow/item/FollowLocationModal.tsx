/*
 * A dialog with the address and a small map of the place where a follow-up was written. It keeps
 * no state: the parent decides when it is visible and which trace it shows.
 */
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import type { WriterTrace } from '@/api/record/follow/followUp';
import { MapPreview } from '@/components/form/place/MapPreview';
import { Button } from '@/components/ui/Button';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';

interface FollowLocationModalProps {
  visible: boolean;
  /**
   * Needed even while the dialog is hidden, as its fields are read on each render.
   */
  trace: WriterTrace;
  /**
   * Called by the overlay, the cross and the button alike; the dialog stays until the parent sets
   * `visible` to false.
   */
  onClose(): void;
}

/** Where a follow-up was written. */
export const FollowLocationModal = ({ visible, trace, onClose }: FollowLocationModalProps) => (
  <Overlay visible={visible} onClose={onClose}>
    <View style={styles.card}>
      <View style={styles.title}>
        <Txt size={16} numberOfLines={1} style={styles.name}>
          {trace.addressName || '未知'}
        </Txt>
        <Touch hitSlop={12} onPress={onClose} accessibilityLabel="关闭">
          <X size={16} color={colors.c9} />
        </Touch>
      </View>
      <MapPreview x={trace.longitude} y={trace.latitude} width={268} marginTop={0} />
      <Button label="关闭" kind="light" onPress={onClose} />
    </View>
  </Overlay>
);

/**
 * The map's width of 268 is this card's 300 less the padding of 16 on both sides, so a change to
 * either needs a new width there. The name takes the free space, which keeps the cross at the
 * right edge.
 */
const styles = StyleSheet.create({
  card: { width: 300, gap: 16, padding: 16, borderRadius: radii.sheet, backgroundColor: colors.cf },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
});
