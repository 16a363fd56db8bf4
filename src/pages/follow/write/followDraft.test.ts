/*
 * Checks the rules of a follow-up's draft without rendering the form: which messages `faultsOf`
 * gives, and what `contentOf` sends. The middle test takes a stored record through `draftOf` and
 * back, the last one starts from a draft filled by hand.
 */
import type { FollowUpRecord } from '@/api/record/follow/followUp';
import { contentOf, draftOf, type FollowDraft, faultsOf, newDraft } from './followDraft';

const writer = { employeeId: 'EP1', name: '陈浩' };
/**
 * Starts from a new draft, which isn't a viewing, so a case names just what it changes.
 */
const draft = (changed: Partial<FollowDraft>): FollowDraft => ({ ...newDraft(writer), ...changed });
const house = { id: 'BNH1', newHouseNo: 'BNH1' };

// The limit is ten letters after `oneLine`: nine fail, ten pass. The row with many blanks would be
// long enough if they all counted. Tag '13' is the viewing, which swaps the check of the text for
// three other required fields.
test.each<[string, Partial<FollowDraft>, string[]]>([
  ['nothing written', { text: ' \n ' }, ['请输入跟进内容']],
  ['nine letters and blanks around them', { text: '  一二三四五六七八九 ' }, ['跟进内容不得少于10个字']],
  ['blanks count once', { text: 'a         b' }, ['跟进内容不得少于10个字']],
  ['ten letters', { text: '一二三四五六七八九十' }, []],
  ['no tag', { tag: '', text: '一二三四五六七八九十' }, ['跟进标签不得为空']],
  ['an empty viewing', { tag: '13' }, ['请选择带看楼盘', '请输入购房原因', '请输入交通工具/车牌']],
  ['a viewing needs no text', { tag: '13', houses: [house], purchaseReason: '自住', traffic: '地铁' }, []],
])('%s', (_, changed, faults) => {
  expect(faultsOf(draft(changed), '跟进')).toEqual(faults);
});

/**
 * These fields are compared as exact texts, so the order of keys matters too. The '0' must survive
 * as a value that was entered, and '[]' as a list that was emptied.
 */
const visit = {
  downPaymentsState: 1,
  payment: '0',
  purchaseReason: '自住',
  traffic: '地铁',
  visitorInfo: JSON.stringify({ count: '1', infos: [{ name: '周女士' }, { related: '岳父' }] }),
  satisfiedHouse: JSON.stringify([{ houseId: 'BNH9', name: '早已下架', type: 'loupan' }]),
  pricingInfo: '[]',
};
const stored: FollowUpRecord = {
  id: '1',
  followUpNo: 'FU1',
  followUpMode: 13,
  followUpEmployee: 'EP9',
  followUpInfo: '',
  houseJson: JSON.stringify([
    { houseId: 'BNH1', cityCode: '320500', areaCode: '320508', businessCode: '32050801', name: '旧名', type: 'loupan' },
    { houseId: 'RD2', name: '已删除的小区', type: 'loupan' },
  ]),
  ...visit,
};

// BNH1 takes its new name from the dictionary, while RD2 and BNH9 aren't in it and keep their
// stored names.
test('what was stored is sent back, with what the dictionary no longer knows', () => {
  const saved = contentOf(draftOf(stored, { BNH1: { name: '湖滨花园' } }));
  expect(saved).toMatchObject({ followUpMode: '13', followUpEmployee: 'EP9', ...visit });
  expect(JSON.parse(saved.houseJson ?? '')).toMatchObject([
    { houseId: 'BNH1', name: '湖滨花园', businessCode: '32050801' },
    { houseId: 'RD2', name: '已删除的小区' },
  ]);
});

test('empty visitors are left out, and emptied lists are sent as such', () => {
  const form = {
    isPaid: true,
    visitorInfo: { count: '3', infos: [{}, { name: '', related: '' }, { name: '李四' }] },
    satisfiedHouse: [],
    pricingInfo: [],
  };
  // `count` stays '3' though one visitor is left: it is what the user typed, not the length of
  // `infos`.
  expect(contentOf(draft({ tag: '13', ...form }))).toMatchObject({
    houseJson: null,
    downPaymentsState: 0,
    visitorInfo: '{"count":"3","infos":[{"name":"李四"}]}',
    satisfiedHouse: '[]',
    pricingInfo: '[]',
  });
  expect(contentOf(draft({ text: '一二三四五六七八九十' }))).not.toHaveProperty('downPaymentsState');
});
