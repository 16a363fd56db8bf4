import type { ComConfig } from '@/api/record/organization/companyConfig';
import { type KeyChange, readFirst, withKeys } from './readFirst';

type Part = 'houseConfig' | 'changeConfig' | 'resourceConfig';

/**
 * Changes keys in one of the JSON texts of a company's configuration: that of the user's company unless another is
 * named. The first change creates the configuration. For `write`: `write({ ...companyConfigChange('houseConfig', {
 * lowCommission }), success })`.
 */
export const companyConfigChange = <Content extends object>(
  part: Part,
  keys: KeyChange<Content>,
  companyId?: string,
) => ({
  fetchName: 'editCompanyConfig' as const,
  readFirst: {
    ...readFirst('getCompanyConfig', { companyId }, (config: ComConfig) => ({
      ...(config.id ? { id: config.id } : { companyId }),
      [part]: withKeys(config[part], keys),
    })),
    add: 'addCompanyConfig' as const,
  },
});
