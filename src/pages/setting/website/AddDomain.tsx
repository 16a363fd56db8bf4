import { useRef } from 'react';
import { platformCompanyId } from '@/api/appConfig';
import { Toast } from '@/api/toast';
import { checkedValues } from '@/components/form/editor/checkedValues';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { Form, type FormHandle } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import type { ScreenProps } from '@/components/ui/screen/route';
import { FeeShareEditor } from './FeeShareEditor';
import { newSite, type SiteValues, siteFields } from './siteFields';

interface Draft extends SiteValues {
  rates?: string[];
}

/** A new website of a company, or a mini program. */
export function AddDomain({ route, navigation }: ScreenProps<'AddDomain'>) {
  const { companyId, companyName, application } = route.params;
  const { unsaved, keep, save, saving, leave } = useSave<Partial<Draft>>(route);
  const form = useRef<FormHandle<Draft>>(null);
  const sharesFees = companyId === platformCompanyId && !application;
  const forms: FormFieldSchema<Draft>[] = [
    ...siteFields(application),
    ...(sharesFees ? [{ type: FeeShareEditor, key: 'rates' } as const] : []),
  ];

  const add = () => {
    const draft = checkedValues(form.current);
    if (!draft) return;
    const { rates, ...values } = draft;
    const site = newSite(values, { companyId, application: application ?? 'pc' });
    save(draft, {
      fetchName: 'applicationInsert',
      params: { ...site, ...(rates?.length && { shareFee: rates.join('|') }) },
      success() {
        Toast.show('新增成功');
        leave(navigation.goBack);
      },
    });
  };

  return (
    <EditorPage title={application ? '新增小程序' : '新增域名'} goBack={navigation.goBack} save={add} saving={saving}>
      <Form
        ref={form}
        forms={forms}
        defaultValue={{ fullName: companyName }}
        unsaved={unsaved}
        changeValue={(_key, _value, values) => keep(values)}
      />
    </EditorPage>
  );
}
