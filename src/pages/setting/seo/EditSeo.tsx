import { useState } from 'react';
import { commonSeo, type SeoContent } from '@/api/record/setting/seo';
import { Toast } from '@/api/toast';
import { readJson } from '@/api/value/readJson';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { useRecord } from '@/components/record/useRecord';
import type { ScreenProps } from '@/components/ui/screen/route';
import { readFirst } from '@/store/readFirst';
import { useRefreshListener } from '@/store/useRefreshListener';
import { SeoTextEditor } from './SeoTextEditor';

const fields = [
  { key: 'title', label: '标题' },
  { key: 'keywords', label: '关键词' },
  { key: 'description', label: '描述' },
] as const;

/** Edits what search engines are told about a type of page, or about one house. */
export function EditSeo({ route, navigation }: ScreenProps<'EditSeo'>) {
  const { params } = route;
  const query = 'houseNo' in params ? params : { ...params, business: 1 as const };
  const record = useRecord({ fetchName: 'seoDetail', params: query });
  useRefreshListener('seo', record.refresh);
  const { unsaved, keep, save, saving, leave } = useSave<Partial<SeoContent>>(route);
  const [edited, setEdited] = useState(unsaved ?? {});
  const { domain, content } = record.data ?? {};
  const textsOver = (stored?: string) => ({
    title: '',
    keywords: '',
    description: '',
    ...readJson<SeoContent>(stored),
    ...edited,
  });
  const texts = textsOver(content);

  const change = (part: Partial<SeoContent>) => {
    const changed = { ...edited, ...part };
    setEdited(changed);
    keep(changed);
  };
  const write = () => {
    const problems = fields.flatMap(({ key, label }) => (texts[key] ? [] : `${label}不能为空`));
    if (problems.length) return Toast.show(problems.join('、'));
    const sentOf = ({ title, keywords, description }: typeof texts) => ({
      content: JSON.stringify({ title, keywords, description }),
    });
    save(edited, {
      // Texts that all sites share aren't this site's to change.
      fetchName: domain === commonSeo ? 'addSeo' : 'editSeo',
      params: { ...sentOf(texts), ...params },
      // A colleague may have changed the other texts, or written the first ones.
      readFirst: {
        ...readFirst('seoDetail', query, (now) => ({
          ...sentOf(textsOver(now.content)),
          ...(now.domain !== commonSeo && { id: now.id }),
        })),
        add: 'addSeo',
      },
      success() {
        Toast.show('操作成功');
        leave(navigation.goBack);
      },
    });
  };

  return (
    <EditorPage title="编辑" goBack={navigation.goBack} save={write} saving={saving} record={record}>
      {fields.map(({ key, label }) => (
        <SeoTextEditor key={key} title={label} text={texts[key]} onChange={(text) => change({ [key]: text })} />
      ))}
    </EditorPage>
  );
}
