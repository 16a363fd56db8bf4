/*
 * Checks how the called record is found among the names by its number, and that the task's number,
 * the resource and the related flag come through in each case.
 */
import { calledNow } from './calledNow';

/**
 * The text of KY2 breaks off, so it can't be parsed and has to end as an empty object.
 */
const names = {
  KY1: { contactsBase: '{"name":"沈女士"}', levelIdName: 'A' },
  KY2: { contactsBase: '{"name":' },
  SH1: { residentialQuartersName: '湖滨花园' },
};

test.each([
  ['a customer', 'KY1', { myCustomerNo: 'KY1', contactsBase: { name: '沈女士' }, levelIdName: 'A' }],
  ['a broken text', 'KY2', { myCustomerNo: 'KY2', contactsBase: {} }],
  ['a listing', 'SH1', { myCustomerNo: 'SH1', residentialQuartersName: '湖滨花园' }],
  ['a record that the answer leaves out', 'KY9', { myCustomerNo: 'KY9' }],
  ['nobody', undefined, { myCustomerNo: undefined }],
])('%s', (_case, myCustomerNo, customer) =>
  expect(calledNow({ taskNo: 'DT1' }, { myCustomerNo, resourceNo: 'PL1', resourceRelateFlag: true }, names)).toEqual({
    taskNo: 'DT1',
    resourceNo: 'PL1',
    isRelated: true,
    customer,
  }),
);
