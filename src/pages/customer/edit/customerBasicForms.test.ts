import type { CustomerDetail } from '@/api/record/customer/customerDetail';
import { demandsOf, editedDemands } from './customerBasicForms';

const edited = (record: Partial<CustomerDetail>) => editedDemands(demandsOf(record as CustomerDetail));

test.each<[Partial<CustomerDetail>, object]>([
  [
    { budgetMin: 100, budgetMax: 120, roomNum: 3, hallNum: 2, toiletNum: 1, downPaymentAmount: 50 },
    { budgetMin: '100', budgetMax: '120', roomNum: 3, hallNum: 2, toiletNum: 1, downPaymentAmount: 50 },
  ],
  // A stored range or layout with a missing part shows as empty; sent empty, it leaves the stored one unchanged.
  [
    { budgetMin: 0, budgetMax: 300, roomNum: 1, hallNum: 0, toiletNum: 1 },
    { budget: '', room: '' },
  ],
  [{}, { rent: '', size: '', downPaymentAmount: '', remarks: '' }],
  [
    { decorateType: 'KVgone|KV1', remarks: '近地铁' },
    { decorateType: 'KVgone|KV1', remarks: '近地铁' },
  ],
])('%j is saved as %j', (record, sent) => {
  expect(edited(record)).toMatchObject(sent);
});
