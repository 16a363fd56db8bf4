/*
 * Covers the screen with a card that shows the outcome of a payment: a picture for paid or unpaid,
 * and below it whatever the caller passes in. The caller owns the visibility, so closing only
 * calls `onClose` and the caller has to act on it. `modal` goes to the overlay and also decides
 * whether the card itself can be tapped.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CloseMark } from '@/components/ui/dialog/CloseMark';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';

interface PayResultProps {
  visible: boolean;
  /**
   * Selects the picture only; the words in `children` have to match it.
   */
  paid: boolean;
  /** Only its own buttons close it; without this any tap does. */
  modal?: boolean;
  /**
   * The close mark calls this in both modes, the card only without `modal`. It should therefore do
   * what suits a plain dismissal.
   */
  onClose(): void;
  children: ReactNode;
}

/** Tells over the whole screen what became of a payment. */
export const PayResult = ({ visible, paid, modal, onClose, children }: PayResultProps) => (
  <Overlay visible={visible} modal={modal} onClose={onClose}>
    <ResultCard onPress={modal ? undefined : onClose}>
      <CloseMark onPress={onClose} />
      <View style={styles.head}>
        <Image
          source={paid ? require('@/asset/img/pay/paid.svg') : require('@/asset/img/pay/unpaid.svg')}
          style={styles.picture}
        />
      </View>
      {children}
    </ResultCard>
  </Overlay>
);

/** Without `onPress` a plain view: a disabled button would make the buttons inside look disabled too. */
const ResultCard = ({ onPress, children }: { onPress?(): void; children: ReactNode }) =>
  onPress ? (
    <Pressable onPress={onPress} style={styles.card}>
      {children}
    </Pressable>
  ) : (
    <View style={styles.card}>{children}</View>
  );

/**
 * The usual content for the card: a bold title and, if `text` is given, a smaller grey line under
 * it.
 */
export const PayResultText = ({ title, text }: { title: string; text?: string }) => (
  <View style={styles.texts}>
    <Txt size={16} bold style={styles.text}>
      {title}
    </Txt>
    {text && (
      <Txt size={12} color="c9" style={styles.text}>
        {text}
      </Txt>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { width: 300, paddingBottom: 24, borderRadius: radii.sheet, backgroundColor: colors.cf, overflow: 'hidden' },
  head: { height: 130, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.bg3 },
  picture: { width: 144, height: 96 },
  texts: { gap: 10, paddingTop: 20, paddingHorizontal: 24 },
  text: { textAlign: 'center', lineHeight: 20 },
});
