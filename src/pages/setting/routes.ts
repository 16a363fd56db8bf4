import { menuConfig } from '@/api/appConfig';
import type { LoggedField } from '@/api/record/secondHouse/secondHouseLog';
import type { MiniProgram, SiteKind } from '@/api/record/setting/application';
import type { SeoHouse, SeoPage } from '@/api/record/setting/seo';
import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';
import type { OwnedPage } from './companyPage/pageChange';
import type { KindedRule } from './transfer/transferRules';

/** The house, or one field of it, whose log is shown, and the operation that reads the log. */
type LoggedHouse =
  | { fetchName?: 'getCommunityLog'; residentialQuarterNo: string }
  | { fetchName: 'newHouseLog'; newHouseNo: string; fieldName?: string }
  | { fetchName: 'SHEditLog'; secondHouseNo: string; fieldName: LoggedField };

/** A page in HTML of a company or of its site. */
type HtmlPage = {
  normal?: undefined;
  field: 'aboutContext' | 'ourdreamContext' | 'privacyContext';
  placeholder?: string;
} & OwnedPage;

interface OfCompany {
  companyId: string;
  companyName?: string;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** How a company's sites present themselves to search engines; `application` is the one to start with. */
      SeoConfig: { companyId: string; domain: string; application?: SiteKind };
      /** Texts for search engines of one type of page, or of one house. */
      EditSeo: SeoPage | SeoHouse;
      KvConfig: undefined;
      KvDetail: { id: string };
      AddKv: undefined;
      OperateLog: LoggedHouse;
      /** Categories of articles and of vacancies. */
      OtherKvConfig: undefined;
      SystemSetting: undefined;
      AccountAndSafe: undefined;
      PushConfig: undefined;
      SystemConfig: undefined;
      HouseConfig: undefined;
      CustomerConfig: undefined;
      DataTransfer: undefined;
      DataTransferAuto: undefined;
      /** The rule to edit; missing for a new one. */
      AddOrUpdateRule: KindedRule | undefined;
      SpeakCheck: undefined;
      PhoneTruth: undefined;
      AddPhoneTruth: undefined;
      CityCrawler: undefined;
      QuickFollow: undefined;

      WebSite: OfCompany;
      /** Adds a mini program of this kind, or else a website. */
      AddDomain: OfCompany & { application?: MiniProgram };
      DistributeDomain: OfCompany;
      WebsiteDetail: Partial<OfCompany> & { id: string; shareDomain?: string; miniType?: MiniProgram };
      QuickQuestion: undefined;
      About: HtmlPage;
      ContactUs: OwnedPage;
      Events: OwnedPage;
      /** With `normal` the text is handed back by the signal `about`; else it is saved as a page. */
      RichEditor: { normal: true; about: string; initValue?: string; placeholder?: string } | HtmlPage;
    }
  }
}

