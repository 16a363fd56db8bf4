/*
 * Answers the calls about company records, onboarding and configurations. A record is looked up by
 * known, and a configuration to be edited by configOf; both refuse what the user may not see in
 * the same words as what does not exist. Changes to a record go through write, which also updates
 * the employer entry in firm.companies. Onboarding saves into one record step by step and opens
 * the firm after the last.
 */
import { platformCompanyId, soloCompanyId } from '@/api/appConfig';
import { onboardingSteps } from '@/api/record/organization/company';
import type { ComConfig } from '@/api/record/organization/companyConfig';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { placeName } from '../app/places';
import { transferRules } from '../setting/transferRules';
import { suzhou } from './companies';
import { type Company, companyRecords } from './companyRecords';
import { openFirm } from './openFirm';

/** The configurations by company id; a company has none until something is set. */
export const companyConfigs = records(
  () =>
    new Map<string, ComConfig>([
      [
        suzhou,
        {
          id: 'CC1700000000000000001',
          companyId: suzhou,
          resourceConfig: JSON.stringify({ falseFlag: false }),
          changeConfig: JSON.stringify(transferRules),
        },
      ],
    ]),
);

/** A firm sees only itself; the platform sees every firm. */
const isSeenBy = (user: Employee, companyId: string | undefined) =>
  user.companyId === platformCompanyId || user.companyId === companyId;

/**
 * Looks by companyId if that key is present, even when an id was sent too, and by the record's own
 * id otherwise.
 */
function known(wanted: { companyId: string } | { id: string }, user: Employee, firm: Firm): Company {
  const found = companyRecords(firm).find((one) =>
    'companyId' in wanted ? one.companyId === wanted.companyId : one.id === wanted.id,
  );
  if (!found || !isSeenBy(user, found.companyId)) throw new Refusal(40040, '公司不存在');
  return found;
}

/** Writes the fields that were sent; a new name also holds for those who sign in from now on. */
function write(company: Company, given: object, firm: Firm) {
  // Grouped facts are stored as JSON texts, so objects and lists are turned into text, while plain
  // values stay as they are.
  const texts = Object.entries(given).map(([field, value]) => [
    field,
    typeof value === 'object' ? JSON.stringify(value) : value,
  ]);
  const { id, companyId } = company;
  // The id and companyId read before go in after the sent fields, so a call cannot give a record
  // another identity; the update time is likewise set here.
  Object.assign(company, Object.fromEntries(texts), { id, companyId, updateTime: timeText() });
  const employer = firm.companies.find((one) => one.companyId === companyId);
  // Read after the assignment, so the new values are passed on. The employer entry uses shorter
  // names for the alias and the city. A company without such an entry is changed in its record
  // alone.
  const { name, companyAlias: alias, mainCityCode: cityCode } = company;
  if (employer) Object.assign(employer, { name, alias, cityCode });
}

function newCompany(firm: Firm): Company {
  const companyId = firm.newId('AC');
  // Both ids share their digits and differ in the prefix, as in the start records. The empty name
  // is filled when the caller writes the first step.
  const company = { id: companyId.replace('AC', 'GS'), companyId, name: '', updateTime: '' };
  companyRecords(firm).unshift(company);
  return company;
}

function configOf(id: string | undefined, user: Employee, firm: Firm): ComConfig {
  // The map is keyed by company, but an edit names the configuration's own id, so the values have
  // to be searched.
  const config = [...companyConfigs(firm).values()].find((one) => one.id === id);
  if (!config || !isSeenBy(user, config.companyId)) throw new Refusal(40040, '公司配置不存在');
  return config;
}

export const companyOperations: Operations = {
  companyList({ params, user, firm }) {
    // A settleNode of 0 or none means that onboarding is finished. Asking for 0 therefore lists
    // the finished companies, and any other request lists both kinds. The company for individuals
    // is left out for everyone.
    const listed = companyRecords(firm).filter(
      ({ companyId, settleNode }) =>
        isSeenBy(user, companyId) && companyId !== soloCompanyId && (params.settleNode !== 0 || !settleNode),
    );
    // The filters of page work on these rows, so validStatus and name must stay among the fields.
    const rows = listed.map(({ companyId, name, logo, settleNode, validStatus, mainCityCode = '' }) => ({
      companyId,
      name,
      logo,
      settleNode,
      validStatus,
      mainCityName: placeName(mainCityCode)?.name,
    }));
    return page(rows, params, { oneOf: ['validStatus'], text: { criteria: ['name'] } });
  },
  companyDetail: ({ params, user, firm }) => known(params, user, firm),
  companyUpdate: ({ params, user, firm }) => write(known(params, user, firm), params, firm),
  updateCompany: ({ params, user, firm }) => write(known(params, user, firm), params, firm),
  companySettled({ params: { id, ...step }, user, firm }) {
    // The first step comes without an id and creates the record; later ones must send the id to go
    // on with it.
    const company = id ? known({ id }, user, firm) : newCompany(firm);
    const isFinished = step.settleNode === onboardingSteps.finish;
    // The last step is stored as 0, the mark of a finished company, and not under its own number.
    write(company, { ...step, settleNode: isFinished ? 0 : step.settleNode }, firm);
    // Comes after write, so that openFirm gets the record with the fields of the last step in it.
    if (isFinished) openFirm(company, firm);
    return { companyId: company.companyId };
  },

  /** Nothing for a company that has none. */
  getCompanyConfig: ({ params, user, firm }) =>
    companyConfigs(firm).get(params.companyId ?? user.companyId) as ComConfig,
  addCompanyConfig({ params: { companyId: wanted, ...given }, user, firm }) {
    // Without a company id the user's own company is meant. Taking the id from the record found
    // also makes sure that the company exists.
    const { companyId } = known({ companyId: wanted ?? user.companyId }, user, firm);
    if (companyConfigs(firm).has(companyId)) throw new Refusal(40045, '公司配置已存在');
    // The new id and the company's id come after the sent fields and win over them.
    companyConfigs(firm).set(companyId, { ...given, id: firm.newId('CC'), companyId });
  },
  // The companyId is taken out of what is assigned, so an edit cannot move a configuration to
  // another company.
  editCompanyConfig({ params: { companyId, ...given }, user, firm }) {
    Object.assign(configOf(given.id, user, firm), given);
  },
};
