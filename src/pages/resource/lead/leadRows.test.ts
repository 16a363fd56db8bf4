/*
 * Checks how `addToLead` completes a pool entry and how `madeInto` changes it after a conversion.
 * The first table covers ids, flags and copied fields, the second whether a shared lead is still
 * open, and the third the counts after a result. All rows are built by `rowOf`.
 */
import type { CornucopiaItem } from '@/api/record/resource/lead';
import { addToLead, madeInto } from './leadRows';

/**
 * `item` is spread over the defaults, so an explicit `detail: undefined` removes the default
 * record. `addToLead` changes the row in place, which is why the row itself is returned.
 */
const rowOf = (item: Partial<CornucopiaItem>, viewer: Parameters<typeof addToLead>[2] = {}) => {
  const row: CornucopiaItem = { id: 'E1', type: 4, detail: { id: 7 }, ...item };
  addToLead(row, { 320500: { name: '苏州' } }, viewer);
  return row;
};

// Only the fields named in a case are compared. Without a record the id falls back to the pool
// number, which gives 'P1|1-2'.
test.each<[name: string, item: Partial<CornucopiaItem>, row: Partial<CornucopiaItem>]>([
  ['is named by its own record and its kind', {}, { id: '7|4-0', keyType: '4-0' }],
  ['may have no record', { type: '1', subType: '2', detail: undefined, poolNo: 'P1' }, { id: 'P1|1-2' }],
  ['is unlocked by either flag', { detail: { suspectFlag: '1' } }, { payFlag: 1 }],
  ['is locked by none', { payFlag: '0', detail: { suspectFlag: 0 } }, { payFlag: '0' }],
  ['is related as its record says', { relevanceId: '', detail: { relevanceId: 'KY1' } }, { relevanceId: 'KY1' }],
  [
    'came from the community that it names',
    { detail: { residentialQuarterNo: 'RD1', residentialQuarterNoInfo: { name: '湖滨苑' } } },
    { detail: expect.objectContaining({ houseNo: 'RD1', houseNoInfo: { name: '湖滨苑' } }) },
  ],
  [
    'takes its place from the pool',
    { cityCode: '320500', areaCode: '1', detail: { areaCode: '2' } },
    { detail: expect.objectContaining({ cityCode: '320500', cityCodeName: '苏州', areaCode: '2' }) },
  ],
])('a lead %s', (_, item, row) => expect(rowOf(item)).toMatchObject(row));

// The lead is open only if shares are left and EP1 isn't among the takers. A missing remainder
// counts as 0, so all 3 were taken.
test.each<[left: number | undefined, takers: string[], relation: string | undefined]>([
  [2, ['EP2'], undefined],
  [2, ['EP1'], 'KY'],
  [0, [], 'KY'],
  [undefined, [], 'KY'],
])('a shared lead that is left %s times and was taken by %s', (changeRemainingNum, personalEmployeeId, relation) => {
  const shared = { shareFlag: 1, changeTotalNum: 3, changeRemainingNum, personalEmployeeId, relevanceId: 'KY9' };
  const row = rowOf(shared, { isSolo: true, eId: 'EP1' });
  expect(row).toMatchObject({ relevanceId: relation, transferCount: 3 - (changeRemainingNum ?? 0) });
  // The same lead for a viewer who isn't a single agent: the share rules don't apply and its own
  // relation stays.
  expect(rowOf(shared, { eId: 'EP1' }).relevanceId).toBe('KY9');
});

// From 1 of 3 taken, 'KY9' uses one more share, 'KYTEST' leaves the count alone and 'KYNONE' uses
// up the rest.
test.each<[result: string, taken: number]>([
  ['KY9', 2],
  ['KYTEST', 1],
  ['KYNONE', 3],
])('a shared lead that became %s was taken %s times', (result, taken) => {
  const shared = rowOf({ shareFlag: 1, changeTotalNum: 3, changeRemainingNum: 2 }, { isSolo: true, eId: 'EP1' });
  // Merges the change over the row as a list would; the new relation is a list of one.
  expect({ ...shared, ...madeInto(result, shared) }).toMatchObject({ relevanceId: [result], transferCount: taken });
});
