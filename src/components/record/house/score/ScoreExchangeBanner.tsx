/*
 * Shows a fixed example of what points can be exchanged for, next to a disabled button; it takes
 * no props and keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';

/** What completing records is worth. */
export const ScoreExchangeBanner = () => (
  <View style={styles.banner}>
    <Txt size={12} color="primary" style={styles.text}>
      示例：小区得分:80分；公司贡献:40分，可兑换Tesmora币
    </Txt>
    <Button square disabled size="xsmall" label="去兑换" />
  </View>
);

/**
 * The text takes the width that the button leaves and wraps there.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: spacings.page,
    marginBottom: spacings.card,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderRadius: radii.card,
    backgroundColor: colors.bg3,
  },
  text: { flex: 1, lineHeight: 18 },
});
