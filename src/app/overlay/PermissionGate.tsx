/*
 * Covers the app with a modal dialog while a required permission is missing. The list in it
 * reports a grant to `recheck`, and the dialog goes away once the hook no longer finds anything
 * missing. The other way out is to sign out.
 */
import { ImageBackground } from 'expo-image';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { signOut } from '@/store/signOut';
import { startReporter } from '../signIn/steps/startReporter';
import { PermissionList } from './PermissionList';
import { useRequiredPermissions } from './useRequiredPermissions';

/** Keeps an employee from working until the permissions that the company requires are granted. */
export function PermissionGate() {
  const { infos, missing, recheck } = useRequiredPermissions();
  const [leaving, setLeaving] = useState(false);
  // Holds the value from the last run of the effect. Only the change from missing to granted
  // starts the reporter; a mount with nothing missing doesn't.
  const wasMissing = useRef(false);
  useEffect(() => {
    // At the sign-in, positions are reported only if all permissions for them had been granted by then.
    if (wasMissing.current && !missing) void startReporter();
    // Has to follow the comparison, which would otherwise see the new value and never find a
    // change.
    wasMissing.current = missing;
  }, [missing]);

  // Hides the dialog at once, as the permissions are still missing while the user signs out.
  const leave = () => {
    setLeaving(true);
    signOut();
  };

  return (
    <Overlay visible={missing && !leaving} modal>
      <View style={styles.card}>
        <ImageBackground source={require('@/asset/img/login/permissions.svg')} style={styles.banner}>
          <Txt size={16} color="cf" bold allowFontScaling={false}>
            为了确保系统正常使用，
          </Txt>
          <Txt size={16} color="cf" bold allowFontScaling={false}>
            请授权！
          </Txt>
          <Txt size={12} color="bg4" allowFontScaling={false}>
            红点为必须授权项
          </Txt>
        </ImageBackground>
        <PermissionList infos={infos} agreed={recheck} />
        <Button label="退出登录" kind="link" size="large" onPress={leave} style={styles.leave} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { width: 300, borderRadius: radii.card, overflow: 'hidden', backgroundColor: colors.cf },
  banner: { width: 300, height: 87, paddingHorizontal: 16, justifyContent: 'center', gap: 2 },
  leave: { marginVertical: 6 },
});
