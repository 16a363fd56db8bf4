import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

/** The picture behind the top of the signed-out screens. */
export function LoginBackdrop() {
  return (
    <Image
      source={require('@/asset/img/login/sub.svg')}
      contentFit="cover"
      contentPosition="bottom"
      style={styles.picture}
    />
  );
}

const styles = StyleSheet.create({ picture: { position: 'absolute', top: 0, left: 0, right: 0, height: 224 } });
