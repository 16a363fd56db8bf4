/*
 * Shows the number in groups, or a hint while it is empty, with a button to clear it and a tip for
 * pasting. The number itself belongs to the parent: clearing goes through `onAction`, while a
 * pasted number goes straight to `setNumber`.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { Tooltip } from '@/components/ui/tip/Tooltip';
import { pastedText } from '@/platform/clipboard';
import type { DialAction } from './Dialing';
import { inGroups, mobileIn } from './phoneDigits';

interface DialNumberDisplayProps {
  number: string;
  onAction(action: DialAction): void;
  /**
   * Replaces the whole number and skips the length check made for single keys. The limit still
   * holds, as `mobileIn` returns either exactly eleven digits or nothing.
   */
  setNumber(number: string): void;
}

/** What has been typed; a long press offers to paste a number in its place. */
export function DialNumberDisplay({ number, onAction, setNumber }: DialNumberDisplayProps) {
  const paste = async () => {
    // Spaces and dashes are dropped, so "138 0512-0001" is accepted. A number with +86 has 13
    // digits and is refused, and what was typed stays.
    const pasted = mobileIn(await pastedText());
    if (pasted) setNumber(pasted);
    else Toast.show('无可黏贴号码');
  };
  return (
    <View style={styles.row}>
      <Tooltip
        held
        backgroundColor={colors.c3}
        component={(close) => (
          <Touch
            style={styles.paste}
            onPress={() => {
              // Called before the clipboard is read, so that closing the tip doesn't wait for the
              // answer.
              close();
              void paste();
            }}
          >
            <Txt color="cf">黏贴</Txt>
          </Touch>
        )}
      >
        {number ? (
          <Txt size={30} bold style={styles.number} numberOfLines={1}>
            {inGroups(number)}
          </Txt>
        ) : (
          <Txt size={22} color="cc" style={styles.number}>
            请输入号码
          </Txt>
        )}
      </Tooltip>
      {number !== '' && (
        <Touch style={styles.clear} accessibilityLabel="清空" onPress={() => onAction('clear')}>
          <CircleX size={20} color={colors.caf} />
        </Touch>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 56, alignItems: 'center', justifyContent: 'center' },
  number: { lineHeight: 56, minWidth: 180, textAlign: 'center' },
  paste: { paddingHorizontal: 20, paddingVertical: 10 },
  clear: { position: 'absolute', right: 0, height: 56, justifyContent: 'center', paddingHorizontal: spacings.page },
});
