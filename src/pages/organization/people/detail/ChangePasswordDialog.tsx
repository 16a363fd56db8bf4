/*
 * Asks for the old password and twice for the new one, checks them, and sends both encrypted. The
 * dialog only supplies the popup, while Entry holds the typed text and the running write. After a
 * success it closes the popup if it is still the one that is open, and then tells the caller. A
 * failed check shows a toast and leaves the input as it was.
 */
import { useNavigation } from '@react-navigation/native';
import LockKeyhole from 'lucide-react-native/icons/lock-keyhole';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { rsaEncrypt } from '@/api/rsa';
import { Toast } from '@/api/toast';
import { FieldInput } from '@/components/form/FieldInput';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { colors, spacings } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';

interface ChangePasswordDialogProps {
  visible: boolean;
  onClose(): void;
  /**
   * Called after each successful change, even if the dialog has been closed in the meantime.
   */
  successEdit(): void;
}

/** Nothing that is typed here stays on the phone. */
export const ChangePasswordDialog = ({ visible, ...entry }: ChangePasswordDialogProps) => (
  <Popup visible={visible} title="修改密码" onClose={entry.onClose}>
    <Entry {...entry} />
  </Popup>
);

/**
 * The keys are those of the entered state. As const keeps them literal, so entered[key] is
 * type-checked.
 */
const fields = [
  { key: 'oldPassword', placeholder: '请输入您的旧密码' },
  { key: 'newPassword', placeholder: '请输入您的新密码' },
  { key: 'repeatNewPassword', placeholder: '请再次输入您的新密码' },
] as const;

function Entry({ onClose, successEdit }: Omit<ChangePasswordDialogProps, 'visible'>) {
  const [entered, setEntered] = useKeptState('entered', { oldPassword: '', newPassword: '', repeatNewPassword: '' });
  const { write, writing } = useWrite();
  const navigation = useNavigation();
  // A ref, because the answer can arrive after Entry is gone, when a state update would no longer
  // be seen. If Entry is removed while its screen has the focus, the dialog was closed and this
  // turns false. If another screen has the focus, it stays true and a success still closes the
  // dialog.
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      // Taken away by another screen it is open still.
      isOpen.current = !navigation.isFocused();
    };
  }, [navigation]);

  const change = () => {
    // The sign-in leaves out blanks at the ends: a password with some could never be used.
    const newPassword = entered.newPassword.trim();
    // Both sides are compared trimmed, so "abc " and "abc" match and "abc" is sent. The old
    // password is sent exactly as typed.
    if (newPassword !== entered.repeatNewPassword.trim()) return Toast.show('两次输入的密码不一致，请检查');
    const params = { oldPassword: rsaEncrypt(entered.oldPassword), newPassword: rsaEncrypt(newPassword) };
    // Blank input can't get here, as the button is disabled for it. An empty result therefore
    // means that the text could not be encrypted, and nothing is sent.
    if (!params.oldPassword || !params.newPassword) return Toast.show('密码过长，请检查');
    write({
      fetchName: 'editPassword',
      params,
      success() {
        // Another sheet may be open by now.
        if (isOpen.current) onClose();
        // Runs outside the check, since the password has changed whether or not the dialog is
        // still there.
        successEdit();
      },
    });
  };

  return (
    <>
      <View style={styles.fields}>
        {fields.map(({ key, placeholder }) => (
          <View key={key} style={styles.row}>
            <LockKeyhole size={18} color={colors.c9} />
            <FieldInput
              secureTextEntry
              placeholder={placeholder}
              value={entered[key]}
              disabled={writing}
              onChangeText={(typed) => setEntered((before) => ({ ...before, [key]: typed }))}
              style={styles.input}
            />
          </View>
        ))}
      </View>
      <BottomActions
        rightText="确定更改"
        disabled={Object.values(entered).some((typed) => !typed.trim())}
        busy={writing}
        onLeft={onClose}
        onRight={change}
      />
    </>
  );
}

const styles = StyleSheet.create({
  fields: { paddingHorizontal: spacings.page, paddingBottom: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderBottomWidth: 1,
    borderColor: colors.ce,
  },
  input: { flex: 1, height: 50 },
});
