/*
 * Checks that buildings of other certificates drop out, a certificate's own stay on offer, and a
 * repeated name appears once.
 */
import { freeBuildings } from './freeBuildings';

test('a building has one certificate', () => {
  const buildings = ['001', '002', '002', '003', '004'].map((id) => ({ id, name: `${id}幢` }));
  const ids = (own?: string) => freeBuildings(buildings, ['001', '002', '003'], own).map(({ id }) => id);
  expect(ids()).toEqual(['004']);
  expect(ids('001|002')).toEqual(['001', '002', '004']);
});
