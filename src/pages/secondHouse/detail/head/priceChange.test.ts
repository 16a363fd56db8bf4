/*
 * Checks priceChange with numbers and numeric strings mixed, with decimals that need rounding, and
 * with values that must give 0.
 */
import { priceChange } from './priceChange';

test.each([
  [{ beforeValue: 300, afterValue: '280.5' }, -19.5],
  [{ beforeValue: '3000', afterValue: '3200' }, 200],
  [{ beforeValue: '0.1', afterValue: 0.3 }, 0.2],
  [{ beforeValue: '', afterValue: '300' }, 0],
  [{ beforeValue: '面议', afterValue: '300' }, 0],
  [undefined, 0],
])('%j is a change of %d', (log, change) => expect(priceChange(log)).toBe(change));
