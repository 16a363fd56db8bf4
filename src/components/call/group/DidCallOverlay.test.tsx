/*
 * Checks the panel of a running group call on the real store, with the request layer replaced.
 * `transferCustomer` and `operateDIDTask` wait in `mockCalls` until `answer` or `fail` settles the
 * oldest one, while other requests succeed at once with `mockLead`. That lets a test change the
 * customer, or close the panel, while a call is still open. The store and `mockLead` aren't reset
 * between tests, so each test sets the call info it needs through `nowCalling`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { noAnswer, notSent } from '@/api/failureText';
import { followsMissing } from '@/api/record/customer/contact';
import type { RequestOptions } from '@/api/request';
import { type DidCallInfo, updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { DidCallOverlay } from './DidCallOverlay';

/**
 * The `mock` prefix is required: Jest lifts `jest.mock` above the imports and lets its factory use
 * only outer variables named like this.
 */
const mockCalls: RequestOptions<'transferCustomer' | 'operateDIDTask'>[] = [];
/** What the lead has become by now. */
const mockLead: { relevanceId?: string } = {};
jest.mock('@/api/request', () => ({
  onExpired: () => {},
  request(call: RequestOptions<'transferCustomer' | 'operateDIDTask'>) {
    if (['transferCustomer', 'operateDIDTask'].includes(call.fetchName)) return mockCalls.push(call);
    // Answers before `request` returns, so a write that waits for a read is queued as soon as the
    // button is pressed. `mockLead` has no `records`, so a look at the finished tasks finds none
    // and the next call may go out.
    call.success?.(mockLead as never, {});
    call.final?.(true);
  },
}));

const metrics = { frame: { x: 0, y: 0, width: 400, height: 900 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

/**
 * `about` comes last and can replace the default customer or lead. The new info has no
 * `isRelated`, so the link button starts enabled for each customer.
 */
const nowCalling = (myCustomerNo: string, about?: Partial<DidCallInfo>) =>
  store.dispatch(
    updateInfo({ didCallInfo: { taskNo: 'DT1', resourceNo: 'ZY1', customer: { myCustomerNo }, ...about } }),
  );

const open = () =>
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <DidCallOverlay />
      </SafeAreaProvider>
    </Provider>,
  );

const relate = () => screen.getByLabelText('关联线索');
/**
 * Without a `type` the call succeeds but the relation doesn't count as made: the button stays
 * enabled and can be pressed again.
 */
const answer = (type?: 1) =>
  act(() => {
    const call = mockCalls.shift();
    call?.success?.({ type }, {});
    call?.final?.(true);
  });
const fail = (refusal: { code?: number; message: string }) =>
  act(() => {
    const call = mockCalls.shift();
    call?.fail?.(refusal);
    call?.final?.(false);
  });

test('the lead of a task is related to whom it was asked for, and to nobody who is called since', () => {
  nowCalling('KY1');
  open();
  fireEvent.press(relate());
  fireEvent.press(relate());
  // Pressed twice, sent once: the second press falls into the time when the first has no answer.
  expect(mockCalls.map(({ params }) => params)).toEqual([
    { keyType: '4-0', relatedNo: 'ZY1', appointMyCustomerNo: 'KY1' },
  ]);
  // The answer for KY1 arrives when KY2 is on the line, so KY2 mustn't be marked as related.
  act(() => void nowCalling('KY2'));
  answer(1);
  expect(relate()).toBeEnabled();

  fireEvent.press(relate());
  answer();
  expect(relate()).toBeEnabled();
  fireEvent.press(relate());
  answer(1);
  expect(relate()).toBeDisabled();
  // Lists of leads hear of it.
  expect(store.getState().systemInfo.cornucopia).toEqual({ resourceNo: 'ZY1', relevanceId: ['KY2'] });

  // The next customer turns out to be the visitor, and the answer is lost.
  act(() => void nowCalling('KY3'));
  mockLead.relevanceId = 'KY2';
  fireEvent.press(relate());
  expect(mockCalls.at(-1)?.params).toMatchObject({ appointMyCustomerNo: 'KY3' });
  fail({ message: noAnswer });
  act(() => void nowCalling('KY4'));
  // The lead now reads as linked to KY3, though the answer to that call was lost. KY4 can still be
  // related, unlike after the link to KY9 below.
  mockLead.relevanceId = 'KY3';
  fireEvent.press(relate());
  answer(1);
  expect(relate()).toBeDisabled();

  // A colleague has already linked the visitor to somebody.
  act(() => void nowCalling('KY3'));
  mockLead.relevanceId = 'KY9';
  fireEvent.press(relate());
  expect(mockCalls).toHaveLength(0);
  expect(store.getState().systemInfo.cornucopia).toEqual({ resourceNo: 'ZY1', relevanceId: ['KY9'] });

  // A task without a lead has nothing to link, so the button is missing, not just disabled.
  act(() => void nowCalling('KY3', { resourceNo: '' }));
  expect(screen.queryByLabelText('关联线索')).toBeNull();
  fireEvent.press(screen.getByLabelText('结束群呼'));
  expect(screen.queryByLabelText('结束群呼')).toBeNull();
});

describe('while the next one is being called', () => {
  // Leaves the call for the next number unanswered, so each test below decides how it ends.
  const callNext = () => {
    nowCalling('KY1', { customer: { myCustomerNo: 'KY1', contactsBase: { name: '沈清和' } } });
    open();
    fireEvent.press(screen.getByLabelText('呼叫下一个'));
    // Who is on the line by now?
    expect(screen.getByLabelText('当前拨打 —')).toBeDisabled();
    expect(screen.getByLabelText('写跟进')).toBeDisabled();
    expect(relate()).toBeDisabled();
  };

  // The last column tells whether the panel stays with the earlier customer. Only missing
  // follow-ups keep it: that refusal doesn't close the panel, and the earlier customer is put
  // back.
  test.each([
    ['an answer gets lost', { message: noAnswer }, false],
    ['the phone is offline', { message: notSent }, false],
    ['the call is refused', { code: 50000, message: '50000:繁忙' }, false],
    ['a follow-up is missing', { code: followsMissing, message: '请写跟进' }, true],
  ])('%s', (_, refusal, stays) => {
    callNext();
    fail(refusal);
    expect(Boolean(screen.queryByLabelText('当前拨打 沈清和'))).toBe(stays);
    expect(Boolean(store.getState().commonInfo.didCallInfo)).toBe(stays);
  });

  test('the panel is closed, and stays so', () => {
    callNext();
    fireEvent.press(screen.getByLabelText('结束群呼'));
    // The call succeeds only after the panel was closed; its answer mustn't open the panel again.
    answer();
    expect(screen.queryByLabelText('结束群呼')).toBeNull();
  });
});
