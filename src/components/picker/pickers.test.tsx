/*
 * Runs the pickers, and two form fields that open editors, as a user would: it presses texts,
 * turns wheels and compares what the callbacks received. The tests share one mock, which is
 * emptied before each of them, and a clock that starts at a fixed moment. Since most tests compare
 * the whole list of calls, a call too many fails them as well as a wrong value. Some also cover
 * the screen with another one, to see what is kept meanwhile.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { FlatList } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { CardSelect } from '@/components/form/choice/CardSelect';
import { MultipleText } from '@/components/form/text/MultipleText';
import { Popup } from '@/components/ui/dialog/Popup';
import { store } from '@/store/store';
import { playedScreen } from '@/testing/playedScreen';
import { CountsPicker } from './CountsPicker';
import { DatePicker } from './date/DatePicker';
import { DateRangePicker } from './date/DateRangePicker';
import { TimePicker } from './date/TimePicker';
import { OptionPicker } from './OptionPicker';
import { DeptTreePicker } from './organization/DeptTreePicker';

const chosen = jest.fn();
const open = { visible: true, onClose: () => {} };
/**
 * Gives the picker the safe area and the store that an app would have around it.
 */
const pageWith = (picker: ReactElement) => (
  <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
    <Provider store={store}>{picker}</Provider>
  </SafeAreaInsetsContext>
);
const show = (picker: ReactElement) => render(pageWith(picker));
/**
 * Draws into the tree that show has made, so state lives on as it does when a parent passes new
 * props.
 */
const redraw = (picker: ReactElement) => screen.rerender(pageWith(picker));
/**
 * getByText throws unless exactly one element has the text, so each tap also checks that it is
 * there once.
 */
const tap = (...texts: string[]) => {
  for (const text of texts) fireEvent.press(screen.getByText(text));
};
/** Turns a wheel until that row has come to the middle; the wheel doesn't rest yet. */
const turn = (wheel: number, row: number) => {
  // Rows are 40 high. The extra 3 leave the wheel slightly off the row: row 2 gives 83, which is
  // still nearest to row 2.
  const nativeEvent = {
    contentOffset: { y: row * 40 + 3 },
    contentSize: { height: 4000 },
    layoutMeasurement: { height: 200 },
  };
  // Wheels are counted from 0 in the order in which their lists are drawn.
  fireEvent.scroll(screen.UNSAFE_getAllByType(FlatList)[wheel] as never, { nativeEvent });
};
beforeEach(() => {
  // Months count from 0, so this is 1 March 2026, 09:43:27.
  jest.useFakeTimers({ now: new Date(2026, 2, 1, 9, 43, 27) });
  chosen.mockReset();
});
afterEach(() => jest.useRealTimers());

/**
 * Two options share a name, so a picker that looked them up by name would answer the wrong id.
 */
const namesakes = [
  { id: 'a', name: '张伟' },
  { id: 'b', name: '张伟' },
  { id: 'c', name: '李娜' },
];

test('options are chosen by their place, and an untouched wheel answers what it shows', () => {
  // Row 0 is the empty choice and answers none, which puts a in row 1 and b in row 2. The
  // untouched wheel begins at a.
  show(<OptionPicker {...open} options={namesakes} onChange={chosen} />);
  tap('确定');
  turn(0, 2);
  tap('确定');
  turn(0, 0);
  tap('确定');
  expect(chosen.mock.calls).toEqual([['a'], ['b'], ['none']]);
});

test('several options keep the order of their ticks; locked ones stay', () => {
  const options = ['A', 'B', 'C'].map((id) => ({ id, name: id }));
  show(
    <OptionPicker
      {...open}
      multiple
      required
      options={options}
      disabledOptions={['A']}
      value="A|B"
      onChange={chosen}
    />,
  );
  // A is locked and stays. B is taken out, C is added and B comes back behind it, which gives
  // A|C|B.
  tap('A', 'B', 'C', 'B', '确定');
  expect(chosen).toHaveBeenCalledWith('A|C|B');
});

const { navigation, ...played } = playedScreen();
/**
 * Wrapped in act, so the redraw is done before the next line looks at the screen.
 */
const cover = (isCovered: boolean) => act(() => played.show(!isCovered));

