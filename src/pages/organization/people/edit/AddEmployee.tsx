/*
 * Opens an empty or partly filled form for a new employee, checks the phone numbers and sends
 * everything as one new record. `useFormEditor` joins these steps and returns the props for the
 * page and for the form.
 */
import { Toast } from '@/api/toast';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { Form } from '@/components/form/Form';
import type { ScreenProps } from '@/components/ui/screen/route';
import { useToday } from '@/components/ui/time/useToday';
import { forms, startValues } from './addEmployeeForms';
import { noPhones, wrongPhones } from './employeePhones';
import { type EmployeeValues, newEmployee } from './employeeValues';

/** Enters a new employee, and how they get call seats. */
export function AddEmployee({ route, navigation, title }: ScreenProps<'AddEmployee'>) {
  const departmentId = route.params?.departmentId;
  // Today's date is offered as a preset, apart from the values the form opens with.
  const entryDate = useToday();
  const { page, form } = useFormEditor<Partial<EmployeeValues>>({
    route,
    navigation,
    about: departmentId,
    opened: startValues(departmentId),
    // The values are partial, so `phones` may be absent; `noPhones` lets an untouched form go
    // through the same check.
    check: ({ phones = noPhones }) => wrongPhones(phones),
    save: (values, write) =>
      write({
        fetchName: 'addEmployee',
        params: newEmployee(values),
        success: () => Toast.show('人员新增成功'),
      }),
  });
  return (
    <EditorPage title={title} {...page}>
      {form && <Form {...form} forms={forms} presets={{ entryDate }} />}
    </EditorPage>
  );
}
