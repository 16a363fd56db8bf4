/*
 * Drives `useWrite` against a request function that merely collects its calls, so that each test
 * plays the backend and chooses when and how a call ends. A write goes through the hook into
 * `mockSent`; the test then calls its `success`, `fail` or `final` and looks at what was sent,
 * what the caller heard and whether `writing` is still true. Hooks opened separately stand for
 * separate screens. The employee in `session` and the function that draws questions are replaced
 * to change who is signed in and what the user answers.
 */
import { act, renderHook } from '@testing-library/react-native';
import { noAnswer, notSent } from '@/api/failureText';
import type { RequestOptions } from '@/api/request';
import { session } from '@/api/session';
import { companyConfigChange } from './companyConfigChange';
import { keysFirst } from './readFirst';
import { update } from './section/systemInfo';
import { store } from './store';
import { type Asked, onQuestion } from './useConfirm';
import { useWrite } from './useWrite';

const mockSent: RequestOptions<'deleteRemind'>[] = [];
jest.mock('@/api/request', () => ({
  onExpired: () => {},
  request: (call: RequestOptions<'deleteRemind'>) => mockSent.push(call),
}));

const open = () => renderHook(() => useWrite());
const remove = ({ result }: ReturnType<typeof open>, remindNo: string) =>
  act(() => void result.current.write({ fetchName: 'deleteRemind', params: { remindNo } }));
/**
 * Ends the oldest call through `final` alone; `success` or `fail` must be called before it where a
 * test needs them. Running writes are known across all hooks, so a test has to end what it began:
 * emptying `mockSent` doesn't do that, and the next test would find the same write still running.
 */
const answer = (ok = true) => act(() => mockSent.shift()?.final?.(ok));
const sent = () => mockSent.map(({ params }) => params && 'remindNo' in params && params.remindNo);

beforeEach(() => {
  mockSent.length = 0;
  session.selfEmpId = 'EP1';
});

test('a record is written once at a time, from whatever screen, and another one meanwhile', () => {
  const list = open();
  remove(list, '1');
  // The other screen's `1` is turned away while the first one runs; `2` names another record and
  // goes out.
  for (const one of ['1', '2']) remove(one === '1' ? open() : list, one);
  expect(sent()).toEqual(['1', '2']);
  const ended = jest.fn();
  act(() => void list.result.current.write({ fetchName: 'deleteRemind', params: { remindNo: '1' }, final: ended }));
  // The refused write gets its `final` at once, without a request, so that its caller doesn't wait
  // for an end that never comes.
  expect(ended).toHaveBeenCalledWith(false);
  answer();
  // This hook has begun two writes, so the first end lowers its count from 2 to 1 and the button
  // stays busy.
  expect(list.result.current.writing).toBe(true);
  answer();
  expect(list.result.current.writing).toBe(false);
  remove(list, '1');
  expect(sent()).toEqual(['1']);
  answer();
});

test('what one employee has begun isn’t written as the next one', () => {
  const screen = open();
  // The hook keeps the employee it was mounted with, here `EP1`. Both nobody and `EP2` differ from
  // that, and the write is given up before any request.
  for (const somebody of ['', 'EP2']) {
    session.selfEmpId = somebody;
    remove(screen, '1');
  }
  expect(sent()).toEqual([]);
  session.selfEmpId = 'EP1';
  remove(screen, '1');
  expect(sent()).toEqual(['1']);
  answer();
});

test.each([
  ['the one before has written', 'EP1'],
  ['was begun while nobody was signed in', ''],
])('the next employee hears nothing of what %s', (_, author) => {
  session.selfEmpId = author;
  const told = jest.fn();
  const { result } = open();
  const params = { remindNo: '1' };
  act(() => void result.current.write({ fetchName: 'deleteRemind', params, success: told, fail: told }));
  const [call] = mockSent;
  // Both callbacks come while `EP2` is signed in and stay silent. Once the author is back they are
  // heard, one success and one failure, hence 2.
  for (const somebody of ['EP2', author]) {
    session.selfEmpId = somebody;
    call?.success?.([] as never, {});
    call?.fail?.({ message: '50000:繁忙' });
    expect(told).toHaveBeenCalledTimes(somebody === author ? 2 : 0);
  }
  answer();
});

test.each([
  ['without an answer may have been carried out', { message: noAnswer }, true],
  ['that never left the phone was not', { message: notSent }, false],
  ['that was refused was not', { code: 50000, message: '50000:繁忙' }, false],
])('a write %s', (_, refusal, reloads) => {
  const told = jest.fn();
  const { result } = open();
  // The store is shared by the cases, so the signal that an earlier one has set must be lowered
  // first.
  store.dispatch(update({ remind: false }));
  act(() => void result.current.write({ fetchName: 'deleteRemind', params: { remindNo: '1' }, fail: told }));
  mockSent[0]?.fail?.(refusal);
  expect(store.getState().systemInfo.remind).toBe(reloads);
  // A lost response is told in other words than the request's own, since the write may have
  // succeeded; the other failures reach the caller unchanged.
  expect(told.mock.calls[0][0].message === refusal.message).toBe(!reloads);
  answer();
});

