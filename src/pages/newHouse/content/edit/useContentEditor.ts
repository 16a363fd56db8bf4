import type { ReplyRecord } from '@/api/record/house/comment';
import { type ContentKind, contentKinds, itemParams, noOf } from '@/api/record/house/contentKinds';
import type { ParamsOf } from '@/api/table/operations';
import { Toast } from '@/api/toast';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { readFirst } from '@/store/readFirst';

interface ContentEditor<Values, Written> {
  kind: ContentKind;
  screen: { route: { name: string }; navigation: { goBack(): void } };
  /** The number of the house. */
  house?: string;
  /** What the editor starts with; it has an `id` when something stored is edited. */
  opened: Values;
  /** Turns a stored record into the editor's values. */
  read(written: Written): Values;
  /** Tells what is wrong, where the form's own rules can't. */
  check?(values: Values): string | false;
  send(values: Values): ParamsOf<(typeof contentKinds)[ContentKind]['add' | 'edit']>;
}

/**
 * Writes something about a house, or changes it.
 *
 *     const { page, form } = useContentEditor(…);
 *     return <EditorPage {...page} title="…">{form && <Form {...form} forms={forms} />}</EditorPage>;
 */
export function useContentEditor<Values extends { id?: string }, Written extends ReplyRecord>({
  kind,
  screen,
  house,
  opened,
  read,
  check,
  send,
}: ContentEditor<Values, Written>) {
  const { add, edit, detail } = contentKinds[kind];
  const no = opened.id && noOf(kind, opened as unknown as ReplyRecord);
  return useFormEditor<Values>({
    ...screen,
    about: no || house,
    opened,
    save(values, write, onto) {
      const problem = check?.(values);
      if (problem) return Toast.show(problem);
      if (!no) return write({ fetchName: add, params: send(values) });
      write({
        fetchName: edit,
        params: {},
        // The record is sent whole, and somebody may have changed it meanwhile.
        readFirst: readFirst(detail, itemParams(kind, no), (now) => send(onto(read(now as Written)))),
      });
    },
  });
}
