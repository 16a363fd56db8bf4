/*
 * Draws a small tag with the discount, or nothing if `discount` is undefined; an empty string or 0
 * would still be drawn.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface DiscountTagProps {
  /** Out of ten; nothing is drawn without one. */
  discount?: number | string;
  /**
   * Applied after the tag's own style, so a caller can place it, as `PackageCards` does in a
   * corner.
   */
  style?: TextStyle;
}

/** 享8.5折优惠 */
export const DiscountTag = ({ discount, style }: DiscountTagProps) =>
  discount === undefined ? null : (
    <Txt size={10} color="warning" style={[styles.tag, style]}>
      享{discount}折优惠
    </Txt>
  );

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    lineHeight: 18,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: colors.warningBg,
  },
});
