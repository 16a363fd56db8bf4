import { soloCompanyId } from '@/api/appConfig';
import type { CompanyRecord } from '@/api/record/organization/company';
import type { Operations } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { placeName } from '../app/places';

/** Firms beside those whose staff can sign in: name, main city, and the step at which their settlement rests. */
const others: [name: string, cityCode: string, settleNode?: number][] = [
  ['昆山玉峰不动产经纪有限公司', '320500', 3],
  ['上海申浦房地产经纪事务所（普通合伙）浦东新区分所', '310100'],
  ['南京石城置业顾问有限公司', '320100'],
  ['杭州钱塘居房产经纪有限公司', '330100', 1],
  ['常州龙城安居房产经纪有限公司', '320400'],
  ['南通江海房产中介服务有限公司', '320600'],
  ['嘉兴南湖之家房产经纪有限公司', '330400', 4],
  ['宁波甬居房地产经纪有限公司', '330200'],
  ['合肥庐阳置换房产经纪有限公司', '340100'],
  ['扬州瘦西湖房产经纪有限公司', '321000'],
  ['镇江金山房产经纪有限公司', '321100'],
  ['绍兴稽山房产经纪有限公司', '330600'],
  ['湖州太湖居房产经纪有限公司', '330500', 2],
  ['芜湖鸠兹房产经纪有限公司', '340200'],
];

export const companyRecords = records(({ companies }): CompanyRecord[] => [
  ...companies
    .filter(({ companyId }) => companyId !== soloCompanyId)
    .map(({ companyId, name, cityCode }) => ({ companyId, name, mainCityName: placeName(cityCode)?.name })),
  ...others.map(([name, cityCode, settleNode = 0], i) => ({
    companyId: `AC7326859440747970562${String(i + 1).padStart(2, '0')}`,
    name,
    mainCityName: placeName(cityCode)?.name,
    settleNode,
  })),
]);

export const companies: Operations = {
  companyList: ({ params, firm }) =>
    page(
      companyRecords(firm).filter(({ settleNode }) => params.settleNode !== 0 || !settleNode),
      params,
      { text: { criteria: ['name'] } },
    ),
};
