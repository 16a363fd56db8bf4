import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { colors, radii } from '@/components/ui/theme';
import { signOut } from '@/store/signOut';
import { PermissionGateHeader } from './PermissionGateHeader';
import { PermissionList } from './PermissionList';
import { useRequiredPermissions } from './useRequiredPermissions';

/** Keeps an employee from working until the permissions that the company requires are granted. */
export function PermissionGate() {
  const { infos, missing, recheck } = useRequiredPermissions();
  const [leaving, setLeaving] = useState(false);

  const leave = () => {
    setLeaving(true);
    signOut();
  };

  return (
    <Overlay visible={missing && !leaving} modal>
      <View style={styles.card}>
        <PermissionGateHeader />
        <PermissionList infos={infos} agreed={recheck} />
        <Button label="退出登录" kind="link" size="large" onPress={leave} style={styles.leave} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { width: 300, borderRadius: radii.card, overflow: 'hidden', backgroundColor: colors.cf },
  leave: { marginVertical: 6 },
});
