/*
 * A labelled text box for the remark, whose text is kept by the parent.
 */
import { StyleSheet } from 'react-native';
import { FieldFrame } from '@/components/form/FieldFrame';
import { FieldInput } from '@/components/form/FieldInput';

interface RemindRemarkFieldProps {
  remark?: string;
  onChange(remark: string): void;
}

export const RemindRemarkField = ({ remark, onChange }: RemindRemarkFieldProps) => (
  <FieldFrame label="备注">
    <FieldInput
      multiline
      accessibilityLabel="备注"
      placeholder="请输入备注内容"
      value={remark}
      onChangeText={onChange}
      style={styles.input}
    />
  </FieldFrame>
);

/**
 * Android centers the text of a tall input vertically unless told otherwise. The least height of
 * 80 equals four lines of 20.
 */
const styles = StyleSheet.create({
  input: { minHeight: 80, marginHorizontal: 12, marginBottom: 12, lineHeight: 20, textAlignVertical: 'top' },
});
