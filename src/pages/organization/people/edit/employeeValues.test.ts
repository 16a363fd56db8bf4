import type { EmployeeDetail } from '@/api/record/organization/employeeDetail';
import { chooseLogin, phonesOf } from './employeePhones';
import { editedEmployee, newEmployee, valuesOf } from './employeeValues';

const opened: EmployeeDetail = {
  id: 'UR1',
  employeeId: 'EP1',
  name: '林晓雯',
  employeeNumber: 100201,
  entryDate: '2024-03-01 08:15:00',
  workMobile: '13862100001|13862100002',
  loginPhone: '13862100001',
  address: '苏州市工业园区',
  isEnableIntegral: true,
};

test('an edit sends the whole record as it is by now, with only what was changed', () => {
  const now = { ...opened, jobId: 'KV2', workMobile: '13862100001|13862100009' };
  const values = { name: '林晓', addressInfo: { ...valuesOf(opened).addressInfo, latitude: 31.987654321 } };
  expect(editedEmployee(now, opened, { values })).toEqual({
    ...now,
    name: '林晓',
    employeeNumber: '100201',
    latitude: 31.98765432,
    longitude: undefined,
    privatePhone: '$',
  });
  const phones = chooseLogin(phonesOf(opened), '2');
  expect(editedEmployee(now, opened, { values: { entryDate: '2024-03-02' }, phones })).toMatchObject({
    entryDate: '2024-03-02 09:00:00',
    loginPhone: '13862100002',
    workMobile: now.workMobile,
  });
});

test('a new employee gets any seat, the chosen ones, or none', () => {
  const add = (type: 'random' | 'choose', seats: string[]) =>
    newEmployee({ entryDate: '2024-03-01' }, phonesOf({ ...opened, privatePhone: '' }), {
      type,
      seats: seats.map((number) => ({ id: number, number })),
    });
  const common = { entryDate: '2024-03-01 09:00:00', workMobile: opened.workMobile, loginPhone: opened.loginPhone };
  expect(add('random', [])).toEqual({ ...common, randomSeat: true });
  expect(add('choose', ['ZX1', 'ZX2'])).toEqual({ ...common, seatNo: 'ZX1|ZX2' });
  expect(add('choose', [])).toEqual(common);
});
