import { useRef, useState } from 'react';
import { Toast } from '@/api/toast';
import { checkedValues } from '@/components/form/editor/checkedValues';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { isLocked } from '@/components/form/FieldProps';
import { Form, type FormHandle } from '@/components/form/Form';
import { LeaveConfirm } from '@/components/ui/screen/leave/LeaveConfirm';
import type { ScreenProps } from '@/components/ui/screen/route';
import { changesIn, readFirst } from '@/store/readFirst';
import { estimatedPrice, type LayoutValues, sentLayout, valuesOf } from './layoutDraft';
import { layoutForms } from './layoutForms';
import { useLayoutDraft } from './useLayoutDraft';

/** Adds a layout to a community, or edits one. */
export function EditRoomLayout({ route, navigation }: ScreenProps<'EditRoomLayout'>) {
  const { residentialQuarterNo, id } = route.params;
  const { record, layout, values, limitedData, averagePrice } = useLayoutDraft(residentialQuarterNo, id);
  const form = useRef<FormHandle<LayoutValues>>(null);
  const { unsaved, keep, save, saving, leave } = useSave<LayoutValues>({ ...route, opened: layout && values });
  const [isChanged, setChanged] = useState(Boolean(unsaved));
  const limitedInfo = limitedData && (limitedData.totalPrice ?? []);
  const hasEstimate = averagePrice > 0 && !isLocked({ limitedInfo, initData: values.totalPrice }, true);

  const change = (key: keyof LayoutValues, entered: LayoutValues) => {
    setChanged(true);
    if (key !== 'area' || !hasEstimate) return keep(entered);
    const totalPrice = estimatedPrice(entered.area, averagePrice);
    form.current?.updateData({ totalPrice });
    keep({ ...entered, totalPrice });
  };
  const saveLayout = () => {
    const entered = checkedValues(form.current);
    if (!entered) return;
    const sent = sentLayout(entered);
    const success = () => {
      Toast.show(layout ? '户型编辑成功' : '户型新增成功');
      leave(navigation.goBack);
    };
    if (!layout)
      return save(entered, { fetchName: 'addRoomLayout', params: { ...sent, residentialQuarterNo }, success });
    const { id: rowId, roomLayoutNo } = layout;
    save(entered, {
      fetchName: 'editRoomLayout',
      params: { ...sent, residentialQuarterNo, id: rowId },
      readFirst: readFirst('roomLayoutDetail', { roomLayoutNo }, (now) => ({
        ...sentLayout(valuesOf(now)),
        showType: now.showType,
        ...changesIn(sent, sentLayout(values)),
      })),
      success,
    });
  };

  return (
    <EditorPage
      title={id ? '户型编辑' : '户型新增'}
      goBack={navigation.goBack}
      save={saveLayout}
      saving={saving}
      record={record}
    >
      <Form
        ref={form}
        forms={layoutForms}
        defaultValue={values}
        unsaved={unsaved}
        limitedData={limitedData}
        changeValue={(key, _value, entered) => change(key, entered)}
      />
      <LeaveConfirm hinder={isChanged && !saving} message="是否确认退出并返回（当前已填写内容不保存）？" />
    </EditorPage>
  );
}
