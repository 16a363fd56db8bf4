import { act, renderHook } from '@testing-library/react-native';
import { noAnswer, notSent } from '@/api/failureText';
import type { RequestOptions } from '@/api/request';
import { session } from '@/api/session';
import { companyConfigChange } from './companyConfigChange';
import { keysFirst } from './readFirst';
import { update } from './section/systemInfo';
import { store } from './store';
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

test('the next employee hears nothing of what the one before has written', () => {
  const told = jest.fn();
  const { result } = open();
  const params = { remindNo: '1' };
  act(() => result.current.write({ fetchName: 'deleteRemind', params, success: told, fail: told }));
  const [call] = mockSent;
  for (const somebody of ['EP2', 'EP1']) {
    session.selfEmpId = somebody;
    call?.success?.([] as never, {});
    call?.fail?.({ message: '50000:繁忙' });
    expect(told).toHaveBeenCalledTimes(somebody === 'EP1' ? 2 : 0);
  }
  answer();
});

test.each([
  ['without an answer may have been carried out', noAnswer, true],
  ['that never left the phone was not', notSent, false],
  ['that was refused was not', '50000:繁忙', false],
])('a write %s', (_, message, reloads) => {
  const told = jest.fn();
  const { result } = open();
  store.dispatch(update({ remind: false }));
  act(() => result.current.write({ fetchName: 'deleteRemind', params: { remindNo: '1' }, fail: told }));
  mockSent[0]?.fail?.({ message });
  expect(store.getState().systemInfo.remind).toBe(reloads);
  expect(told.mock.calls[0][0].message === message).toBe(!reloads);
  answer();
});

describe('a write that builds on what the backend knows', () => {
  const read = { shNo: 'SH1', selectColumns: 'second_house_no|rent_json' };
  const save = ({ result }: ReturnType<typeof open>, fail = jest.fn()) => {
    act(() =>
      result.current.write({
        fetchName: 'updateSecondHouse',
        params: { secondHouseNo: 'SH1', rentPriceSum: '4000' },
        readFirst: keysFirst('secondHouseDetail', read, 'rentJson', { rentType: 'KV2' }),
        fail,
      }),
    );
    return fail;
  };
  const answerRead = (record: unknown) =>
    act(() => {
      const call = mockSent.shift();
      if (record) call?.success?.(record as never, {});
      else call?.fail?.({ message: '500:出错' });
      call?.final?.(Boolean(record));
    });

  test('reads it just before, and keeps what others have written', () => {
    const screen = open();
    save(screen);
    save(screen);
    expect(mockSent).toMatchObject([{ fetchName: 'secondHouseDetail', params: read }]);
    answerRead({ secondHouseNo: 'SH1', rentJson: '{"rentType":"KV1","services":["bed"]}' });
    save(screen);
    expect(mockSent).toMatchObject([
      {
        fetchName: 'updateSecondHouse',
        params: { secondHouseNo: 'SH1', rentPriceSum: '4000', rentJson: '{"rentType":"KV2","services":["bed"]}' },
      },
    ]);
    answer();
    expect(screen.result.current.writing).toBe(false);
  });

  test.each([
    ['it fails', undefined, 'EP1', 1],
    ['no record comes', [], 'EP1', 1],
    ['another has signed in', {}, 'EP2', 0],
  ])('sends nothing when %s', (_, record, employee, failures) => {
    const screen = open();
    const fail = save(screen);
    session.selfEmpId = employee;
    answerRead(record);
    expect(mockSent).toEqual([]);
    expect(fail).toHaveBeenCalledTimes(failures);
    expect(screen.result.current.writing).toBe(false);
  });

  test.each([
    [
      'added to one that is there',
      { id: 'CC1', resourceConfig: '{"falseFlag":false}', houseConfig: '{}' },
      { fetchName: 'editCompanyConfig', params: { id: 'CC1', resourceConfig: '{"falseFlag":false,"trueFlag":true}' } },
    ],
    [
      'the first of a new one',
      [],
      { fetchName: 'addCompanyConfig', params: { companyId: 'AC1', resourceConfig: '{"trueFlag":true}' } },
    ],
  ])('a setting of a company, %s', (_, record, written) => {
    const { result } = open();
    act(() => result.current.write(companyConfigChange('resourceConfig', { trueFlag: true }, 'AC1')));
    answerRead(record);
    expect(mockSent.map(({ fetchName, params }) => ({ fetchName, params }))).toEqual([written]);
    answer();
  });
});
