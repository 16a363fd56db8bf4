import type { Amount } from '@/api/record/amount';
import type { RoomPosition } from '@/api/record/community/building';

/** Of buildings made in one go; the backend knows names from 100 on as numbers. */
export const batchNames = (start: number, count: number): (string | number)[] =>
  Array.from({ length: count }, (_, i) => (start + i < 100 ? String(start + i).padStart(3, '0') : start + i));

/** One place for each household on a floor of each unit: those that stay keep their layouts. */
export function fitPositions(positions: RoomPosition[], unitNum?: Amount, floorNum?: Amount): RoomPosition[] {
  const [units, households] = [Number(unitNum) || 0, Number(floorNum) || 0];
  const kept = positions.filter(({ unit, index }) => unit <= units && index <= households);
  const isThere = (unit: number, index: number) => kept.some((one) => one.unit === unit && one.index === index);
  const places = Array.from({ length: units * households }, (_, i) => ({
    unit: 1 + Math.floor(i / households),
    index: 1 + (i % households),
  }));
  return [...kept, ...places.filter(({ unit, index }) => !isThere(unit, index))];
}
