import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import type { EmployeeDetail } from '@/api/record/organization/employeeDetail';
import { session } from '@/api/session';
import { Toast } from '@/api/toast';
import { checkIdCardNo, getIdCardInfo } from '@/api/value/idCardValidator';
import { portraitOf } from '@/api/value/toUri';
import { checkedValues } from '@/components/form/editor/checkedValues';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { Form, type FormHandle } from '@/components/form/Form';
import { useRecord } from '@/components/record/useRecord';
import { existing } from '@/components/record/WhenLoaded';
import type { ScreenProps } from '@/components/ui/screen/route';
import { emitRefresh } from '@/store/emitRefresh';
import { readFirst } from '@/store/readFirst';
import { updateUser } from '@/store/section/loginInfo';
import { store } from '@/store/store';
import { EmployeePhoneFields } from './EmployeePhoneFields';
import { forms, forms2, simpleForms } from './employeeForms';
import { type EmployeePhones, phonesOf, wrongPhones } from './employeePhones';
import { type EmployeeValues, editedEmployee, valuesOf } from './employeeValues';

/** What was changed, by the form in which it stands. */
interface Entered {
  main?: Partial<EmployeeValues>;
  profile?: Partial<EmployeeValues>;
  phones?: EmployeePhones;
}

type Shown = Pick<EmployeeDetail, 'employeeId' | 'name' | 'gender' | 'photo'>;

/** Edits an employee's record. */
export function EmployeeEdit({ route, navigation, title }: ScreenProps<'EmployeeEdit'>) {
  const query = 'self' in route.params ? undefined : { employeeId: route.params.employeeId };
  const fetchName = query ? 'employeeDetail' : 'selfDetail';
  const record = existing(useRecord({ fetchName, params: query }));
  const { data: employee } = record;
  const { unsaved, keep, save, saving, leave } = useSave<Entered>(route);
  const [entered, setEntered] = useState<Entered>(unsaved ?? {});
  const phones = entered.phones ?? (employee && phonesOf(employee));
  const main = useRef<FormHandle<EmployeeValues>>(null);
  const profile = useRef<FormHandle<EmployeeValues>>(null);

  const change = (part: Entered) => {
    const changed = { ...entered, ...part };
    setEntered(changed);
    keep(changed);
  };
  const changeMain = (key: keyof EmployeeValues, value: unknown) => {
    const changed = { ...entered.main, [key]: value };
    const isKnown = key === 'identityCard' && checkIdCardNo(String(value));
    if (!query || !isKnown) return change({ main: changed });
    const { birthday: dateOfBirth } = getIdCardInfo(String(value));
    profile.current?.updateData({ dateOfBirth });
    change({ main: changed, profile: { ...entered.profile, dateOfBirth } });
  };
  const changeProfile = (key: keyof EmployeeValues, value: unknown) => {
    const further = key === 'dateOfBirth' && value ? { age: ageOn(String(value)) } : {};
    profile.current?.updateData(further);
    change({ profile: { ...entered.profile, [key]: value, ...further } });
  };

  const submit = () => {
    if (!employee || !phones) return;
    const handles = query ? [main.current, profile.current] : [main.current];
    if (!checkedValues(handles, wrongPhones(phones, employee))) return;
    const values = { ...entered.main, ...entered.profile };
    save(entered, {
      fetchName: query ? 'editEmployee' : 'editSelf',
      params: {},
      readFirst: readFirst(fetchName, query ?? {}, (now) => editedEmployee(now, employee, { values, phones })),
      success() {
        showToUser({ ...employee, ...values });
        Toast.show('编辑成功');
        leave(navigation.goBack);
      },
    });
  };

  return (
    <EditorPage title={title} goBack={navigation.goBack} save={submit} saving={saving} record={record}>
      {employee && phones && (
        <>
          <Form
            ref={main}
            forms={query ? forms : simpleForms}
            defaultValue={valuesOf(employee)}
            unsaved={unsaved?.main}
            changeValue={changeMain}
          />
          <EmployeePhoneFields phones={phones} onChange={(changed) => change({ phones: changed })} />
          {query && (
            <Form
              ref={profile}
              forms={forms2}
              defaultValue={valuesOf(employee)}
              unsaved={unsaved?.profile}
              changeValue={changeProfile}
            />
          )}
        </>
      )}
    </EditorPage>
  );
}

/** After editing their own record, users find it changed wherever the app shows who is signed in. */
function showToUser({ employeeId, name, gender, photo }: Shown) {
  if (employeeId !== session.selfEmpId) return;
  store.dispatch(updateUser({ name, gender, photo: portraitOf(photo, gender), avatar: photo }));
  // Another number may call for them now.
  emitRefresh('mine');
}

/** The year that somebody is in, as ages are counted here. */
const ageOn = (dateOfBirth: string) => String(dayjs().diff(dateOfBirth, 'year') + 1);
