import type { NoticeBody } from '@/api/record/app/notice';
import { testFirm } from '../../testFirm';

const { own, neighbour } = testFirm();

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
