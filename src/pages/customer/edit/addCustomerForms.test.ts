/*
 * Pins the exact parameters that `newCustomer` builds from the form's start values plus a name, a
 * budget and two houses.
 */
import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';
import { newCustomer, startValues } from './addCustomerForms';

test('a new customer has every field: what is empty is an empty text', () => {
  // `newCustomer` reads only `newHouseNo` from a house, so the cast spares the test the rest of
  // the record.
  const houses = ['BNH1', 'BNH2'].map((newHouseNo) => ({ id: newHouseNo, newHouseNo }) as NewHouseRecord);
  const values = { ...startValues, name: '王芳', budget: ['90', '120'] as [string, string], intentionHouseNo: houses };
  // The whole object is compared, so a surplus field with a value fails just as a missing one
  // does.
  expect(newCustomer(values, 'EP1')).toEqual({
    attributeId: '1',
    levelId: '',
    statusId: startValues.statusId,
    customerAvatar: '',
    topEmployeeId: 'EP1',
    intentionKv: startValues.intentionKv,
    decorateType: startValues.decorateType,
    sourceKv: '',
    promotionSource: '',
    budgetMin: '90',
    budgetMax: '120',
    rentMin: '',
    rentMax: '',
    sizeMin: '',
    sizeMax: '',
    roomNum: 3,
    hallNum: 2,
    toiletNum: 2,
    intentionHouseNo: 'BNH1|BNH2',
    mcContactsSave: { name: '王芳', sex: '', phone: '', standbyTelephone: '', wechatNumber: '', licensePlate: '' },
  });
});
