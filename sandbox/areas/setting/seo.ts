/*
 * Stores the texts that sites show to search engines and finds them by what they are for. An entry
 * has no single key: five fields together tell which page or house it belongs to. Reading falls
 * back to shared texts for some types of page, while adding and editing both go through write.
 */
import { platformCompanyId } from '@/api/appConfig';
import { type ComSeo, commonSeo, type SeoContent, type SeoHouse, type SeoPage } from '@/api/record/setting/seo';
import { type Operations, Refusal } from '../../backend/operation';
import { records } from '../../backend/records';
import type { Employee, Firm } from '../../firm';
import { exampleCommunity } from '../house/estates';
import { suzhou } from '../organization/companies';

const text = (content: SeoContent) => JSON.stringify(content);

const texts = records((): (ComSeo & { id: string })[] => [
  {
    id: '700001',
    application: 'pc',
    companyId: suzhou,
    domain: 'www.qi-an.example',
    type: 'index',
    content: text({
      title: '{城市名称}二手房|{网站名称}',
      keywords: '{城市名称}二手房,{城市名称}租房',
      description: '{公司简称}为您提供{城市名称}真实房源，咨询电话 {固定电话} 。',
    }),
  },
  {
    id: '700002',
    companyId: suzhou,
    houseNo: exampleCommunity,
    content: text({
      title: '{房源名称}怎么样',
      keywords: '{房源名称},{街道名称}小区',
      description: '{房源名称}位于{区域名称}。',
    }),
  },
]);

/** What every site says of a page for which it has no texts of its own. */
const shared = (type: string): ComSeo => ({
  id: `common-${type}`,
  domain: commonSeo,
  type,
  content: text({ title: '{网站名称}', keywords: '{城市名称}房产', description: '{网站名称}，{城市名称}找房平台。' }),
});

/** Some types have shared texts, the others none. */
const sharedTypes = ['cityIndex', 'newHouseList', 'communityList', 'secondHouseList'];

type Asked = Partial<Omit<SeoPage & SeoHouse, 'business'>>;

/**
 * A field missing on one side must be missing on the other. The second stored entry is thus found
 * only by company and house, with no application, domain or type asked for.
 */
const asked = ['application', 'companyId', 'domain', 'type', 'houseNo'] as const;

const find = (params: Asked, firm: Firm) =>
  texts(firm).find((one) => asked.every((field) => one[field] === params[field]));

/**
 * With an id it changes that entry; without one it adds an entry, unless the five fields already
 * lead to one.
 */
function write(id: string | undefined, params: Asked & { content: string }, user: Employee, firm: Firm) {
  const { application, companyId, domain, type, houseNo, content } = params;
  if (companyId !== user.companyId && user.companyId !== platformCompanyId)
    throw new Refusal(40300, '无权修改其他公司的SEO配置');
  // Names each field, so that nothing else in the params is stored. On an edit a field that wasn't
  // sent becomes undefined instead of keeping its value.
  const stored = { application, companyId, domain, type, houseNo, content };
  const found = texts(firm).find((one) => one.id === id);
  // Must precede the branches below, since an unknown id would otherwise end in an addition.
  if (id && !found) throw new Refusal(40040, 'SEO配置不存在');
  if (found) Object.assign(found, stored);
  else if (find(params, firm)) throw new Refusal(40045, 'SEO配置已存在');
  else texts(firm).push({ ...stored, id: firm.newId('') });
}

/**
 * A shared text can be told by its domain, which is commonSeo. Requests without a type, such as
 * those for a house, never get one.
 */
export const seoOperations: Operations = {
  /** Nothing where nobody has written anything. */
  seoDetail: ({ params, firm }) =>
    find(params, firm) ??
    ('type' in params && sharedTypes.includes(params.type) ? shared(params.type) : (undefined as unknown as ComSeo)),
  addSeo: ({ params, user, firm }) => write(undefined, params, user, firm),
  editSeo: ({ params, user, firm }) => write(params.id, params, user, firm),
};
