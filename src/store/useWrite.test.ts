import { act, renderHook } from '@testing-library/react-native';
import type { RequestOptions } from '@/api/request';
import { session } from '@/api/session';
import { useWrite } from './useWrite';

const mockSent: RequestOptions<'deleteRemind'>[] = [];
jest.mock('@/api/request', () => ({
  onExpired: () => {},
  request: (call: RequestOptions<'deleteRemind'>) => mockSent.push(call),
}));

const open = () => renderHook(() => useWrite());
const remove = ({ result }: ReturnType<typeof open>, remindNo: string) =>
  act(() => result.current.write({ fetchName: 'deleteRemind', params: { remindNo }, record: remindNo }));
const answer = () => act(() => mockSent.shift()?.final?.(true));
const sent = () => mockSent.map(({ params }) => params && 'remindNo' in params && params.remindNo);

beforeEach(() => {
  mockSent.length = 0;
  session.selfEmpId = 'EP1';
});

test('a record is written once at a time, and another one meanwhile', () => {
  const list = open();
  for (const one of ['1', '1', '2']) remove(list, one);
  expect(sent()).toEqual(['1', '2']);
  answer();
  expect(list.result.current.writing).toBe(true);
  answer();
  expect(list.result.current.writing).toBe(false);
  remove(list, '1');
  expect(sent()).toEqual(['1']);
});

test('what one employee has begun isn’t written as the next one', () => {
  const screen = open();
  for (const somebody of ['', 'EP2']) {
    session.selfEmpId = somebody;
    remove(screen, '1');
  }
  expect(sent()).toEqual([]);
  session.selfEmpId = 'EP1';
  remove(screen, '1');
  expect(sent()).toEqual(['1']);
});
