/*
 * Draws one paragraph of a legal text and underlines the first mention of another document in it.
 */
import { StyleSheet } from 'react-native';
import { Txt } from '@/components/ui/Txt';

interface LegalParagraphProps {
  text: string;
  /** Name of another document, marked where the text mentions it. */
  document?: string;
}

export function LegalParagraph({ text, document }: LegalParagraphProps) {
  // A text that begins with the name leaves `before` empty but `after` filled, so the mark depends
  // on `after`.
  const [before, ...after] = document ? text.split(document) : [text];
  return (
    <Txt color="c6" style={styles.text}>
      {before}
      {after.length > 0 && (
        <>
          <Txt color="primary" style={styles.document}>
            {document}
          </Txt>
          {after.join(document)}
        </>
      )}
    </Txt>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 28 },
  document: { textDecorationLine: 'underline' },
});
