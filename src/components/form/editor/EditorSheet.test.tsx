/*
 * Plays through the life of an `EditorSheet` on a screen: typing, saving, cancelling, being
 * covered by another screen and getting a late answer. Requests are only collected in `mockCalls`,
 * and `answer` later settles the oldest, so a test decides what happens while a save is on its
 * way. Each test starts with the sheet for KY1 already open. What the text field shows, or that it
 * is gone, tells whether the sheet kept, lost or closed.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { RequestOptions } from '@/api/request';
import { Popup } from '@/components/ui/dialog/Popup';
import { login } from '@/store/section/loginInfo';
import { store } from '@/store/store';
import { playedScreen } from '@/testing/playedScreen';
import { EditorSheet } from './EditorSheet';

/**
 * The prefix `mock` is required: Jest moves `jest.mock` above the other code and lets its factory
 * use only outer variables named like this.
 */
const mockCalls: RequestOptions<'editComment'>[] = [];
jest.mock('@/api/request', () => ({
  onExpired: () => {},
  request: (call: RequestOptions<'editComment'>) => mockCalls.push(call),
}));
// The rest of the module stays real, since the page below is built from its contexts.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

interface Remark {
  content: string;
}

function Screen({ id }: { id: string }) {
  const [editing, setEditing] = useState(false);
  return (
    <>
      <Text onPress={() => setEditing(true)}>写回复</Text>
      <EditorSheet<Remark>
        visible={editing}
        title="回复"
        about={id}
        opened={{ content: '' }}
        isComplete={({ content }) => Boolean(content)}
        save={(values, write) => write({ fetchName: 'editComment', params: values })}
        onClose={setEditing}
      >
        {({ content }, change) => (
          <TextInput placeholder="内容" value={content} onChangeText={(typed) => change({ content: typed })} />
        )}
      </EditorSheet>
    </>
  );
}

const metrics = { frame: { x: 0, y: 0, width: 400, height: 900 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

/**
 * `show(false)` plays another screen coming to the front, `show(true)` the return to this one.
 */
const { navigation, ...played } = playedScreen();
const show = (now: boolean) => act(() => played.show(now));

/**
 * The `key` mounts the screen anew for another id, so no state is carried over from KY1 to KY2,
 * and a text that comes back must have been kept outside the components.
 */
const pageOf = (id: string) => (
  <Provider store={store}>
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext key={id} value={{ key: id, name: 'CustomerDetail', params: { id } }}>
          <Screen id={id} />
        </NavigationRouteContext>
      </NavigationContext>
    </SafeAreaProvider>
  </Provider>
);

const open = () => fireEvent.press(screen.getByText('写回复'));
const typeText = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('内容'), text);
const confirm = () => fireEvent.press(screen.getByText('确定'));
/**
 * Undefined while no sheet is drawn, which differs from the empty text of a fresh one.
 */
const text = () => screen.queryByPlaceholderText('内容')?.props.value;
/**
 * Settles the oldest open request. `final` runs after success and failure alike, as the last step.
 */
const answer = (ok: boolean) =>
  act(() => {
    const call = mockCalls.shift();
    if (ok) call?.success?.([] as never, {});
    call?.final?.(ok);
  });

beforeEach(() => {
  // Calls left unanswered by one test would otherwise be the first that the next one answers.
  mockCalls.length = 0;
  // Drafts are kept per employee, so someone has to be logged in.
  store.dispatch(login({ token: '', userInfo: { employeeId: 'EP1', name: '', departmentId: '', companyId: '' } }));
  render(pageOf('KY1'));
  open();
});

// The first press sends nothing, as the text is empty; of the two after typing only one sends, as
// a save is already running. After the failure the same text can be sent again.
test('a sheet stays open with its text until that is saved', () => {
  confirm();
  expect(mockCalls).toHaveLength(0);
  typeText('已看房');
  confirm();
  confirm();
  expect(mockCalls.map(({ params }) => params)).toEqual([{ content: '已看房' }]);
  answer(false);
  expect(text()).toBe('已看房');
  confirm();
  answer(true);
  expect(text()).toBeUndefined();
});

// The answer belongs to the first sheet, so the second stays open with its own text. Cancelling
// that one, which was never sent, discards its text.
test('the answer to a sheet that was left closes no other and takes no text', () => {
  typeText('第一条');
  confirm();
  fireEvent.press(screen.getByText('取消'));
  open();
  typeText('第二条');
  answer(true);
  expect(text()).toBe('第二条');
  fireEvent.press(screen.getByText('取消'));
  open();
  expect(text()).toBe('');
});

// The sheet was cancelled, but its save was already on its way, so its failure must not lose the
// text. KY2 opens empty because `about` is part of the key of a draft.
test('what failed after its sheet was left is there the next time, and only on the same page', () => {
  typeText('第一条');
  confirm();
  fireEvent.press(screen.getByText('取消'));
  answer(false);
  screen.rerender(pageOf('KY2'));
  open();
  expect(text()).toBe('');
  screen.rerender(pageOf('KY1'));
  open();
  expect(text()).toBe('第一条');
});

// The popup isn't drawn while the screen is covered, yet the editor lives on. A save answered in
// that time closes it, so it doesn't reappear on return, and the next opening is empty.
test('a sheet keeps its text while another screen is in front, and closes once that is saved meanwhile', () => {
  typeText('已看房');
  show(false);
  expect(text()).toBeUndefined();
  show(true);
  expect(text()).toBe('已看房');
  confirm();
  show(false);
  answer(true);
  show(true);
  expect(text()).toBeUndefined();
  open();
  expect(text()).toBe('');
});

// Here the outer popup takes the inner screen away with it, including its `editing` state. That is
// why `open` is called again after the return, and the text can only come from the draft.
test('a sheet within another one gets its text back when both were covered', () => {
  const page = () => (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <NavigationContext value={navigation}>
          <Popup visible title="回复列表" onClose={() => {}}>
            <Screen id="KY3" />
          </Popup>
        </NavigationContext>
      </SafeAreaProvider>
    </Provider>
  );
  // Replaces the page that `beforeEach` has opened, so this sheet has to be opened as well.
  screen.rerender(page());
  open();
  typeText('已看房');
  show(false);
  show(true);
  open();
  expect(text()).toBe('已看房');
  fireEvent.press(screen.getByText('取消'));
  open();
  expect(text()).toBe('');
});
