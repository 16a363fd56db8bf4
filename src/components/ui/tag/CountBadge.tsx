import { StyleSheet, View } from 'react-native';
import { Txt } from '../Txt';
import { colors } from '../theme';

/** How many wait, in red. */
export const CountBadge = ({ count }: { count: number }) => (
  <View style={styles.badge}>
    <Txt size={12} color="cf">
      {count > 99 ? '99+' : count}
    </Txt>
  </View>
);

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
});
