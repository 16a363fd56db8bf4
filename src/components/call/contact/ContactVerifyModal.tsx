/*
 * Shows the known start and end of a masked number with empty boxes between them, and collects the
 * digits that belong there. An unseen text field takes the typing while the boxes merely mirror
 * its value. On confirmation the three parts are joined and handed to the caller, which sends them
 * off.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { UnseenInput } from '@/components/ui/UnseenInput';

interface ContactVerifyModalProps {
  /** The masked number; without one the sheet is closed. */
  stored?: string;
  onClose(): void;
  /**
   * Gets the complete number, not just the typed digits.
   */
  onConfirm(phone: string): void;
}

/**
 * Sets the number of boxes, the input limit and the length needed to confirm. The texts that
 * mention 4 digits are written out separately and must be changed along with it.
 */
const hidden = 4;

/** Asks for the masked digits of a number, which the backend then compares. */
export const ContactVerifyModal = ({ stored, onClose, onConfirm }: ContactVerifyModalProps) => (
  <Popup visible={stored !== undefined} title="联系人查验" onClose={onClose}>
    <HiddenDigits stored={stored ?? ''} onConfirm={onConfirm} />
  </Popup>
);

function HiddenDigits({ stored, onConfirm }: { stored: string; onConfirm(phone: string): void }) {
  const [digits, setDigits] = useKeptState('digits', '');
  // Three leading and four trailing characters need at least 7, or the two slices would overlap.
  // The empty text passed while the sheet is closed fails this too.
  const isWhole = stored.length >= 7;
  // "123****8901" gives "123" and "8901"; with "4567" typed, "12345678901" is confirmed. A number
  // that is too short shows dashes and can't be confirmed.
  const [start, end] = isWhole ? [stored.slice(0, 3), stored.slice(-4)] : ['—', '—'];
  // The box at index digits.length is highlighted as the next to fill: after two digits that is
  // the third box, after four none. Anything but digits is removed from the input, so a pasted
  // separator doesn't reach a box.
  return (
    <View style={styles.body}>
      <View style={styles.number}>
        <Txt size={24}>{start}</Txt>
        <View style={styles.boxes}>
          {Array.from({ length: hidden }, (_, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a box stands for a place
            <View key={i} style={[styles.box, i === digits.length && styles.next]}>
              <Txt size={24} color="primary">
                {digits[i]}
              </Txt>
            </View>
          ))}
          <UnseenInput
            autoFocus
            accessibilityLabel="中间4位数"
            keyboardType="number-pad"
            maxLength={hidden}
            value={digits}
            onChangeText={(text) => setDigits(text.replace(/\D/g, ''))}
          />
        </View>
        <Txt size={24}>{end}</Txt>
      </View>
      <Txt size={12} color="c9">
        请输入中间4位数进行联系人验证
      </Txt>
      <Button
        label="确认并查验"
        size="large"
        disabled={!isWhole || digits.length < hidden}
        onPress={() => onConfirm(`${start}${digits}${end}`)}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 16, padding: 24, paddingTop: 8 },
  number: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  boxes: { flexDirection: 'row', gap: 8 },
  box: {
    width: 36,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.cd9,
    borderRadius: radii.card,
  },
  next: { borderColor: colors.primary },
  button: { alignSelf: 'stretch' },
});
