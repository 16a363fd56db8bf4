/*
 * Edits one text of a creative and puts wildcards into it. The text belongs to the parent: typing
 * and the buttons both report a whole new string through `onChange`, and the count is worked out
 * from the value that comes back. The cursor is kept by `useCaret`, whose `field` props go onto
 * the input; after an insertion the buttons tell it where typing goes on.
 */
import { StyleSheet, View } from 'react-native';
import { FieldFrame } from '@/components/form/FieldFrame';
import { FieldInput } from '@/components/form/FieldInput';
import { useCaret } from '@/components/form/text/useCaret';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { Tooltip } from '@/components/ui/tip/Tooltip';
import { creativeLength, fitsLength, type IdeaVariable } from './ideaText';

interface IdeaTextFieldProps {
  title?: string;
  hint?: string;
  /** The greatest length, as `creativeLength` counts it. */
  limit?: number;
  value: string;
  onChange(text: string): void;
  /** Texts that buttons put in at the cursor, such as the price. */
  variables?: readonly IdeaVariable[];
}

/** The field for a text of a creative, with buttons that put in wildcards at the cursor. */
export function IdeaTextField({
  title = '标题',
  hint,
  limit = 50,
  value,
  onChange,
  variables = [],
}: IdeaTextFieldProps) {
  const { selection, place, placeAfterClosing, field } = useCaret();
  // The end of the selection, so with some text selected an insertion goes behind it and replaces
  // nothing. Where no selection is known, it is 0, the start of the text.
  const caret = () => selection.current?.end ?? 0;
  // Nothing is cut or checked here: with the value 'ab', inserting '{}' at 1 reports 'a{}b', even
  // if that goes over the limit.
  const insert = (text: string, at: number) => onChange(value.slice(0, at) + text + value.slice(at));

  // The count turns red below the least length of nine as well as above the limit, so an empty
  // field starts out red. Braces aren't counted: a lone '{}' still shows 0/50. `wrong` stands
  // behind `count` in the style list, so that its colour wins.
  return (
    <FieldFrame label={title} required subLabel={hint}>
      <View style={styles.tools}>
        <Tool
          label="+关键词{}"
          onPress={() => {
            // Read once, before the text changes, since the insertion and the new cursor must
            // refer to the same position.
            const at = caret();
            insert('{}', at);
            // One further is between the braces: a pair put in at 4 takes places 4 and 5, and the
            // cursor goes to 5, so what is typed next becomes the keyword.
            place(at + 1);
          }}
        />
        {variables.length > 0 && (
          <Tooltip
            placement="bottom"
            backgroundColor={colors.cf}
            component={(close) => (
              <ScrollView style={styles.menu}>
                {variables.map(({ label, text, leading }) => (
                  <Touch
                    key={label}
                    accessibilityRole="menuitem"
                    style={styles.option}
                    onPress={() => {
                      close();
                      // A leading variable ignores the cursor, because the preview leaves out the
                      // region's wildcard only at the very start of a text.
                      const at = leading ? 0 : caret();
                      insert(text, at);
                      // The cursor goes behind the inserted text: '{投放地域}' has six characters, so
                      // put in at 0 it leaves the cursor at 6.
                      placeAfterClosing(at + text.length);
                    }}
                  >
                    <Txt>{label}</Txt>
                  </Touch>
                ))}
              </ScrollView>
            )}
          >
            <ToolLabel label="+替换变量" />
          </Tooltip>
        )}
      </View>
      <FieldInput
        {...field}
        multiline
        accessibilityLabel={title}
        value={value}
        onChangeText={onChange}
        style={styles.input}
      />
      <Txt size={12} style={[styles.count, !fitsLength(value, limit) && styles.wrong]}>
        {creativeLength(value)}/{limit}
      </Txt>
    </FieldFrame>
  );
}

const Tool = ({ label, onPress }: { label: string; onPress(): void }) => (
  <Touch hitSlop={8} onPress={onPress}>
    <ToolLabel label={label} />
  </Touch>
);

/**
 * Apart from `Tool`, so that the tooltip can wrap the same label without a second `Touch` inside
 * it.
 */
const ToolLabel = ({ label }: { label: string }) => (
  <Txt size={12} color="primary" style={styles.tool}>
    {label}
  </Txt>
);

const styles = StyleSheet.create({
  tools: { flexDirection: 'row', gap: 10, paddingHorizontal: 12 },
  tool: { paddingHorizontal: 10, paddingVertical: 6, borderRadius: 6, backgroundColor: colors.bg3, overflow: 'hidden' },
  menu: { width: 160, maxHeight: 320 },
  option: { height: 44, justifyContent: 'center', paddingHorizontal: 16 },
  input: { minHeight: 60, margin: 12, marginBottom: 4, lineHeight: 20, textAlignVertical: 'top' },
  count: { alignSelf: 'flex-end', paddingRight: 12, paddingBottom: 10, color: '#D6D6D6' },
  wrong: { color: colors.red },
});
