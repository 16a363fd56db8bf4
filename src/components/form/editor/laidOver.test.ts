/*
 * Checks how an edit is merged into a record that may have changed since the editor opened.
 * `laidOver` gets the record as it is now, the values at opening, the edited ones and earlier
 * tries whose answer was lost; only what the user changed may win over the present record. The
 * first table has no tries, the second one each, and the last test two. `changesOf` is checked for
 * the case where the present record isn't known.
 */
import { changesOf, type Edit, laidOver } from './laidOver';

/**
 * A price may be a number or a text, because a record holds 16 where an input gives '16'; the two
 * must count as equal.
 */
interface House {
  price?: number | string | null;
  tags?: string;
  regions?: (string | number)[];
  people?: { id: string; name?: string }[];
  lift?: string;
  floors?: string[];
  budget?: string[];
  isSole?: boolean;
  offers?: { id: string; price: string }[];
  places?: { unit: number; index: number; layout?: string }[];
}

/**
 * The common starting point: each case names only the fields that differ from it.
 */
const opened: House = {
  price: 16,
  tags: 'a|b',
  regions: ['1', '2'],
  people: [{ id: 'EP1', name: '林' }, { id: 'EP2' }],
  lift: '1',
  floors: ['1', '9'],
  offers: [{ id: 'RC1', price: '80' }],
  places: [
    { unit: 1, index: 1 },
    { unit: 2, index: 1 },
  ],
};
/**
 * Both `now` and `edited` are spread over `opened`, so a field left out is unchanged, while one
 * given as undefined was emptied.
 */
const over = (now: House, edited: House, tries: House[] = []) => {
  // `lists` says how the entries of a field are told apart: a text split at its bars, an item by
  // its id or by a computed key, or, with false, not at all, so that the array is one value.
  // `regions` isn't named and is still merged by entry.
  const edit: Edit<House> = {
    opened,
    edited: { ...opened, ...edited },
    tries,
    lists: {
      tags: true,
      people: 'id',
      offers: { backendId: 'id' },
      floors: false,
      budget: false,
      // Neither number is enough alone: the places at opening share index 1 and become '1-1' and
      // '2-1'.
      places: ({ unit, index }: { unit: number; index: number }) => `${unit}-${index}`,
    },
  };
  return laidOver({ ...opened, ...now }, edit);
};

// The columns are the name, the record now, the edit and the expected result. For the tags, 'a|b'
// at opening became 'b|c' by a colleague and 'a|b|d' by the user: the removal of a and the new c
// stay, and d is added.
test.each<[string, House, House, House]>([
  ['what a colleague has changed stays', { price: 17, lift: '2' }, { price: 18 }, { price: 18, lift: '2' }],
  ['what was typed as it was counts for nothing', { price: 17 }, { price: '16' }, { price: 17 }],
  ['what the user has emptied is emptied', { lift: '2' }, { price: undefined }, { price: undefined, lift: '2' }],
  ['each entry of a text counts by itself', { tags: 'b|c' }, { tags: 'a|b|d' }, { tags: 'b|d|c' }],
  ['each entry of a list counts by itself', { regions: ['1', '2', '3'] }, { regions: ['2'] }, { regions: ['2', '3'] }],
  [
    'people are told apart by their number',
    { people: [{ id: 'EP1', name: '王' }, { id: 'EP2' }, { id: 'EP3' }] },
    { people: [{ id: 'EP1', name: '林' }] },
    { people: [{ id: 'EP1', name: '王' }, { id: 'EP3' }] },
  ],
  [
    'places are told apart by where they are',
    {
      places: [
        { unit: 1, index: 1 },
        { unit: 2, index: 1, layout: 'a' },
      ],
    },
    {
      places: [
        { unit: 1, index: 1, layout: 'b' },
        { unit: 2, index: 1 },
      ],
    },
    {
      places: [
        { unit: 1, index: 1, layout: 'b' },
        { unit: 2, index: 1, layout: 'a' },
      ],
    },
  ],
  [
    'what was filled or switched on and taken back counts for nothing',
    { budget: ['200', '300'], isSole: true },
    { budget: ['', ''], isSole: false },
    { budget: ['200', '300'], isSole: true },
  ],
  ['a range is one value', { floors: ['3', '10'] }, { floors: ['9', '9'] }, { floors: ['9', '9'] }],
])('%s', (_, now, edited, stored) => {
  expect(over(now, edited)).toEqual({ ...opened, ...stored });
});

