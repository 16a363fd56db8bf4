import type { Operations } from '../../backend/operation';
import { houseName } from '../house/houseName';
import { refuseUnlessPlatform } from './billOperations';
import { addLead } from './leads';

/** Visitors of a site whom the platform's staff add as leads by hand. */
export const insertedLeads: Operations = {
  manualInsertResource: ({ params: { companyId, houseNo, accessTime, phoneNoList }, user, firm }) => {
    refuseUnlessPlatform(user);
    const about = { houseNo, houseName: houseName(houseNo, firm)?.name, accessTime, trueFlag: 0 };
    for (const phone of phoneNoList) addLead('访客', firm, companyId, { ...about, phone });
  },
};
