/*
 * Draws a question with its options, for answering as well as for reading. The caller controls it:
 * `lookOf` gives the state of each option, and `choose` reports a tap, but nothing is remembered
 * here. Whether the question has several right options decides if its options act as checkboxes or
 * as radio buttons. `QuestionTools` is a separate pair of buttons that fits into the title through
 * `right`.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import Trash2 from 'lucide-react-native/icons/trash-2';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { QuestionOption, TrainQuestion } from '@/api/record/training/question';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { type Color, colors, radii, spacings } from '@/components/ui/theme';
import { OptionLetter, type OptionLook } from './OptionLetter';
import { isMultiple, optionsOf, typeName } from './questions';

interface QuestionCardProps {
  info: TrainQuestion;
  /** Draws a card around the question, for lists. */
  card?: boolean;
  /** How to draw each option; by default the right ones are lit. */
  lookOf?(option: QuestionOption, place: number): OptionLook;
  /** Called with the position of the option that was tapped; without it the user can't choose. */
  choose?(place: number): void;
  /** Drawn at the end of the title. */
  right?: ReactNode;
}

/**
 * `Record` makes the compiler ask for a text colour for each look.
 */
const colorsOf: Record<OptionLook, Color> = { plain: 'c6', lit: 'primary', wrong: 'red' };
/**
 * The default look gives the right options away, so a caller that lets the user answer has to pass
 * its own `lookOf`.
 */
const truth = ({ isTruth }: QuestionOption): OptionLook => (isTruth ? 'lit' : 'plain');

/** One question with its options. */
export function QuestionCard({ info, card, lookOf = truth, choose, right }: QuestionCardProps) {
  // Serves screen readers, and decides below whether a lit option can be tapped again.
  const role = isMultiple(info) ? 'checkbox' : 'radio';
  return (
    <View style={[styles.question, card && styles.card]}>
      <View style={styles.title}>
        <Txt bold style={styles.content}>
          <Txt bold color="primary">
            ({typeName(info)})
          </Txt>
          {info.questionContent}
        </Txt>
        {right}
      </View>
      {optionsOf(info).map((option, place) => {
        // Given the position as well as the option, since answers are stored as positions.
        const look = lookOf(option, place);
        // A chosen radio button is disabled, because a second tap has nothing to change. A lit
        // checkbox stays active, so that the choice can be taken back.
        const isFixed = look === 'lit' && role === 'radio';
        // Without `choose` the option is disabled and has neither role nor checked state, so it
        // isn't announced as something to select.
        return (
          <Touch
            key={option.key}
            accessibilityRole={choose && role}
            aria-checked={choose && look === 'lit'}
            disabled={!choose || isFixed}
            style={styles.option}
            onPress={() => choose?.(place)}
          >
            <OptionLetter place={place} look={look} />
            <Txt color={colorsOf[look]} style={styles.text}>
              {option.text}
            </Txt>
          </Touch>
        );
      })}
    </View>
  );
}

/**
 * Deleting can be unavailable for a time, but editing is always possible.
 */
interface QuestionToolsProps {
  edit(): void;
  /** Missing while it isn't known which questions are left. */
  remove?(): void;
}

/** Buttons to edit or delete a question. */
export const QuestionTools = ({ edit, remove }: QuestionToolsProps) => (
  <View style={styles.tools}>
    <Touch style={styles.tool} accessibilityLabel="删除题目" disabled={!remove} onPress={remove}>
      <Trash2 size={14} color={remove ? colors.red : colors.cc} />
    </Touch>
    <Touch style={styles.tool} accessibilityLabel="修改题目" onPress={edit}>
      <Pencil size={14} color={colors.primary} />
    </Touch>
  </View>
);

/**
 * The corner radius of the tools is half their height of 30, which gives the pair round ends.
 */
const styles = StyleSheet.create({
  question: { padding: spacings.page, gap: 4, backgroundColor: colors.cf },
  card: { marginHorizontal: spacings.page, marginBottom: spacings.card, borderRadius: radii.card },
  title: { flexDirection: 'row', alignItems: 'flex-start', gap: 10, marginBottom: 4 },
  content: { flex: 1, lineHeight: 22 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 40, paddingVertical: 6 },
  text: { flex: 1, lineHeight: 20 },
  tools: { flexDirection: 'row', borderRadius: 15, backgroundColor: colors.bg },
  tool: { width: 38, height: 30, alignItems: 'center', justifyContent: 'center' },
});
