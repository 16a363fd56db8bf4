import { useRef, useState } from 'react';
import { Toast } from '@/api/toast';
import { checkedValues } from '@/components/form/editor/checkedValues';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { Form, type FormHandle } from '@/components/form/Form';
import type { ScreenProps } from '@/components/ui/screen/route';
import { forms, startValues } from './addEmployeeForms';
import { EmployeePhoneFields } from './EmployeePhoneFields';
import { type EmployeePhones, noPhones, wrongPhones } from './employeePhones';
import { type EmployeeSeats, type EmployeeValues, newEmployee } from './employeeValues';
import { SeatChooser } from './SeatChooser';

interface Entered {
  values: Partial<EmployeeValues>;
  phones: EmployeePhones;
  seats: EmployeeSeats;
}

/** Enters a new employee, and how they get call seats. */
export function AddEmployee({ route, navigation, title }: ScreenProps<'AddEmployee'>) {
  const { unsaved, keep, save, saving, leave } = useSave<Entered>(route);
  const [entered, setEntered] = useState<Entered>(
    () =>
      unsaved ?? {
        values: startValues(route.params?.departmentId),
        phones: noPhones,
        seats: { type: 'random', seats: [] },
      },
  );
  const form = useRef<FormHandle<EmployeeValues>>(null);

  const change = (part: Partial<Entered>) => {
    const changed = { ...entered, ...part };
    setEntered(changed);
    keep(changed);
  };
  const add = () => {
    const { phones, seats } = entered;
    const values = checkedValues(form.current, wrongPhones(phones));
    if (!values) return;
    save(entered, {
      fetchName: 'addEmployee',
      params: newEmployee(values, phones, seats),
      success() {
        Toast.show('人员新增成功');
        leave(navigation.goBack);
      },
    });
  };

  return (
    <EditorPage title={title} goBack={navigation.goBack} save={add} saving={saving}>
      <Form
        ref={form}
        forms={forms}
        defaultValue={entered.values}
        changeValue={(_key, _value, values) => change({ values })}
      />
      <EmployeePhoneFields phones={entered.phones} onChange={(phones) => change({ phones })} />
      <SeatChooser value={entered.seats} onChange={(seats) => change({ seats })} />
    </EditorPage>
  );
}