// The columns are the name, the record now, the edit, the try without an answer and the result. An
// empty edit means that the user went back to the values at opening. With a price of 16, a try of
// 160 and 160 stored, the 16 must be written again; if 20 is stored, that is a colleague's and
// stays.
test.each<[string, House, House, House, House]>([
  ['a value put back after it was stored all the same', { price: 160 }, {}, { price: 160 }, { price: 16 }],
  ['a value put back that a colleague has changed since', { price: 20 }, {}, { price: 160 }, { price: 20 }],
  ['an entry taken back after it was stored', { tags: 'a|b|c|d' }, {}, { tags: 'a|b|c' }, { tags: 'a|b|d' }],
  [
    'an entry put back after its removal was stored',
    { regions: ['1'] },
    {},
    { regions: ['1'] },
    { regions: ['1', '2'] },
  ],
  [
    'an item put back beside one that a colleague has changed',
    {
      people: [
        { id: 'EP1', name: '陈' },
        { id: 'EP2', name: '王' },
      ],
    },
    {},
    { people: [{ id: 'EP1', name: '陈' }, { id: 'EP2' }] },
    {
      people: [
        { id: 'EP1', name: '林' },
        { id: 'EP2', name: '王' },
      ],
    },
  ],
  [
    'a new record that the backend has numbered, and whose price was corrected since',
    {
      offers: [
        { id: 'RC1', price: '80' },
        { id: 'RC2', price: '80' },
        { id: 'RC3', price: '90' },
      ],
    },
    {
      offers: [
        { id: 'RC1', price: '80' },
        { id: 'new', price: '70' },
      ],
    },
    {
      offers: [
        { id: 'RC1', price: '80' },
        { id: 'new', price: '80' },
      ],
    },
    {
      offers: [
        { id: 'RC1', price: '80' },
        { id: 'RC2', price: '70' },
        { id: 'RC3', price: '90' },
      ],
    },
  ],
  [
    'an entry that the record tells as a text',
    { regions: ['1', '2', '3'] },
    { regions: ['1', '2', 3] },
    { regions: ['1', '2', 3] },
    { regions: ['1', '2', '3'] },
  ],
])('after a lost answer, %s', (_, now, edited, tried, stored) => {
  expect(over(now, edited, [tried])).toEqual({ ...opened, ...stored });
  // Without the record nobody knows what is stored: all that was sent goes out again.
  const [field] = Object.keys(tried);
  // Even where the edit equals `opened`, the field must be listed, as the try may have been
  // stored.
  expect(Object.keys(changesOf({ opened, edited: { ...opened, ...edited }, tries: [tried] }))).toEqual([field]);
});

// Item a was sent with 70, then with 90 beside b with 70. By the last try RC2 is a and RC3 is b,
// so dropping a removes RC2, and the new price of b makes RC3 60. Matched by the first try, a
// would wrongly be RC3.
test('new records are told apart by what was sent of them last', () => {
  const offers = (...prices: [id: string, price: string][]) => ({
    offers: prices.map(([id, price]) => ({ id, price })),
  });
  const stored = offers(['RC1', '80'], ['RC2', '90'], ['RC3', '70']);
  // The oldest try comes first, the newest last.
  const tries = [offers(['RC1', '80'], ['a', '70']), offers(['RC1', '80'], ['a', '90'], ['b', '70'])];
  expect(over(stored, offers(['RC1', '80'], ['b', '60']), tries)).toMatchObject(offers(['RC1', '80'], ['RC3', '60']));
});
