import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Txt } from '@/components/ui/Txt';

interface NetErrorProps {
  message?: string;
  refresh(): void;
  /** The next try is on its way. */
  busy?: boolean;
}

/** In the place of what could not be loaded. */
export function NetError({ message, refresh, busy }: NetErrorProps) {
  return (
    <View style={styles.view}>
      <Image source={require('@/asset/img/state/netError.svg')} style={styles.picture} />
      <Txt color="c9">网络出小差了，请刷新试试</Txt>
      {Boolean(message) && (
        <Txt size={12} color="c9" style={styles.message}>
          {message}
        </Txt>
      )}
      <Button label="刷新" kind="outline" size="small" busy={busy} onPress={refresh} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', gap: 10, paddingTop: 100, paddingHorizontal: 32 },
  picture: { width: 100, height: 100 },
  message: { textAlign: 'center', lineHeight: 18 },
  button: { marginTop: 10 },
});
