/*
 * Keeps the websites and mini programs of all companies in one list and answers requests to read,
 * change, add and lend them. Reads and changes of a single site pass through siteOf, which checks
 * the company; adding and lending are for the platform alone. A website for computers and its twin
 * for phones are separate entries joined by twinOf. A lent domain is likewise an entry of its own,
 * under the company that borrows it.
 */
import { platformCompanyId } from '@/api/appConfig';
import { pageFields } from '@/api/record/organization/companyDetail';
import type {
  AccountLimit,
  AppletKeys,
  ApplicationRecord,
  CaptureSettings,
  MiniProgram,
  PromotionAccount,
  SiteSettings,
} from '@/api/record/setting/application';
import { readList } from '@/api/value/readJson';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import type { Employee, Firm } from '../../firm';
import { suzhou } from '../organization/companies';
import { companyRecords } from '../organization/companyRecords';

/**
 * Without an application it counts as a website for computers.
 */
interface Website extends ApplicationRecord {
  companyId: string;
  /** The website whose twin for phones this is. */
  twinOf?: string;
}

/**
 * The first name becomes the main account. keys is declared further down, which works because
 * nothing calls this before the list of websites.
 */
const accounts = (...names: string[]) =>
  JSON.stringify(names.map((account, i): PromotionAccount => ({ account, isMainAccount: i === 0, ...keys })));
/** Accounts at Baidu have these; those at other search engines have a password and a token. */
const keys = {
  miniId: 'MN10001',
  userId: '30021187',
  appId: '1f0b6c2e',
  secretKey: 'sandbox-secret',
  accessToken: 'sandbox-access',
  refreshToken: 'sandbox-refresh',
};
/**
 * Each account is a main one here, unlike above.
 */
const others = (...names: string[]) =>
  JSON.stringify(
    names.map((account): PromotionAccount => ({ account, isMainAccount: true, password: 'sandbox', token: 'sandbox' })),
  );
/**
 * A lent website holds these instead of keys: only the name of the platform's account and how much
 * of it may be used.
 */
const limits = (...lent: AccountLimit[]) => JSON.stringify(lent);

/**
 * Differs on purpose-free grounds from the text in the company's pages, so a takeover of that page
 * can be seen.
 */
const about =
  '<h2 style="text-align: center;">关于栖岸</h2><p>我们在苏州有<strong>八家门店</strong>，专做园区的二手房。</p>' +
  '<table style="width: 100%;"><tbody><tr><th>门店</th><th>地址</th></tr><tr><td>湖东店</td><td>星湖街1号</td></tr></tbody></table>';

/**
 * Stored as text in commonJson; the mini programs take only the hotline and the address from it.
 */
const settings: SiteSettings = {
  msgSign: '栖岸房产',
  msgNum: 'SMS_20240018',
  recordInfo: '苏ICP备20240018号',
  copyright: '苏州栖岸房产经纪有限公司',
  hotLine: '400-820-6016',
  cityCode: '320500',
  areaCode: '320571',
  businessCode: '32057102',
  detailAddress: '星湖街1号',
};
/**
 * The twin for phones holds this in commonJson, so the shape of that field depends on the kind of
 * entry.
 */
const capture: CaptureSettings = { appId: 'HQ1001', appKey: 'sandbox', disabledPage: '' };

/** The websites and mini programs of firms, and their accounts at search engines. */
export const websites = records((firm): Website[] => [
  {
    id: '800001',
    companyId: suzhou,
    domain: 'www.qi-an.example',
    shareDomain: 'share.qi-an.example',
    fullName: '苏州栖岸房产网',
    alias1: '栖岸房产',
    promotionCompany: '栖岸房产',
    pushToken: 'sandbox-push',
    commonJson: JSON.stringify(settings),
    baiduAccount: accounts('栖岸房产-苏州01', '栖岸房产-苏州02'),
    sougouAccount: others('栖岸搜狗'),
    shenmaAccount: others('栖岸神马'),
    aboutContext: about,
  },
  {
    id: '800101',
    companyId: suzhou,
    application: 'mobile',
    twinOf: '800001',
    domain: 'm.qi-an.example',
    commonJson: JSON.stringify(capture),
  },
  // Without a twin for phones.
  {
    id: '800002',
    companyId: suzhou,
    domain: 'xinfang.qi-an.example',
    alias1: '栖岸新房',
    urlRule: 'city',
    baiduAccount: accounts('栖岸新房'),
  },
  {
    id: '800102',
    companyId: suzhou,
    domain: 'suzhou.tesmora.example',
    shareDomain: '1',
    alias1: '苏州房产',
    sougouAccount: limits({ account: '平台搜狗', limit: 5 }),
    shenmaAccount: limits({ account: '平台神马', limit: 2 }),
  },
  ...miniPrograms(),
  {
    id: '800201',
    companyId: platformCompanyId,
    domain: 'suzhou.tesmora.example',
    fullName: '苏州房产网',
    alias1: '苏州房产',
    shareFee: '100|60',
    // Some accounts have the same names at other search engines, and on the next domain.
    baiduAccount: accounts('平台推广', '平台推广二号'),
    sougouAccount: others('平台搜狗', '平台推广'),
    shenmaAccount: others('平台神马'),
  },
  {
    id: '800202',
    companyId: platformCompanyId,
    domain: 'wuxi.tesmora.example',
    fullName: '无锡房产网',
    alias1: '无锡房产',
    shareFee: '',
    baiduAccount: accounts('平台推广'),
    shenmaAccount: others('平台神马'),
  },
  ...[...firm.companies, ...companyRecords(firm)]
    .filter(
      ({ companyId }, i, all) =>
        companyId !== suzhou &&
        companyId !== platformCompanyId &&
        all.findIndex((one) => one.companyId === companyId) === i,
    )
    .map(({ companyId, name }, i) => ({
      id: String(800_003 + i),
      companyId,
      domain: `www.fang${i + 1}.example`,
      baiduAccount: accounts(`${name.slice(0, 6)}01`),
    })),
]);

