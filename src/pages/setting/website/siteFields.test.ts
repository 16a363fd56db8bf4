/*
 * Checks the form of a site in both directions: which fields it asks for, how its values become a
 * new site or an edit, and how a stored site fills it. The JSON texts are parsed before they are
 * compared, so the order of their keys doesn't matter.
 */
import type { ApplicationRecord } from '@/api/record/setting/application';
import { newSite, siteEdit, siteFields, siteValues } from './siteFields';

/**
 * Groups are opened up into the keys of their items, in the order of the form.
 */
const keysOf = (...asked: Parameters<typeof siteFields>) =>
  siteFields(...asked).flatMap((row) => (row.type === 'cardGroup' ? row.items.map(({ key }) => key) : row.key));

test.each([
  ['wechat', ['appId', 'appSecret', 'appletOriginalId', 'promotionCompany']],
  ['baidu', ['appId', 'appKey', 'appSecret', 'promotionCompany']],
  ['alipay', ['appId', 'alipayPublicKey', 'decryptKey', 'promotionCompany']],
  ['xhs', ['appId', 'appSecret', 'promotionCompany']],
  [undefined, ['domain', 'msgSign', 'msgNum', 'recordInfo']],
] as const)('what is asked first of %s', (kind, expected) => {
  // Only the first keys are compared, so the fields after them are left open.
  expect(keysOf(kind).slice(0, expected.length)).toEqual(expected);
});

test('a new mini program goes by its AppId', () => {
  // The spaces around the AppId must be gone from both `domain` and `appletJson`.
  const values = { appId: ' wx1 ', appSecret: 's', fullName: '栖岸', hotLine: '400-1', address: '320500|320571' };
  const place = { companyId: 'AC1', application: 'wechat' } as const;
  const { commonJson = '', appletJson = '', ...site } = newSite(values, place);
  expect(site).toEqual({ ...place, domain: 'wx1', fullName: '栖岸' });
  expect(JSON.parse(appletJson)).toEqual({ appId: 'wx1', appSecret: 's' });
  expect(JSON.parse(commonJson)).toEqual({
    hotLine: '400-1',
    cityCode: '320500',
    areaCode: '320571',
    businessCode: '',
  });
});

test('an edit keeps the domain of a mini program, and what its form doesn’t know', () => {
  const stored: ApplicationRecord = {
    id: '8',
    domain: 'wx1',
    appletJson: '{"appId":"wx1","other":1}',
    commonJson: '{"hotLine":"1","cityCode":"320500","theme":"red"}',
  };
  const opened = siteValues(stored);
  expect(opened).toMatchObject({ appId: 'wx1', hotLine: '1', address: '320500' });
  // `alias1` is new in the stored record but not among the changes, so it must not be sent.
  const sent = siteEdit('8', { appId: 'wx2', hotLine: '2' }).readFirst.change({
    ...stored,
    alias1: '新名',
  });
  expect(Object.keys(sent ?? {})).toEqual(['commonJson', 'appletJson']);
  expect(JSON.parse(sent?.appletJson ?? '')).toEqual({ appId: 'wx2', other: 1 });
  expect(JSON.parse(sent?.commonJson ?? '')).toMatchObject({ hotLine: '2', theme: 'red', cityCode: '320500' });
});
