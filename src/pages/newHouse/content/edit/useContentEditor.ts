import { useRef, useState } from 'react';
import type { ReplyRecord } from '@/api/record/house/comment';
import { type ContentKind, contentKinds } from '@/api/record/house/contentKinds';
import type { ParamsOf } from '@/api/table/operations';
import { Toast } from '@/api/toast';
import { checkedValues } from '@/components/form/editor/checkedValues';
import { useSave } from '@/components/form/editor/useSave';
import type { FormHandle } from '@/components/form/Form';
import { standingFirst } from '@/components/record/comment/useContentActions';

type Names = (typeof contentKinds)[ContentKind];

interface ContentEditor<Values> {
  kind: ContentKind;
  screen: { route: { name: string; params?: object }; navigation: { goBack(): void } };
  /** What the editor starts with; with an `id` it is something that exists. */
  start(): Partial<Values>;
  /** What is sent of it, or nothing after the user was told what is wrong. */
  send(values: Partial<Values>): ParamsOf<Names['add' | 'edit']> | undefined;
}

/**
 * Writes something about a house, or changes it.
 *
 *     const { page, form } = useContentEditor(…);
 *     return <EditorPage {...page} title="…"><Form {...form} forms={forms} /></EditorPage>;
 *
 * What stands beside the form is drawn from `values` and changes them with `change`.
 */
export function useContentEditor<Values extends { id?: string }>({ kind, screen, start, send }: ContentEditor<Values>) {
  const { route, navigation } = screen;
  const { unsaved, keep, save, saving, leave } = useSave<Partial<Values>>(route);
  const [values, setValues] = useState(() => unsaved ?? start());
  const handle = useRef<FormHandle<Values>>(null);

  const put = (next: Partial<Values>) => {
    setValues(next);
    keep(next);
  };
  const write = () => {
    const entered = checkedValues(handle.current);
    const params = entered && send(entered);
    if (!params) return;
    save(entered, {
      fetchName: contentKinds[kind][entered.id ? 'edit' : 'add'],
      params,
      readFirst: entered.id ? standingFirst(kind, entered as unknown as ReplyRecord, params) : undefined,
      success() {
        Toast.show('操作成功');
        leave(navigation.goBack);
      },
    });
  };

  return {
    page: { goBack: navigation.goBack, save: write, saving },
    form: {
      ref: handle,
      defaultValue: values,
      changeValue: (_key: unknown, _value: unknown, entered: Partial<Values>) => put(entered),
    },
    values,
    change(part: Partial<Values>) {
      handle.current?.updateData(part);
      put({ ...values, ...part });
    },
  };
}
