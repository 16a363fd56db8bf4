/*
 * Keeps the agencies through which each project is sold, drawn for a start from a small fixed
 * registry. Each source belongs to the company that entered it, and editing or deleting goes
 * through `own`, which turns other companies away. Searching looks in the registry, while adding,
 * editing, deleting and sorting change the firm's list in place and log to the project. A higher
 * `ecSort` stands for an earlier place.
 */
import type { EcCompanyOption, EcSourceRecord, NewEcSource } from '@/api/record/newHouse/ecSource';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { exampleProject, projects } from '../house/estates';
import { suzhou, wuxi } from '../organization/companies';
import { entryOf } from '../setting/dictionary';
import { note } from './newHouseLogs';
import { newHouseOf } from './newHouses';

export interface EcSource extends EcSourceRecord {
  newHouseNo: string;
  /**
   * The company that entered the source, which `own` compares with the user's; it is not the
   * agency itself.
   */
  companyId: string;
  createId: string;
  createTime: string;
}

/** What the registry tells of agencies: name, legal person, founding date, capital. */
const registry: [name: string, legalName: string, established: string, capital: string][] = [
  ['苏州安居渠道服务有限公司', '吴国栋', '2012-05-18', '5000万人民币'],
  ['江苏好宅电商科技有限公司', '沈丽华', '2016-11-02', '—'],
  ['苏州工业园区湖东房产营销策划有限公司', '欧阳建平', '2019-03-27', '-'],
  ['苏州鼎恒房地产经纪有限公司', '蒋伟', '2008-08-08', '1000万人民币'],
  ['上海联拓房产顾问有限公司', '', '', ''],
];

/**
 * The `&&` keeps missing facts empty: without it the last agency would get a phone number without
 * a person and a founding time without a date.
 */
const companies: EcCompanyOption[] = registry.map(([companyName, legalName, established, registerCapital], i) => ({
  id: `EC${i + 1}`,
  companyName,
  legalName,
  legalPhone: legalName && `0512626${String(10_000 + i * 37)}`,
  establishTime: established && `${established} 00:00:00`,
  registerCapital,
}));

const coordinators = ['孟晓燕', '韩磊', '司徒静怡', '魏东'];

/** The example is sold through three agencies, of which the last was entered by the Wuxi branch. */
export const ecSources = records((firm) =>
  projects.flatMap(({ houseNo }, i) => {
    const random = randomBy(`agencies ${houseNo}`);
    const isExample = houseNo === exampleProject;
    // Three for the example, otherwise none, one or two.
    const count = isExample ? 3 : Math.floor(random() * 3);
    return Array.from({ length: count }, (_, n): EcSource => {
      // Projects start at different agencies and wrap round: with five in the registry, project 4
      // takes index 4 and then 0. As a project has at most three, none repeats within it. `id` is
      // taken out so that spreading `company` can't replace the record's own id.
      const { id, ...company } = companies[(isExample ? n : i + n) % companies.length] ?? { id: '' };
      const companyId = isExample && n === 2 ? wuxi : suzhou;
      // The creator is picked from the company that owns the source, so the two agree.
      const colleagues = firm.employees.filter((one) => one.companyId === companyId);
      // Project index and position make the number: project 12, position 1 gives 00121.
      const number = `${String(i).padStart(4, '0')}${n}`;
      // `ecSort` counts down from `count` to 1, which leaves 0 free for sources added later. The
      // agency number comes from the registry id, EC3 ending in 00003, so an agency has the same
      // number in each project.
      return {
        id: String(700_000 + i * 10 + n),
        ecSourceNo: `ES17000000${number}`,
        ecCompanyNo: `EN17000000${id.slice(2).padStart(5, '0')}`,
        newHouseNo: houseNo,
        companyId,
        ...company,
        coordinatorAvatar: n === 1 ? '' : `oss://avatar/agency-${i}-${n}-${n ? 'man' : 'woman'}.webp`,
        coordinatorPosition: entryOf(firm, 'KV1703707186343297024', random),
        coordinatorName: pick(coordinators, random),
        coordinatorPhone: `1391550${1000 + i * 7 + n}`,
        ecSort: count - n,
        createId: pick(colleagues, random)?.employeeId ?? '',
        createTime: timeText(firm.openedAt - (40 + i + n) * day),
      };
    });
  }),
);

