import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { RequestOptions } from '@/api/request';
import { type DidCallInfo, updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { DidCallOverlay } from './DidCallOverlay';

const mockCalls: RequestOptions<'transferCustomer'>[] = [];
/** What the lead has become by now. */
const mockLead: { relevanceId?: string } = {};
jest.mock('@/api/request', () => ({
  onExpired: () => {},
  request(call: RequestOptions<'transferCustomer'>) {
    if (call.fetchName === 'transferCustomer') return mockCalls.push(call);
    call.success?.(mockLead as never, {});
    call.final?.(true);
  },
}));

const metrics = { frame: { x: 0, y: 0, width: 400, height: 900 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

const nowCalling = (myCustomerNo: string, about?: Partial<DidCallInfo>) =>
  store.dispatch(
    updateInfo({ didCallInfo: { taskNo: 'DT1', resourceNo: 'ZY1', customer: { myCustomerNo }, ...about } }),
  );

const relate = () => screen.getByLabelText('关联线索');
const answer = (type?: 1) =>
  act(() => {
    const call = mockCalls.shift();
    call?.success?.({ type }, {});
    call?.final?.(true);
  });

test('the lead of a task is related to whom it was asked for, and to nobody who is called since', () => {
  nowCalling('KY1');
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <DidCallOverlay />
      </SafeAreaProvider>
    </Provider>,
  );
  fireEvent.press(relate());
  fireEvent.press(relate());
  expect(mockCalls.map(({ params }) => params)).toEqual([
    { keyType: '4-0', relatedNo: 'ZY1', appointMyCustomerNo: 'KY1' },
  ]);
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

  // A colleague has found out who it is.
  act(() => void nowCalling('KY3'));
  mockLead.relevanceId = 'KY9';
  fireEvent.press(relate());
  expect(mockCalls).toHaveLength(0);
  expect(store.getState().systemInfo.cornucopia).toEqual({ resourceNo: 'ZY1', relevanceId: ['KY9'] });

  act(() => void nowCalling('KY3', { resourceNo: '' }));
  expect(screen.queryByLabelText('关联线索')).toBeNull();
  fireEvent.press(screen.getByLabelText('结束群呼'));
  expect(screen.queryByLabelText('结束群呼')).toBeNull();
});
