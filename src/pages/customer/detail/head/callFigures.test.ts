/*
 * Checks the texts that callFigures makes from partial, empty and absent calls.
 */
import { callFigures } from './callFigures';

// An empty object counts as zeros, but undefined gives dashes, except in the fixed last figure.
test('a share of nothing has no percent sign', () => {
  const calls = { todayCallsTotal: 2, callsThroughRate: 0.3333, callsAllThroughRate: 0, callsAllsTotal: 9 };
  expect(callFigures(calls).map(({ value }) => value)).toEqual(['2/0', '33.33%/0', '0/9', '0/0']);
  expect(callFigures({}).map(({ value }) => value)).toEqual(Array(4).fill('0/0'));
  expect(callFigures().map(({ value }) => value)).toEqual(['—', '—', '—', '0/0']);
});
