import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';

/** Holds the place of the promotion tab, which opens a screen of its own instead. */
export function MarketingTabScreen() {
  return (
    <View style={styles.page}>
      <Txt>推广</Txt>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
