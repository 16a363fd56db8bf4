/*
 * Taps push notices one after another and compares which were marked read and which route was
 * signalled, using the real store.
 */
import { update } from '@/store/section/systemInfo';
import { store } from '@/store/store';
import { openPush } from './openPush';

const mockRead: string[] = [];
// Notes only ids that are given, so a chat, which has no `pushId`, leaves the list empty.
jest.mock('./readNotice', () => ({ readNotice: (id?: string) => id && mockRead.push(id) }));

/**
 * Resets both results first, so that each row sees only its own tap.
 */
function tap(notice: object | string) {
  mockRead.length = 0;
  store.dispatch(update({ navigation: false }));
  openPush({ ext: typeof notice === 'string' ? notice : JSON.stringify(notice) });
  return { read: [...mockRead], opened: store.getState().systemInfo.navigation };
}

const partner = { name: '陈浩', userID: 'EP2', photo: '' };
const chat = { ...partner, msgID: 'M1' };
const reminder = { path: 'RemindDetail', params: { remindNo: 'R1' } };

// The order matters: a repeated row expects nothing because the same notice was tapped just before
// it.
test.each([
  ['a reminder', { type: 1, pushId: 'PS1', data: { remindNo: 'R1' } }, ['PS1'], reminder],
  ['the same again', { type: 1, pushId: 'PS1', data: { remindNo: 'R1' } }, [], false],
  ['a chat', { type: 999, data: chat }, [], { path: 'Chat', params: partner }],
  ['the same chat again', { type: 999, data: chat }, [], false],
  ['a notice without a screen', { type: 5, pushId: 'PS2' }, ['PS2'], false],
  ['a damaged text', '{"type":1', [], false],
])('tapping %s', (_, notice, read, opened) => {
  expect(tap(notice)).toEqual({ read, opened });
});
