/*
 * Checks that a name is split at its first device marker, and that renaming keeps the suffix and
 * puts S- in front even where it was missing.
 */
import { planName, planNameParts } from './planName';

test.each([
  ['S-ABC-M-01', 'ABC', '-M-01', 'S-XYZ-M-01'],
  ['S-ABC-PC-02', 'ABC', '-PC-02', 'S-XYZ-PC-02'],
  ['ABC', 'ABC', '', 'S-XYZ'],
  ['S-湖S-东-M-01-M-A', '湖S-东', '-M-01-M-A', 'S-XYZ-M-01-M-A'],
  [undefined, '', '', 'S-XYZ'],
])('%s is renamed from %s, with %s kept', (campaignName, name, suffix, renamed) => {
  expect(planNameParts(campaignName)).toEqual({ name, suffix });
  expect(planName('XYZ', suffix)).toBe(renamed);
});
