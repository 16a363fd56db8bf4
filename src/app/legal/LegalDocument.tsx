/*
 * Draws a legal text as a scrolling page under a header with a back action. The caller hands over
 * an ordered list of blocks, and the keys that a block carries decide whether it becomes a
 * heading, a paragraph or a pair of dates. Nothing is loaded or kept in state, so the page follows
 * from its props alone.
 */
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { type FontSize, spacings } from '@/components/ui/theme';

/** A legal text from top to bottom. */
export type LegalBlock =
  | { title: string; size?: 18 | 20 }
  /** When the text was last updated, or takes effect. */
  | { date: string }
  | { text: string; document?: string };

interface LegalDocumentProps {
  title: string;
  goBack(): void;
  blocks: LegalBlock[];
}

export function LegalDocument({ title, goBack, blocks }: LegalDocumentProps) {
  return (
    <Page>
      <Header title={title} goBack={goBack} />
      <ScrollView contentContainerStyle={styles.document}>
        {blocks.map((block, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the blocks of a text never move.
          <Block key={i} {...block} />
        ))}
      </ScrollView>
    </Page>
  );
}

/**
 * The order of the checks matters: `title` wins over `text`, and whatever has neither is taken for
 * a date. A new kind of block needs its own check above the last return, which relies on
 * `block.date`.
 */
function Block(block: LegalBlock) {
  if ('title' in block) return <LegalTitle text={block.title} size={block.size} />;
  if ('text' in block) return <LegalParagraph {...block} />;
  return (
    <View style={styles.dates}>
      <Txt size={12} color="c9">
        最近更新日期：{block.date}
      </Txt>
      <Txt size={12} color="c9">
        生效日期：{block.date}
      </Txt>
    </View>
  );
}

const LegalTitle = ({ text, size = 16 }: { text: string; size?: FontSize }) => (
  <Txt bold size={size} accessibilityRole="header" style={styles.title}>
    {text}
  </Txt>
);

/** `document` names another document, marked where the text mentions it. */
function LegalParagraph({ text, document }: { text: string; document?: string }) {
  // Splits at each mention, but marks only the first. With the document "A", "see A and A" becomes
  // "see " and [" and ", ""], and the join below puts the second "A" back as plain text. Without a
  // document or a mention, `after` is empty and the whole text is in `before`.
  const [before, ...after] = document ? text.split(document) : [text];
  return (
    <Txt color="c6" style={styles.text}>
      {before}
      {after.length > 0 && (
        <>
          <Txt color="primary" style={styles.mention}>
            {document}
          </Txt>
          {after.join(document)}
        </>
      )}
    </Txt>
  );
}

const styles = StyleSheet.create({
  document: { paddingHorizontal: spacings.page, paddingVertical: 10 },
  title: { marginTop: 16, marginBottom: 6 },
  text: { lineHeight: 28 },
  mention: { textDecorationLine: 'underline' },
  dates: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 4 },
});
