/*
 * Draws one question as a small bordered chip with an icon in its corner, for both the list of a
 * place and the library. The caller decides by the icon and onPress what a tap means.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import type { ComQuestion } from '@/api/record/setting/question';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { type Color, colors } from '@/components/ui/theme';

interface QuestionChipProps {
  question: ComQuestion;
  /** Icon in the corner for what a tap does. */
  icon: LucideIcon;
  /**
   * Tints the icon alone; text and border look the same in both lists.
   */
  color: Color;
  /** Missing where a parent handles the taps. */
  onPress?(): void;
}

/** A question as wide as its text. */
export function QuestionChip({ question, icon: Icon, color, onPress }: QuestionChipProps) {
  // A plain View leaves the touch to the parent around it. The handler is spread in only if there
  // is one, since View takes no onPress.
  const Chip = onPress ? Touch : View;
  return (
    <Chip {...(onPress && { onPress })} style={styles.chip}>
      <Txt size={12} style={styles.text}>
        {question.content || '—'}
      </Txt>
      <View style={styles.corner}>
        <Icon size={10} color={colors[color]} />
      </View>
    </Chip>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    minHeight: 28,
    justifyContent: 'center',
    paddingVertical: 5,
    paddingLeft: 10,
    paddingRight: 16,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: 6,
    backgroundColor: colors.cf,
  },
  text: { lineHeight: 16 },
  corner: { position: 'absolute', top: 3, right: 3 },
});
