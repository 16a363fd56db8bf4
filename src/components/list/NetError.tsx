import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { isGone, isOutage } from '@/api/failureText';
import { Button } from '@/components/ui/button/Button';
import { Txt } from '@/components/ui/Txt';
import { spacings } from '@/components/ui/theme';
import { Empty } from './Empty';

interface NetErrorProps {
  message?: string;
  refresh(): void;
  /** The next try is on its way. */
  busy?: boolean;
}

/** In place of what could not be loaded: why, and the way to try again unless that is of no use. */
export function NetError({ message = '', refresh, busy }: NetErrorProps) {
  if (isGone(message))
    return (
      <View style={styles.view}>
        <Empty tips={message.slice(message.indexOf(':') + 1)} />
      </View>
    );
  return (
    <View style={styles.view}>
      <Image source={require('@/asset/img/state/netError.svg')} style={styles.picture} />
      <Txt color="c9" style={styles.message}>
        {message && !isOutage(message) ? message : '网络出小差了，请刷新试试'}
      </Txt>
      <Button label="刷新" kind="outline" size="small" busy={busy} onPress={refresh} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Keeps a bar below it at the screen's end.
  view: { flexGrow: 1, alignItems: 'center', gap: 10, paddingTop: 100, paddingHorizontal: spacings.page },
  picture: { width: 100, height: 100 },
  message: { textAlign: 'center', lineHeight: 18 },
  button: { marginTop: 10 },
});
