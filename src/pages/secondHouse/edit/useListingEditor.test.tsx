/*
 * Runs the listing editor hook in a small rent form, with the request layer replaced by a queue
 * that the tests answer by hand. `open` renders the form and queues the load, `save` presses the
 * button, and `answer` completes the oldest waiting call. The queue is shared and isn't emptied
 * between the tests, so a test that leaves a call unanswered would have it answered in the next
 * one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { RequestOptions } from '@/api/request';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { Form } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import { store } from '@/store/store';
import { followingPrice } from '../prices';
import { type FormValuesOf, sentOf, typedOf } from './fieldValues';
import { useListingEditor } from './useListingEditor';

/**
 * Jest hoists the `jest.mock` calls above this line and lets their factories use outer variables
 * only if the names begin with `mock`. The array is touched when a request is made, by which time
 * it exists.
 */
const mockCalls: RequestOptions[] = [];
jest.mock('@/api/request', () => ({ onExpired: () => {}, request: (call: RequestOptions) => mockCalls.push(call) }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The real hook needs a surrounding navigator, and the editor is rendered here without one.
  useIsFocused: () => true,
}));

/**
 * `rentFloorPriceSum` has no row in `forms`, so it shows what is sent for a field that the user
 * can't have changed.
 */
const fields = { rentPriceSum: 'amount', rentPriceAvg: 'amount', rentFloorPriceSum: 'amount' } as const;
type Prices = FormValuesOf<typeof fields>;
const forms: FormFieldSchema<Prices>[] = [
  { type: 'cardTextInput', key: 'rentPriceSum', label: '租金', isDouble: true },
  { type: 'cardTextInput', key: 'rentPriceAvg', label: '单价', isDouble: true },
];

const goBack = jest.fn();

function RentEditor() {
  const screenProps = { route: { name: 'Rent', params: { id: 'SH1' } }, navigation: { goBack }, title: '租金' };
  const { page, form } = useListingEditor<Prices>(screenProps, {
    columns: ['secondHouseNo', 'houseArea', 'rentPriceSum', 'rentPriceAvg', 'rentFloorPriceSum', 'rentJson'],
    read: (listing) => typedOf(listing, fields),
    follow: (changed, prices, { houseArea }) =>
      followingPrice('rent', [['rentPriceSum', 'rentPriceAvg']], changed, prices, houseArea),
    send: (values) => sentOf(values, fields),
    rentTerms: () => ({ remark: '押一付三' }),
  });
  return <EditorPage {...page}>{form && <Form {...form} forms={forms} />}</EditorPage>;
}

const metrics = { frame: { x: 0, y: 0, width: 400, height: 900 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };
/**
 * Calls `success` before `final`, inside `act` so that the state changes are rendered before the
 * next expectation.
 */
const answer = (record: object) =>
  act(() => {
    const call = mockCalls.shift();
    call?.success?.(record as never, {});
    call?.final?.(true);
  });
const open = () => {
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <RentEditor />
      </SafeAreaProvider>
    </Provider>,
  );
  return screen.findByText('保存');
};
const save = () => fireEvent.press(screen.getByText('保存'));

test('a section is edited once it is there, and writes its own fields beside what others have saved meanwhile', async () => {
  await open();
  // Nothing has been loaded yet, so this press must add no call: the queue holds just the load.
  save();
  expect(mockCalls.map(({ params }) => params)).toEqual([
    {
      shNo: 'SH1',
      selectColumns: 'second_house_no|house_area|rent_price_sum|rent_price_avg|rent_floor_price_sum|rent_json',
    },
  ]);
  answer({ houseArea: 80, rentPriceSum: 3000, rentPriceAvg: 38, rentFloorPriceSum: 2800 });

  // The total ends as it was stored, yet the average follows: 3000 / 80 = 37.5 takes the place of
  // the stored 38.
  fireEvent.changeText(screen.getByDisplayValue('3000'), '30001');
  fireEvent.changeText(screen.getByDisplayValue('30001'), '3000');
  expect(screen.getByDisplayValue('37.5')).toBeTruthy();
  fireEvent.changeText(screen.getByDisplayValue('3000'), '4000');
  expect(screen.getByDisplayValue('50')).toBeTruthy();
  save();
  // Answers the read that comes before the write. The area is 100 by now, so the average is sent
  // as 4000 / 100 = 40 and not as the 50 on screen, and the floor price is the new 2900.
  answer({ houseArea: 100, rentPriceSum: 3100, rentFloorPriceSum: 2900, rentJson: '{"remark":"","services":["bed"]}' });
  expect(mockCalls).toMatchObject([{ fetchName: 'updateSecondHouse' }]);
  expect(mockCalls[0]?.params).toEqual({
    secondHouseNo: 'SH1',
    rentPriceSum: '4000',
    rentPriceAvg: '40',
    rentFloorPriceSum: '2900',
    rentJson: '{"remark":"押一付三","services":["bed"]}',
  });
  expect(goBack).not.toHaveBeenCalled();
  // This answers the write itself; the screen may not close earlier, while the write could still
  // fail.
  answer([]);
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('a listing that came as null is loaded again before anything is saved', async () => {
  await open();
  answer([]);
  save();
  expect(mockCalls).toHaveLength(0);
  fireEvent.press(screen.getByText('刷新'));
  answer({ rentPriceSum: 3000 });
  expect(screen.getByDisplayValue('3000')).toBeTruthy();
});
