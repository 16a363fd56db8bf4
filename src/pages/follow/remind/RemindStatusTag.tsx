/*
 * Shows a reminder's status as a small colored tag, with text and look both taken from
 * `remindStatusTag`.
 */
import { StyleSheet } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { remindStatusTag } from './reminderTexts';

export function RemindStatusTag({ status }: { status?: number }) {
  // Whatever is returned besides the text is used as style, and it comes after the base style, so
  // it wins.
  const { text, ...look } = remindStatusTag(status);
  return (
    <Txt size={12} style={[styles.tag, look]}>
      {text}
    </Txt>
  );
}

const styles = StyleSheet.create({
  tag: { paddingHorizontal: 8, paddingVertical: 3, borderRadius: 6, overflow: 'hidden' },
});
