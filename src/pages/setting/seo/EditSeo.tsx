/*
 * Loads the search engine texts of one page or house into a form and writes them back as one JSON
 * string in `content`. The record fills the form through `textsOf`. Saving checks the form first,
 * then hands `write` a function that builds the request from the `seoDetail` record it is given.
 */
import { commonSeo, type SeoContent } from '@/api/record/setting/seo';
import { Toast } from '@/api/toast';
import { readJson } from '@/api/value/readJson';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { useRecord } from '@/components/record/useRecord';
import type { ScreenProps } from '@/components/ui/screen/route';
import { readFirst } from '@/store/readFirst';
import { SeoTextEditor } from './SeoTextEditor';

const fields = [
  { key: 'title', label: '标题' },
  { key: 'keywords', label: '关键词' },
  { key: 'description', label: '描述' },
] as const;

/**
 * The empty defaults come before the parsed content, so that a key missing there reads as '' and
 * the form has a string for it.
 */
const textsOf = (content?: string) => ({ title: '', keywords: '', description: '', ...readJson<SeoContent>(content) });

/** Edits what search engines are told about a type of page, or about one house. */
export function EditSeo({ route, navigation }: ScreenProps<'EditSeo'>) {
  const { params } = route;
  // A house is asked for by its own params; a type of page needs `business: 1` besides, which
  // gives the same query as in `SeoConfig`.
  const query = 'houseNo' in params ? params : { ...params, business: 1 as const };
  const record = useRecord({ fetchName: 'seoDetail', params: query });
  const { page, values, change } = useFormEditor<Required<SeoContent>>({
    route,
    navigation,
    about: JSON.stringify(params),
    record,
    opened: record.data && textsOf(record.data.content),
    save(texts, write, onto) {
      // An empty title and description, for example, give '标题不能为空、描述不能为空', and nothing is written.
      const problems = fields.flatMap(({ key, label }) => (texts[key] ? [] : `${label}不能为空`));
      if (problems.length) return Toast.show(problems.join('、'));
      // Picks the three texts by name, so that other keys of the stored JSON aren't sent along.
      const sentOf = ({ title, keywords, description }: typeof texts) => ({
        content: JSON.stringify({ title, keywords, description }),
      });
      // `onto` is given the texts of `now`, not those the form opened with, and its result is what
      // gets sent.
      write({
        fetchName: 'editSeo',
        readFirst: {
          ...readFirst('seoDetail', query, (now) => ({
            ...params,
            ...sentOf(onto(textsOf(now.content))),
            // The texts that all sites share stay as they are: this site gets texts of its own.
            ...(now.domain !== commonSeo && { id: now.id }),
          })),
          add: 'addSeo',
        },
      });
    },
  });

  return (
    <EditorPage title="编辑" {...page}>
      {fields.map(({ key, label }) => (
        <SeoTextEditor
          key={key}
          title={label}
          text={values?.[key] ?? ''}
          onChange={(text) => change({ [key]: text })}
        />
      ))}
    </EditorPage>
  );
}
