import { useRef } from 'react';
import type { BrokerBoard } from '@/api/record/newHouse/brokerBoard';
import { Toast } from '@/api/toast';
import { checkedValues } from '@/components/form/editor/checkedValues';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { Form, type FormHandle } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import type { ScreenProps } from '@/components/ui/screen/route';

/** Writes the next version of a project's board, from the one that was open or any before it. */
export function BrokerCommunicationEdit({ route, navigation }: ScreenProps<'BrokerCommunicationEdit'>) {
  const { newHouseNo, ...board } = route.params;
  const { unsaved, keep, save, saving, leave } = useSave<Partial<BrokerBoard>>(route);
  const form = useRef<FormHandle<BrokerBoard>>(null);

  const write = () => {
    const values = checkedValues(form.current);
    if (!values) return;
    save(values, {
      fetchName: 'editBrokerCommunication',
      params: { ...values, newHouseNo },
      success() {
        Toast.show('操作成功');
        leave(navigation.goBack);
      },
    });
  };

  return (
    <EditorPage title="经纪人沟通板块" goBack={navigation.goBack} save={write} saving={saving}>
      <Form
        ref={form}
        forms={boardForm}
        defaultValue={board}
        unsaved={unsaved}
        changeValue={(_key, _value, values) => keep(values)}
      />
    </EditorPage>
  );
}

const boardForm: FormFieldSchema<BrokerBoard>[] = [
  {
    type: 'cardTextArea',
    key: 'opener',
    label: '开场白',
    required: true,
    multiline: true,
    maxLength: 100,
    showCharCounter: true,
  },
  { type: 'cardTextArea', key: 'buildingDescription', label: '楼盘描述', required: true, multiline: true },
  { type: 'multipleText', key: 'sellingPoints', label: '卖点整理', required: true },
  { type: 'multipleText', key: 'communicationNotice', label: '沟通注意事项', required: true },
];
