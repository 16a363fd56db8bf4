/*
 * Checks the translations between stored company data and form values, without any screen. Most
 * cases go from stored to entered and back, since a step that is saved unchanged must not lose
 * what its form can't show. Others change or clear a value in between and look at what is sent.
 */
import type { BusinessOpening, CompanyDetail } from '@/api/record/organization/companyDetail';
import { enteredOpening, openingToSave } from './businessOpening';
import { clientOpeningToSave, enteredClientOpening } from './clientOpening';
import { enteredFacts, factsToSave } from './companyFacts';

/**
 * Mixes the awkward cases: counts as string and number, a 0, a period with just its end, display
 * settings with one side missing, and `seat`, which has no field in the form.
 */
const stored: BusinessOpening = {
  accountCount: '60',
  authorityOpenTime: '2026-03-01 00:00:00',
  authorityCloseTime: '2027-03-01 00:00:00',
  authorizedQuantity: 80,
  didquantity: 0,
  accountFreeStartTime: '',
  accountFreeEndTime: '2027-01-31 00:00:00',
  aiFreeTime: '8',
  smallDisplaySettings: { callIn: 2 },
  seat: 20,
};

test('an opening that nobody changes goes back with what the form can’t show', () => {
  const entered = enteredOpening(stored);
  // The 0 shows as an empty field, the period without a start as none, and the missing `callOut`
  // as 1.
  expect(entered).toMatchObject({
    authorizedQuantity: '80',
    didquantity: '',
    authorityTime: ['2026-03-01', '2027-03-01'],
    accountTime: undefined,
    callIn: 2,
    callOut: 1,
  });
  // `accountFreeEndTime` survives because an undefined period falls back to the stored ends. The
  // shown count comes back as the string '80', and counts that were never stored become 0.
  expect(openingToSave(entered, stored)).toEqual({
    ...stored,
    authorizedQuantity: '80',
    extQuantity: 0,
    smallQuantity: 0,
    seatQuantity: 0,
    accountQuantity: 0,
    smallFreeStartTime: '',
    smallFreeEndTime: '',
    seatFreeStartTime: '',
    seatFreeEndTime: '',
    smallDisplaySettings: { callIn: 2, callOut: 1 },
  });
});

test('a chosen or cleared period takes the place of the stored one, and emptied hours go', () => {
  const entered = enteredOpening(stored);
  expect(openingToSave({ ...entered, accountTime: ['2026-05-01', '2026-06-01'] }, stored)).toMatchObject({
    accountFreeStartTime: '2026-05-01 00:00:00',
    accountFreeEndTime: '2026-06-01 00:00:00',
  });
  // '' means cleared, unlike undefined, so the stored end must not return.
  const cleared = openingToSave({ ...entered, accountTime: '', aiFreeTime: '' }, stored);
  expect(cleared.accountFreeEndTime).toBe('');
  // The key is still there with the value undefined; turning the object into JSON, as for sending,
  // is what drops it.
  expect(JSON.parse(JSON.stringify(cleared))).not.toHaveProperty('aiFreeTime');
});

test('terminals share one period, and without any the region stands alone', () => {
  const region = [{ cityCode: '320500' }];
  const times = { authorityOpenTime: '2026-03-01 00:00:00', authorityCloseTime: '2027-03-01 00:00:00' };
  const opening = { region, pc: { terminal: 'pc', ...times }, wechat: { terminal: 'wechat', ...times } } as const;
  // `region` is given again because `as const` made the one in `opening` readonly.
  const entered = enteredClientOpening({ ...opening, region });
  expect(entered).toEqual({ terminals: ['pc', 'wechat'], authorityTime: ['2026-03-01', '2027-03-01'], region });
  expect(clientOpeningToSave(entered)).toEqual(opening);
  // A period has no place of its own in the stored form, so without terminals none is written.
  expect(clientOpeningToSave({ terminals: [], region })).toEqual({ region });
  expect(clientOpeningToSave({ terminals: ['pc'] })).toEqual({
    pc: { terminal: 'pc', authorityOpenTime: '', authorityCloseTime: '' },
  });
});

test('a company’s address without a point stays without one', () => {
  const company = { id: '1', companyId: 'AC1', name: '栖岸', address: '现代大道1号' } as CompanyDetail;
  // The coordinates are taken out to be checked by themselves, as undefined and not as 0 or NaN.
  const { latitude, longitude, ...facts } = factsToSave(enteredFacts(company)) as CompanyDetail;
  expect(facts).toMatchObject({ settleNode: 1, name: '栖岸', address: '现代大道1号', secondaryCityCodes: [] });
  expect([latitude, longitude]).toEqual([undefined, undefined]);
  expect(facts).not.toHaveProperty('id');

  // The latitude is stored as text with ten decimals and must come out as a number with eight:
  // 31.1234567891 is rounded to 31.12345679. The longitude is short enough to stay as it is.
  const placed = { ...company, latitude: '31.1234567891', longitude: 120.5 };
  expect(factsToSave(enteredFacts(placed))).toMatchObject({ latitude: 31.12345679, longitude: 120.5 });
});
