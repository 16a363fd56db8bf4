/*
 * Checks that a missing or empty rule restricts nothing, while an unreadable one closes each of
 * the actions asked for.
 */
import { readPathRule } from './readPathRule';

const closed = { add: { close: true }, edit: { close: true } };

test.each([
  ['missing', undefined, {}],
  ['empty', '{}', {}],
  ['with gaps', '{"add":null,"edit":{"close":false,"limits":null}}', { edit: { close: false } }],
  ['cut off', '{"add":{"clo', closed],
  ['no record', 'null', closed],
])('a rule that is %s', (_, text, rule) => {
  expect(readPathRule(text, ['add', 'edit'])).toEqual(rule);
});
