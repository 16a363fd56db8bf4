/*
 * Shows the login name of an employee and, below it or beside it, what can be done about the
 * password. On one's own record that is a second line where the password can be viewed and
 * changed, and on others' it is a reset link. The viewed password lives only in the state of
 * OwnPassword, which ChangePasswordDialog clears through successEdit.
 */
import Eye from 'lucide-react-native/icons/eye';
import Pencil from 'lucide-react-native/icons/pencil';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { decryptWithPrivateKey } from '@/api/rsa';
import { Toast } from '@/api/toast';
import { Card } from '@/components/ui/Card';
import { notYet } from '@/components/ui/notYet';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { Tip } from '@/components/ui/tip/Tip';
import { useWrite } from '@/store/useWrite';
import { ChangePasswordDialog } from './ChangePasswordDialog';

interface EmployeeAccountCardProps {
  /**
   * True on the signed-in person's own record. It decides which of the two password parts is
   * mounted.
   */
  self: boolean;
  loginName?: string;
}

/** What an employee signs in with. */
export const EmployeeAccountCard = ({ self, loginName }: EmployeeAccountCardProps) => (
  <Card apart style={styles.card}>
    <View style={styles.row}>
      <Txt numberOfLines={1} style={styles.rest}>
        账号：{loginName || '—'}
      </Txt>
      {!self && <ResetPassword />}
    </View>
    {self && <OwnPassword />}
  </Card>
);

const ResetPassword = () => (
  <View style={styles.reset}>
    <Touch hitSlop={8} onPress={notYet}>
      <Txt size={12} color="primary">
        重置密码
      </Txt>
    </Touch>
    <Tip message="密码会以短信形式发送给员工" />
  </View>
);

/**
 * Holds the password line and its dialog. Viewing and changing are separate writes: the one here
 * belongs to viewing, and the dialog has its own.
 */
function OwnPassword() {
  // Empty means hidden: the line then shows a fixed mask, whose length says nothing about the
  // password, along with the eye button. Once filled, the eye goes away and the text stays until
  // the password is changed or the card is unmounted.
  const [password, setPassword] = useState('');
  const [changing, setChanging] = useState(false);
  const { write, writing } = useWrite();

  // Carries a question for the user to confirm. The eye is disabled while the write runs, so a
  // second press can't send another.
  const view = () =>
    write({
      ask: { title: '查看密码', message: '确认查看登录密码？', okText: '查看' },
      fetchName: 'getPassword',
      success(answer) {
        // The answer is encrypted and is decrypted on the phone. An empty result is reported as a
        // failure, and since the state stays empty the mask and the eye remain for another try.
        const plain = decryptWithPrivateKey(answer.password);
        Toast.show(plain ? '查看成功' : '查看失败');
        setPassword(plain);
      },
    });

  return (
    <View style={[styles.row, styles.apart]}>
      <View style={[styles.row, styles.rest]}>
        <Txt style={styles.password}>{password || '******'}</Txt>
        {!password && (
          <Touch hitSlop={10} accessibilityLabel="查看密码" disabled={writing} onPress={view}>
            <Eye size={18} color={colors.c9} />
          </Touch>
        )}
      </View>
      <Touch hitSlop={8} accessibilityLabel="修改密码" style={styles.change} onPress={() => setChanging(true)}>
        <Pencil size={14} color={colors.primary} />
      </Touch>
      <ChangePasswordDialog
        visible={changing}
        onClose={() => setChanging(false)}
        successEdit={() => {
          // What is on show is the old password by now. Clearing it brings back the mask, and the
          // next view asks the server for the new one.
          setPassword('');
          Toast.show('密码修改成功');
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  rest: { flex: 1 },
  apart: { paddingTop: 10, borderTopWidth: 1, borderColor: colors.cf6 },
  password: { flexShrink: 1 },
  reset: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  change: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.bg3,
  },
});
