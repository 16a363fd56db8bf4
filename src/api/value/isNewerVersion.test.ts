/*
 * Checks the order of versions part by part; "beta" gives NaN, which is skipped, so 0 against 7
 * then decides.
 */
import { isNewerVersion } from './isNewerVersion';

test.each([
  ['1.7.3', 'V1.7.2', true],
  ['1.7.10', 'V1.7.2', true],
  ['1.7.2', 'V1.7.10', false],
  ['1.7.2', 'V1.7.2', false],
  ['1.7', 'V1.7.0', false],
  ['2', 'V1.7.2', true],
  ['1.6.9', 'V1.7.2', false],
  ['beta', 'V1.7.2', false],
])('%s is newer than %s: %s', (version, than, newer) => {
  expect(isNewerVersion(version, than)).toBe(newer);
});
