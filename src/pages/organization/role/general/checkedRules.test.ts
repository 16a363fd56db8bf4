/*
 * Pins down how typed input becomes a stored rule or a list of errors, and how stored rules become
 * input again. The cases also fix what the whole number check accepts: '+5' and an empty text
 * pass, '05' and '0' don't.
 */
import { checkConvertLimit, checkHighRisk, checkTrack, convertEntry, highRiskEntry, trackEntry } from './checkedRules';

/**
 * These are the keys of leadKinds, so every kind is closed and the count 'x' below is never looked
 * at.
 */
const all = ['1-2', '2-0', '4-0'];

// An explicit undefined rule stands for nothing closed and no limit.
test.each([
  [{ closeItem: all, limited: true, count: 'x' }, { rule: { closeItem: all } }],
  [{ closeItem: [], limited: false, count: '5' }, { rule: undefined }],
  [{ closeItem: ['4-0'], limited: true, count: '+5' }, { rule: { value: 5, closeItem: ['4-0'] } }],
  [{ limited: true, count: '' }, { errors: ['请输入限制次数'] }],
  [{ limited: true, count: '05' }, { errors: ['请输入合法的次数'] }],
])('conversions %j', (entered, checked) => expect(checkConvertLimit(entered)).toEqual(checked));

test('alarms are kept as typed, and only those that are on', () => {
  const getPhone = { times: '5', upwardNotifyLevel: '2' };
  const rule = { getPhone: { close: false, timeRange: 1440, ...getPhone } };
  // The event updateMcStatus has values but isn't in on, so it is dropped; the missing range
  // becomes 1440.
  expect(checkHighRisk({ on: ['getPhone'], getPhone, updateMcStatus: getPhone })).toEqual({ rule });
  // Reading a stored rule and checking it again must give the same rule.
  expect(checkHighRisk(highRiskEntry(rule))).toEqual({ rule });
  expect(checkHighRisk({ on: ['getPhone'], getPhone: { timeRange: '0', upwardNotifyLevel: '1' } })).toEqual({
    errors: ['查号时间范围不合法', '查号次数不得为空'],
  });
  expect(checkHighRisk({})).toEqual({ rule: {} });
});

test('what is switched off says nothing of its amounts', () => {
  expect(highRiskEntry({})).toEqual({ on: [] });
  expect(trackEntry(undefined)).toEqual({ on: false });
  expect(convertEntry({ closeItem: all })).toEqual({ closeItem: all });
  // One open kind is enough to bring the limited field back.
  expect(convertEntry({ closeItem: ['1-2'] })).toEqual({ closeItem: ['1-2'], limited: false });
});

test('a requirement needs its time and its contacts', () => {
  // Amounts left empty are stored as 0.
  const rule = { close: false, entryTime: 48, contactNum: 3, limitCallTime: 0, excludeNum: 0 };
  expect(checkTrack({ on: true, entryTime: '48', contactNum: '3', teamwork: true })).toEqual({
    rule: { ...rule, recording: false, teamwork: true },
  });
  // The missing contacts give one error, not two, as an empty text passes the number check.
  expect(checkTrack({ on: true, entryTime: '两天', limitCallTime: '0' }).errors).toEqual([
    '请输入合法的时间',
    '请输入合法啊的通话时间',
    '请填写联系次数（次）',
  ]);
  expect(checkTrack({ on: false, entryTime: 'x' })).toEqual({});
});
