/*
 * Runs one form for both adding and editing a layout. useLayoutDraft supplies the starting values
 * and the limits on them, useFormEditor holds what is entered, and layoutDraft turns values into
 * what is sent. Whether a loaded layout exists decides which of the two writes is made.
 */
import { Toast } from '@/api/toast';
import { sameContent } from '@/api/value/sameContent';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { isLocked } from '@/components/form/FieldProps';
import { Form } from '@/components/form/Form';
import { LeaveConfirm } from '@/components/ui/screen/leave/LeaveConfirm';
import type { ScreenProps } from '@/components/ui/screen/route';
import { readFirst } from '@/store/readFirst';
import { estimatedPrice, type LayoutValues, sentLayout, valuesOf } from './layoutDraft';
import { layoutForms } from './layoutForms';
import { useLayoutDraft } from './useLayoutDraft';

/** Adds a layout to a community, or edits one. */
export function EditRoomLayout({ route, navigation }: ScreenProps<'EditRoomLayout'>) {
  const { residentialQuarterNo, id } = route.params;
  const { record, layout, values, limitedData, averagePrice } = useLayoutDraft(residentialQuarterNo, id);
  // Keeps two cases apart: no limits at all stays undefined, while limits that don't mention the
  // total price become an empty list.
  const limitedInfo = limitedData && (limitedData.totalPrice ?? []);
  // The price is estimated only with a known average and where the field isn't locked, so a locked
  // price isn't overwritten.
  const hasEstimate = averagePrice > 0 && !isLocked({ limitedInfo, initData: values?.totalPrice }, true);
  const { page, form } = useFormEditor<LayoutValues>({
    route,
    navigation,
    about: [residentialQuarterNo, id],
    record,
    opened: values,
    // Reacts to the area alone. At an average of 25,000, an area of 100 sets the price to 250; a
    // price typed afterwards stays until the area changes again.
    follow: (changed, { area }) =>
      changed === 'area' && hasEstimate ? { totalPrice: estimatedPrice(area, averagePrice) } : undefined,
    // Returns after adding, so a new layout never reaches the edit below. For an edit, onto puts
    // the user's entries on the values just read, and showType is sent as that read has it, not as
    // it was when the form opened.
    save(entered, write, onto) {
      const sent = { ...sentLayout(entered), residentialQuarterNo };
      if (!layout)
        return write({ fetchName: 'addRoomLayout', params: sent, success: () => Toast.show('户型新增成功') });
      write({
        fetchName: 'editRoomLayout',
        params: { ...sent, id: layout.id },
        readFirst: readFirst('roomLayoutDetail', { roomLayoutNo: layout.roomLayoutNo }, (now) => ({
          ...sentLayout(onto(valuesOf(now))),
          showType: now.showType,
        })),
        success: () => Toast.show('户型编辑成功'),
      });
    },
  });
  // Compares by content, so an entry that was changed and put back doesn't count. Leaving isn't
  // hindered during a save.
  const isChanged = form && !sameContent(form.unsaved, form.defaultValue);
  return (
    <EditorPage title={id ? '户型编辑' : '户型新增'} {...page}>
      {form && <Form {...form} forms={layoutForms} limitedData={limitedData} />}
      <LeaveConfirm
        hinder={Boolean(isChanged) && !page.saving}
        message="是否确认退出并返回（当前已填写内容不保存）？"
      />
    </EditorPage>
  );
}
