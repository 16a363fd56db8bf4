/*
 * Runs the transfer dialog with the real store and faked server answers, and checks what is sent,
 * shown and opened. Each test queues an answer, starts a transfer through the ref and then presses
 * buttons or moves the clock. The store and the mocks outlive a single test, so whatever one
 * leaves behind has to be reset.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import { Toast } from '@/api/toast';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { TransferDialog, type TransferHandle, type TransferInfo } from './TransferDialog';

/**
 * The prefix "mock" is required: Jest lifts `jest.mock` above the imports and lets its factory use
 * only outer variables named so.
 */
const mockNavigation = { push: jest.fn() };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));
const mockRequest = jest.fn();
/** What the lead has become by now. */
const mockLead: { relevanceId?: string } = {};
jest.mock('axios', () => ({
  ...jest.requireActual('axios'),
  __esModule: true,
  default: {
    create: () => ({
      // Only transfers reach `mockRequest`; any other request, such as reading the lead first, is
      // answered with `mockLead`.
      request: async (config: { url: string }) =>
        /transfer/.test(config.url) ? mockRequest(config) : { data: { success: true, data: mockLead } },
    }),
  },
}));

const toast = jest.spyOn(Toast, 'show').mockImplementation();
const onDone = jest.fn();
const dialog = createRef<TransferHandle>();
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  // Forgets the calls but keeps queued answers, which is why a test that leaves one unused ends
  // with `mockReset`.
  jest.clearAllMocks();
  // Consent given for good in one test would make the following ones pay without asking.
  store.dispatch(updateInfo({ dontReminderPay: false }));
  render(
    <Provider store={store}>
      <TransferDialog ref={dialog} />
    </Provider>,
  );
});

const lead = { keyType: '4-0', poolNo: 'PL1' };
/**
 * The asynchronous `act` waits until the answer has been handled and the next step is on the
 * screen.
 */
const transfer = (info: TransferInfo, answer: object) => {
  mockRequest.mockResolvedValueOnce({ data: answer });
  return act(async () => dialog.current?.transfer(info, onDone, '资源'));
};
const sent = () => mockRequest.mock.calls.map(([{ data }]) => data);
/**
 * The details come as JSON text within the answer. A balance of 5 just covers the fee of 5, so
 * consent is asked for and not a top-up.
 */
const needsPay = {
  code: 143000,
  message: 'no',
  data: JSON.stringify({ chargeFee: 5, payAccountBalanceDTO: { userBalance: 5 } }),
};

// With neither `poolNo` nor `relatedNo` the dialog stops before any request.
test('a lead without an identity is not sent', async () => {
  await transfer({ keyType: '4-0' }, {});
  expect(toast).toHaveBeenCalledWith('数据异常，请检查');
  expect(mockRequest).not.toHaveBeenCalled();
  mockRequest.mockReset();
});

// `toHouse` decides which number counts and which page opens: `myCustomerNo` for a customer,
// `houseNo` for a listing. The second transfer shows that the delayed opening works again in a
// dialog used before.
test('each new record opens by itself, a listing after a customer too', async () => {
  await transfer(lead, { success: true, data: { type: 2, myCustomerNo: 'KY1' } });
  expect(onDone).toHaveBeenLastCalledWith('KY1');
  expect(screen.getByText('恭喜您转客源成功(重复，已合并)~')).toBeTruthy();
  act(() => jest.advanceTimersByTime(1200));
  expect(mockNavigation.push).toHaveBeenLastCalledWith('CustomerDetail', { id: 'KY1' });

  await transfer({ ...lead, toHouse: true }, { success: true, data: { type: 1, houseNo: 'SH1' } });
  act(() => jest.advanceTimersByTime(1200));
  expect(mockNavigation.push).toHaveBeenLastCalledWith('SecondHouseDetail', { id: 'SH1' });
});

test('a fee is paid with the user’s consent, given once or for good', async () => {
  await transfer(lead, needsPay);
  // Asking for the fee once more brings the card back, so that '不再提醒' can be pressed.
  mockRequest.mockResolvedValueOnce({ data: needsPay });
  await act(async () => fireEvent.press(screen.getByText('确认转客户')));
  expect(sent()).toMatchObject([{ personalPay: undefined }, { ...lead, personalPay: 1 }]);

  fireEvent.press(screen.getByText('不再提醒'));
  // Still two: that press only stores the consent, and the next transfer carries it.
  expect(mockRequest).toHaveBeenCalledTimes(2);
  await transfer(lead, { success: true, data: {} });
  expect(sent().at(-1)).toMatchObject({ personalPay: 1 });
  expect(screen.getByText('操作失败。转客户失败')).toBeTruthy();
});

test('a lead is not paid for again where the answer to the payment was lost', async () => {
  await transfer(lead, needsPay);
  mockRequest.mockRejectedValueOnce(new Error('cut'));
  await act(async () => fireEvent.press(screen.getByText('确认转客户')));
  expect(screen.getByText('转客源结果未知')).toBeTruthy();
  // From here on the lead reads as customer KY1, so the repeated transfer ends with that number
  // and sends no third request.
  mockLead.relevanceId = 'KY1';
  await transfer({ ...lead, personalPay: 1 }, {});
  expect(onDone).toHaveBeenLastCalledWith('KY1');
  expect(mockRequest).toHaveBeenCalledTimes(2);
  mockRequest.mockReset();
  mockLead.relevanceId = undefined;
});

// The second call comes while the first is busy and is ignored. The late answer must still show
// the title of the first lead, and the consent must send PL1, not PL2.
test('consent reaches the lead whose fee was told, whatever was tapped meanwhile', async () => {
  let answer = (_: object) => {};
  mockRequest.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await act(async () => dialog.current?.transfer(lead, onDone, '资源'));
  await act(async () => dialog.current?.transfer({ ...lead, poolNo: 'PL2' }, onDone, '别的'));
  await act(async () => answer({ data: needsPay }));
  expect(screen.getByText(/【资源】/)).toBeTruthy();
  mockRequest.mockResolvedValueOnce({ data: { success: true, data: { type: 1 } } });
  await act(async () => fireEvent.press(screen.getByText('确认转客户')));
  expect(sent()).toMatchObject([lead, { ...lead, personalPay: 1 }]);
});

// This refusal closes the dialog at once, and the notice is looked for a second later.
test('customers that were neglected take the place of the dialog', async () => {
  await transfer(lead, { code: 81021, data: JSON.stringify({ myCustomerNoList: { KY7: {} } }) });
  expect(screen.queryByText('努力转换中...')).toBeNull();
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('暂时无法转客户')).toBeTruthy();
});
