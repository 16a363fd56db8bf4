/*
 * Checks how a community is condensed for a script, how texts are tidied before sending, and when
 * a script counts as complete.
 */
import { isComplete, scriptHouseOf, sentScript } from './scriptTexts';

/**
 * `houseId` is expected to be 'RD1', the quarter's number, and not the record's `id`.
 */
const community = { id: '1', residentialQuarterNo: 'RD1', residentialQuartersName: '湖滨雅苑' };

// Unknown facts leave no stray separators, and equal bounds still give a range: '89-89㎡'.
test.each([
  [{}, ''],
  [
    { areaCodeName: '工业园区', businessCodeName: '湖东', houseAreaMin: 89, houseAreaMax: 144 },
    '工业园区-湖东|89-144㎡',
  ],
  [{ houseAreaMin: 89, houseAreaMax: 89 }, '89-89㎡'],
  [
    { businessCodeName: '湖东', houseAreaMin: 89, roomlayoutRoom: '2|3', decorateTypeName: '精装' },
    '湖东|89㎡|2/3室|精装',
  ],
])('the facts of a community: %j', (known, tips) =>
  expect(scriptHouseOf({ ...community, ...known })).toMatchObject({ houseId: 'RD1', tips, price: '' }),
);

/**
 * Complete as it stands; the last test spoils one field at a time.
 */
const script = {
  scriptName: '湖滨雅苑',
  houseJson: '{"houseId":"RD1"}',
  intro: ' 您好，\n方便吗 ',
  deep: '精装 三房',
  hangUp: '再见',
  introRecord: 'a',
  deepRecord: 'b',
  hangUpRecord: 'c',
};

// The space inside `deep` survives; only line breaks and outer blanks go.
test('a robot gets each text in one line', () =>
  expect(sentScript(script)).toEqual({ ...script, intro: '您好，方便吗', deep: '精装 三房', hangUp: '再见' }));

test('the name of the house can be found in the stored text', () =>
  expect(sentScript({ houseJson: '{"houseId": "RD1", "name": "\\u6e56\\u6ee8"}' }).houseJson).toBe(
    '{"houseId":"RD1","name":"湖滨"}',
  ));

// Blanks and line breaks alone count as missing.
test.each([
  [true, {}],
  [false, { deep: ' \n ' }],
  [false, { hangUpRecord: '' }],
  [false, { houseJson: undefined }],
  [false, { scriptName: ' ' }],
])('complete is %s with %j', (complete, change) => expect(isComplete({ ...script, ...change })).toBe(complete));
