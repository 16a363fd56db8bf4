import { changedHead, editedHeadOf } from './newHouseHead';

const stored = {
  averagePrice: 12_000,
  referencePrice: '106.80',
  houseAreaMin: 89,
  customerTag: 'KV1|own|KV2',
  sellStatus: 'KV3',
  deliveryTime: '2026-10-01 00:00:00',
  ownPromotionStatus: 'KV4|KV5',
};

test('a save sends the head as it is now with what was changed, cleared prices as empty texts', () => {
  const opened = editedHeadOf({ ...stored, sellStatus: 'KV9' });
  const edited = { ...opened, averagePrice: '', referencePrice: '', lock: false, promotionStatus: 'KV4' };
  expect(changedHead(stored, opened, edited)).toEqual({
    averagePrice: '',
    referencePrice: '',
    customerTag: 'KV1|KV2',
    sellStatus: 'KV3',
    deliveryTime: '2026-10-01',
    promotionStatus: 'KV4',
  });
});
