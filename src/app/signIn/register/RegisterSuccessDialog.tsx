/*
 * Tells the user that the registration succeeded and lets the parent continue once the dialog is
 * dismissed. The parent opens it through the ref; the visible state is kept in here, and each way
 * of closing ends in the parent's callback.
 */
import { Image } from 'expo-image';
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';

export interface RegisterSuccessDialogHandle {
  /**
   * There is no counterpart for hiding: only the dialog closes itself.
   */
  show(): void;
}

interface RegisterSuccessDialogProps {
  ref: Ref<RegisterSuccessDialogHandle>;
  /** Called after the dialog has closed. */
  callback(): void;
}

export function RegisterSuccessDialog({ ref, callback }: RegisterSuccessDialogProps) {
  const [visible, setVisible] = useState(false);
  useImperativeHandle(ref, () => ({ show: () => setVisible(true) }));
  // The OK button and the overlay's own closing both come here, so the callback runs either way.
  // In AdditionInfoForm that callback is what signs the user in.
  const close = () => {
    setVisible(false);
    callback();
  };

  return (
    <Overlay visible={visible} modal onClose={close}>
      <View style={styles.card}>
        <Image source={require('@/asset/img/login/registered.svg')} style={StyleSheet.absoluteFill} />
        <Avatar size={63} />
        <Txt size={20} bold style={styles.title}>
          注册成功
        </Txt>
        <Txt color="c9">快去转几组客户带看成交吧！</Txt>
        <Touch onPress={close} style={styles.button}>
          <Txt size={16} bold>
            OK
          </Txt>
        </Touch>
      </View>
    </Overlay>
  );
}

/**
 * The picture fills the card without taking room in the column, and the texts are placed over it
 * by fixed distances, so the card's size and these margins have to change together.
 */
const styles = StyleSheet.create({
  card: { width: 300, height: 302, alignItems: 'center', paddingTop: 70 },
  title: { marginTop: 28, marginBottom: 8 },
  button: {
    width: 116,
    height: 40,
    marginTop: 20,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFCB45',
  },
});
