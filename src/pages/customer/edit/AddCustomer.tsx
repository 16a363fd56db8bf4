/*
 * Puts a form for a new customer on an editor page, together with a card that names the employee
 * in charge. useFormEditor holds the entered values with the belonger among them, so the form and
 * the card edit one state. On saving, the belonger is split off again: newCustomer gets the other
 * values and the employee's id. Afterwards leave opens the customer's detail page by the id it is
 * given.
 */
import { useState } from 'react';
import { Toast } from '@/api/toast';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { Form } from '@/components/form/Form';
import { EmployeePickerModal } from '@/components/picker/organization/EmployeePickerModal';
import { openAdded } from '@/components/record/openAdded';
import { type BelongerInfo, BelongerSlotCard } from '@/components/record/organization/BelongerSlotCard';
import type { ScreenProps } from '@/components/ui/screen/route';
import { useAppInfo } from '@/store/useAppInfo';
import { addCustomerForms, type NewCustomerValues, newCustomer, startValues } from './addCustomerForms';

/**
 * The belonger is no field of the form but is stored with its values, so that one save sees both.
 */
interface Entered extends NewCustomerValues {
  belonger: BelongerInfo;
}

/** Enters a new customer with the main contact and the employee in charge. */
export function AddCustomer({ route, navigation, title }: ScreenProps<'AddCustomer'>) {
  // A solo user sees no card to change the belonger, so the customer goes to the user that opened
  // puts in below.
  const isSolo = useAppInfo((info) => info.isSolo);
  const user = useAppInfo((info) => info.userInfo) as BelongerInfo;
  const { page, form, values, change } = useFormEditor<Entered>({
    route,
    navigation,
    opened: { ...startValues, belonger: user },
    save: ({ belonger, ...entered }, write) =>
      write({
        fetchName: 'addCustomer',
        params: newCustomer(entered, belonger.employeeId),
        success: () => Toast.show('新增成功'),
      }),
    leave: (id) => openAdded(navigation, 'CustomerDetail', id),
  });

  return (
    <EditorPage title={title} {...page}>
      {form && <Form {...form} forms={addCustomerForms} />}
      {!isSolo && values && (
        <FirstBelongerCard belonger={values.belonger} choose={(belonger) => change({ belonger })} />
      )}
    </EditorPage>
  );
}

interface FirstBelongerCardProps {
  belonger: BelongerInfo;
  choose(employee: BelongerInfo): void;
}

/** The employee in charge of the new customer. */
function FirstBelongerCard({ belonger, choose }: FirstBelongerCardProps) {
  // Only whether the picker is open lives here; the chosen employee goes up through choose and
  // comes back as belonger.
  const [picking, setPicking] = useState(false);
  const close = () => setPicking(false);
  const title = '第一归属人';
  return (
    <>
      <BelongerSlotCard title={title} info={belonger} actionText="更换" handleSelected={() => setPicking(true)} />
      <EmployeePickerModal
        visible={picking}
        title={title}
        onClose={close}
        onConfirm={(employee) => {
          close();
          choose(employee);
        }}
      />
    </>
  );
}
