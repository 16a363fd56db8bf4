/*
 * Checks `mediumRights` for one photo, uploaded by employee E1 of company C1, against askers who
 * differ in employee, company and platform flag. Rows without `ownMedia` stand for a listing, rows
 * with it for a community.
 */
import { mediumRights } from './mediumRights';

const photo = { uid: 'MD1', src: 'a', creator: 'E1' };
const own = { employeeId: 'E1', companyId: 'C1', isPlatform: false, uploaderCompany: 'C1' };
const colleague = { ...own, employeeId: 'E2' };
const stranger = { ...own, employeeId: 'E3', companyId: 'C2' };
/**
 * Built on the stranger, so that its rights can come from the platform flag alone.
 */
const platform = { ...stranger, isPlatform: true };

test.each([
  ['a listing, its uploader', own, true, true],
  ['a listing, a colleague', colleague, false, true],
  ['a listing, another company', stranger, false, false],
  ['a listing, the platform', platform, true, true],
  ['a community, a colleague', { ...colleague, ownMedia: ['MD1'] }, true, true],
  ['a community, before the own share is known', { ...own, ownMedia: [] }, false, true],
  ['a community, another company', { ...stranger, ownMedia: ['MD2'] }, false, false],
  ['a community, the platform', { ...platform, ownMedia: [] }, true, true],
  ['a community that is only shown, a colleague', { ...colleague, ownMedia: ['MD1'], disabled: true }, false, true],
  ['a community that is only shown, the platform', { ...platform, ownMedia: [], disabled: true }, false, false],
])('%s', (_, asker, isEdit, isDownLoad) => expect(mediumRights(photo, asker)).toMatchObject({ isEdit, isDownLoad }));

// Both ids are undefined here, and a bare comparison would call them equal and grant ownership.
test('a user who isn’t known owns no picture whose uploader isn’t known either', () =>
  expect(mediumRights({ uid: 'MD1', src: 'a' }, { isPlatform: false })).toMatchObject({
    isEdit: false,
    isDownLoad: false,
  }));
