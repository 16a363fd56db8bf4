/*
 * Makes up the buildings of a firm's communities and holds the list that the building operations
 * read and extend. For each community its room layouts are gathered first, since homes take their
 * sizes and prices from them. The example community and the example project then get fixed
 * peculiarities laid over the drawn facts, so changes to the order of spreads or draws alter what
 * they show.
 */
import type { BuildingRecord, BuildingRules, RoomPosition } from '@/api/record/community/building';
import { records } from '../../backend/records';
import type { Employee, Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { exampleCommunity, exampleSite } from '../house/estates';
import { entryOf } from '../setting/dictionary';
import { type Community, communities, keepers } from './communities';
import { type RoomLayout, roomLayouts } from './roomLayouts';

export interface Building extends BuildingRecord {
  residentialQuarterNo: string;
  buildingName: string;
}

/** How many buildings of a large community are on record. */
const most = 12;
/** An employee whose name the backend doesn't know. */
export const unknownEmployee = 'EP1600000000000000999';

export const buildings = records((firm) => {
  const staff = keepers(firm);
  return communities(firm).flatMap((one, i) => {
    const layouts = roomLayouts(firm).filter((layout) => layout.residentialQuarterNo === one.residentialQuarterNo);
    return buildingsOf(one, i, layouts, staff, firm);
  });
});

function buildingsOf(community: Community, i: number, layouts: RoomLayout[], staff: Employee[], firm: Firm) {
  const { residentialQuarterNo, buildNum } = community;
  const random = randomBy(`buildings ${i}`);
  const isExample = residentialQuarterNo === exampleCommunity;
  // Drawn once per community, so its buildings share one way of numbering. Exceptions are the
  // building with a name in words, which gets nameRule 2, and those of the example project that
  // bring their own rule.
  const rules: BuildingRules = {
    nameRule: '1',
    buildingUnit: pick(['幢', '幢', '栋', '弄'], random),
    unitRule: isExample ? '4' : pick(['1', '1', '2', '3', '4'], random),
    roomRule: pick(['1', '2', '2', '3', '4', '5', '6'], random),
  };
  // A buildNum of 30 gives 12 records and one of 7 gives 7, while the community goes on stating
  // its own number. The name in words therefore appears only where there are at least 11
  // buildings.
  return Array.from({ length: Math.min(most, Number(buildNum)) }, (_, n): Building => {
    const unitNum = 1 + Math.floor(random() * 3);
    const floorNum = pick([2, 2, 3, 4], random);
    // The last building but one has a name in words; the example community has two buildings of the name 002.
    const isNamed = n === most - 2;
    const name = isExample && n === 2 ? 2 : n + 1;
    const manager = pick(staff, random)?.employeeId ?? '';
    const isBare = random() < 0.15;
    // Steps of 20 exceed the 12 buildings a community can have, so ids don't collide: i = 3 and n
    // = 5 give id 600065 and number FL17000000000306.
    return {
      id: String(600_000 + i * 20 + n),
      buildingNo: `FL17000000${String(i).padStart(4, '0')}${String(n + 1).padStart(2, '0')}`,
      residentialQuarterNo,
      buildingName: isNamed ? '临湖会所A座' : String(name).padStart(3, '0'),
      unitNum,
      floorTotal: pick([6, 11, 18, 33], random),
      liftNum: pick([1, 2], random),
      floorNum,
      liftFlag: 1,
      saleStatus: entryOf(firm, 'KV602524248539398144876', random),
      picShow: random() < 0.1 ? 1 : 0,
      manager: isExample && n === 1 ? `${staff[1]?.employeeId}|${unknownEmployee}` : manager,
      buildingRule: JSON.stringify(isNamed ? { ...rules, nameRule: '2' } : rules),
      unitInfo: (isExample ? n === 3 : isBare) ? undefined : positions(unitNum, floorNum, layouts, random),
      ...(residentialQuarterNo === exampleSite && siteBuildings(layouts, random)[n]),
    };
  });
}

/** The buildings of the example project number their homes in different ways, and some lack facts. */
function siteBuildings(layouts: RoomLayout[], random: () => number): Partial<Building>[] {
  // Runs again for each building of the project, which takes just the entry at its own index. From
  // the fifth building on there is no entry and the spread adds nothing. A field set to undefined
  // here does clear the drawn one, whereas an absent field keeps it.
  const size = { unitNum: 2, floorNum: 2, floorTotal: 18 };
  const rules = { nameRule: '1', buildingUnit: '幢', unitRule: '1' };
  return [
    // The second unit has no layouts yet.
    {
      ...size,
      buildingRule: JSON.stringify({ ...rules, roomRule: '3' }),
      unitInfo: positions(1, 2, layouts, random),
    },
    {
      ...size,
      buildingName: 'A-1座',
      buildingRule: JSON.stringify({ nameRule: '2', unitRule: '2', roomRule: '4' }),
      unitInfo: positions(2, 2, layouts, random),
    },
    { ...size, buildingRule: JSON.stringify(rules), unitInfo: positions(2, 2, layouts, random) },
    { unitNum: 1, floorNum: undefined, floorTotal: undefined, unitInfo: undefined },
  ];
}

/** Each home has the layout of those above and below it. */
function positions(unitNum: number, floorNum: number, layouts: RoomLayout[], random: () => number) {
  // Counts through the homes of one unit before the next: with floorNum 3, n = 4 is unit 2, index
  // 2. If no layout can be picked, JSON.stringify drops the undefined facts and just unit and
  // index remain.
  const linked = Array.from({ length: unitNum * floorNum }, (_, n): RoomPosition => {
    const { roomLayoutNo, area, room, board, toilet, totalPrice } = pick(layouts, random) ?? {};
    return {
      unit: 1 + Math.floor(n / floorNum),
      index: 1 + (n % floorNum),
      roomLayoutNo,
      area,
      room,
      board,
      toilet,
      totalPrice,
    };
  });
  return JSON.stringify(linked);
}
