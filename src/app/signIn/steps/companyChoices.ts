import { platformCompanyId, platformCompanyName } from '@/api/appConfig';
import type { Names } from '@/api/record/names';

export interface CompanyChoice {
  companyId: string;
  name: string;
}

/** The companies in which an account exists, by the names that came with them. */
export const companyChoices = (companyIds: string[], translate: Names): CompanyChoice[] =>
  companyIds.map((companyId) => ({
    companyId,
    name: companyId === platformCompanyId ? platformCompanyName : translate[companyId]?.name || '未知',
  }));
