/*
 * Checks that changes to a site are worked out from what is stored at the time of writing, not
 * from what the screen showed. The tests call `readFirst.change` directly with a made-up record
 * and look at the fields it answers, or at undefined where the change is refused.
 */
import type { PromotionAccount } from '@/api/record/setting/application';
import { Toast } from '@/api/toast';
import { type ShareChange, switchedOff, switchedOn, withoutLast, withShare } from './shareChanges';
import { changedItem, siteAccountsChange, siteKeyChange, siteShareChange } from './siteChange';

/**
 * Replaced for the whole file, so that refused changes show no toast and the message can be
 * checked.
 */
const told = jest.spyOn(Toast, 'show').mockReturnValue(undefined);
const site = (fields: object) => ({ id: '8', domain: 'a.example', ...fields });

describe('promotion accounts', () => {
  const first: PromotionAccount = { account: '一', isMainAccount: true };
  const second: PromotionAccount = { account: '二' };
  // Applies a change to the two stored accounts and gives the names that are left, or undefined if
  // it was refused.
  const names = (change: ReturnType<typeof changedItem<PromotionAccount>>) => {
    const stored = site({ baiduAccount: JSON.stringify([second, first]) });
    const sent = siteAccountsChange<PromotionAccount>('8', 'baiduAccount', change).readFirst.change(stored);
    return sent && JSON.parse(sent.baiduAccount ?? '').map(({ account }: PromotionAccount) => account);
  };

  test.each([
    ['an edited one is found wherever it stands by now', changedItem(first, { account: '新' }), ['二', '新']],
    ['a removed one', changedItem(second), ['一']],
    ['one that a colleague has changed', changedItem({ account: '一' }, { account: '新' }), undefined],
  ])('%s', (_, change, expected) => expect(names(change)).toEqual(expected));

  test('nothing is written without the entry, and the user is told', () => {
    // A refused change in the table above has called the toast already.
    told.mockClear();
    names(changedItem({ account: '三' }));
    expect(told).toHaveBeenCalledWith('内容已有变动，请核对后重试');
  });
});

// Each row holds the change, the stored percentages and the expected text. In 'one of them
// changed', place 1 still holds the 60 that was seen and becomes 50, while the differing 20 at
// place 2 stays.
test.each<[string, ShareChange, string, string | undefined]>([
  ['switched on', switchedOn, '', '100'],
  ['switched on twice', switchedOn, '100|60', '100|60'],
  ['switched off', switchedOff, '100|60|30', ''],
  ['added to what others have added', withShare(['100'], 1, '30'), '100|60', '100|60|30'],
  ['one of them changed', withShare(['100', '60', '30'], 1, '50'), '100|60|20', '100|50|20'],
  ['the last one removed', withoutLast(['100', '60']), '100|60', '100'],
  ['removed, but it is no longer the last', withoutLast(['100', '60']), '100|60|30', undefined],
  ['changed by two', withShare(['100', '60'], 1, '50'), '100|70', undefined],
])('shares of fees: %s', (_, change, shareFee, expected) => {
  expect(siteShareChange('8', change).readFirst.change(site({ shareFee }))).toEqual(
    expected === undefined ? undefined : { shareFee: expected },
  );
});

test('single keys leave the others', () => {
  const stored = site({ commonJson: '{"disabledPage":"A","appId":"1"}' });
  expect(siteKeyChange('8', 'commonJson', { appId: '2' }).readFirst.change(stored)).toEqual({
    commonJson: '{"disabledPage":"A","appId":"2"}',
  });
});
