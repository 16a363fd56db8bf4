import type { NoticeBody } from '@/api/record/app/notice';
import { testFirm } from '../../testFirm';

const { firm, own, neighbour, colleague } = testFirm();

test.each([
  ['one company', own],
  ['another one', neighbour],
])('an appointment that %s is told of can be opened, and is the one told of', async (_whose, call) => {
  const { records = [] } = await call('getSystemList', { type: '10' });
  expect(records).toHaveLength(1);
  const { appointmentNo: relatedNo, text2 }: NoticeBody = JSON.parse(records[0]?.msgBody ?? '{}');
  const { detail } = await call('getCornucopiaDetail2', { keyType: '2-0', relatedNo });
  expect(detail?.phone).toMatch(new RegExp(`^\\d{7}${text2}$`));
});

test('an appointment is neither told nor shown to who may not see leads', async () => {
  const accountant = colleague(firm.employees.find(({ loginName }) => loginName === '100212')?.employeeId ?? '');
  expect((await accountant('getSystemList', { type: '10' })).records).toEqual([]);
  const { records = [] } = await own('getSystemList', { type: '10' });
  const { appointmentNo: relatedNo }: NoticeBody = JSON.parse(records[0]?.msgBody ?? '{}');
  await expect(accountant('getCornucopiaDetail2', { keyType: '2-0', relatedNo })).rejects.toThrow('没有此功能的权限');
});
