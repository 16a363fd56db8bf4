/*
 * Renders `useSave` as a hook and checks what becomes of typed values when a save succeeds, is
 * refused, gets no answer or outlives its editor. `save` puts a request into `mockCalls`, and
 * `answer` takes the oldest one out and settles it, so a test decides when and in which order the
 * replies come. Drafts are found again by employee, editor name and `about`, which is why tests
 * use an `about` of their own unless they mean to meet an earlier draft.
 */
import { act, renderHook } from '@testing-library/react-native';
import { noAnswer, notSent } from '@/api/failureText';
import type { RequestOptions } from '@/api/request';
import { Toast } from '@/api/toast';
import { login, logout } from '@/store/section/loginInfo';
import { store } from '@/store/store';
import { unsaved } from '@/store/unsaved';
import { type Asked, onQuestion } from '@/store/useConfirm';
import { leaveFor } from './drafts';
import { RootKeeper } from './RootKeeper';
import { type SaveOptions, useSave } from './useSave';

/**
 * Requests still waiting for an answer, oldest first. Jest hoists `jest.mock` above this line and
 * accepts outer variables in its factory if their names start with `mock`. The array is read when
 * a request is made, by which time it exists.
 */
const mockCalls: RequestOptions<'customerEdit'>[] = [];
jest.mock('@/api/request', () => ({
  onExpired: () => {},
  request: (call: RequestOptions<'customerEdit'>) => mockCalls.push(call),
}));
/**
 * Read while the hook renders, so setting it shows no effect until the next render.
 */
let mockInFront = true;
// The rest of the module stays real, since `useEditorDraft` needs its `NavigationContext`.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockInFront,
}));

interface Customer {
  name: string;
  remarks?: string;
  tags?: string[];
}

/**
 * With `remarks` empty here, an editor that shows '' has restored no text, and one that shows a
 * text has taken it from a draft.
 */
const stored: Customer = { name: '周女士', remarks: '', tags: ['老客'] };
const goBack = jest.fn();
/**
 * `null` stands for a record that isn't loaded yet, because `undefined` would bring in the default
 * `stored`. `more` is spread after `about` and may replace it, but not `opened`, which comes last.
 */
const open = (
  about: string,
  opened: Customer | null = stored,
  more: Partial<SaveOptions<Customer>> = {},
  wrapper?: typeof RootKeeper,
) =>
  renderHook(
    (now: { opened: Customer | null }) =>
      useSave<Customer>({ name: 'Editor', about, ...more, opened: now.opened ?? undefined }),
    { initialProps: { opened }, wrapper },
  );
type Opened = ReturnType<typeof open>;
/**
 * Some tests call this on an unmounted editor, where `result.current` still has the functions of
 * the last render, as a late upload would.
 */
const change = ({ result }: Opened, part: Partial<Customer>) => act(() => result.current.change(part));
/** The same record is written only once at a time, unless it is `about` something else. */
const save = ({ result }: Opened, about?: string) =>
  act(() =>
    result.current.save({
      fetchName: 'customerEdit',
      about,
      params: { myCustomerNo: 'KY1' },
      success: () => result.current.leave(goBack),
    }),
  );
/**
 * Settles the oldest waiting request. A failure without a message is a 500 from the backend and
 * counts as a refusal, whereas `noAnswer` leaves open whether the record was stored. `final` comes
 * last either way.
 */
const answer = (ok: boolean, message = '') =>
  act(() => {
    const call = mockCalls.shift();
    if (ok) call?.success?.([] as never, {});
    else call?.fail?.(message ? { message } : { code: 500, message: '500:繁忙' });
    call?.final?.(ok);
  });
const remarksOf = (editor: Opened) => editor.result.current.values?.remarks;

const signIn = (employeeId: string) => {
  const userInfo = { employeeId, name: '林晓雯', departmentId: 'DP1', companyId: 'AC1' };
  act(() => void store.dispatch(login({ token: 't', userInfo })));
};
const signOut = () => act(() => void store.dispatch(logout()));
/** The sign-in ends while the editor is open, and the same employee comes back. */
const interrupt = (editor: Opened) => {
  // The order matters: if the editor were unmounted first, its owner would still be signed in, and
  // the cleanup in `useEditorDraft` would remove the draft as given up.
  signOut();
  editor.unmount();
  signIn('EP1');
};

