/*
 * Edits one exam question in a sheet: its title, its type and its options, with marks for the
 * right ones. The sheet owns the draft and passes it to the render function, and the controls
 * answer with partial changes instead of keeping state here. Helpers from ./questions keep the
 * marks in line with the type and list what blocks a save. Saving either adds a question to the
 * section or lays the draft onto the stored one.
 */
import Plus from 'lucide-react-native/icons/plus';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { type QuestionOption, questionTypes, type TrainQuestion } from '@/api/record/training/question';
import { Toast } from '@/api/toast';
import { type EditorProps, EditorSheet } from '@/components/form/editor/EditorSheet';
import { FieldInput } from '@/components/form/FieldInput';
import { Empty } from '@/components/list/Empty';
import { Button } from '@/components/ui/button/Button';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Segments } from '@/components/ui/tab/Segments';
import { colors, radii, spacings } from '@/components/ui/theme';
import { rowFirst } from '@/store/readFirst';
import { OptionLetter } from './OptionLetter';
import { ofType, problemsOf, type QuestionDraft, questionDraftOf, withTruth } from './questions';

interface QuestionEditorProps {
  visible: boolean;
  onClose(): void;
  videoNo: string;
  /** The question to edit; missing for a new one. */
  question?: TrainQuestion;
}

const types = [
  { label: '单选', key: questionTypes.single },
  { label: '多选', key: questionTypes.multiple },
] as const;

/**
 * Starts as a single choice without options, so problemsOf refuses it until it has a title, an
 * option with text and a right mark.
 */
const newQuestion: QuestionDraft = { questionContent: '', questionType: questionTypes.single, options: [] };

/**
 * Options travel as a JSON string in questionOption, the field that optionsOf parses again. For a
 * partial draft without options, JSON.stringify gives undefined, so no text is made up for them.
 */
const sentQuestion = ({ options, ...facts }: Partial<QuestionDraft>) => ({
  ...facts,
  questionOption: JSON.stringify(options),
});

/** Writes a question with its options and says which of them are right. */
export function QuestionEditor({ visible, onClose, videoNo, question }: QuestionEditorProps) {
  // The draft is checked before any request. A multiple choice with a title and one right option
  // out of three, for example, only shows the last message of problemsOf and leaves the sheet's
  // write uncalled.
  const save: EditorProps<QuestionDraft>['save'] = (draft, write, onto) => {
    const problems = problemsOf(draft);
    if (problems.length) return Toast.show(problems.join('、'));
    // A new question has no stored row to merge with, so the draft is sent as it is.
    if (!question) return write({ fetchName: 'addExam', params: { videoNo, ...sentQuestion(draft) } });
    const { questionNo } = question;
    // The stored row is looked up by questionNo among up to 99 questions of the section, and the
    // draft is combined with that row rather than with the copy the sheet was opened on.
    write({
      fetchName: 'editExam',
      params: { videoNo, questionNo },
      readFirst: rowFirst(
        'examList',
        { videoNo, size: 99 },
        (one) => one.questionNo === questionNo,
        (now) => sentQuestion(onto(questionDraftOf(now))),
      ),
    });
  };
  // Type and options change together, so that a multiple choice with A and C right becomes a
  // single one with only A right. Any type but multiple shows as single. Text edits and removals
  // find their option by object identity, marks by key. A new key is one above the last option's:
  // after keys 1, 2, 3 with 2 removed comes 4, and an empty list starts at 1. This keeps keys
  // distinct because options stay in ascending order.
  return (
    <EditorSheet<QuestionDraft>
      visible={visible}
      title={question ? '修改题目' : '添加题目'}
      about={[videoNo, question?.questionNo]}
      opened={question ? questionDraftOf(question) : newQuestion}
      onClose={onClose}
      save={save}
    >
      {({ questionContent, questionType = questionTypes.single, options = [] }, change) => (
        <View style={styles.page}>
          <View style={styles.frame}>
            <Txt bold>题目名称</Txt>
            <FieldInput
              multiline
              placeholder="请输入题目名称"
              value={questionContent}
              style={styles.input}
              onChangeText={(typed) => change({ questionContent: typed })}
            />
          </View>
          <View style={styles.frame}>
            <Txt bold>题型</Txt>
            <Segments
              options={types}
              activeKey={questionType === questionTypes.multiple ? questionTypes.multiple : questionTypes.single}
              onChange={(type) => change({ questionType: type, options: ofType(options, type) })}
            />
            <Txt size={12} color="primary">
              点亮选项可将当前点亮选项设为正确答案
            </Txt>
          </View>
          {options.map((option, place) => (
            <OptionField
              key={option.key}
              option={option}
              place={place}
              light={() => change({ options: withTruth(options, questionType, option.key) })}
              write={(text) => change({ options: options.map((one) => (one === option ? { ...one, text } : one)) })}
              remove={() => change({ options: options.filter((one) => one !== option) })}
            />
          ))}
          {!options.length && <Empty tips="暂无选项~" size={60} />}
          <Button
            kind="outline"
            label="添加选项"
            icon={<Plus size={16} color={colors.primary} />}
            onPress={() => change({ options: [...options, { key: (options.at(-1)?.key ?? 0) + 1 }] })}
          />
        </View>
      )}
    </EditorSheet>
  );
}

interface OptionFieldProps {
  option: QuestionOption;
  /**
   * Position in the list, counted from 0. It sets the letter, so removing B turns C into B while
   * its key stays the same.
   */
  place: number;
  /** Marks the option as right, or in a multiple choice as wrong again. */
  light(): void;
  /**
   * Receives the whole new text, not the typed difference.
   */
  write(text: string): void;
  remove(): void;
}

/**
 * Holds no state: mark and text come from the option, and each action goes back to the draft.
 * Tapping the lit letter of a single choice leaves it lit, as withTruth always sets the tapped
 * option there.
 */
const OptionField = ({ option, place, light, write, remove }: OptionFieldProps) => (
  <View style={[styles.frame, styles.option]}>
    <Touch hitSlop={8} accessibilityLabel="设为正确答案" aria-checked={Boolean(option.isTruth)} onPress={light}>
      <OptionLetter place={place} look={option.isTruth ? 'lit' : 'plain'} />
    </Touch>
    <FieldInput
      multiline
      placeholder="请输入选项内容"
      value={option.text}
      style={[styles.input, option.isTruth && { color: colors.primary }]}
      onChangeText={write}
    />
    <Touch hitSlop={8} style={styles.remove} accessibilityLabel="删除选项" onPress={remove}>
      <X size={12} color={colors.cf} />
    </Touch>
  </View>
);

/**
 * The remove button lies over the top right corner of an option. It is 20 wide, 12 for the icon
 * and 4 of padding on both sides, so paddingRight 28 keeps the text clear of it, and the hidden
 * overflow cuts it to the rounded frame.
 */
const styles = StyleSheet.create({
  page: { gap: spacings.card, padding: spacings.page },
  frame: { gap: 8, padding: 12, borderWidth: 1, borderColor: colors.ce, borderRadius: radii.card },
  input: { flex: 1, lineHeight: 20 },
  option: { flexDirection: 'row', alignItems: 'center', paddingRight: 28, overflow: 'hidden' },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    padding: 4,
    borderBottomLeftRadius: radii.card,
    backgroundColor: colors.bg1,
  },
});
