/*
 * Draws the banner of the permission dialog: two bold lines on a picture that ask for the
 * permissions, and a smaller one that explains the red dot as the mark of a required one.
 */
import { ImageBackground } from 'expo-image';
import { StyleSheet } from 'react-native';
import { Txt } from '@/components/ui/Txt';

export function PermissionGateHeader() {
  return (
    <ImageBackground source={require('@/asset/img/login/permissions.svg')} style={styles.banner}>
      <Txt size={16} color="cf" bold>
        为了确保系统正常使用，
      </Txt>
      <Txt size={16} color="cf" bold>
        请授权！
      </Txt>
      <Txt size={12} color="bg4">
        红点为必须授权项
      </Txt>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  banner: { width: 300, height: 87, paddingHorizontal: 16, justifyContent: 'center', gap: 2 },
});
