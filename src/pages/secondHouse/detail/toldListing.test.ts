/*
 * Checks that `toldListing` reads the JSON texts and turns codes into names, and what it and
 * `namesIn` do with ids they can't find.
 */
import { namesIn, toldListing } from './toldListing';

const names = { KV1: { name: '密码锁' }, EP1: { employeeId: 'EP1', name: '陈浩', photo: 'a' } };

test('a listing is told with what its texts hold and who is meant', () => {
  const keyJson = '{"keyType":"KV1","keyNo":"8","keyOwner":"EP1"}';
  // The building is set but `contactsJson` is not, so `bsFlag` comes out false: it needs both.
  const listing = { secondHouseNo: 'SH1', houseTitle: '三房', transactionType: 2, keyJson, buildingNo: 'FL1' };
  expect(toldListing(listing, names)).toMatchObject({
    name: '三房',
    transactionTypeName: '出租',
    keyInfo: { keyNo: '8', keyTypeName: '密码锁', keyOwnerObject: { name: '陈浩', photo: { uri: 'a' } } },
    saleInfo: undefined,
    bsFlag: false,
  });
});

test('a key holder whom nobody knows any more has no name', () =>
  expect(toldListing({ secondHouseNo: 'SH1', keyJson: '{"keyOwner":"EP2"}' }, names).keyInfo?.keyOwnerObject).toEqual(
    {},
  ));

// `KV2` and `KV` have the prefix but no entry, and 1 is not a string, so just `loans` gets a name.
test('only ids of the dictionary have names', () =>
  expect(namesIn({ loans: 'KV1', pattern: 'KV2', remark: 'KV', isPublic: 1 }, names)).toEqual({ loansName: '密码锁' }));
