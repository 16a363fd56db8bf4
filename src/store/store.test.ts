/*
 * Checks on the real store that one `logout` clears user traces from two sections at once, the
 * waiting navigation signal and the searches in saved filters.
 */
import { setInfo } from './section/filterInfo';
import { logout } from './section/loginInfo';
import { update } from './section/systemInfo';
import { store } from './store';

test('the next user finds neither what the last one tapped nor what they searched for', () => {
  const date = '2026-03-02';
  const saved = (formatValue: object, chosen: object) =>
    ({ date, formatValue, originValue: chosen, initValue: chosen, initOtherValue: null }) as never;
  // Between them the lists hold all four search keys; the listing names its community differently
  // in the formatted and the chosen values.
  const lists = {
    EP1_customer: saved({ fuzzySearch: '13862100002', bsk: '1' }, { fuzzySearch: '13862100002', bsk: [1] }),
    EP1_viewing: saved({ fuzzy: '周女士', bsk: '1' }, { fuzzy: '周女士', bsk: [1] }),
    EP1_listing: saved(
      { residentialQuarterNo: 'RD1', bsk: '1' },
      { fuzzyObj: { id: 'RD1', text: '湖滨苑' }, bsk: [1] },
    ),
  };
  store.dispatch(setInfo(lists));
  store.dispatch(update({ navigation: { path: 'Chat', params: { userID: 'EP2' } } }));
  store.dispatch(logout());

  const { systemInfo, filterInfo } = store.getState();
  expect(systemInfo.navigation).toBe(false);
  // The ordinary filter `bsk` and the date must survive.
  const left = saved({ bsk: '1' }, { bsk: [1] });
  expect(filterInfo).toEqual({ EP1_customer: left, EP1_viewing: left, EP1_listing: left });
});
