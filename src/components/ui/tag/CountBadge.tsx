import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { colors, font } from '../theme';

interface CountBadgeProps {
  count: number;
  /** At the corner of an icon. */
  small?: boolean;
  /** Also shows numbers above 99. */
  whole?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The number of unread or waiting items, in red; nothing for none. */
export function CountBadge({ count, small, whole, style }: CountBadgeProps) {
  if (count <= 0) return null;
  return (
    <View style={[styles.badge, small && styles.small, style]}>
      <Text allowFontScaling={false} style={[styles.count, small && styles.smallCount]}>
        {count > 99 && !whole ? '99+' : count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    minWidth: 20,
    height: 20,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: colors.red,
  },
  small: { minWidth: 14, height: 14, paddingHorizontal: 3 },
  count: { ...font, fontSize: 12, color: colors.cf },
  smallCount: { fontSize: 9, lineHeight: 14 },
});
