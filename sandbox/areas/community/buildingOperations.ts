/*
 * Lists, adds and edits the buildings of a community. The two ways of adding share one helper,
 * which appends to the firm's building records and discards the community's points; editing
 * changes the record in place and does the same. After each write a line goes into the community's
 * log, so a new operation here has to do all three.
 */
import type { BuildingRecord } from '@/api/record/community/building';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import type { Firm } from '../../firm';
import { type Building, buildings } from './buildings';
import { noteInCommunity } from './communityHistory';
import { communityOf } from './communityOperations';
import { forgetPoints } from './scores';

type Facts = Partial<BuildingRecord>;

/**
 * Spread order decides who wins: the sent facts may replace the default picShow of 0, but not the
 * numbers, community or name set after them. Each name gets its own number, and the id is that
 * number without its first two characters.
 */
function add(residentialQuarterNo: string, names: (string | number)[], facts: Facts, firm: Firm) {
  const made = names.map((name): Building => {
    const buildingNo = firm.newId('FL');
    return {
      picShow: 0,
      ...facts,
      id: buildingNo.slice(2),
      buildingNo,
      residentialQuarterNo,
      buildingName: String(name),
    };
  });
  buildings(firm).push(...made);
  forgetPoints(residentialQuarterNo, firm);
}

export const buildingOperations: Operations = {
  getBuilds: ({ params, firm }) =>
    page(
      buildings(firm).filter((one) => one.residentialQuarterNo === params.residentialQuarterNo),
      params,
    ),

  addBuild: ({ params: { residentialQuarterNo, buildingName, ...facts }, user, firm }) => {
    const community = communityOf(firm, residentialQuarterNo);
    add(residentialQuarterNo, [buildingName], facts, firm);
    noteInCommunity(community, `新增楼栋${buildingName}`, user, firm);
  },
  addBuildBatch: ({ params: { residentialQuarterNo, buildingNameList, hbFloorInfoDTO }, user, firm }) => {
    const community = communityOf(firm, residentialQuarterNo);
    add(residentialQuarterNo, buildingNameList, hbFloorInfoDTO, firm);
    noteInCommunity(community, `批量新增楼栋${buildingNameList.join('、')}`, user, firm);
  },
  editBuildInfo: ({ params, user, firm }) => {
    const building = buildings(firm).find(({ buildingNo }) => buildingNo === params.buildingNo);
    if (!building) throw new Refusal(40040, '楼栋不存在');
    Object.assign(building, params);
    forgetPoints(building.residentialQuarterNo, firm);
    // Key count tells the two edits apart: buildingNo with one other field counts 2 and is logged
    // as a change of the picture display, while three or more keys count as an edit. The name
    // logged is the one after the change.
    const done = Object.keys(params).length > 2 ? '编辑楼栋' : '修改楼栋图显示：楼栋';
    noteInCommunity(communityOf(firm, building.residentialQuarterNo), done + building.buildingName, user, firm);
  },
};
