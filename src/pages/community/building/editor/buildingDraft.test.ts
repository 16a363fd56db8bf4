/*
 * Checks how a draft is made from a stored or a new building, how its positions follow its size,
 * and what is finally sent. The tests use the module's functions in the order of the form:
 * `draftOf` or `fitPositions` first, then `lacksLayouts`, then `sentBuilding` or `sentBuildings`.
 * `stored` and `maker` are shared, so the cases spread them into new objects instead of changing
 * them.
 */
import type { BuildingRecord } from '@/api/record/community/building';
import { readList } from '@/api/value/readJson';
import { batchNames, draftOf, fitPositions, fitted, lacksLayouts, sentBuilding, sentBuildings } from './buildingDraft';

/**
 * Becomes the principal of a new building only; a stored building takes its principals from
 * `manager`.
 */
const maker = { employeeId: 'EP1', companyId: 'SZ_100' };

/**
 * Two units with one household per floor give two positions. EP999 has no entry in `managerInfo`,
 * so only the id is known.
 */
const stored: BuildingRecord = {
  id: '1',
  buildingNo: 'FL1',
  buildingName: '004',
  unitNum: 2,
  floorTotal: 18,
  liftNum: 1,
  floorNum: 1,
  manager: 'EP1|EP999',
  managerInfo: { employeeId: 'EP1', name: '林晓雯' },
};

test('names are texts of three digits up to 99', () => {
  expect(batchNames(98, 4)).toEqual(['098', '099', 100, 101]);
});

test('places that stay keep their layouts when a building changes its size', () => {
  // The counts are texts here, as a form enters them; each position gets a layout named after its
  // place, from "11" to "23".
  const linked = fitPositions([], '2', '3').map((one) => ({ ...one, roomLayoutNo: `${one.unit}${one.index}` }));
  expect(linked).toHaveLength(6);
  const smaller = fitPositions(linked, 2, 2);
  expect(smaller.map(({ roomLayoutNo }) => roomLayoutNo)).toEqual(['11', '12', '21', '22']);
  // 13 and 23 were dropped by the smaller size, so they come back without a layout.
  expect(fitPositions(smaller, 2, 3).filter(({ roomLayoutNo }) => !roomLayoutNo)).toEqual([
    { unit: 1, index: 3 },
    { unit: 2, index: 3 },
  ]);
  // An empty number of units counts as 0, which leaves no positions.
  expect(fitPositions(linked, '', 3)).toEqual([]);
});

test('an edit keeps principals whom nobody knows, and sends layouts only once there are some', () => {
  const draft = draftOf(stored, maker);
  expect(draft.positions).toHaveLength(2);
  expect(lacksLayouts(draft, stored)).toBe(false);
  expect(sentBuilding('RD1', draft)).toMatchObject({ manager: 'EP1|EP999', unitInfo: undefined, floorTotal: '18' });

  const [first, second] = draft.positions.map((one) => ({ ...one, roomLayoutNo: `RL${one.unit}` }));
  if (!first || !second) throw new Error();
  // One linked home out of two is refused, although this building never had layouts: once begun,
  // the linking must be completed.
  expect(lacksLayouts({ ...draft, positions: [first, ...draft.positions.slice(1)] }, stored)).toBe(true);
  const complete = { ...draft, positions: [first, second] };
  expect(lacksLayouts(complete, stored)).toBe(false);
  expect(readList(sentBuilding('RD1', complete).unitInfo)).toEqual([first, second]);
});

test('places whose numbers are stored as texts are the same places', () => {
  const unitInfo = JSON.stringify([
    { unit: '1', index: '1', roomLayoutNo: 'RL1' },
    { unit: '2', index: '1', roomLayoutNo: 'RL2' },
  ]);
  const { positions } = draftOf({ ...stored, unitInfo }, maker);
  expect(positions.map(({ roomLayoutNo }) => roomLayoutNo)).toEqual(['RL1', 'RL2']);
});

test('new buildings need layouts, and those made in one go are numbered', () => {
  const draft = draftOf(undefined, maker);
  // "1|2" stands for one lift and two households, so one unit gets two positions, both still
  // without a layout.
  const size = { startBuilding: '5', buildingCount: '2', unitNum: '1', liftsAndHomes: '1|2' };
  const many = fitted({ ...draft, ...size, nameRule: '2', mode: 'multiple' });
  expect(lacksLayouts(many)).toBe(true);
  const { buildingNameList, hbFloorInfoDTO } = sentBuildings('RD1', many);
  expect(buildingNameList).toEqual(['005', '006']);
  expect(hbFloorInfoDTO).toMatchObject({ liftNum: '1', floorNum: '2', liftFlag: 1, manager: 'EP1' });
  // The draft says `nameRule` "2", but several buildings are always sent with "1", since their
  // names are numbers.
  expect(hbFloorInfoDTO.buildingRule).toBe('{"nameRule":"1","buildingUnit":"幢","unitRule":"1","roomRule":"2"}');
});
