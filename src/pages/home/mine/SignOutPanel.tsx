/*
 * Offers two ways out, each with a question first. Leaving asks through useConfirm and then calls
 * signOut; giving up the account writes a new userStatus with editSelf and dispatches logout once
 * that succeeds. The second button appears only in builds with pushToAndroid or pushToIos set.
 */
import LogOut from 'lucide-react-native/icons/log-out';
import { StyleSheet, View } from 'react-native';
import { pushToAndroid, pushToIos } from '@/api/appConfig';
import { cancelledAccount } from '@/api/record/home/myInfo';
import { Toast } from '@/api/toast';
import { Button } from '@/components/ui/button/Button';
import { colors } from '@/components/ui/theme';
import { logout } from '@/store/section/loginInfo';
import { signOut } from '@/store/signOut';
import { store } from '@/store/store';
import { useConfirm } from '@/store/useConfirm';
import { useWrite } from '@/store/useWrite';

const leaving = { title: '退出登录', message: '确认退出登录？', okText: '退出' };
const cancelling = {
  title: '注销账号',
  message: '确认注销该账号（此操作无法撤回，请谨慎操作）？',
  okText: '注销',
  danger: true,
};

/** Signs the user out; in builds for the stores the account itself can be given up. */
export function SignOutPanel() {
  const confirm = useConfirm();
  // writing drives the busy state of the button for giving up the account; the one for leaving has
  // no such state.
  const { write, writing } = useWrite();
  const leave = async () => {
    if (await confirm(leaving)) signOut();
  };
  const cancelAccount = () =>
    write({
      ask: cancelling,
      fetchName: 'editSelf',
      params: { userStatus: cancelledAccount },
      // Runs on success only, so a failed request doesn't end the session here. logout is
      // dispatched straight to the store, without signOut.
      success() {
        Toast.show('账号注销成功');
        store.dispatch(logout());
      },
    });
  return (
    <View style={styles.panel}>
      <Button
        square
        size="large"
        label="退出登录"
        icon={<LogOut size={16} color={colors.c9} />}
        color={colors.c6}
        style={styles.button}
        onPress={leave}
      />
      {(pushToAndroid || pushToIos) && (
        <Button
          square
          size="large"
          label="注销账号"
          color={colors.red}
          busy={writing}
          style={styles.button}
          onPress={cancelAccount}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ panel: { gap: 10, paddingVertical: 10 }, button: { backgroundColor: colors.cf } });
