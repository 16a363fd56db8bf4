/*
 * Shows a modal notice with a button that leads to the recharge screen. Visibility belongs to the
 * parent: the close mark, the overlay and the button all report back through `setVisible(false)`.
 * As it uses `useNavigation`, it must be rendered inside the navigator.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { PillButton } from '@/components/ui/button/PillButton';
import { CloseMark } from '@/components/ui/dialog/CloseMark';
import { Overlay } from '@/components/ui/dialog/Overlay';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';

interface CoinShortageDialogProps {
  /**
   * Nothing is drawn from local state, so the parent must act on `setVisible` or the dialog stays
   * open.
   */
  visible: boolean;
  /**
   * The type admits just false: the dialog can ask to be closed, never to be opened.
   */
  setVisible(visible: false): void;
}

/** The account has too few coins to unlock a lead. */
export function CoinShortageDialog({ visible, setVisible }: CoinShortageDialogProps) {
  const navigation = useNavigation<Navigation>();
  const close = () => setVisible(false);
  // Closes before it navigates. A pushed screen leaves the one below mounted, so the dialog would
  // otherwise still be open on the way back.
  const recharge = () => {
    close();
    navigation.push('Recharge');
  };
  return (
    <Overlay visible={visible} modal onClose={close}>
      <View style={styles.card}>
        <CloseMark onPress={close} />
        <View style={styles.top}>
          <Image source={require('@/asset/img/record/coins.svg')} style={styles.picture} />
        </View>
        <View style={styles.content}>
          <Txt size={20} bold color="red" style={styles.text}>
            抱歉，获取失败！
          </Txt>
          <Txt color="c6" style={styles.text}>
            Tesmora币不足3000元，无法获取资源信息，请前往余额充值，有问题请联系客服人员。
          </Txt>
          <PillButton label="去充值" onPress={recharge} />
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { width: 300, borderRadius: radii.sheet, backgroundColor: colors.cf, overflow: 'hidden' },
  top: { height: 136, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.bg3 },
  picture: { width: 144, height: 96 },
  content: { gap: 14, padding: 24 },
  text: { textAlign: 'center', lineHeight: 22 },
});
