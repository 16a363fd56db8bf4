/*
 * Edits a list of texts that is stored as one text with "|" between the entries. The value is
 * split on each render, and adding, changing and removing all work on that list by index, then
 * join it again and report it. One dialog serves both adding and editing: `edited` says which
 * entry it is for, and must be set before the dialog opens. Entries that the user may not change
 * are sorted to the front, so a single count tells which rows get no buttons.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import Plus from 'lucide-react-native/icons/plus';
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { randomText } from '@/api/value/randomText';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { missing } from '../checks';
import { FieldAction } from '../FieldAction';
import { FieldFrame } from '../FieldFrame';
import { type FieldProps, isEmpty, type Lockable, listOf } from '../FieldProps';
import { useField } from '../useField';
import { useOpenPicker } from '../useOpenPicker';
import { TextEntryDialog } from './TextEntryDialog';

interface MultipleTextKeys {
  /** How many texts the field can hold. */
  maxLength?: number;
  /** A line under the label. */
  headerLine?: boolean;
}

type MultipleTextProps = MultipleTextKeys & Lockable & FieldProps<string>;

/**
 * Stands in `edited` for an entry that doesn't exist yet. It matches no index, and `entries[-1]`
 * is undefined, so the dialog opens without a text.
 */
const adding = -1;

/** A short list of texts, kept in one text and joined by "|". */
export function MultipleText(props: MultipleTextProps) {
  const { value, label = '', maxLength = Number.POSITIVE_INFINITY } = props;
  const { hint, report } = useField(props, (text) => missing(props, text));
  const [edited, setEdited] = useKeptState(`entry ${label}`, adding);
  const [open, setOpen] = useOpenPicker(props.label);
  // A field doesn't know its record: the random id keeps a draft made here from being offered in another record.
  const [own] = useKeptState(`id ${label}`, () => randomText(16));
  // Indexes below refer to this sorted list and not to the stored order, so the next report also
  // stores the sorted order.
  const { entries, locked } = entriesOf(value ?? '', props);

  const edit = (at: number) => {
    setEdited(at);
    setOpen(true);
  };
  // The separator can be typed too: "a||b" is saved as "a|b" and counts as two entries from then
  // on. Blank parts are dropped, since they would come back as empty rows. If nothing is left, the
  // dialog stays open and the value is untouched.
  const save = (typed: string) => {
    const text = typed
      .split('|')
      .filter((entry) => entry.trim())
      .join('|');
    if (!text) return Toast.show(`${label}不得为空`);
    setOpen(false);
    report(
      (edited === adding ? [...entries, text] : entries.map((entry, at) => (at === edited ? text : entry))).join('|'),
    );
  };
  // Removes by place and not by text, so of two equal entries just the chosen one goes.
  const remove = (at: number) => report(entries.filter((_, i) => i !== at).join('|'));

  return (
    <FieldFrame
      {...props}
      hint={hint}
      right={entries.length < maxLength && <FieldAction icon={Plus} label="新增" onPress={() => edit(adding)} />}
    >
      {entries.map((text, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: equal texts are told apart by their place only
        <View key={at} style={styles.entry}>
          <Txt color={at < locked ? 'c9' : 'c3'} style={styles.text}>
            {text}
          </Txt>
          {at >= locked && (
            <>
              <Touch hitSlop={8} accessibilityLabel={`编辑${text}`} onPress={() => edit(at)}>
                <Pencil size={16} color={colors.c9} />
              </Touch>
              <Touch hitSlop={8} accessibilityLabel={`删除${text}`} onPress={() => remove(at)}>
                <Trash size={16} color={colors.c9} />
              </Touch>
            </>
          )}
        </View>
      ))}
      {open !== undefined && (
        <TextEntryDialog
          visible={open}
          title={`${edited === adding ? '新增' : '编辑'}${label}`}
          about={own}
          placeholder={`请输入${label}`}
          opened={entries[edited]}
          onOk={save}
          onClose={() => setOpen(false)}
        />
      )}
    </FieldFrame>
  );
}

/** The entries with those that must stay first, and how many these are. */
function entriesOf(value: string, { limitedInfo, initData }: Lockable) {
  // Splitting an empty text would give one empty entry instead of none.
  const entries = value ? value.split('|') : [];
  if (isEmpty(limitedInfo)) return { entries, locked: 0 };
  const isFree = (text: string) => listOf(limitedInfo).includes(text);
  // The locked entries are counted in the initial data, so what the user adds stays editable. With
  // initial "a|b|c", b named in `limitedInfo` and d added since, the list is a, c, d, b and
  // `locked` is 2: a and c. This relies on locked entries never being removed and standing before
  // new ones.
  const stored = isEmpty(initData) ? [] : String(initData).split('|');
  return {
    entries: [...entries.filter((text) => !isFree(text)), ...entries.filter(isFree)],
    locked: stored.filter((text) => !isFree(text)).length,
  };
}

const styles = StyleSheet.create({
  entry: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingVertical: 8,
    gap: 16,
  },
  text: { flex: 1 },
});
