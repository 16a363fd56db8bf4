import type { ComConfig } from '@/api/record/organization/companyConfig';
import { type KeyChange, readFirst, withKeys } from './readFirst';

type Part = 'houseConfig' | 'changeConfig' | 'resourceConfig';

/**
 * What `write` needs to change single keys in one of the JSON texts of a company's configuration. Without `companyId`
 * it is the user's own company. The first change creates the configuration.
 *
 *     write({ ...companyConfigChange('houseConfig', { lowCommission }), success });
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
