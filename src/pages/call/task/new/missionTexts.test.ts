/*
 * Checks that a script is found by the order of the houses, not of the scripts, and that names
 * lose spaces and punctuation.
 */
import type { CallScript } from '@/api/record/call/callScript';
import { cleanName, scriptFor } from './missionTexts';

const about = (id: string, name?: string): CallScript => ({
  id,
  scriptId: id,
  houseJson: name && JSON.stringify({ name }),
});
/**
 * 松鹤雅苑 fits script 1, but 湖滨雅苑 stands before it among the houses, so 3 wins.
 */
const scripts = [about('1', '松鹤雅苑'), about('2'), about('3', '湖滨雅苑（一期）'), about('4', '双桥新苑')];

test.each([
  ['the second house where nothing is said of the first', ['长风公寓', '湖滨雅苑', '松鹤雅苑'], '3'],
  ['the first of all where nothing is said of any', ['长风公寓'], '1'],
])('a task speaks of %s', (_case, houses, id) => expect(scriptFor(houses, scripts)?.scriptId).toBe(id));

test.each([
  ['湖滨 雅苑-A座（3期）、林晓雯！', '湖滨雅苑A座3期林晓雯'],
  ['  。…— ', ''],
])('%s', (typed, sent) => expect(cleanName(typed)).toBe(sent));
