/*
 * Lists the library's questions that the current place lacks, with a search field and a form for
 * new entries. A tap copies an entry to the place, and users of the platform can also delete
 * entries by a long press. The query belongs to the parent: typed text goes up through search and
 * comes back as the params of the list. The question signal makes the list load again.
 */
import Plus from 'lucide-react-native/icons/plus';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ComQuestion, libraryType } from '@/api/record/setting/question';
import { FilterSearchInput } from '@/components/filter/FilterSearchInput';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { FormFieldSchema } from '@/components/form/schema';
import { List, type ListHandle } from '@/components/list/List';
import { CardButton } from '@/components/record/detail/DetailCard';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { Tooltip } from '@/components/ui/tip/Tooltip';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { QuestionChip } from './QuestionChip';

export interface LibraryQuery {
  /**
   * Fixed to the library, so the list can't show the questions of a place by mistake.
   */
  type: typeof libraryType;
  /** The place to choose questions for: those that it has already are left out. */
  excludeType: number;
  /**
   * Left undefined when nothing is searched for, so that no empty text is sent as a filter.
   */
  content?: string;
}

interface QuestionLibraryProps {
  query: LibraryQuery;
  /**
   * Called with the typed text after a delay of 500 ms; the text may be empty.
   */
  search(text: string): void;
}

/** Questions to choose from. */
export function QuestionLibrary({ query, search }: QuestionLibraryProps) {
  // Decides whether chips get a remove handler and whether the hint about the long press is shown,
  // so the two agree.
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const list = useRef<ListHandle<ComQuestion>>(null);
  // List loads its own rows, so it is told to reload through its handle. The handle is null until
  // the list is mounted.
  useRefreshListener('question', () => list.current?.reload());
  // FormSheet gets the setter itself as onClose, so what it calls back with becomes the new value.
  const [adding, setAdding] = useState(false);
  const { write } = useWrite();

  // Adds a question to the place instead of moving the entry: the place becomes its type, the text
  // is copied and parentId points back to the library entry.
  const choose = ({ id, content }: ComQuestion) =>
    write({
      fetchName: 'addQuickQuestion',
      record: `${query.excludeType}`,
      params: { content, parentId: id, type: query.excludeType },
    });
  // Uses the same operation as removal from a place, so the id alone decides what is deleted.
  // There is no prompt here; the user gets here by holding the chip and then pressing the bin.
  const remove = ({ id }: ComQuestion) => write({ fetchName: 'deleteQuickQuestion', params: { id } });

  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Txt bold>问题库</Txt>
        <Txt size={10} color="c9" style={styles.hint}>
          {isPlatform && '长按可删除'}
        </Txt>
        <CardButton icon={Plus} label="新增问题库" onPress={() => setAdding(true)} />
      </View>
      <FilterSearchInput small delay={500} handleChange={search} style={styles.search} />
      <List
        ref={list}
        fetchName="quickQuestionList"
        params={query}
        showTotal={false}
        renderItem={(question) => (
          <LibraryQuestionChip
            question={question}
            choose={() => choose(question)}
            remove={isPlatform ? () => remove(question) : undefined}
          />
        )}
      />
      <FormSheet<NewEntry>
        visible={adding}
        title="新增问题库"
        about=""
        forms={entryForm}
        isComplete={({ content }) => Boolean(content)}
        save={({ content = '' }, send) =>
          send({ fetchName: 'addQuickQuestion', params: { content, type: libraryType } })
        }
        onClose={setAdding}
      />
    </Card>
  );
}

interface ChipProps {
  question: ComQuestion;
  /**
   * Runs on a tap in both cases, called by the Tooltip if there is one and else by the chip.
   */
  choose(): void;
  /** Missing for users who may not delete questions. */
  remove?(): void;
}

function LibraryQuestionChip({ question, choose, remove }: ChipProps) {
  // With remove, the Tooltip around the chip handles both tap and hold, so the chip must not take
  // the touch and is given no onPress. Without it the chip handles the tap itself.
  const chip = <QuestionChip question={question} icon={Plus} color="primary" onPress={remove ? undefined : choose} />;
  return (
    <View style={styles.row}>
      {remove ? (
        <Tooltip
          held
          onPress={choose}
          placement="bottom"
          backgroundColor={colors.cf}
          component={(close) => (
            <Touch
              accessibilityLabel="删除"
              style={styles.remove}
              onPress={() => {
                // The bin is closed before the delete starts, so that it doesn't stay open over a
                // list that is about to change.
                close();
                remove();
              }}
            >
              <Trash2 size={18} color={colors.red} />
            </Touch>
          )}
        >
          {chip}
        </Tooltip>
      ) : (
        chip
      )}
    </View>
  );
}

interface NewEntry {
  content: string;
}

/**
 * The key has to stay the field that isComplete and save read; an entry with empty text can't be
 * saved.
 */
const entryForm: FormFieldSchema<NewEntry>[] = [
  {
    type: 'cardTextArea',
    key: 'content',
    label: '问题描述',
    required: true,
    multiline: true,
    placeholder: '请输入问题',
  },
];

const styles = StyleSheet.create({
  card: { flex: 1, gap: 8, padding: 0, paddingTop: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 16 },
  hint: { flex: 1 },
  search: { marginHorizontal: 16 },
  row: { alignItems: 'flex-start', minHeight: 36, paddingHorizontal: 16, paddingVertical: 4 },
  remove: { padding: 12 },
});
