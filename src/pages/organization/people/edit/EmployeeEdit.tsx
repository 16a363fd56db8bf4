/*
 * Loads a record, turns it into form values and saves the edits onto the record as it stands at
 * that moment. Whether there is a query decides everything that differs between the own record and
 * another's: the fetch, the rows of the form and the call that saves. While the user types,
 * `follow` fills in fields that depend on others.
 */
import dayjs from 'dayjs';
import { session } from '@/api/session';
import { Toast } from '@/api/toast';
import { checkIdCardNo, getIdCardInfo } from '@/api/value/idCardValidator';
import { portraitOf } from '@/api/value/toUri';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { Form } from '@/components/form/Form';
import { useDictionaries } from '@/components/form/useDictionaries';
import { useRecord } from '@/components/record/useRecord';
import type { ScreenProps } from '@/components/ui/screen/route';
import { emitRefresh } from '@/store/emitRefresh';
import { readFirst } from '@/store/readFirst';
import { updateUser } from '@/store/section/loginInfo';
import { store } from '@/store/store';
import { forms, simpleForms } from './employeeForms';
import { phoneFields, phonesOf, wrongPhones } from './employeePhones';
import { type EmployeeValues, editedEmployee, valuesOf } from './employeeValues';

/** Edits an employee's record. */
export function EmployeeEdit({ route, navigation, title }: ScreenProps<'EmployeeEdit'>) {
  const query = 'self' in route.params ? undefined : { employeeId: route.params.employeeId };
  const fetchName = query ? 'employeeDetail' : 'selfDetail';
  const record = useRecord({ fetchName, params: query });
  const { data: employee } = record;
  const rows = query ? forms : simpleForms;
  useDictionaries(rows);
  const { page, form } = useFormEditor<EmployeeValues>({
    route,
    navigation,
    about: query?.employeeId,
    record,
    opened: employee && valuesOf(employee),
    follow,
    // The stored numbers go along with the edited ones, so the check can compare the two.
    check: ({ phones }) => wrongPhones(phones, employee && phonesOf(employee)),
    // `params` is empty because the callback builds what is sent: the edits are laid onto the
    // values of `now`, not onto the record the form was opened with.
    save: (values, write, onto) =>
      write({
        fetchName: query ? 'editEmployee' : 'editSelf',
        params: {},
        readFirst: readFirst(fetchName, query ?? {}, (now) =>
          editedEmployee(onto(valuesOf(now), { workMobile: true, privatePhone: true }), now),
        ),
        success() {
          showToUser(values);
          Toast.show('编辑成功');
        },
      }),
  });
  return (
    <EditorPage title={title} {...page}>
      {form && <Form {...form} forms={rows} />}
    </EditorPage>
  );
}

/**
 * Returns the fields that change along with the edited one, or undefined if none do. For someone
 * born on 2000-06-15, the age is 24 on 2024-06-14 and 25 a day later.
 */
function follow(changed: keyof EmployeeValues, values: Partial<EmployeeValues>): Partial<EmployeeValues> | undefined {
  const { phones, identityCard = '', dateOfBirth } = values;
  if (changed === 'phones' && phones) return phoneFields(phones);
  // A number that is half typed or fails the check leaves the date of birth as it was.
  if (changed === 'identityCard' && checkIdCardNo(identityCard))
    return { dateOfBirth: getIdCardInfo(identityCard).birthday };
  // By Chinese custom the first year of life counts as 1.
  if (changed === 'dateOfBirth' && dateOfBirth) return { age: String(dayjs().diff(dateOfBirth, 'year') + 1) };
}

/** After editing their own record, users find it changed wherever the app shows who is signed in. */
function showToUser({ employeeId, name, gender, photo }: EmployeeValues) {
  // Compares ids rather than asking for `self`, so users who reach their own record by its id are
  // covered too.
  if (employeeId !== session.selfEmpId) return;
  // `photo` gets the portrait worked out with the gender, `avatar` the value as entered.
  store.dispatch(updateUser({ name, gender, photo: portraitOf(photo, gender), avatar: photo }));
  // The user's number for calls may have changed.
  emitRefresh('mine');
}
