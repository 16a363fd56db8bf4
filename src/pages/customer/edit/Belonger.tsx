/*
 * Edits the ordered places of the employees a customer belongs to. The stored JSON is turned into
 * slots by storedSlots and handed to useFormEditor, whose values BelongerPlaces shows and changes.
 * Saving checks the first place, reads the record anew, lays the edit onto the fresh slots with
 * onto and sends them through sentSlots. A refusal with the code fullHands opens a notice with the
 * employees concerned; other failures end in a toast.
 */
import { useRef } from 'react';
import { fullHands } from '@/api/record/customer/customerEdit';
import { Toast } from '@/api/toast';
import { readJson } from '@/api/value/readJson';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import {
  type BlockedActionHandle,
  BlockedActionNotice,
  type BlockedEmployee,
} from '@/components/record/BlockedActionNotice';
import { BelongerPlaces } from '@/components/record/organization/BelongerPlaces';
import { type BelongerSlots, sentSlots, storedSlots } from '@/components/record/organization/belongerSlots';
import { useRecord } from '@/components/record/useRecord';
import type { ScreenProps } from '@/components/ui/screen/route';
import { readFirst } from '@/store/readFirst';

/**
 * Six titles, from 第一归属人 to 第六归属人; the first also appears in the message about an empty first
 * place.
 */
const titles = ['一', '二', '三', '四', '五', '六'].map((numeral) => `第${numeral}归属人`);

/** Edits whom a customer belongs to; opened from the customer's page. */
export function Belonger({ route, navigation }: ScreenProps<'Belonger'>) {
  const { myCustomerNo } = route.params;
  // Shared by the first load and the read before saving, so that both fetch the same columns.
  const query = { myCustomerNo, columns: 'my_customer_no|ascription_man_json' };
  const record = useRecord({ fetchName: 'customerDetailColumns', params: query });
  const notice = useRef<BlockedActionHandle>(null);
  const { page, values, change } = useFormEditor<BelongerSlots>({
    route,
    navigation,
    about: myCustomerNo,
    record,
    opened: record.data ? storedSlots(record.data.ascriptionManJson, record.names) : undefined,
    save(slots, write, onto) {
      // Returning here means that nothing is written.
      if (!slots[0]) return Toast.show(`${titles[0]}不得为空`);
      write({
        fetchName: 'editCustomerBelonger',
        // Saving overwrites all employees, and colleagues may have changed the others.
        readFirst: readFirst('customerDetailColumns', query, (now, names) => ({
          myCustomerNo,
          updateVO: sentSlots(onto(storedSlots(now.ascriptionManJson, names))),
        })),
        fail({ code, message, data }) {
          // Number lets the code match whether it arrives as text or as a number. Without a
          // mounted notice the message is still shown as a toast.
          if (Number(code) !== fullHands || !notice.current) return Toast.show(message);
          // data is JSON text of an object whose values are the employees; its keys are dropped.
          const employees = Object.values(readJson<Record<string, BlockedEmployee>>(data)) as BlockedEmployee[];
          notice.current.show({ title: '抱歉，归属人编辑失败', employees });
        },
      });
    },
  });

  return (
    <EditorPage title="归属人信息编辑" {...page}>
      {values && (
        <BelongerPlaces
          titles={titles}
          slots={values}
          firstRequired
          addText="新增"
          changeText="更换归属人"
          onChange={change}
        />
      )}
      <BlockedActionNotice ref={notice} delay={0} navigation={navigation} />
    </EditorPage>
  );
}
