/*
 * Runs the call sheet and the contact card on the real store, with axios, navigation, links, sound
 * and toasts replaced. Each request lands in `mockCalls` and stays open until `answer` resolves
 * it, so a test can act while one is under way: tap again, leave the card or sign in as somebody
 * else. The store keeps its content from test to test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import type { CustomerContact } from '@/api/record/customer/contact';
import { Toast } from '@/api/toast';
import { updateInfo } from '@/store/section/commonInfo';
import { login } from '@/store/section/loginInfo';
import { store } from '@/store/store';
import { type CallMethodHandle, CallMethodSheet } from './CallMethodSheet';
import { ContactCard } from './contact/ContactCard';

const mockNavigation = { push: jest.fn(), isFocused: () => true };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));
const mockOpen = jest.fn(async (_url: string) => true);
// The arrow function looks up `mockOpen` only when a link is opened; the factory itself may run
// before that constant is set.
jest.mock('@/platform/links', () => ({ openLink: (url: string) => mockOpen(url) }));
jest.mock('@/platform/sound', () => ({}));

/**
 * A caught request; `answer` settles it with a response body.
 */
interface Call {
  url: string;
  data?: object;
  answer(body: object): void;
}
const mockCalls: Call[] = [];
/**
 * Puts the body under `data`, where axios has it.
 */
const mockSend = ({ url, data }: Call) =>
  new Promise((resolve) => mockCalls.push({ url, data, answer: (body) => resolve({ data: body }) }));
jest.mock('axios', () => ({
  ...jest.requireActual('axios'),
  __esModule: true,
  default: { create: () => ({ request: (config: Call) => mockSend(config) }) },
}));

const toast = jest.spyOn(Toast, 'show').mockImplementation();
beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  // Emptied in place, since the mocked axios pushes into this same array.
  mockCalls.length = 0;
  mockOpen.mockClear();
});

/**
 * Answers the newest request, then waits one turn of the event loop, so that the promises behind
 * it and their state changes are done before `act` ends.
 */
const answer = (body: object) =>
  act(async () => {
    mockCalls.at(-1)?.answer(body);
    await new Promise(setImmediate);
  });
/**
 * A refused answer, whose details come as JSON text within `data`.
 */
const refusal = (code: number, data: object) => ({ success: false, code, message: 'no', data: JSON.stringify(data) });

const phones = [
  { phoneNo: '0512001', belongAddress: '苏州', displayType: 2 },
  { phoneNo: '0512002', belongAddress: '', displayType: 1 },
];
const target = { contactNo: 'CT1', phoneType: 2, sourceNumber: 'KY1' } as const;

/**
 * Clears the fields that earlier tests may have left, then sets those of this test. It calls the
 * target once and returns a function that calls it again.
 */
function openSheet(info: object) {
  store.dispatch(updateInfo({ phones: undefined, phoneX: undefined, isSolo: undefined, ...info }));
  const sheet = createRef<CallMethodHandle>();
  render(
    <Provider store={store}>
      <CallMethodSheet ref={sheet} sourceType={1} />
    </Provider>,
  );
  const call = () => act(() => sheet.current?.call(target));
  call();
  return call;
}

test('the number last called from is offered again', async () => {
  openSheet({ phones, phoneX: '0512002' });
  fireEvent.press(screen.getByText('确认拨打'));
  // 0512002 is second in the list, so it was the stored number that chose it and not the fallback
  // to the first.
  expect(mockCalls.at(-1)?.data).toEqual({ sourceType: 1, ...target, phoneX: '0512002', tempType: 1 });
  await answer({ success: true, data: '0512999' });
  // The number from the answer is dialled, not one of the contact's.
  expect(mockOpen).toHaveBeenCalledWith('tel:0512999');
});

test('the sheet looks for numbers when none are known', async () => {
  openSheet({ phones: [], phoneX: '0512002' });
  expect(screen.getByText('无可选小号')).toBeTruthy();
  expect(screen.queryByText('确认拨打')).toBeNull();
  await answer({ success: true, data: phones.slice(0, 1) });
  fireEvent.press(screen.getByText('确认拨打'));
  // The stored 0512002 isn't in the list that arrived, so its first number is used.
  expect(mockCalls.at(-1)?.data).toMatchObject({ phoneX: '0512001' });
  await answer({ success: true, data: '0512999' });
});

test('the numbers are asked for at each opening, and the known ones stay when that fails', async () => {
  const call = openSheet({ phones });
  await answer({ success: false, code: 500 });
  expect(screen.getByText('0512002')).toBeTruthy();
  call();
  await answer({ success: true, data: phones.slice(0, 1) });
  // A list that does arrive replaces the known one as a whole.
  expect(screen.queryByText('0512002')).toBeNull();
});

test('a single agent calls at once, and not twice', async () => {
  const call = openSheet({ isSolo: true });
  // The first call is still unanswered, so this one must not be sent.
  call();
  // The full list of requests also shows that a single agent's numbers aren't loaded.
  expect(mockCalls.map(({ data }) => data)).toEqual([{ sourceType: 1, ...target, tempType: 2 }]);
  await answer({ success: true, data: '0512999' });
  call();
  // Once the first call has been answered, calling works again.
  expect(mockCalls).toHaveLength(2);
});

