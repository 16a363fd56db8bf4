/*
 * Drives the share sheet with a faked network, clipboard and navigation, so that the test decides
 * when a load answers. It follows two houses asked for in turn and then a page that is described
 * directly, and checks what is copied and which house the poster gets.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import type { RequestOptions } from '@/api/request';
import { Toast } from '@/api/toast';
import { copyText } from '@/platform/clipboard';
import { store } from '@/store/store';
import { ShareSheet, type ShareSheetHandle } from './ShareSheet';

type Call = RequestOptions<'communityDetail'>;
/**
 * Jest moves `jest.mock` calls above the other code and lets their factories refer to outer
 * variables if the name starts with `mock`, so these prefixes must stay.
 */
const mockCalls: Call[] = [];
jest.mock('@/api/request', () => ({
  ...jest.requireActual('@/api/request'),
  request(call: Call) {
    // A new request first runs the cancel function that an earlier one left on the same flag, then
    // leaves its own there.
    call.cancelFlag?.cancel?.();
    let cancelled = false;
    if (call.cancelFlag)
      call.cancelFlag.cancel = () => {
        cancelled = true;
      };
    // Once cancelled, the call swallows its answer, because `||` stops before `success`.
    mockCalls.push({ ...call, success: (...answer) => cancelled || call.success?.(...answer) });
  },
}));
jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn() }));
jest.mock('@/api/rsa', () => ({ rsaEncrypt: () => 'E' }));
const mockPush = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ push: mockPush }),
}));

/**
 * Answers the recorded call at this index. `act` lets React apply the resulting state before the
 * test goes on.
 */
const answer = (at: number, phonetic: string) => act(() => mockCalls.at(at)?.success?.({ id: '1', phonetic }, {}));

test('shares the house last asked for as soon as any of its loads answers, and nothing of the one before', () => {
  const sheet = createRef<ShareSheetHandle>();
  const toast = jest.spyOn(Toast, 'show');
  render(
    <Provider store={store}>
      <ShareSheet ref={sheet} />
    </Provider>,
  );
  // Presses the link channel and returns what was copied, or undefined if nothing was. Clearing
  // the mock first keeps earlier copies out of the result.
  const copied = () => {
    jest.mocked(copyText).mockClear();
    fireEvent.press(screen.getByText('复制链接'));
    return jest.mocked(copyText).mock.calls[0]?.[0];
  };
  act(() => sheet.current?.share('RD1'));
  fireEvent.press(screen.getAllByLabelText('关闭').at(-1) as never);
  act(() => sheet.current?.share('RD2'));
  // The late answer for RD1 must not fill the sheet that now stands for RD2.
  answer(0, 'first');
  expect(copied()).toBeUndefined();
  expect(toast).toHaveBeenLastCalledWith('未获取到分享信息，请重试');
  // Two loads came from `share`, and the third from pressing a channel while there was no payload
  // yet.
  expect(mockCalls).toHaveLength(3);
  // This answers the first load of RD2, which still counts although the retry came after it.
  answer(1, 'second');
  expect(copied()).toMatch(/p_second\?eid=E$/);

  // A described page needs no load. Its address already has a query, so the id is appended with
  // `&`, not `?`.
  act(() => sheet.current?.share(undefined, { url: 'https://a?b=1', secondHouseNo: 'SH3' }));
  expect(copied()).toBe('https://a?b=1&eid=E');
  // The poster is that of the house last asked for.
  fireEvent.press(screen.getByText('微信图文'));
  expect(mockPush).toHaveBeenCalledWith('HousePoster', expect.objectContaining({ houseNo: 'RD2' }));
  // Going to the poster closes the sheet.
  expect(screen.queryByText('复制链接')).toBeNull();
});
