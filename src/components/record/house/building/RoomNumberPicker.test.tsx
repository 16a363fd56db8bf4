/*
 * Opens the picker on a given home, presses the confirming button and looks at what `onChange` has
 * received. The cases cover a home outside the community, one that the wheels can stand on, and a
 * turn to a building without homes to offer. Timers are faked, so a test moves the clock itself
 * after a scroll.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { store } from '@/store/store';
import { RoomNumberPicker } from './RoomNumberPicker';

const rules = JSON.stringify({ nameRule: '1', buildingUnit: '幢', roomRule: '3' });
const one = {
  id: '1',
  buildingNo: 'FL1',
  buildingName: '001',
  buildingRule: rules,
  unitNum: 2,
  floorTotal: 6,
  floorNum: 2,
};
/**
 * The second building has no `floorTotal`, so no rooms are offered in it and nothing can be chosen
 * there.
 */
const community = {
  buildings: [
    { ...one, unitInfo: '[{"unit":2,"index":1,"roomLayoutNo":"HX1"}]' },
    { ...one, id: '2', buildingName: '002', floorTotal: undefined },
  ],
  layouts: { HX1: { roomLayoutNo: 'HX1' } },
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const confirm = () => fireEvent.press(screen.getByText('确定'));
const open = (roomNo: string) => {
  const chosen = jest.fn();
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <Provider store={store}>
        <RoomNumberPicker visible roomNo={roomNo} community={community} onChange={chosen} onClose={() => {}} />
      </Provider>
    </SafeAreaInsetsContext>,
  );
  return chosen;
};

test('a home that the wheels lack stays until one is turned', () => {
  // No building 7 exists, so the wheels stand on the first home, yet confirming gives back the key
  // that came in.
  const chosen = open('7-1-3-1');
  confirm();
  expect(chosen).toHaveBeenLastCalledWith(expect.objectContaining({ simpleValue: '7-1-3-1' }));
});

test('it opens on the chosen home, and answers only with one', () => {
  const chosen = open('1-2-6-1');
  confirm();
  expect(chosen).toHaveBeenLastCalledWith({
    selectedValue: ['1幢', '2单元', '6-01室'],
    simpleValue: '1-2-6-1',
    roomInfo: { roomLayoutNo: 'HX1' },
  });

  // The wheel of the buildings is drawn first, so its list is the first one found.
  const [buildings] = screen.UNSAFE_getAllByType(FlatList);
  const contentOffset = { y: 40 };
  fireEvent.scroll(buildings as never, { nativeEvent: { contentOffset, contentSize: {}, layoutMeasurement: {} } });
  act(() => void jest.advanceTimersByTime(200));
  confirm();
  // Still the one call from before: after a turn the old key no longer counts, and without a room
  // there is no choice to hand over.
  expect(chosen).toHaveBeenCalledTimes(1);
});