test('ticks outlast another screen that opens in front, but not the picker', () => {
  const draw = (visible: boolean, value = 'a') => (
    <NavigationContext value={navigation}>
      <OptionPicker {...open} visible={visible} multiple options={namesakes} value={value} onChange={chosen} />
    </NavigationContext>
  );
  show(draw(true));
  tap('李娜');
  // Twice, since what was kept must still be there after it has been restored once.
  for (let times = 0; times < 2; times++) {
    cover(true);
    expect(screen.queryByText('李娜')).toBeNull();
    cover(false);
  }
  tap('确定');
  // A new value from the caller replaces the choice, and so does each opening.
  redraw(draw(true, 'b'));
  // This tick comes after the confirmation and is never confirmed, so closing the picker must drop
  // it: the last answer is b and not b|c.
  tap('确定', '李娜');
  redraw(draw(false, 'b'));
  redraw(draw(true, 'b'));
  tap('确定');
  expect(chosen.mock.calls).toEqual([['a|c'], ['b'], ['b']]);
});

test('so do those in the picker of a field that stands in a sheet', () => {
  show(
    <NavigationContext value={navigation}>
      <Popup visible title="筛选">
        <CardSelect multiple label="经纪人" options={namesakes} value="a" changeValue={chosen} />
      </Popup>
    </NavigationContext>,
  );
  // The first tap opens the picker of the field, the second ticks an option in it.
  tap('经纪人', '李娜');
  cover(true);
  expect(screen.queryByText('经纪人')).toBeNull();
  cover(false);
  tap('确定');
  expect(chosen.mock.calls).toEqual([['a|c']]);
});

test('an editor that a field opens in a sheet comes back with the entry and the text that was typed', () => {
  show(
    <NavigationContext value={navigation}>
      <Popup visible title="修改否定词">
        <MultipleText label="否定词" value="租房|中介" changeValue={chosen} />
      </Popup>
    </NavigationContext>,
  );
  fireEvent.press(screen.getByLabelText('编辑中介'));
  // The text is typed but not confirmed, so at this point it exists in the open editor alone.
  fireEvent.changeText(screen.getByDisplayValue('中介'), '同行');
  cover(true);
  expect(screen.queryByText('编辑否定词')).toBeNull();
  cover(false);
  expect(screen.getByText('编辑否定词')).toBeTruthy();
  expect(screen.getByDisplayValue('同行')).toBeTruthy();
  tap('确定');
  expect(chosen.mock.calls).toEqual([['租房|同行']]);
});

test('a choice that is no option any more stays until it is changed', () => {
  show(<OptionPicker {...open} options={namesakes} value="gone" onChange={chosen} />);
  // An id without an option is shown as a dash. Tapping it in the single picker keeps it.
  tap('—', '确定');
  screen.unmount();
  show(<OptionPicker {...open} multiple options={namesakes} value="gone|a" onChange={chosen} />);
  // In the multiple picker the dash is a tick like the others: it stays beside the new one until
  // it is tapped, and then just a|c is left.
  tap('李娜', '确定', '—', '确定');
  expect(chosen.mock.calls).toEqual([['gone'], ['gone|a|c'], ['a|c']]);
});

test('a required choice without options can not be confirmed', () => {
  show(<OptionPicker {...open} required onChange={chosen} />);
  // Throws if the text is missing, so it needs no expect.
  screen.getByText('暂无可选数据');
  tap('确定');
  expect(chosen).not.toHaveBeenCalled();
});

test('the second day may come before the first, the third starts anew', () => {
  show(<DateRangePicker {...open} mode="range" initValue={['2026-03-01', '2026-03-02']} changeValue={chosen} />);
  const day = (date: string) => fireEvent.press(screen.getByLabelText(date));
  // The initial range is full, so this tap begins a new one, and with one end the button is still
  // disabled.
  day('2026-03-10');
  tap('确定');
  expect(chosen).not.toHaveBeenCalled();
  day('2026-03-05');
  tap('确定');
  day('2026-03-20');
  day('2026-03-20');
  tap('确定', '清除');
  // The last call is an empty list because clearing passes no argument at all.
  expect(chosen.mock.calls).toEqual([[['2026-03-05', '2026-03-10']], [['2026-03-20', '2026-03-20']], []]);
});

test('dates stay within the month and before the last day', () => {
  show(<DatePicker {...open} initDate="2025-03-31" maxDate="2026-02-10" changeData={chosen} />);
  // Row 1 of the second wheel is February, which cuts the 31st to the 28th.
  turn(1, 1);
  tap('确定');
  // The day that February took away is there again in May.
  turn(1, 4);
  tap('确定');
  // The years of this wheel begin at 1970. In 2026 the last day allowed is 10 February, so 31 May
  // moves back to it and March is no longer offered.
  turn(0, 2026 - 1970);
  tap('确定');
  expect(screen.queryByText('3月')).toBeNull();
  expect(chosen.mock.calls).toEqual([['2025-02-28'], ['2025-05-31'], ['2026-02-10']]);
});

