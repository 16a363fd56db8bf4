import { platformCompanyId } from '@/api/appConfig';

/** Companies that no answer may name. */
export const companyLabels: Record<string, string | undefined> = {
  [platformCompanyId]: '平台',
  TEMP_B: '临时公司B端',
  TEMP_C: '临时公司C端',
};
