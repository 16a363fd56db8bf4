/*
 * Checks that details are written only for decorated homes, and that false and undefined both
 * become empty texts.
 */
import { bareDecoration } from '@/api/record/community/communityDetail';
import { decorationText } from './decoration';

const details = { door: 'KV1', gym: true, yogaHall: false, cupboard: undefined } as never;

// Bare beside another type still counts as decorated.
test.each([
  ['KV9', '{"door":"KV1","gym":true,"yogaHall":"","cupboard":""}'],
  [`${bareDecoration}|KV9`, '{"door":"KV1","gym":true,"yogaHall":"","cupboard":""}'],
  [bareDecoration, '{}'],
  ['', '{}'],
  [undefined, '{}'],
])('details of the decoration %s', (type, text) => expect(decorationText(type, details)).toBe(text));
