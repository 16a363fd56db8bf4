/*
 * Checks the capital as edited and as shown, with both dashes and a missing value counting as
 * none.
 */
import { capitalOf, capitalText } from './capital';

test.each([
  ['5000万人民币', '5000', '5000万'],
  ['300', '300', '300万'],
  ['-', '', '—'],
  ['—', '', '—'],
  [undefined, '', '—'],
])('a capital of %s', (registerCapital, edited, shown) =>
  expect([capitalOf({ registerCapital }), capitalText({ registerCapital })]).toEqual([edited, shown]),
);
