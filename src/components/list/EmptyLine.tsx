import { StyleSheet } from 'react-native';
import { Txt } from '@/components/ui/Txt';

interface EmptyLineProps {
  text: string;
  /** Above and below the text. */
  room?: number;
}

/** Where a section or a short list has nothing to show, and a picture would take too much room. */
export const EmptyLine = ({ text, room = 12 }: EmptyLineProps) => (
  <Txt color="c9" style={[styles.text, { paddingVertical: room }]}>
    {text}
  </Txt>
);

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
