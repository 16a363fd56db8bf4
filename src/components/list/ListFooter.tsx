import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/** Under the last row of a list. */
export const ListFooter = ({ more }: { more?: boolean }) => (
  <View style={styles.footer}>
    {more && <ActivityIndicator size="small" color={colors.c9} />}
    <Txt size={12} color="c9">
      {more ? '努力加载中...' : '已经到底啦~'}
    </Txt>
  </View>
);

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, height: 44 },
});
