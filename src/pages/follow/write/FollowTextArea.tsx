import MessageSquareQuote from 'lucide-react-native/icons/message-square-quote';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import { FieldInput } from '@/components/form/FieldInput';
import { QuickFollowPicker } from './QuickFollowPicker';

interface FollowTextAreaProps {
  word: string;
  autoFocus: boolean;
  text: string;
  onChange(text: string): void;
}

export function FollowTextArea({ word, autoFocus, text, onChange }: FollowTextAreaProps) {
  const [picking, setPicking] = useState(false);
  return (
    <>
      <FieldFrame
        label={`${word}内容`}
        right={<FieldAction icon={MessageSquareQuote} label="快捷跟进" onPress={() => setPicking(true)} />}
      >
        <FieldInput
          accessibilityLabel={`${word}内容`}
          placeholder={`请输入${word}内容`}
          multiline
          autoFocus={autoFocus}
          value={text}
          onChangeText={onChange}
          style={styles.box}
        />
      </FieldFrame>
      <QuickFollowPicker
        visible={picking}
        onClose={() => setPicking(false)}
        onConfirm={(phrase) => {
          setPicking(false);
          onChange(text + phrase);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 78, marginHorizontal: 12, marginBottom: 12, lineHeight: 22, textAlignVertical: 'top' },
});
