/*
 * Drives the whole picker through the texts on the screen, with `request` replaced by canned
 * answers. The redux store is the real one and outlives each test, as does the list of cities that
 * the loading hook keeps in its module. The history is therefore set anew before each test, while
 * the test of failed loading has to come first: once any test has loaded the cities, no later one
 * asks for them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { RequestOptions } from '@/api/request';
import { request } from '@/api/request';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { CityPicker } from './CityPicker';

const answers: Record<string, unknown> = {
  getCitys: [
    { initials: 'S', data: [{ codeId: 1, name: '苏州' }] },
    { initials: 'U' },
    { initials: 'W', data: [{ codeId: 2, name: '无锡' }] },
  ],
  getSubCodes: [
    { codeId: 11, name: '姑苏区' },
    { codeId: 12, name: '吴中区' },
  ],
  translateCode: { 1: { name: '苏州市' }, 12: { name: '吴中区' } },
};
// Jest lifts this call above the imports, so the components already get the mocked `request` when
// they load.
jest.mock('@/api/request', () => ({ request: jest.fn(), onExpired: jest.fn() }));

const chosen = jest.fn();
const picker = (props: Partial<ComponentProps<typeof CityPicker>>) => (
  <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
    <Provider store={store}>
      <CityPicker
        {...({ visible: true, onChange: chosen, onClose: () => {}, ...props } as ComponentProps<typeof CityPicker>)}
      />
    </Provider>
  </SafeAreaInsetsContext>
);
const show = (props: Partial<ComponentProps<typeof CityPicker>>) => render(picker(props));
/**
 * The same text can stand in several places, such as a tab and a list; the last one in the tree is
 * pressed.
 */
const tap = (text: string) => fireEvent.press(screen.getAllByText(text).at(-1) as never);

beforeEach(() => {
  chosen.mockReset();
  // Drops the counted calls as well as a one-time implementation that an earlier test may have
  // left unused.
  jest.mocked(request).mockReset();
  // Success is called before `request` returns, so tests needn't wait; `final` isn't called here.
  jest.mocked(request).mockImplementation((options) => {
    const { fetchName, success } = options as unknown as RequestOptions<'getCitys'>;
    success?.(answers[fetchName] as never, {});
  });
  act(() => void store.dispatch(updateInfo({ cityHistorys: ['2', '9'] })));
});

test('cities that could not be had are asked for again, and then never more', () => {
  // The first request ends without success, which leaves the hook with no cities until the picker
  // opens.
  jest.mocked(request).mockImplementationOnce(({ final }) => final?.(false));
  const { rerender } = show({ visible: false });
  rerender(picker({ visible: true }));
  expect(screen.getByText('苏州')).toBeTruthy();
  rerender(picker({ visible: false }));
  rerender(picker({ visible: true }));
  show({ visible: true });
  // One failed request and one repeated on opening; the reopened picker and the second one use the
  // cities already known.
  expect(request).toHaveBeenCalledTimes(2);
});

test('a choice is confirmed at its full depth only, and its city leads the history', () => {
  // At level 2 the city alone leaves the confirm button disabled; the tap on it must not reach the
  // caller.
  show({ level: 2 });
  tap('苏州');
  tap('确定');
  expect(chosen).not.toHaveBeenCalled();
  tap('吴中区');
  tap('确定');
  expect(chosen).toHaveBeenCalledWith('1|12');
  expect(store.getState().commonInfo.cityHistorys).toEqual(['1', '2', '9']);
});

test('with an open end the city alone will do; choosing it again drops the area', () => {
  // Pressing the city's tab reduces 1|12 to 1, and the open end lets that be confirmed.
  show({ level: 2, changeOnSelected: true, value: '1|12' });
  tap('苏州市');
  tap('确定');
  expect(chosen).toHaveBeenCalledWith('1');
});

test('a locked city can be replaced neither by its tab nor from the history', () => {
  show({ level: 2, value: '1', disabledKey: ['city'] });
  expect(screen.queryByText('搜索历史')).toBeNull();
  tap('苏州市');
  tap('确定');
  expect(chosen).not.toHaveBeenCalled();
});

test('collecting callers get a record and leave the history alone', () => {
  // The given value is ignored with `multiple`, so the first confirmation has nothing to hand
  // back.
  show({ multiple: true, value: '1', level: 1 } as never);
  tap('确定');
  expect(chosen).not.toHaveBeenCalled();
  tap('苏州');
  tap('确定');
  expect(chosen).toHaveBeenCalledWith({ cityCode: '1' });
  expect(store.getState().commonInfo.cityHistorys).toEqual(['2', '9']);
});
