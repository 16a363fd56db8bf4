/*
 * Shows a stored text in a card, read-only, cut up by `piecesOf` so that names of variables stand
 * out from plain words. A text without pieces gets a grey placeholder instead.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { piecesOf } from './seoText';

/**
 * No-break spaces widen the coloured ground on both sides of a variable, and a line can't break
 * between them and the name.
 */
const gap = '\u00a0\u00a0';

/** A text for search engines, with its variables marked. */
export function SeoContentView({ title, text }: { title: string; text?: string }) {
  // '{城市名称}二手房' gives a variable and a word, both without braces; an undefined or blank text gives
  // no pieces.
  const pieces = piecesOf(text);
  return (
    <Card>
      <Txt bold>{title}</Txt>
      <View style={styles.box}>
        <Txt color={pieces.length ? 'c3' : 'c9'} style={styles.text}>
          {pieces.map(({ piece, isVariable }, i) => (
            <Txt
              // biome-ignore lint/suspicious/noArrayIndexKey: words may repeat
              key={i}
              bold={isVariable}
              color={isVariable ? 'primary' : 'c3'}
              style={isVariable && styles.variable}
            >
              {isVariable ? `${gap}${piece}${gap}` : piece}
            </Txt>
          ))}
          {!pieces.length && '暂无内容~'}
        </Txt>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 10, padding: 10, borderWidth: 1, borderColor: colors.ce, borderRadius: radii.card },
  text: { lineHeight: 30 },
  variable: { backgroundColor: colors.bg3 },
});
