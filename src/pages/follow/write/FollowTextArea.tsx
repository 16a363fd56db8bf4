/*
 * Lets the user type the text of a follow-up or add a ready phrase to it. Typing and picking both
 * go through `changeValue`, so the caller holds the only copy of the text.
 */
import MessageSquareQuote from 'lucide-react-native/icons/message-square-quote';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import { FieldInput } from '@/components/form/FieldInput';
import type { FieldProps } from '@/components/form/FieldProps';
import { QuickFollowPicker } from './QuickFollowPicker';

/** The text of a follow-up; the keyboard opens at once if it is empty. */
export function FollowTextArea({ value, changeValue, ...look }: FieldProps<string>) {
  const [picking, setPicking] = useState(false);
  return (
    <>
      <FieldFrame
        {...look}
        right={<FieldAction icon={MessageSquareQuote} label="快捷跟进" onPress={() => setPicking(true)} />}
      >
        <FieldInput
          accessibilityLabel={look.label}
          placeholder={`请输入${look.label}`}
          multiline
          autoFocus={!value}
          value={value}
          onChangeText={changeValue}
          style={styles.box}
        />
      </FieldFrame>
      <QuickFollowPicker
        visible={picking}
        onClose={() => setPicking(false)}
        onConfirm={(phrase) => {
          // The picker doesn't close itself on confirming, so it is closed here.
          setPicking(false);
          // Adds the phrase at the end, so typed text survives: '已联系' and '，明天回访' give '已联系，明天回访'.
          // Without the fallback, a missing value would put the word "undefined" in front.
          changeValue((value ?? '') + phrase);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 78, marginHorizontal: 12, marginBottom: 12, lineHeight: 22, textAlignVertical: 'top' },
});
