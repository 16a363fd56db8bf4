/*
 * Runs callPhoneChoices over a table of cases: private numbers drop out, and missing input gives
 * an empty list.
 */
import { callPhoneChoices } from './callPhoneChoices';

test.each([
  [{ workMobile: '138|139|137', privatePhone: '139' }, ['138', '137']],
  [{ workMobile: '138' }, ['138']],
  [{ workMobile: '', privatePhone: '139' }, []],
  [undefined, []],
])('%j offers %j', (numbers, choices) => expect(callPhoneChoices(numbers)).toEqual(choices));
