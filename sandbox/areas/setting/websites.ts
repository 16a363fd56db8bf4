import type { ApplicationRecord } from '@/api/record/setting/application';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import type { Firm } from '../../firm';
import { suzhou } from '../organization/companies';
import { companyRecords } from '../organization/companyRecords';

interface Website extends ApplicationRecord {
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
    aboutContext:
      '<h2 style="text-align: center;">关于栖岸</h2><p>我们在苏州有<strong>八家门店</strong>，专做园区的二手房。</p>' +
      '<table style="width: 100%;"><tbody><tr><th>门店</th><th>地址</th></tr><tr><td>湖东店</td><td>星湖街1号</td></tr></tbody></table>',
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

function websiteOf(id: string, firm: Firm) {
  const found = websites(firm).find((one) => one.id === id);
  if (!found) throw new Refusal(40040, '网站不存在');
  return found;
}

export const websiteOperations: Operations = {
  applicationDetail: ({ params, firm }) => websiteOf(params.id, firm),
  applicationUpdate: ({ params, firm }) => void Object.assign(websiteOf(params.id, firm), params),
  applicationList: ({ params, user, firm }) =>
    page(
      websites(firm).filter(({ companyId }) => companyId === (params.companyId || user.companyId)),
      params,
    ),
};
