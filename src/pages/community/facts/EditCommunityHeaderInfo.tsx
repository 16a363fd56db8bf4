import { useRef } from 'react';
import { type CommunityHead, type CommunityNo, emptied } from '@/api/record/community/communityDetail';
import { Toast } from '@/api/toast';
import { checkedValues } from '@/components/form/editor/checkedValues';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { Form, type FormHandle } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import { useContributions } from '@/components/record/community/useContributions';
import type { ScreenProps } from '@/components/ui/screen/route';
import { changesIn, readFirst } from '@/store/readFirst';
import { headOf } from './headOf';
import { headRows } from './headRows';

/** Edits what the head of a community's page tells; the page hands over the values that it shows. */
export function EditCommunityHeaderInfo({ route, navigation }: ScreenProps<'EditCommunityHeaderInfo'>) {
  const { residentialQuarterNo } = route.params;
  const { limitedData } = useContributions({ residentialQuarterNo });
  const { unsaved, keep, save, saving, leave } = useSave<Partial<Head>>(route);
  const form = useRef<FormHandle<Head>>(null);

  const change = () => {
    const values = checkedValues(form.current);
    if (!values) return;
    save(values, {
      fetchName: 'editCommunityHeader',
      params: { residentialQuarterNo },
      readFirst: readFirst('communityDetail', { residentialQuarterNo }, (now) => {
        const { alias, ...head } = { ...headOf(now), ...changesIn(values, route.params) };
        return { ...head, alias: alias || emptied };
      }),
      success() {
        Toast.show('保存成功');
        leave(navigation.goBack);
      },
    });
  };

  return (
    <EditorPage title="信息编辑" goBack={navigation.goBack} save={change} saving={saving}>
      <Form
        ref={form}
        forms={communityHeaderForm}
        defaultValue={route.params}
        unsaved={unsaved}
        limitedData={limitedData}
        changeValue={(_key, _value, values) => keep(values)}
      />
    </EditorPage>
  );
}

type Head = CommunityNo & CommunityHead;

const communityHeaderForm: FormFieldSchema<Head>[] = [
  { type: 'cardGroup', key: 'a', items: [headRows.residentialQuartersName, headRows.customerTag] },
  headRows.alias,
  headRows.level,
  { type: 'cardGroup', key: 'b', items: [headRows.averagePrice, headRows.buildNum, headRows.houseNum] },
  headRows.propertyType,
];