/** What an editor has kept comes back as the phone has stored it: what is missing has become null. */
const restart = (about: string, again = about) => {
  // Has to match the key under which a draft is kept, such as `["EP1","Editor","3"]`, or the copy
  // below would find nothing.
  const keyOf = (one: string) => JSON.stringify(['EP1', 'Editor', one]);
  // Storing the copy under `again` leaves the draft of `about` alone, so a request of the first
  // editor can still be answered without touching the copy.
  unsaved.set(keyOf(again), JSON.parse(JSON.stringify(unsaved.get(keyOf(about)), (_, value) => value ?? null)));
};

// Drafts aren't cleared here, so a test that reuses an `about` relies on earlier ones having left
// no draft under it.
beforeEach(() => {
  signIn('EP1');
  mockCalls.length = 0;
  mockInFront = true;
  goBack.mockClear();
  // Spying on a method that is already spied on returns the same spy, so the calls of earlier
  // tests have to be cleared.
  jest.spyOn(Toast, 'show').mockClear();
});

test('a saved editor closes once it is in front, and stays busy until then', () => {
  const editor = open('1');
  save(editor);
  // The second save comes while the first is waiting and must not send another request.
  save(editor);
  expect(mockCalls).toHaveLength(1);
  mockInFront = false;
  answer(true);
  expect(goBack).not.toHaveBeenCalled();
  expect(editor.result.current.saving).toBe(true);
  mockInFront = true;
  // Changing `mockInFront` renders nothing by itself; this render lets the hook see that it is in
  // front again.
  editor.rerender({ opened: stored });
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('what failed after the editor was left is there the next time, and only there', () => {
  const seen = open('1');
  change(seen, { remarks: 'seen' });
  save(seen);
  // The refusal arrives while the editor is open, so its user has seen it, and leaving afterwards
  // gives the text up.
  answer(false);
  expect(seen.result.current.saving).toBe(false);
  seen.unmount();

  const left = open('1');
  expect(remarksOf(left)).toBe('');
  change(left, { remarks: 'typed' });
  save(left);
  left.unmount();
  // Nobody knows yet whether it is saved.
  const meanwhile = open('1');
  expect(remarksOf(meanwhile)).toBe('');
  // The refusal arrives while another editor of the same record is open. Closing that one must not
  // remove the draft that has just become available.
  answer(false);
  meanwhile.unmount();
  expect(remarksOf(open('2'))).toBe('');
  const again = open('1');
  expect(remarksOf(again)).toBe('typed');
  again.unmount();
  expect(remarksOf(open('1'))).toBe('');
});

test('an editor that was left closes nothing else', () => {
  const editor = open('1');
  change(editor, { remarks: 'typed' });
  save(editor);
  editor.unmount();
  // The screen is gone by now, so a `goBack` at this point would close whatever stands in front
  // instead.
  answer(true);
  expect(goBack).not.toHaveBeenCalled();
  expect(remarksOf(open('1'))).toBe('');
});

test('what is typed waits for its author, however often the sign-in ends, until it is saved or given up', () => {
  const left = open('1');
  change(left, { remarks: 'given up' });
  left.unmount();
  // A late upload changes nothing any more.
  change(left, { remarks: 'given up, with a picture' });
  const editor = open('2');
  change(editor, { remarks: 'typed' });
  signOut();
  editor.unmount();

  signIn('EP2');
  const other = open('2');
  expect(remarksOf(other)).toBe('');
  other.unmount();
  signIn('EP1');
  expect(remarksOf(open('1'))).toBe('');
  // Twice, because restoring a draft must not use it up: the second interruption has to keep it
  // just as the first did.
  for (let times = 0; times < 2; times++) {
    const again = open('2');
    expect(remarksOf(again)).toBe('typed');
    interrupt(again);
  }

  const last = open('2');
  save(last);
  answer(true);
  // A change that comes after the save, before the editor closes, isn't kept.
  change(last, { remarks: 'typed' });
  interrupt(last);
  expect(remarksOf(open('2'))).toBe('');
});

test('an editor that is still open hands nothing over to one that opens above it', () => {
  const below = open('9');
  change(below, { remarks: 'typed below' });
  const above = open('9');
  expect(remarksOf(above)).toBe('');
  // The upper editor is left in the ordinary way, which gives up its own draft but must spare the
  // one that the lower editor still holds.
  above.unmount();
  expect(remarksOf(below)).toBe('typed below');
  interrupt(below);
  expect(remarksOf(open('9'))).toBe('typed below');
});

test('an interrupted editor goes on as if it had never closed, on top of what the record holds by now', () => {
  const first = open('3', null);
  expect(first.result.current.values).toBeUndefined();
  first.rerender({ opened: stored });
  change(first, { tags: ['老客', '急售'] });
  // The page behind loads anew.
  first.rerender({ opened: { ...stored, tags: ['老客', '学区'] } });
  interrupt(first);
  restart('3');

  const again = open('3', { name: '周太太', tags: ['老客', '学区'] });
  expect(Toast.show).toHaveBeenCalledTimes(1);
  // The name was not typed, so it comes from the newly loaded record, while the tags come from the
  // draft.
  expect(again.result.current.values).toMatchObject({ name: '周太太', tags: ['老客', '急售'] });
  const now = { name: '周先生', tags: ['老客', '学区'] };
  // The draft also brings back the tags it replaced, ['老客']. Measured against these, 急售 was added
  // here and 学区 by someone else, so both stay. Measured against the tags of this opening, 学区 would
  // count as removed by the user.
  expect(again.result.current.onto(now)).toEqual({ name: '周先生', tags: ['老客', '急售', '学区'] });
  expect(again.result.current.onto()).toEqual({ tags: ['老客', '急售'] });
  // This equals the value from before the edit, so nothing typed remains to restore and no second
  // toast appears.
  change(again, { tags: ['老客'] });
  interrupt(again);
  expect(open('3').result.current.values).toEqual(stored);
  expect(Toast.show).toHaveBeenCalledTimes(1);
});

test('what the route names isn’t taken from a draft', () => {
  const first = open('4');
  change(first, { name: '李先生', remarks: 'typed' });
  interrupt(first);
  // `started` spreads `given` last, over the record and the draft alike, so the name from the
  // route wins while the typed remarks survive.
  const again = open('4', stored, { given: { name: '周女士' } });
  expect(again.result.current.values).toMatchObject({ name: '周女士', remarks: 'typed' });
});

test('a value that is put back after a lost answer is saved', () => {
  const editor = open('5');
  change(editor, { remarks: '160' });
  save(editor);
  answer(false, noAnswer);
  change(editor, { remarks: '' });
  // The stored '160' is what the lost try sent, so '' is compared with it and counts as a change.
  // In the next line the stored text matches no try; '' is compared with the opened '' and the
  // colleague's text stays.
  expect(editor.result.current.onto({ remarks: '160' })).toEqual({ remarks: '' });
  expect(editor.result.current.onto({ remarks: 'of a colleague' })).toEqual({ remarks: 'of a colleague' });
  save(editor);
  answer(true);
});

test('an editor that stays open counts from what it has saved', () => {
  const editor = open('6', stored, { stays: true });
  change(editor, { remarks: 'first' });
  save(editor);
  answer(true);
  expect(editor.result.current.onto()).toEqual({});
  // Empty as in the record first opened, yet a change, since the editor now counts from the saved
  // 'first'.
  change(editor, { remarks: '' });
  expect(editor.result.current.onto()).toEqual({ remarks: '' });
});

test('what is left for an editor is there, unless it was taken back: then it goes on with what it held itself', () => {
  leaveFor<Customer>('Editor', ['7'], { remarks: 'heard in a call' });
  expect(remarksOf(open('7', stored, { about: ['7'] }))).toBe('heard in a call');
  const editor = open('8');
  change(editor, { remarks: 'typed before' });
  interrupt(editor);
  // Taking back what was left must uncover the earlier draft of the same record, not delete it
  // with the rest.
  leaveFor<Customer>('Editor', '8', { remarks: 'taken back' }).remove();
  expect(remarksOf(open('8'))).toBe('typed before');
});

test('what was typed is there again after the phone has taken the whole screen from the running app', () => {
  const editor = open('taken', stored, {}, RootKeeper);
  change(editor, { remarks: 'typed' });
  // The wrapper goes together with the editor. Nobody has signed out, so what keeps the draft here
  // is `isRootGone`, which the cleanup in `useEditorDraft` reads.
  editor.unmount();
  expect(remarksOf(open('taken'))).toBe('typed');
});

// Sending a new record twice may store it twice, so these tests count the questions asked as well
// as the requests sent.
describe('what is new', () => {
  const questions: Asked[] = [];
  // Awaited because a doubted save asks first and sends its request after the question has been
  // answered.
  const create = ({ result }: Opened, about?: string) =>
    act(async () => result.current.save({ fetchName: 'addQuickFollow', about, params: { content: '' } }));
  /** Leaves while the first save is waiting, and enters the same again. */
  const enterTwice = async (about: string) => {
    const first = open(about);
    change(first, { remarks: 'first' });
    await create(first, `${about} first`);
    first.unmount();
    const second = open(about);
    change(second, { remarks: 'second' });
    return second;
  };
  const confirm = (ok: boolean) => act(async () => void questions.shift()?.answer(ok));

  beforeEach(() => {
    questions.length = 0;
    onQuestion((asked) => {
      questions.push(asked);
      return () => {};
    });
  });

  test('isn’t sent again unasked once an answer got lost, whatever was changed since', async () => {
    const editor = open('10');
    await create(editor);
    answer(false, noAnswer);
    expect(editor.result.current.isUnsure).toBe(true);
    change(editor, { name: '周太太' });
    await create(editor);
    await confirm(false);
    expect(mockCalls).toEqual([]);
    await create(editor);
    await confirm(true);
    // Refused, but the first may be stored all the same.
    answer(false);
    // The refusal settles the second try alone. The first is still unanswered, so the question has
    // to come again.
    await create(editor);
    expect(questions).toHaveLength(1);
    await confirm(true);
    answer(true);
  });

  test('is doubted after the app was closed while it was on its way, until it is given up', async () => {
    const waiting = open('11');
    await create(waiting);
    restart('11', '12');
    // Settles the request of the first editor under '11'; the copy under '12' knows nothing of it
    // and stays in doubt.
    answer(true);
    const again = open('12');
    await create(again);
    expect([mockCalls.length, questions.length]).toEqual([0, 1]);
    // The user leaves to look whether it is there, comes back and leaves again.
    await confirm(false);
    again.unmount();
    // The first leaving kept the draft for one more opening. Leaving that one gives it up, so the
    // next save is sent without a question.
    open('12').unmount();
    await create(open('12'));
    expect([mockCalls.length, questions.length]).toEqual([1, 0]);
    answer(true);
  });

  // The first column is both part of the title and the `about` of the drafts. The last is the text
  // that the next opening finds: 'first' stays in doubt after a lost answer, 'second' was not
  // sent, and nothing is left once both are stored.
  test.each([
    ['lost', true, true, 'first'],
    ['lost, and the user looks after it first', true, false, 'second'],
    ['still missing', false, true, ''],
  ])('is doubted when another is entered after its answer is %s', async (about, isLost, isSent, left) => {
    const second = await enterTwice(about);
    if (isLost) answer(false, noAnswer);
    await create(second, `${about} second`);
    expect(questions).toHaveLength(1);
    await confirm(isSent);
    // In the last case two requests wait, as the first was not answered before the second was
    // sent.
    while (mockCalls.length) answer(true);
    second.unmount();
    expect(remarksOf(open(about))).toBe(left);
  });

  test('isn’t doubted when it is entered again after it was stored', async () => {
    const second = await enterTwice('21');
    answer(true);
    await create(second, '21 second');
    expect([mockCalls.length, questions.length]).toEqual([1, 0]);
    answer(true);
    second.unmount();
    expect(remarksOf(open('21'))).toBe('');
  });

  test('is there again if it was refused after it was entered again, also after a restart', async () => {
    const second = await enterTwice('22');
    answer(false);
    // A refusal shows that the first wasn't stored, so there is nothing to ask. Its draft waits
    // until the second editor is done.
    await create(second, '22 second');
    expect([mockCalls.length, questions.length]).toEqual([1, 0]);
    answer(true);
    second.unmount();
    const again = open('22');
    expect(remarksOf(again)).toBe('first');
    interrupt(again);
    expect(remarksOf(open('22'))).toBe('first');
  });
});

test('an entry of a stored list is known again as an unanswered try has left it', () => {
  const list = [{ name: '周女士' }, { name: '李先生' }];
  const editor = open('13', { name: '' });
  change(editor, { name: '李先生' });
  save(editor);
  act(() => expect(editor.result.current.tried(list)).toBeUndefined());
  answer(false, noAnswer);
  change(editor, { name: '李太太' });
  const added = { name: '李先生', id: 7 };
  // Two entries hold 李先生 where the list had one, so the last is taken for the stored try, although
  // the editor says 李太太 by now. With the old list it is one against one, and nothing is found.
  expect(editor.result.current.tried([...list, added])).toBe(added);
  expect(editor.result.current.tried(list)).toBeUndefined();
  editor.unmount();
  // In the next opening the user may mean another entry.
  const next = open('13', { name: '' });
  expect(next.result.current.values?.name).toBe('李太太');
  expect(next.result.current.tried([...list, added])).toBeUndefined();
});

describe('an existing record', () => {
  const edit = (about: string, part: Partial<Customer>, opened?: Customer) => {
    const editor = open(about, opened);
    change(editor, part);
    return editor;
  };

  test.each([
    ['got no answer', noAnswer, 'typed'],
    ['never left the phone', notSent, 'typed'],
    ['was refused', '', ''],
  ])('keeps what was typed for the next opening if its save %s, and for no further one', (about, message, left) => {
    const editor = edit(about, { remarks: 'typed' });
    save(editor);
    answer(false, message);
    editor.unmount();
    // An opening whose record can't be loaded leaves the draft as it is.
    open(about, null).unmount();
    const next = open(about);
    expect(remarksOf(next)).toBe(left);
    // The restored text has been seen by now, so leaving without a save gives it up.
    next.unmount();
    expect(remarksOf(open(about))).toBe('');
  });

  test('keeps what was typed while an earlier save was running, and so couldn’t be saved', () => {
    const first = edit('40', { remarks: 'first' });
    save(first);
    first.unmount();
    const second = edit('40', { remarks: 'second' });
    save(second);
    second.unmount();
    expect(mockCalls).toHaveLength(1);
    // Success of the first save must clear what that save has sent and leave the newer text, which
    // was not sent, in its draft.
    answer(true);
    expect(remarksOf(open('40'))).toBe('second');
  });

  test('isn’t changed by an upload that ends after its editor was left', () => {
    const left = edit('41', { remarks: 'typed' });
    save(left);
    answer(false, noAnswer);
    left.unmount();
    const next = edit('41', { remarks: 'typed on' });
    // The draft belongs to the next editor by now, so the name set through the old one must not
    // get into it.
    change(left, { name: 'with a picture' });
    interrupt(next);
    expect(open('41').result.current.values).toEqual({ ...stored, remarks: 'typed on' });
  });

  // Each row gives what was typed and what the record holds at the next opening. In the second, 老客
  // was replaced by 急售 and someone added 学区: merging keeps 急售 and 学区, which is just what is
  // stored, so nothing is left to restore.
  test.each<[string, Customer, Customer]>([
    ['what was typed', { ...stored, name: '周太太' }, { ...stored, name: '周太太' }],
    ['it beside what others have added', { ...stored, tags: ['急售'] }, { ...stored, tags: ['急售', '学区'] }],
    ['all but the editor’s own note', { ...stored, name: '周太太', remarks: 'note' }, { ...stored, name: '周太太' }],
  ])('is shown as it is once it holds %s', (about, typed, now) => {
    const editor = edit(about, typed);
    save(editor);
    answer(false, noAnswer);
    editor.unmount();
    expect(open(about, now, { note: 'remarks' }).result.current.values).toEqual(now);
    expect(Toast.show).not.toHaveBeenCalledWith('已恢复上次未保存的内容');
  });

  test('gets back only what nobody has saved since', () => {
    const first = edit('31', { remarks: 'first', name: '周太太' });
    save(first);
    first.unmount();
    const second = edit('31', { remarks: 'second' });
    // Without an `about` of its own this save would not be sent while the first is waiting.
    save(second, 'second');
    second.unmount();
    const third = edit('31', { remarks: 'third' });
    interrupt(third);
    // The later save now succeeds before the earlier one is refused, so the refused draft is older
    // than what is stored.
    mockCalls.reverse();
    answer(true);
    answer(false);
    const again = open('31');
    expect(again.result.current.values).toMatchObject({ name: '周女士', remarks: 'third' });
    // Gives up 'third', so that the next opening gets to the refused first draft. Its name comes
    // back, but its remarks don't, because 'second' has been saved since.
    again.unmount();
    expect(open('31', { ...stored, remarks: 'second' }).result.current.values).toMatchObject({
      name: '周太太',
      remarks: 'second',
    });
  });
});