test('a write that asks goes out once the user agrees', async () => {
  const questions: Asked[] = [];
  onQuestion((asked) => {
    questions.push(asked);
    return () => {};
  });
  const ended = jest.fn();
  const { result } = open();
  for (const agreed of [false, true]) {
    const ask = { message: '确认删除该提醒？', okText: '删除' };
    act(() => void result.current.write({ ask, fetchName: 'deleteRemind', params: { remindNo: '1' }, final: ended }));
    expect(sent()).toEqual([]);
    // The answer arrives through a promise, so the write begins only after this asynchronous `act`
    // has let it settle.
    await act(async () => void questions.shift()?.answer(agreed));
    expect(sent()).toEqual(agreed ? ['1'] : []);
    // The single `false` comes from the refusal in the first round. In the second the request is
    // still open, so `final` hasn't been called again.
    expect(ended.mock.calls).toEqual([[false]]);
  }
  answer();
});

test('what costs is asked about before it goes out again after a lost answer, also from another screen', async () => {
  const questions: Asked[] = [];
  onQuestion((asked) => {
    questions.push(asked);
    return () => {};
  });
  // Opens a new hook for each call: the doubt about a lost write must not hang on the screen that
  // sent it.
  const hand = (count: number, companyId = 'AC1') => {
    const { result } = open();
    return act(async () => void result.current.write({ fetchName: 'distributeSeat', params: { count, companyId } }));
  };
  const counts = () => mockSent.map(({ params }) => (params as unknown as { count: number }).count);
  await hand(1);
  mockSent[0]?.fail?.({ message: noAnswer });
  // Ending with `false` after a lost response keeps the doubt, where a plain refusal of a first
  // try would clear it.
  answer(false);
  // Another company is other work, so the doubt about `AC1` doesn't hold this one up.
  await hand(2, 'AC2');
  answer();
  // The count has changed from 1 to 2, but the company is the same: the user is asked, and nothing
  // goes out yet.
  await hand(2);
  expect(counts()).toEqual([]);
  await act(async () => void questions.shift()?.answer(false));
  expect(counts()).toEqual([]);
  // The refused try leaves the doubt in place, so the second round asks again. Its success clears
  // the doubt, and the 4 that follows goes out unasked.
  for (const ok of [false, true]) {
    await hand(3);
    await act(async () => void questions.shift()?.answer(true));
    expect(counts()).toEqual([3]);
    // Refused, but the first may have been carried out all the same.
    if (!ok) mockSent[0]?.fail?.({ code: 50000, message: '50000:繁忙' });
    answer(ok);
  }
  await hand(4);
  expect(counts()).toEqual([4]);
  answer();
});

describe('a write that builds on what the backend knows', () => {
  const read = { shNo: 'SH1', selectColumns: 'second_house_no|rent_json' };
  const save = ({ result }: ReturnType<typeof open>, fail = jest.fn()) => {
    act(
      () =>
        void result.current.write({
          fetchName: 'updateSecondHouse',
          params: { secondHouseNo: 'SH1', rentPriceSum: '4000' },
          readFirst: keysFirst('secondHouseDetail', read, 'rentJson', { rentType: 'KV2' }),
          fail,
        }),
    );
    return fail;
  };
  // Plays the response to the read. The write that builds on it is sent from within `success`, so
  // it is in `mockSent` when this returns. An empty list counts as a response here, not as a
  // failure.
  const answerRead = (record: unknown) =>
    act(() => {
      const call = mockSent.shift();
      if (record) call?.success?.(record as never, {});
      else call?.fail?.({ message: '500:出错' });
      call?.final?.(Boolean(record));
    });

  test('reads it just before, keeps what others have written, and waits for its turn', async () => {
    const screen = open();
    save(screen);
    // The second save waits without even reading: a record read now would lack what the first is
    // about to store.
    save(open());
    expect(mockSent).toMatchObject([{ fetchName: 'secondHouseDetail', params: read }]);
    // The stored `services` must survive while `rentType` goes from `KV1` to `KV2`.
    answerRead({ secondHouseNo: 'SH1', rentJson: '{"rentType":"KV1","services":["bed"]}' });
    expect(mockSent).toMatchObject([
      {
        fetchName: 'updateSecondHouse',
        params: { secondHouseNo: 'SH1', rentPriceSum: '4000', rentJson: '{"rentType":"KV2","services":["bed"]}' },
      },
    ]);
    await act(async () => answer());
    expect(screen.result.current.writing).toBe(false);
    expect(mockSent).toMatchObject([{ fetchName: 'secondHouseDetail', params: read }]);
    // Lets the waiting save's read fail, which ends its turn and leaves the record free for the
    // next test.
    answerRead(undefined);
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
    // A failed read and a missing record are each told once; the next employee is told nothing.
    expect(fail).toHaveBeenCalledTimes(failures);
    expect(screen.result.current.writing).toBe(false);
  });

  // What the read finds also chooses the operation: a record is edited by its `id`, with the old
  // flags kept, and without one a new record is added for the company.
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
    act(() => void result.current.write(companyConfigChange('resourceConfig', { trueFlag: true }, 'AC1')));
    answerRead(record);
    expect(mockSent.map(({ fetchName, params }) => ({ fetchName, params }))).toEqual([written]);
    answer();
  });
});