export const settingRoutes: RouteEntry[] = [
  {
    path: 'SystemSetting',
    title: '系统设置',
    component: lazyScreen(() => import('./SystemSetting').then((m) => m.SystemSetting)),
  },
  {
    path: 'KvConfig',
    title: 'KV字典列表',
    menuId: menuConfig.kv,
    component: lazyScreen(() => import('./dictionary/KvConfig').then((m) => m.KvConfig)),
  },
  {
    path: 'KvDetail',
    title: '字典详情',
    menuId: menuConfig.kv,
    component: lazyScreen(() => import('./dictionary/KvDetail').then((m) => m.KvDetail)),
  },
  {
    path: 'AddKv',
    title: '新增字典',
    menuId: menuConfig.kv,
    component: lazyScreen(() => import('./dictionary/AddKv').then((m) => m.AddKv)),
  },
  {
    path: 'OtherKvConfig',
    title: '百科资讯及招聘分类配置',
    menuId: menuConfig.otherKv,
    component: lazyScreen(() => import('./dictionary/OtherKvConfig').then((m) => m.OtherKvConfig)),
  },
  {
    path: 'OperateLog',
    title: '操作日志',
    component: lazyScreen(() => import('./OperateLog').then((m) => m.OperateLog)),
  },
  {
    path: 'SystemConfig',
    title: '系统配置',
    component: lazyScreen(() => import('./SystemConfig').then((m) => m.SystemConfig)),
  },
  {
    path: 'AccountAndSafe',
    title: '账号与安全',
    component: lazyScreen(() => import('./AccountAndSafe').then((m) => m.AccountAndSafe)),
  },
  {
    path: 'PushConfig',
    title: '推送设置',
    component: lazyScreen(() => import('./PushConfig').then((m) => m.PushConfig)),
  },
  {
    path: 'CustomerConfig',
    title: '客源管理',
    component: lazyScreen(() => import('./rule/CustomerConfig').then((m) => m.CustomerConfig)),
  },
  {
    path: 'HouseConfig',
    title: '房源管理',
    component: lazyScreen(() => import('./rule/HouseConfig').then((m) => m.HouseConfig)),
  },
  {
    path: 'DataTransfer',
    title: '房客源转换',
    component: lazyScreen(() => import('./transfer/DataTransfer').then((m) => m.DataTransfer)),
  },
  {
    path: 'DataTransferAuto',
    title: '自动转房客源',
    component: lazyScreen(() => import('./transfer/DataTransferAuto').then((m) => m.DataTransferAuto)),
  },
  {
    path: 'AddOrUpdateRule',
    title: '新增/编辑规则',
    component: lazyScreen(() => import('./transfer/AddOrUpdateRule').then((m) => m.AddOrUpdateRule)),
  },
  {
    path: 'QuickFollow',
    title: '快捷跟进',
    component: lazyScreen(() => import('./QuickFollow').then((m) => m.QuickFollow)),
  },
  {
    path: 'QuickQuestion',
    title: '快捷问题',
    component: lazyScreen(() => import('./question/QuickQuestion').then((m) => m.QuickQuestion)),
  },
  {
    path: 'SpeakCheck',
    title: '话术检查',
    component: lazyScreen(() => import('./platformTool/SpeakCheck').then((m) => m.SpeakCheck)),
  },
  {
    path: 'PhoneTruth',
    title: '号码验真',
    component: lazyScreen(() => import('./platformTool/PhoneTruth').then((m) => m.PhoneTruth)),
  },
  {
    path: 'AddPhoneTruth',
    title: '新增号码验真',
    component: lazyScreen(() => import('./platformTool/AddPhoneTruth').then((m) => m.AddPhoneTruth)),
  },
  {
    path: 'CityCrawler',
    title: '城市数据爬取',
    component: lazyScreen(() => import('./platformTool/CityCrawler').then((m) => m.CityCrawler)),
  },
  {
    path: 'About',
    title: '关于我们',
    component: lazyScreen(() => import('./companyPage/About').then((m) => m.About)),
  },
  {
    path: 'ContactUs',
    title: '联系我们',
    component: lazyScreen(() => import('./companyPage/ContactUs').then((m) => m.ContactUs)),
  },
  {
    path: 'Events',
    title: '大事件',
    component: lazyScreen(() => import('./companyPage/Events').then((m) => m.Events)),
  },
  {
    path: 'WebSite',
    title: '网站管理',
    component: lazyScreen(() => import('./website/WebSite').then((m) => m.WebSite)),
  },
  {
    path: 'AddDomain',
    title: '新增域名',
    component: lazyScreen(() => import('./website/AddDomain').then((m) => m.AddDomain)),
  },
  {
    path: 'DistributeDomain',
    title: '域名分配',
    component: lazyScreen(() => import('./website/DistributeDomain').then((m) => m.DistributeDomain)),
  },
  {
    path: 'WebsiteDetail',
    title: '网站详情',
    component: lazyScreen(() => import('./website/detail/WebsiteDetail').then((m) => m.WebsiteDetail)),
  },
  {
    path: 'SeoConfig',
    title: 'SEO配置',
    component: lazyScreen(() => import('./seo/SeoConfig').then((m) => m.SeoConfig)),
  },
  {
    path: 'EditSeo',
    title: '编辑SEO',
    component: lazyScreen(() => import('./seo/EditSeo').then((m) => m.EditSeo)),
  },
  {
    path: 'RichEditor',
    title: '富文本编辑页',
    component: lazyScreen(() => import('./RichEditor').then((m) => m.RichEditor)),
  },
];
