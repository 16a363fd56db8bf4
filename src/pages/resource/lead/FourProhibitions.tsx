/*
 * Shows a card with four fixed rules for dealing with customers, above whatever buttons the caller
 * puts in. It keeps no state: the caller decides when it is visible and what an answer leads to.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseMark } from '@/components/ui/dialog/CloseMark';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';

/**
 * Each text is also the key of its row, so no two may be equal.
 */
const rules = [
  '严禁辱骂客户或产生争执!',
  '严禁恶意诋毁同行!',
  '严禁提及客户访问/浏览/网站/高德等词!',
  '严禁默认客户提及骚扰/隐私等问题!',
];

interface FourProhibitionsProps {
  visible: boolean;
  /**
   * Called both by the closing mark and by the overlay's own request to close, so the two have the
   * same effect. Hiding the card is up to the caller, through the visible flag.
   */
  close(): void;
  /** The answers that the agent has. */
  children: ReactNode;
}

/** How visitors are treated. */
export const FourProhibitions = ({ visible, close, children }: FourProhibitionsProps) => (
  <Overlay visible={visible} modal onClose={close}>
    <View style={styles.card}>
      <CloseMark onPress={close} />
      <Txt size={16} bold style={styles.centred}>
        四不准原则弹窗
      </Txt>
      <Txt size={12} color="c9" style={styles.centred}>
        响应国家政策法规，同时为了更好的提供服务，请了解并同意四不准原则。
      </Txt>
      {rules.map((rule) => (
        <View key={rule} style={styles.rule}>
          <CircleCheck size={16} color={colors.primary} />
          <Txt style={styles.text}>{rule}</Txt>
        </View>
      ))}
      {children}
    </View>
  </Overlay>
);

/**
 * The text takes the width beside the icon, so a long rule wraps there and doesn't run out of the
 * card.
 */
const styles = StyleSheet.create({
  card: { width: 300, gap: 14, padding: 24, borderRadius: radii.sheet, backgroundColor: colors.cf },
  centred: { textAlign: 'center', lineHeight: 18 },
  rule: { flexDirection: 'row', gap: 8 },
  text: { flex: 1, lineHeight: 18 },
});
