/*
 * Answers the listing, adding and removing of links between Douyin promotions and new houses. The
 * links of a firm sit in one list, which starts with sample rows. A user sees and removes only
 * those of the own company, but changes are made to the whole list, because the filtered one is a
 * fresh array.
 */
import type { DouyinRelation } from '@/api/record/marketing/douyinRelation';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import type { Employee, Firm } from '../../firm';
import { newHouses } from '../newHouse/newHouses';
import { suzhou } from '../organization/companies';

/**
 * Gives each row its own promotion number in fixed steps: for `i` = 2 it is 7102334518 + 180834 =
 * 7102515352.
 */
const relations = records((firm): DouyinRelation[] =>
  newHouses(firm)
    .filter(({ cityCode }) => cityCode === '320500')
    .slice(0, 5)
    .map(({ newHouseNo }, i) => ({
      id: firm.newId('DY'),
      companyId: suzhou,
      promotionId: String(7_102_334_518 + i * 90_417),
      houseNo: newHouseNo,
    })),
);

const ofCompany = ({ companyId }: Employee, firm: Firm) => relations(firm).filter((one) => one.companyId === companyId);

export const douyinRelationOperations: Operations = {
  getDyRelation: ({ params, user, firm }) => page(ofCompany(user, firm), params),
  addDyRelation: ({ params: { promotionId, houseNo }, user, firm }) => {
    if (!newHouses(firm).some(({ newHouseNo }) => newHouseNo === houseNo)) throw new Refusal(40040, '新房不存在');
    relations(firm).unshift({ id: firm.newId('DY'), companyId: user.companyId, promotionId, houseNo });
  },
  delDyRelation: ({ params, user, firm }) => {
    const found = ofCompany(user, firm).find(({ id }) => id === params.id);
    if (!found) throw new Refusal(40040, '关联不存在');
    // The position has to come from the whole list, since one in the filtered list could point at
    // a row of another company.
    relations(firm).splice(relations(firm).indexOf(found), 1);
  },
};
