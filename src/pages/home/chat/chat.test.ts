/*
 * Tests the rules behind a chat without rendering anything: how pages of messages are merged, when
 * a time shows, what a draft keeps, and what a push contains. Messages are built from letters,
 * whose character codes serve as times, so an expected history reads as a string with the newest
 * first. The draft tests share one store and therefore use different partners.
 */
import type { ImMessage } from '@/platform/im/types';
import { unsaved } from '@/store/unsaved';
import { draftOf } from './chatDraft';
import { type ChatHistory, isTimed, joined, renewed } from './chatMessages';
import { chatPush } from './chatPush';

/** A message for each letter, "b" a second later than "a". */
const said = (letters: string): ImMessage[] =>
  [...letters].map((msgID) => ({ msgID, sender: 'EP2', isSelf: false, kind: 'text', time: msgID.charCodeAt(0) }));
const read = ({ messages, next }: ChatHistory) => [messages.map(({ msgID }) => msgID).join(''), next];

// In the fourth case "fed" and "dcb" share "d", so "cb" stays and the next older page still begins
// at "b". In the fifth, "hg" shares nothing with "cba" and has a next page, so messages may be
// missing between them: "cba" is dropped and loading goes on from "g".
test.each([
  ['the first page', undefined, 'dc', 'c', ['dc', 'c']],
  ['a message that arrived during the load', { messages: said('e') }, 'dc', 'c', ['edc', 'c']],
  ['the same one in the page too', { messages: said('e') }, 'ed', 'd', ['ed', 'd']],
  ['a page that meets the older ones', { messages: said('dcb'), next: 'b' }, 'fed', 'd', ['fedcb', 'b']],
  ['a gap behind the page', { messages: said('cba') }, 'hg', 'g', ['hg', 'g']],
  ['an empty chat', { messages: [] }, '', undefined, ['', undefined]],
])('%s', (_, before, page, next, expected) => {
  expect(read(renewed(before, { messages: said(page), next }))).toEqual(expected);
});

// With equal times the sort keeps the order of its input, so the list passed as newer wins.
test('of messages of one second the one that came last is the newest', () => {
  const [first, second] = said('aa').map((one, i) => ({ ...one, msgID: String(i) })) as [ImMessage, ImMessage];
  expect(joined([second], [first]).map(({ msgID }) => msgID)).toEqual(['1', '0']);
  // The service knows their order.
  expect(read(renewed({ messages: [first] }, { messages: [second, first] }))).toEqual(['10', undefined]);
});

// The limit is 600 seconds: 9 minutes are 540 and show no time, 11 are 660 and do.
test.each([
  [undefined, true],
  [9, false],
  [11, true],
])('a message %s minutes after the one before it', (minutes, timed) => {
  const [message] = said('a');
  if (!message) return;
  const before = minutes === undefined ? undefined : { ...message, time: message.time - minutes * 60 };
  expect(isTimed(message, before)).toBe(timed);
});

test('what could not be sent comes back in its order before what was typed since, for its writer only', () => {
  const draft = draftOf('EP1', 'EP2');
  const send = (text: string) => {
    draft.set(text);
    return draft.take();
  };
  // All three are on their way at once, since each `take` leaves an empty field for the next text.
  const [first, second, third] = ['一', '二', '三'].map(send);
  draft.set('四');
  second?.end(true);
  first?.end(false);
  // The first has failed, but the third is still being sent, so its text is held back for now.
  expect([draft.get(), draft.isSending()]).toEqual(['四', true]);
  third?.end(false);
  expect([draft.get(), draft.isSending()]).toEqual(['一\n三\n四', false]);
  expect(draftOf('EP3', 'EP2').get()).toBe('');

  // The three lines that came back leave as one message.
  draft.take()?.end(true);
  expect([draft.get(), draft.take()]).toEqual(['', undefined]);
});

test('what was on its way when the app closed comes back, unless it has arrived', () => {
  const draft = draftOf('EP1', 'EP4');
  for (const msgID of 'ab') {
    draft.set(`在路上${msgID}`);
    draft.take()?.named(msgID);
  }
  const key = JSON.stringify(['EP1', 'Chat', 'EP4']);
  // The copy stands for a restart: messages on their way are recognised by object identity, so the
  // parsed ones no longer count as being sent.
  unsaved.set(key, JSON.parse(JSON.stringify(unsaved.get(key))));
  expect(draft.get()).toBe('在路上a\n在路上b');
  // The text still begins with both unsent messages, so they stay separate from the new line, and
  // "a" can be removed when it arrives.
  draft.set('在路上a\n在路上b\n快到了');
  draft.arrived(said('a'));
  expect(draft.get()).toBe('在路上b\n快到了');
  // Here the unsent line was deleted by the user, so it must not return.
  draft.set('快到了');
  expect(draft.get()).toBe('快到了');
});

test('a push leads to the chat with its sender', () => {
  const { ext, ...shown } = chatPush({ eId: 'EP1', eName: '林晓雯', avatar: { uri: 'p' } }, '你好', 'M1');
  expect(shown).toEqual({ title: '林晓雯', desc: '你好', disablePush: false });
  const data = { name: '林晓雯', userID: 'EP1', photo: 'p', msgID: 'M1' };
  expect(JSON.parse(ext)).toEqual({ type: 999, title: '林晓雯', desc: '你好', data });
});