test('missing follow-ups keep the user from calling', async () => {
  // `answer` waits for `setImmediate`; if that were faked too, the test would hang.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  openSheet({ phones });
  fireEvent.press(screen.getByText('回拨'));
  await answer(refusal(81023, { KY7: { contactsBase: '{"name":"沈女士"}' }, KY8: {} }));
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('沈女士')).toBeTruthy();
  fireEvent.press(screen.getByText('去写跟进'));
  // Two customers lack a follow-up, and the button leads to the first, KY7.
  expect(mockNavigation.push).toHaveBeenCalledWith('WriteFollow', { myCustomerNo: 'KY7' });
  jest.useRealTimers();
});

const contact: CustomerContact = { contactsId: 'CT1', number: 'KY1', name: '王先生', phone: '138****0001' };
const card = (info: CustomerContact) => (
  <Provider store={store}>
    <ContactCard info={info} editable call={() => {}} />
  </Provider>
);

test('a number that costs coins is paid for once, and forgotten with the one it belongs to', async () => {
  render(card(contact));
  fireEvent.press(screen.getByText('查号'));
  // 1.9 coins of the user's own and 0.1 given ones just cover the fee of 2, so paying is offered.
  await answer(refusal(143000, { chargeFee: 2, payAccountBalanceDTO: { userBalance: 1.9, userGiftAmount: 0.1 } }));
  fireEvent.press(screen.getByText('支付查看'));
  // Tapped while the paid request is under way, this must not send a third one.
  fireEvent.press(screen.getByText('查号'));
  expect(mockCalls.map(({ data }) => data)).toEqual([
    { contactNo: 'CT1', phoneType: 1, myCustomerNo: 'KY1' },
    { contactNo: 'CT1', phoneType: 1, myCustomerNo: 'KY1', personalPay: 1 },
  ]);
  await answer({ success: true, data: '13800000001' });
  expect(screen.getByText('13800000001')).toBeTruthy();
  expect(toast).toHaveBeenLastCalledWith('号码查看成功');

  // Another masked number means another phone, so the number looked up before must no longer be
  // shown.
  screen.rerender(card({ ...contact, phone: '139****0002' }));
  expect(screen.getByText('139****0002')).toBeTruthy();
});

test('a number that arrives after its card has gone waits for the next one, and only for who asked', async () => {
  const signIn = (employeeId: string) =>
    act(() =>
      store.dispatch(login({ token: '', userInfo: { employeeId, name: '', departmentId: '', companyId: '' } })),
    );
  const leave = () => screen.unmount();
  signIn('EP1');
  render(card(contact));
  fireEvent.press(screen.getByText('查号'));
  leave();

  // An agent who comes back meanwhile doesn't pay again.
  render(card(contact));
  fireEvent.press(screen.getByText('查号'));
  // The request outlives the card that sent it, and the second tap adds none.
  expect(mockCalls).toHaveLength(1);
  leave();
  await answer({ success: true, data: '13800000001' });

  // The number came while no card was shown. Another employee sees the masked one, and doesn't use
  // up what waits for the first.
  signIn('EP2');
  render(card(contact));
  expect(screen.getByText('138****0001')).toBeTruthy();
  leave();
  signIn('EP1');
  render(card(contact));
  expect(screen.getByText('13800000001')).toBeTruthy();
  leave();
  // The waiting number is handed out once; the next card is masked again.
  render(card(contact));
  expect(screen.getByText('138****0001')).toBeTruthy();
});

// For both the look-up and the call, a success without data must not pass for a number.
test('an answer without a number is no success', async () => {
  render(card(contact));
  fireEvent.press(screen.getByText('查号'));
  await answer({ success: true });
  expect(toast).toHaveBeenLastCalledWith('号码查看失败');
  expect(screen.getByText('138****0001')).toBeTruthy();

  openSheet({ phones });
  fireEvent.press(screen.getByText('无小号拨打'));
  await answer({ success: true });
  expect(mockOpen).not.toHaveBeenCalled();
});

// 1.99 coins fall just short of the fee of 2. Without a known fee, paying can't be offered either.
test.each([
  ['too few coins', { chargeFee: 2, payAccountBalanceDTO: { userBalance: 1.99 } }],
  ['no fee told', {}],
])('%s: the way leads to the recharge', async (_case, payment) => {
  render(card(contact));
  fireEvent.press(screen.getByText('查号'));
  await answer(refusal(143000, payment));
  fireEvent.press(screen.getByText('余额不足，去充值'));
  expect(mockNavigation.push).toHaveBeenCalledWith('Recharge', { isOwn: true });
  // Going to the recharge sends no paid request.
  expect(mockCalls).toHaveLength(1);
});

// The pairs tell whether 查号 and 验证, in this order, are disabled.
test.each([
  ['an ordinary number', {}, [false, true]],
  ['a number to verify', { phoneFlag: 1 }, [true, false]],
])('%s: look-up and verification exclude each other', (_case, flags, disabled) => {
  render(card({ ...contact, ...flags }));
  const isDisabled = (label: string) =>
    Boolean(screen.getByRole('button', { name: label }).props.accessibilityState?.disabled);
  expect(['查号', '验证'].map(isDisabled)).toEqual(disabled);
});
