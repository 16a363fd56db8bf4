import type { Amount } from '@/api/record/amount';
import {
  type BuildingRecord,
  type BuildingRules,
  type NewBuilding,
  type NewBuildings,
  type RoomPosition,
  unsold,
} from '@/api/record/community/building';
import { typedAmount } from '@/api/value/knownAmount';
import { readList } from '@/api/value/readJson';
import { rulesOf, usualRules } from '@/components/record/house/building/buildingNames';
import { type Principal, principalsOf } from '../principalsOf';

/** What is entered of a building. */
export interface BuildingDraft extends BuildingRules {
  /** Whether one building is edited, or several are added that differ only in their numbers. */
  mode: 'single' | 'multiple';
  buildingName?: string;
  /** For several buildings: the number of the first one, and how many there are. */
  startBuilding?: string;
  buildingCount?: string;
  unitNum?: string;
  floorTotal?: string;
  /** The lifts of a unit and the households on its floors, joined by "|". */
  liftsAndHomes?: string;
  liftFlag?: boolean;
  saleStatus?: string;
  positions: readonly RoomPosition[];
  principals: readonly Principal[];
}

/** Fields that are lists, with what identifies an entry: a save keeps entries that colleagues have added. */
export const buildingLists = {
  principals: 'employeeId',
  positions: ({ unit, index }: RoomPosition) => `${unit}-${index}`,
} as const;

/** The building as the form starts with it; a new one has its maker as the employee in charge. */
export function draftOf(building: BuildingRecord | undefined, maker: Principal): BuildingDraft {
  const start = { mode: 'single', ...usualRules } as const;
  if (!building) return { ...start, saleStatus: unsold, liftFlag: true, positions: [], principals: [maker] };
  const { buildingName, unitNum, floorTotal, liftNum, floorNum, liftFlag, saleStatus } = building;
  return fitted({
    ...start,
    ...rulesOf(building),
    buildingName,
    unitNum: typedAmount(unitNum),
    floorTotal: typedAmount(floorTotal),
    liftsAndHomes: `${Number(liftNum) || 1}|${Number(floorNum) || 1}`,
    liftFlag: Number(liftFlag) === 1,
    saleStatus: saleStatus || unsold,
    positions: storedPositions(building),
    principals: principalsOf(building),
  });
}

const storedPositions = ({ unitInfo }: Pick<BuildingRecord, 'unitInfo'>) =>
  readList<RoomPosition>(unitInfo).map((one) => ({ ...one, unit: Number(one.unit), index: Number(one.index) }));

/** The numbers of units, floors, lifts and households that were entered. */
export function sizeOf({ unitNum, floorTotal, liftsAndHomes = '' }: Partial<BuildingDraft>) {
  const [liftNum = '', floorNum = ''] = liftsAndHomes.split('|');
  return { unitNum, floorTotal, liftNum: liftNum || 0, floorNum: floorNum || 0 };
}

/** The draft with one position for each home, as many as its size asks for. */
export function fitted(draft: BuildingDraft): BuildingDraft {
  const { unitNum, floorNum } = sizeOf(draft);
  return { ...draft, positions: fitPositions(draft.positions, unitNum, floorNum) };
}

/** Lists one position for each household on a floor of each unit. Positions that still exist keep their layouts. */
export function fitPositions(positions: readonly RoomPosition[], unitNum?: Amount, floorNum?: Amount): RoomPosition[] {
  const [units, households] = [Number(unitNum) || 0, Number(floorNum) || 0];
  const kept = positions.filter(({ unit, index }) => unit <= units && index <= households);
  const isThere = (unit: number, index: number) => kept.some((one) => one.unit === unit && one.index === index);
  const places = Array.from({ length: units * households }, (_, i) => ({
    unit: 1 + Math.floor(i / households),
    index: 1 + (i % households),
  }));
  return [...kept, ...places.filter(({ unit, index }) => !isThere(unit, index))];
}

const isLinked = ({ roomLayoutNo }: RoomPosition) => Boolean(roomLayoutNo);

/** Whether homes without a layout forbid saving: only a building that never had layouts may go without any. */
export function lacksLayouts({ positions }: BuildingDraft, building?: BuildingRecord): boolean {
  if (positions.every(isLinked)) return false;
  const hadNone = building && !storedPositions(building).some(isLinked);
  return !hadNone || positions.some(isLinked);
}

/** Names of buildings that are added together: "001" to "099", and numbers from 100 on. */
export const batchNames = (start: number, count: number): (string | number)[] =>
  Array.from({ length: count }, (_, i) => (start + i < 100 ? String(start + i).padStart(3, '0') : start + i));

function factsOf(draft: BuildingDraft) {
  const { mode, buildingUnit, unitRule, roomRule, positions, principals } = draft;
  const nameRule = mode === 'multiple' ? '1' : draft.nameRule;
  const rules: BuildingRules = { nameRule, buildingUnit, unitRule, roomRule };
  return {
    ...sizeOf(draft),
    saleStatus: draft.saleStatus ?? '',
    liftFlag: draft.liftFlag ? 1 : 0,
    manager: principals.map(({ employeeId }) => employeeId).join('|'),
    buildingRule: JSON.stringify(rules),
    unitInfo: positions.some(isLinked) ? JSON.stringify(positions) : undefined,
  } as const;
}

/** What is sent of one building, new or not. */
export const sentBuilding = (residentialQuarterNo: string, draft: BuildingDraft): NewBuilding => ({
  residentialQuarterNo,
  buildingName: draft.buildingName ?? '',
  ...factsOf(draft),
});

export const sentBuildings = (residentialQuarterNo: string, draft: BuildingDraft): NewBuildings => ({
  residentialQuarterNo,
  buildingNameList: batchNames(Number(draft.startBuilding), Number(draft.buildingCount)),
  hbFloorInfoDTO: factsOf(draft),
});
