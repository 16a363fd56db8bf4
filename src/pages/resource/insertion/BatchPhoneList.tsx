/*
 * Lists fields for whole phone numbers, with a button that fills them from the clipboard. It holds
 * no numbers itself: typing and pasting both compute a new list with the helpers from phoneEntries
 * and hand it to the parent. Which fields exist, including the blank one at the end, is decided by
 * those helpers. Only the focus is kept here, in each field separately.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import ClipboardPaste from 'lucide-react-native/icons/clipboard-paste';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { FieldInput } from '@/components/form/FieldInput';
import { Button } from '@/components/ui/button/Button';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { pastedText } from '@/platform/clipboard';
import { entryKinds, type PhoneEntry, pastedInto, typedInto } from './phoneEntries';

interface BatchPhoneListProps {
  entries: readonly PhoneEntry[];
  /**
   * Gets the complete new list and not just the entry that changed.
   */
  onChange(entries: readonly PhoneEntry[]): void;
}

/** Fields for unmasked phone numbers; many can be pasted at once. */
export function BatchPhoneList({ entries, onChange }: BatchPhoneListProps) {
  // Numbers already in a field are skipped, and the first new one goes into the blank field. With
  // one complete number and a blank field, pasting that number and another gives two numbers and a
  // new blank field.
  const paste = async () => {
    const result = pastedInto(entries, await pastedText());
    // A string is the reason why nothing was added; it is shown, and the list stays untouched.
    if (typeof result === 'string') return Toast.show(result);
    onChange(result);
    Toast.show('黏贴成功');
  };
  // Input that can't become a number is dropped by typedInto, which then answers the same list: a
  // leading 2 never gets into a field, while stars are accepted after the 1.
  return (
    <>
      <Txt size={12} color="c9">
        黏贴输入格式如：138****1234
      </Txt>
      <View style={styles.list}>
        {entries.map(({ id, phone }) => (
          <BatchPhoneInput
            key={id}
            phone={phone}
            onChange={(typed) => onChange(typedInto(entries, id, typed, entryKinds.batch))}
          />
        ))}
      </View>
      <Button
        kind="light"
        label="点击我快速粘贴哦"
        icon={<ClipboardPaste size={16} color={colors.primary} />}
        onPress={paste}
      />
    </>
  );
}

/**
 * Clearing sends an empty string through the same way as typing. If another field is blank
 * already, typedInto removes that one, so clearing doesn't leave two blank fields. The system's
 * own context menu is hidden in the field, which leaves the button above for pasting.
 */
function BatchPhoneInput({ phone, onChange }: { phone: string; onChange(phone: string): void }) {
  const [focused, setFocused] = useState(false);
  return (
    <View style={[styles.entry, focused && styles.focused]}>
      <FieldInput
        value={phone}
        onChangeText={onChange}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        placeholder="请输入号码"
        keyboardType="numeric"
        maxLength={11}
        contextMenuHidden
        style={styles.input}
      />
      <Touch hitSlop={10} accessibilityLabel="清除号码" onPress={() => onChange('')}>
        <CircleX size={16} color="#FF9A9A" />
      </Touch>
    </View>
  );
}

/**
 * An entry has a border of the same width with and without focus, so focusing changes its colour
 * and moves nothing.
 */
const styles = StyleSheet.create({
  list: { gap: 8, padding: 10, borderWidth: 1, borderColor: colors.ce, borderRadius: radii.card },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.cf6,
    borderRadius: 8,
  },
  focused: { borderColor: colors.cc },
  input: { flex: 1, height: 40 },
});
