/*
 * Shows a modal question as long as the store holds no consent, and starts the reporter once
 * consent is there. Whether to ask at all is settled at the mount; from then on `open` tells
 * whether the question still stands, and `reading` hides it while a legal text is the current
 * route. The answer goes to the store first and to `open` second, because the effect that starts
 * the reporter reads the store.
 */
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PillButton } from '@/components/ui/button/PillButton';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { device } from '@/platform/device';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { navigationRef } from '../root/navigationRef';
import { startReporter } from '../signIn/steps/startReporter';

const isLegalText = (name?: string) => name === 'Privacy' || name === 'ServiceAgreement';

/** Asks for consent before anything personal is read; it steps aside while the user reads a legal text. */
export function PrivacyConsent() {
  // Read once and without a subscription, so a later change of `isPrivacy` doesn't bring up the
  // question.
  const [asks] = useState(() => !store.getState().commonInfo.isPrivacy);
  const [open, setOpen] = useState(asks);
  const [reading, setReading] = useState(false);
  // Runs at the mount and again when the dialog closes. With consent from before, `open` is false
  // from the beginning and the reporter starts right away; after a refusal `isPrivacy` is false
  // and it stays off.
  useEffect(() => {
    if (!open && store.getState().commonInfo.isPrivacy) void startReporter();
  }, [open]);

  // Follows the route only while the question is open. `addListener` returns the function that
  // unsubscribes, which serves as the cleanup here.
  useEffect(() => {
    if (!open) return;
    return navigationRef.addListener('state', () => setReading(isLegalText(navigationRef.getCurrentRoute()?.name)));
  }, [open]);

  // Does nothing until the navigator is mounted. Hiding the dialog is left to the listener above,
  // which also brings it back when the user returns.
  const read = (name: 'Privacy' | 'ServiceAgreement') => {
    if (navigationRef.isReady()) navigationRef.navigate(name);
  };
  const agree = () => {
    store.dispatch(updateInfo({ isPrivacy: true }));
    setOpen(false);
  };
  // Android leaves the app; elsewhere the dialog closes and the app goes on without consent.
  const refuse = () => {
    store.dispatch(updateInfo({ isPrivacy: false }));
    if (device.system === 'android') device.exit();
    else setOpen(false);
  };

  // Stays below the hooks, which must run in each render, and the first effect is needed even when
  // nothing is asked.
  if (!asks) return null;
  return (
    <Overlay visible={open && !reading} modal backdropColor="rgba(0, 0, 0, 0.3)">
      <View style={styles.card}>
        <Image source={require('@/asset/img/login/consent.svg')} style={styles.picture} />
        <View style={styles.panel}>
          <Txt size={18} bold style={styles.title}>
            欢迎来到Tesmora
          </Txt>
          <ScrollView style={styles.texts}>
            <Txt color="c6" style={styles.text}>
              1.为了您的使用体验，我们会在您使用上传图片，录音，定位等相关功能时，向您申请位置，相册，麦克风权限，经过您明示授权才会开启。
            </Txt>
            <Txt color="c6" style={styles.text}>
              2.Tesmora将严格地保护您的个人信息安全，未经您的同意，我们不会从第三方获取、共享或对外提供您的个人信息，您也可以随时更正或删除您的个人信息。
            </Txt>
            <Txt color="c6" style={styles.text}>
              3.您可阅读Tesmora
              <Txt color="primary" accessibilityRole="link" onPress={() => read('ServiceAgreement')}>
                《服务协议》
              </Txt>
              、
              <Txt color="primary" accessibilityRole="link" onPress={() => read('Privacy')}>
                《隐私政策》
              </Txt>
              了解详细信息。如您【同意】，可点击同意开始接受我们的服务。
            </Txt>
          </ScrollView>
          <PillButton label="同意" onPress={agree} style={styles.agree} />
          <Touch onPress={refuse} style={styles.refuse}>
            <Txt color="c9">不同意</Txt>
          </Touch>
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { width: 300, maxHeight: '94%' },
  picture: { width: 300, height: 82 },
  panel: {
    flexShrink: 1,
    paddingHorizontal: 20,
    borderBottomLeftRadius: radii.sheet,
    borderBottomRightRadius: radii.sheet,
    backgroundColor: colors.cf,
  },
  title: { marginTop: -30, marginBottom: 12, textAlign: 'center' },
  // Large texts scroll between the title and the buttons.
  texts: { flexGrow: 0, flexShrink: 1 },
  text: { lineHeight: 24 },
  agree: { marginTop: 20, marginHorizontal: 12 },
  refuse: { alignItems: 'center', paddingVertical: 14 },
});