export const sourceOf = (firm: Firm, ecSourceNo: string | undefined) =>
  ecSources(firm).find((one) => one.ecSourceNo === ecSourceNo);

/**
 * Refuses with separate codes for a source that doesn't exist and for one that another company
 * entered.
 */
function own(firm: Firm, ecSourceNo: string, user: Employee): EcSource {
  const found = sourceOf(firm, ecSourceNo);
  if (!found) throw new Refusal(40040, '电商信息不存在或已删除');
  if (found.companyId !== user.companyId) throw new Refusal(40300, '只能修改本公司录入的电商信息');
  return found;
}

/**
 * Drops the project number, so an edit can't move a source to another project, and the selected
 * source's number, which only serves the lookup when adding.
 */
const factsIn = ({ selectEcSourceNo, newHouseNo, ...facts }: NewEcSource) => facts;

export const ecSourceOperations: Operations = {
  /** All of them unless a page is asked for. */
  eCompanyList: ({ params, firm }) =>
    page(
      ecSources(firm).filter(({ newHouseNo }) => newHouseNo === params.newHouseNo),
      { size: 999, ...params },
    ),
  // Agencies typed in by hand are not found here, as only the registry is searched.
  searchCompany: ({ params, firm }) =>
    companies
      .filter(({ companyName }) => companyName?.includes(params.companyName.trim()))
      .map((company) => {
        // Matched by name, and across all projects. The number found is the kind that
        // `addECompany` looks up as `selectEcSourceNo`.
        const source = ecSources(firm).find(({ companyName }) => companyName === company.companyName);
        return { ...company, ecSourceNo: source?.ecSourceNo };
      }),

  /** A new one comes last until somebody orders them. */
  addECompany: ({ params, user, firm }) => {
    const house = newHouseOf(firm, params.newHouseNo);
    const known = sourceOf(firm, params.selectEcSourceNo);
    const ecSourceNo = firm.newId('ES');
    // The sent facts come first, so the fields set here win over anything of the same name in the
    // request. Choosing a known source reuses its agency number; otherwise a new one is made.
    ecSources(firm).push({
      ...factsIn(params),
      id: ecSourceNo.slice(2),
      ecSourceNo,
      ecCompanyNo: known?.ecCompanyNo ?? firm.newId('EN'),
      newHouseNo: house.newHouseNo,
      companyId: user.companyId,
      ecSort: 0,
      createId: user.employeeId,
      createTime: timeText(),
    });
    note(house, { fieldName: 'ecCompanyNo', remarks: `新增电商来源：${params.companyName}` }, user, firm);
  },
  editECompany: ({ params, user, firm }) => {
    const source = own(firm, params.ecSourceNo, user);
    Object.assign(source, factsIn(params));
    const house = newHouseOf(firm, source.newHouseNo);
    note(house, { fieldName: 'ecCompanyNo', remarks: `编辑电商来源：${source.companyName}` }, user, firm);
  },
  deleteECompany: ({ params, user, firm }) => {
    const source = own(firm, params.ecSourceNo, user);
    // `own` returned an object of this very list, so `indexOf` finds it. The removed object still
    // tells which project to log to.
    ecSources(firm).splice(ecSources(firm).indexOf(source), 1);
    const house = newHouseOf(firm, source.newHouseNo);
    note(house, { fieldName: 'ecCompanyNo', remarks: `删除电商来源：${source.companyName}` }, user, firm);
  },
  sortECompany: ({ params, user, firm }) => {
    // Numbers that match no source are passed over.
    for (const { ecSourceNo, ecSort } of params) {
      const source = sourceOf(firm, ecSourceNo);
      if (source) source.ecSort = Number(ecSort);
    }
    // The whole reordering gets one row, in the log of the first source's project. An empty
    // request, or one whose first number is unknown, is not logged.
    const house = sourceOf(firm, params[0]?.ecSourceNo)?.newHouseNo;
    if (house) note(newHouseOf(firm, house), { fieldName: 'ecCompanyNo', remarks: '调整电商来源顺序' }, user, firm);
  },
};
