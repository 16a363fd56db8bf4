/*
 * Checks how the list of phone fields grows and shrinks while typing, what pasting takes from a
 * text, and how complete numbers are masked.
 */
import { completeIn, entryKinds, firstEntries, type PhoneEntry, pastedInto, typedInto } from './phoneEntries';

const { masked, batch } = entryKinds;
/**
 * Reduces a list to its numbers, and lets the message of a failed paste through unchanged.
 */
const phones = (entries: readonly PhoneEntry[] | string) =>
  typeof entries === 'string' ? entries : entries.map(({ phone }) => phone);

test('a place for the next number comes with the last one complete, and goes while another is open', () => {
  let entries: readonly PhoneEntry[] = firstEntries;
  // Carries the list from one call to the next, so the expectations below build on each other and
  // their order matters. The second field can be addressed as 2, since a new id is the last one
  // plus one.
  const type = (id: number, phone: string) => {
    entries = typedInto(entries, id, phone, masked);
    return phones(entries);
  };
  expect(type(1, '2')).toEqual(['']);
  expect(type(1, '1381234')).toEqual(['1381234', '']);
  expect(type(1, '138123')).toEqual(['138123']);
  expect(type(1, '1381234')).toEqual(['1381234', '']);
  expect(type(2, '139')).toEqual(['1381234', '139']);
  // Clearing the first field removes it, as the second is still unfinished; that one keeps its id
  // 2.
  expect(type(1, '')).toEqual(['139']);
  expect(type(2, '')).toEqual(['']);
});

// The refused tokens start with a 2, have twelve characters, contain a letter or lack the last
// four digits. The last text is split at a wide space, a line break and a tab, and its repeated
// number is taken once.
test.each([
  ['', '无可黏贴号码'],
  ['23812345678 138123456789 138****567a 138********', '无可粘贴号码'],
  ['13812345678　138****5678\n13812345678\t13900001111', ['13812345678', '138****5678', '13900001111', '']],
])('pasting %j', (text, result) => expect(phones(pastedInto(firstEntries, text))).toEqual(result));

test('a number is handed over with its middle covered, and one without its ends not at all', () => {
  const entries = ['13812345678', '138****5678', '138********', '1381'].map((phone, id) => ({ id, phone }));
  // Two different entries may give the same masked number; both are kept here.
  expect(completeIn(entries, batch)).toEqual(['138****5678', '138****5678']);
  expect(completeIn([{ id: 1, phone: '1385678' }], masked)).toEqual(['138****5678']);
});
