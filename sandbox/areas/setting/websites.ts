import type { ApplicationRecord } from '@/api/record/setting/application';
import type { Operations } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { suzhou } from '../organization/companies';
import { companyRecords } from '../organization/companyRecords';

interface Website extends ApplicationRecord {
  id: string;
  companyId: string;
}

const accounts = (...names: string[]) => JSON.stringify(names.map((account) => ({ account })));

/** The websites of firms, and their accounts at search engines. */
export const websites = records((firm): Website[] => [
  {
    id: '800001',
    companyId: suzhou,
    domain: 'www.qi-an.example',
    shareDomain: 'share.qi-an.example',
    baiduAccount: accounts('栖岸房产-苏州01', '栖岸房产-苏州02'),
    sougouAccount: accounts('栖岸搜狗'),
    shenmaAccount: accounts('栖岸神马'),
  },
  {
    id: '800002',
    companyId: suzhou,
    domain: 'xinfang.qi-an.example',
    baiduAccount: accounts('栖岸新房'),
  },
  ...[...firm.companies, ...companyRecords(firm)]
    .filter(
      ({ companyId }, i, all) => companyId !== suzhou && all.findIndex((one) => one.companyId === companyId) === i,
    )
    .map(({ companyId, name }, i) => ({
      id: String(800_003 + i),
      companyId,
      domain: `www.fang${i + 1}.example`,
      baiduAccount: accounts(`${name.slice(0, 6)}01`),
    })),
]);

export const accountsIn = (text: string | undefined): string[] =>
  (JSON.parse(text ?? '[]') as { account: string }[]).map(({ account }) => account);

export const websiteOperations: Operations = {
  applicationList: ({ params, user, firm }) =>
    page(
      websites(firm).filter(({ companyId }) => companyId === (params.companyId || user.companyId)),
      params,
    ),
};
