/*
 * Takes one stored project into its editor and on to what is sent, with and without the lock
 * between its prices.
 */
import { editedHeadOf, followedPrices, sentHead } from './newHouseHead';

/**
 * 12000 × 89 / 10000 is 106.8, so the stored prices agree and the editor starts with them locked.
 */
const stored = {
  averagePrice: 12_000,
  referencePrice: '106.80',
  houseAreaMin: 89,
  customerTag: 'KV1|own|KV2',
  sellStatus: 'KV3',
  deliveryTime: '2026-10-01 00:00:00',
  ownPromotionStatus: 'KV4|KV5',
};

test('cleared prices are sent as empty texts, and no tags of the system', () => {
  const cleared = { ...editedHeadOf(stored), averagePrice: '', referencePrice: '', lock: false };
  expect(sentHead(cleared, 89)).toEqual({
    averagePrice: '',
    referencePrice: '',
    customerTag: 'KV1|KV2',
    sellStatus: 'KV3',
    deliveryTime: '2026-10-01',
    promotionStatus: 'KV4|KV5',
  });
});

test('the price that was typed stays, and the other one follows from the area that is stored by then', () => {
  const typed = { ...editedHeadOf(stored), referencePrice: '100' };
  const head = { ...typed, ...followedPrices('referencePrice', typed, 89) };
  expect(head.averagePrice).toBe('11235.96');
  // With 80 ㎡ by the time of sending, 100 × 10000 / 80 gives 12500 in place of 11235.96.
  expect(sentHead(head, 80)).toMatchObject({ referencePrice: '100', averagePrice: '12500' });
  // Without the lock both prices go out as they stand, whatever the area.
  expect(sentHead({ ...head, lock: false }, 80)).toMatchObject({ referencePrice: '100', averagePrice: '11235.96' });
});
