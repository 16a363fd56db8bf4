/*
 * Checks the pure functions behind the form of a field punch: how a record becomes a linked house,
 * which link is asked for, and what is sent.
 */
import { fieldKinds } from '@/api/record/attendance/attendance';
import { type FieldPunchValues, fieldPunchRecord, linkedHouse, missingLink } from './fieldPunch';

const place = { areaCodeName: '工业园区', businessCodeName: '湖东' };

// toMatchObject compares just the fields listed here. The second house has an area but no business
// district, so its place is left out; the third has a smallest area but no largest, which gives no
// range and thus empty tips.
test.each([
  [
    {
      ...place,
      newHouseNo: 'BNH1',
      averagePrice: 31000,
      houseAreaMin: 89,
      houseAreaMax: 144,
      roomlayoutRoom: '3|4',
      decorateTypeName: '精装',
    },
    { houseNo: 'BNH1', price: 31000, tips: '工业园区-湖东|89-144㎡|3/4室|精装' },
  ],
  [
    { areaCodeName: '工业园区', secondHouseNo: 'SH1', salePriceAvg: 28000, houseArea: 96.5, roomlayout: '3-2-1' },
    { houseNo: 'SH1', price: 28000, tips: '96.5㎡|3室' },
  ],
  [
    { newHouseNo: 'BNH2', houseAreaMin: 89 },
    { houseNo: 'BNH2', tips: '' },
  ],
])('a house is linked with what is known of it', (house, expected) => {
  expect(linkedHouse(house)).toMatchObject(expected);
});

// One house is linked, so viewing and visit still lack theirs. The expected texts follow the order
// of the keys in fieldKinds.
test('each kind asks for its own link, and only that is sent', () => {
  const [house, other] = [linkedHouse({ newHouseNo: 'BNH1' }), linkedHouse({ secondHouseNo: 'SH1' })];
  const values: FieldPunchValues = { viewings: [], houses: [house], customers: [], attachment: [], remarks: '' };
  expect(Object.values(fieldKinds).map((kind) => missingLink(kind, values))).toEqual([
    '请关联带看单',
    '',
    '',
    '请关联客户',
    '',
  ]);
  const common = { remarks: '', attachment: '' };
  expect(fieldPunchRecord(fieldKinds.survey, { ...values, houses: [house, other] })).toEqual({
    ...common,
    workType: fieldKinds.survey,
    houseNos: 'BNH1|SH1',
  });
  expect(fieldPunchRecord(fieldKinds.other, values)).toEqual({ ...common, workType: fieldKinds.other });
});
