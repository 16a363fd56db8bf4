/*
 * Draws a small badge for the top left corner of its parent, with a popover that explains how a
 * main layout is chosen. It takes no props and holds no state, so the caller decides when it
 * appears.
 */
import Info from 'lucide-react-native/icons/info';
import Star from 'lucide-react-native/icons/star';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { TipPopover } from '@/components/ui/tip/TipPopover';

/**
 * Text for the popover and nothing more; no code here applies the rule it describes.
 */
const rule = '默认最小户型，支持手动更改，当多人更改时，听从最后一人的更改，所有更改记录都要有操作记录。';

/** The mark in the corner of the card of a community's main layout. */
export const MainLayoutTag = () => (
  <View style={styles.corner}>
    <TipPopover message={rule}>
      <View style={styles.tag}>
        <Star size={10} color={colors.cf} fill={colors.cf} />
        <Txt size={12} color="cf">
          主推
        </Txt>
        <Info size={10} color={colors.cf} />
      </View>
    </TipPopover>
  </View>
);

/**
 * The two rounded corners lie opposite each other: one follows the card's own corner, the other
 * faces its content.
 */
const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, left: 0, zIndex: 1 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 24,
    paddingHorizontal: 10,
    borderTopLeftRadius: radii.card,
    borderBottomRightRadius: radii.card,
    backgroundColor: colors.warning,
  },
});