/**
 * The extra keys are spread after the common secret. For alipay the undefined therefore replaces
 * it, and JSON.stringify then leaves the field out. The appId also stands as the domain, which
 * lets the list's search find it.
 */
function miniPrograms(): Website[] {
  const applets: [kind: MiniProgram, appId: string, more?: AppletKeys][] = [
    ['wechat', 'wx8c2f1e60ab', { appletOriginalId: 'gh_7f31c2' }],
    ['baidu', '24100871', { appKey: 'GxT5sandbox' }],
    ['alipay', '2021003141', { appSecret: undefined, alipayPublicKey: 'MIIBsandbox', decryptKey: 'sandbox-content' }],
    ['douyin', 'tt07e3715e'],
    ['kuaishou', 'ks68911203'],
    ['xhs', 'xhs5f20117'],
  ];
  return applets.map(([application, appId, more], i) => ({
    id: String(800_111 + i),
    companyId: suzhou,
    application,
    domain: appId,
    fullName: '栖岸找房',
    alias1: '栖岸找房',
    commonJson: JSON.stringify({ hotLine: settings.hotLine, detailAddress: settings.detailAddress }),
    appletJson: JSON.stringify({ appId, appSecret: 'sandbox-secret', ...more }),
  }));
}

/**
 * Reads the names from own accounts and from lent ones alike, since both have the field account.
 */
export const accountsIn = (text: string | undefined): string[] =>
  readList<PromotionAccount>(text).map(({ account }) => account);

const kindOf = ({ application = 'pc' }: Website) => application;

/**
 * The platform may open any site. For others a foreign site and an unknown id give the same
 * refusal.
 */
function siteOf(id: string, { companyId }: Employee, firm: Firm): Website {
  const found = websites(firm).find((one) => one.id === id);
  if (!found || (found.companyId !== companyId && companyId !== platformCompanyId))
    throw new Refusal(40040, '网站不存在');
  return found;
}

function onlyPlatform({ companyId }: Employee) {
  if (companyId !== platformCompanyId) throw new Refusal(40300, '仅平台人员可以操作');
}

export const websiteOperations: Operations = {
  applicationDetail({ params: { id, mobileFlag }, user, firm }) {
    const site = siteOf(id, user, firm);
    // A site without a twin, such as 800002, is sent as it is, even if the twin was asked for.
    const twin = mobileFlag && websites(firm).find((one) => one.twinOf === id);
    // A copy, so that the twin isn't stored inside the site.
    return twin ? { ...site, mobileComApplicationBean: twin } : site;
  },
  // Only the fields sent are replaced. The twin isn't touched; it takes a call with its own id.
  applicationUpdate: ({ params, user, firm }) => void Object.assign(siteOf(params.id, user, firm), params),
  toggleApplicationStatus: ({ params, user, firm }) => void Object.assign(siteOf(params.id, user, firm), params),
  applicationList({ params, user, firm }) {
    const { companyId, application, excludeCompanyId } = params;
    // Domains that the excluded company holds already, its own or lent. Without excludeCompanyId
    // this is empty.
    const taken = websites(firm).flatMap((one) => (one.companyId === excludeCompanyId ? one.domain : []));
    const found = websites(firm).filter(
      (site) =>
        site.companyId === (companyId || user.companyId) &&
        kindOf(site) === application &&
        !taken.includes(site.domain),
    );
    return page(found, params, { oneOf: ['domain'], text: { fuzzySearch: ['domain', 'alias1', 'fullName'] } });
  },
  applicationInsert({ params, user, firm }) {
    onlyPlatform(user);
    // The same domain may stand once for each kind of application; the check comes before anything
    // is added.
    if (websites(firm).some((one) => kindOf(one) === params.application && one.domain === params.domain))
      throw new Refusal(40045, '该域名已存在');
    // The empty domain gives way to one that is sent, while the new id overrides any in the
    // params.
    const site = { domain: '', ...params, id: firm.newId('') };
    websites(firm).unshift(site);
    // A website gets its twin for phones at once.
    if (kindOf(site) === 'pc')
      websites(firm).push({ ...params, id: firm.newId(''), application: 'mobile', domain: '', twinOf: site.id });
  },
  // The platform's own entry stays as it is; the borrower gets a new one at the front, without a
  // twin. The flag is stored as text, so 1 becomes '1', as in entry 800102.
  distributeDomain({ params, user, firm }) {
    onlyPlatform(user);
    for (const lent of params.batchList)
      websites(firm).unshift({ ...lent, shareDomain: String(lent.shareDomain), id: firm.newId('') });
  },
  syncCompanyFooterInfo({ params: { id, syncType }, user, firm }) {
    const site = siteOf(id, user, firm);
    // Goes by the company of the site, not of the user, so the platform can do this for others.
    const company = companyRecords(firm).find(({ companyId }) => companyId === site.companyId);
    // Splitting compares whole names, and names outside pageFields are ignored. With
    // contactContext|eventsContext two pages are replaced and aboutContext stays. A page that the
    // company hasn't written empties that of the site.
    for (const field of pageFields) if (syncType.split('|').includes(field)) site[field] = company?.[field];
  },
};
