import dayjs from 'dayjs';
import type { CallScript, ScriptHouse } from '@/api/record/call/callScript';
import { readJson } from '@/api/value/readJson';

/** A script about the first of the houses that has one, else the first script of all. */
export function scriptFor(houses: readonly string[], scripts: readonly CallScript[]): CallScript | undefined {
  for (const house of houses) {
    const found = scripts.find(({ houseJson }) => houseJson?.includes(house));
    if (found) return found;
  }
  return scripts[0];
}

/** "湖滨雅苑20230428101500林晓雯" */
export const missionName = ({ houseJson }: CallScript, employee = '', time = dayjs()) =>
  `${readJson<ScriptHouse>(houseJson).name ?? ''}${time.format('YYYYMMDDHHmmss')}${employee}`;

/** The call centre takes only letters, figures and Chinese characters in names. */
export const cleanName = (name: string) => name.replace(/[^A-Za-z0-9\u4E00-\u9FA5]/g, '');
