/*
 * Runs one walk through the panel with a faked `request`: choose all in the first search, switch
 * to the second, then call and relate. The two searches share one customer, so the numbers sent
 * out show whether choices that are off screen are dropped.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { request } from '@/api/request';
import { Toast } from '@/api/toast';
import { store } from '@/store/store';
import { SuspectCustomerPanel } from './SuspectCustomerPanel';

jest.mock('@/api/request');
/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`.
 */
const mockPush = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ push: mockPush }),
}));

/**
 * With initial metrics the provider can render its children at once, without waiting for a native
 * measurement that doesn't come in a test.
 */
const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };
/**
 * Keyed by `suspectType`. KY2 is in both lists, so after choosing KY1 and KY2 in search 1 only KY2
 * is left in search 2.
 */
const found = { 1: ['KY1', 'KY2'], 2: ['KY2', 'KY3'] };
const sent = jest.mocked(request);

test('only customers on screen are called or related, whatever was chosen in the other search', () => {
  sent.mockImplementation(({ fetchName, params, success, final }) => {
    if (fetchName === 'getCornucopiaDetail2') {
      success?.({} as never, {});
      final?.(true);
    }
    // Other requests get no answer here; the relate request stays open until the test calls its
    // `success` by hand.
    if (fetchName !== 'searchResembleCustomer') return;
    const { suspectType } = params as { suspectType: 1 | 2 };
    success?.(
      { myCustomerNoList: found[suspectType].map((myCustomerNo) => ({ id: myCustomerNo, myCustomerNo })) } as never,
      {},
    );
  });
  const toast = jest.spyOn(Toast, 'show');
  const handleRelated = jest.fn();
  const panel = (suspectType: 1 | 2) => (
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <SuspectCustomerPanel
          visible
          info={{ resourceNo: 'RL1' }}
          suspectType={suspectType}
          isRelated={false}
          handleRelated={handleRelated}
          onClose={jest.fn()}
        />
      </Provider>
    </SafeAreaProvider>
  );
  render(panel(1));
  fireEvent.press(screen.getByText('关联客户'));
  expect(toast).toHaveBeenLastCalledWith('请选择关联的客源');
  fireEvent.press(screen.getByText('全选(2)'));
  fireEvent.press(screen.getByText('关联客户'));
  expect(toast).toHaveBeenLastCalledWith('只能关联一个客源');

  // The same component stays mounted with a new `suspectType`, so the two chosen numbers are kept
  // in its state.
  screen.rerender(panel(2));
  screen.getByText('已选1个疑似客户');
  fireEvent.press(screen.getByText('AI拨打'));
  expect(mockPush).toHaveBeenLastCalledWith('AddAIMission', { myCustomerNos: ['KY2'] });
  fireEvent.press(screen.getByText('关联客户'));
  expect(sent.mock.lastCall?.[0].params).toEqual({ keyType: '4-0', relatedNo: 'RL1', appointMyCustomerNo: 'KY2' });
  // An empty answer names no customer, so it counts as a failure and `handleRelated` stays
  // uncalled.
  act(() => sent.mock.lastCall?.[0].success?.({} as never, {}));
  expect(toast).toHaveBeenLastCalledWith('关联失败');
  expect(handleRelated).not.toHaveBeenCalled();
});
