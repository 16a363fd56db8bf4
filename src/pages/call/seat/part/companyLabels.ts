import { platformCompanyId } from '@/api/appConfig';

/** The names of companies that the backend sends without a name. */
const companyLabels: Record<string, string | undefined> = {
  [platformCompanyId]: '平台',
  TEMP_B: '临时公司B端',
  TEMP_C: '临时公司C端',
};

interface Distributed {
  distributeCompanyId?: string;
  distributeCompanyIdName?: string;
}

/** The firm that has a number. */
export const companyNameOf = ({ distributeCompanyId = '', distributeCompanyIdName }: Distributed) =>
  distributeCompanyIdName || companyLabels[distributeCompanyId];

/** The firm that has a seat. The platform is always "平台" here, whatever name the backend sends for it. */
export const seatHolderOf = ({ distributeCompanyId, distributeCompanyIdName }: Distributed) =>
  distributeCompanyId === platformCompanyId ? companyLabels[platformCompanyId] : distributeCompanyIdName;