test('wheels turned at the same time keep what each of them was turned to', () => {
  const counts = [
    { unit: '室', most: 9 },
    { unit: '厅', most: 9 },
  ];
  show(<CountsPicker {...open} counts={counts} value="2|1" onChange={chosen} />);
  // Both turns happen in one act, before the picker is drawn again. If the second started from the
  // value of the last drawing, it would undo the first. Rows begin at 1 here, so rows 2 and 1 mean
  // 3 and 2.
  act(() => {
    turn(0, 2);
    turn(1, 1);
  });
  tap('确定');
  expect(chosen).toHaveBeenCalledWith('3|2');
});

test('a home without a hall keeps that when its bathrooms are changed', () => {
  const counts = ['室', '厅', '卫'].map((unit) => ({ unit, most: 9 }));
  // Neither 0 nor 12 has a row on wheels from 1 to 9. Both are answered unchanged until their own
  // wheel is turned, and then just that number changes.
  show(<CountsPicker {...open} counts={counts} value="1|0|12" onChange={chosen} />);
  tap('确定');
  turn(2, 1);
  tap('确定');
  expect(chosen.mock.calls).toEqual([['1|0|12'], ['1|0|2']]);
});

test('an item that is tapped is chosen at once, not those that pass the middle on the way to it', () => {
  show(<OptionPicker {...open} options={namesakes} value="a" onChange={chosen} />);
  tap('李娜');
  // The wheel passes row 2 on its way to the tapped row 3, and the answer must still be c. Once it
  // has reached row 3, turning back to row 2 counts as a choice of b.
  turn(0, 2);
  tap('确定');
  turn(0, 3);
  turn(0, 2);
  tap('确定');
  expect(chosen.mock.calls).toEqual([['c'], ['b']]);
});

test('the last day may end at a moment of its own', () => {
  const [start, end] = ['2026-03-07 18:30:00', '2026-03-08 09:43:20'];
  show(<DatePicker {...open} mode="datetime" initDate={start} maxDate={end} changeData={chosen} />);
  // Row 7 is the 8th, the last day allowed. There 18:30 is too late, so the time falls back to
  // 09:43 and the hours end at 9.
  turn(2, 7);
  tap('确定');
  expect(screen.queryByText('10时')).toBeNull();
  expect(chosen.mock.calls).toEqual([['2026-03-08 09:43:00']]);
});

test('a time without a value starts at what the wheels show', () => {
  show(<TimePicker {...open} changeValue={chosen} />);
  tap('确定');
  screen.unmount();
  show(<DatePicker {...open} mode="datetime" changeData={chosen} />);
  tap('确定');
  // The clock says 09:43:27. The time picker goes down to its step of five minutes, the date
  // picker to the whole minute.
  expect(chosen.mock.calls).toEqual([['09:40:00'], ['2026-03-01 09:43:00']]);
});

test('the calendar reaches the year in which a firm was founded', () => {
  show(<DateRangePicker {...open} changeValue={chosen} />);
  fireEvent.press(screen.getByLabelText('选择年月'));
  // The years of this wheel begin at 1900, so 1921 is row 21; July is row 6 because the months
  // count from 0.
  turn(0, 1921 - 1900);
  turn(1, 6);
  tap('1921年7月');
  fireEvent.press(screen.getByLabelText('1921-07-23'));
  tap('确定');
  expect(chosen).toHaveBeenCalledWith('1921-07-23');
});

test('departments below the top of a narrowed tree can be reached', () => {
  const dept = (departmentId: string, parentId: string, children?: object[]) => ({
    departmentId,
    parentId,
    name: `部门${departmentId}`,
    children,
  });
  // The top department names a parent that isn't in the tree. Each tap must open the column in
  // which the next department stands.
  const tree = [dept('5', '1', [dept('6', '5', [dept('7', '6')])])] as never;
  show(<DeptTreePicker {...open} nameInValue tree={tree} idKey="departmentId" onChange={chosen} />);
  tap('部门5', '部门6', '部门7', '确定');
  expect(chosen).toHaveBeenCalledWith({ id: '7', name: '部门7' });
});
