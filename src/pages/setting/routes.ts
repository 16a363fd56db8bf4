import { menuConfig } from '@/api/appConfig';
import type { LoggedField } from '@/api/record/secondHouse/secondHouseLog';
import type { MiniProgram, SiteKind } from '@/api/record/setting/application';
import type { SeoHouse, SeoPage } from '@/api/record/setting/seo';
import { type RouteEntry, screen } from '@/components/ui/screen/route';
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
      /**
       * With `normal` the text is handed back to the screen whose route has the key `opener`, by the signal `about`; else
       * it is saved as a page.
       */
      RichEditor: { normal: true; opener: string; about: string; initValue?: string; placeholder?: string } | HtmlPage;
    }
  }
}

export const settingRoutes: RouteEntry[] = [
  screen('SystemSetting', '系统设置', () => import('./SystemSetting')),
  screen('KvConfig', 'KV字典列表', () => import('./dictionary/KvConfig'), menuConfig.kv),
  screen('KvDetail', '字典详情', () => import('./dictionary/KvDetail'), menuConfig.kv),
  screen('AddKv', '新增字典', () => import('./dictionary/AddKv'), menuConfig.kv),
  screen('OtherKvConfig', '百科资讯及招聘分类配置', () => import('./dictionary/OtherKvConfig'), menuConfig.otherKv),
  screen('OperateLog', '操作日志', () => import('./OperateLog')),
  screen('SystemConfig', '系统配置', () => import('./SystemConfig')),
  screen('AccountAndSafe', '账号与安全', () => import('./AccountAndSafe')),
  screen('PushConfig', '推送设置', () => import('./PushConfig')),
  screen('CustomerConfig', '客源管理', () => import('./rule/CustomerConfig')),
  screen('HouseConfig', '房源管理', () => import('./rule/HouseConfig')),
  screen('DataTransfer', '房客源转换', () => import('./transfer/DataTransfer')),
  screen('DataTransferAuto', '自动转房客源', () => import('./transfer/DataTransferAuto')),
  screen('AddOrUpdateRule', '新增/编辑规则', () => import('./transfer/AddOrUpdateRule')),
  screen('QuickFollow', '快捷跟进', () => import('./QuickFollow')),
  screen('QuickQuestion', '快捷问题', () => import('./question/QuickQuestion')),
  screen('SpeakCheck', '话术检查', () => import('./platformTool/SpeakCheck')),
  screen('PhoneTruth', '号码验真', () => import('./platformTool/PhoneTruth')),
  screen('AddPhoneTruth', '新增号码验真', () => import('./platformTool/AddPhoneTruth')),
  screen('CityCrawler', '城市数据爬取', () => import('./platformTool/CityCrawler')),
  screen('About', '关于我们', () => import('./companyPage/About')),
  screen('ContactUs', '联系我们', () => import('./companyPage/ContactUs')),
  screen('Events', '大事件', () => import('./companyPage/Events')),
  screen('WebSite', '网站管理', () => import('./website/WebSite')),
  screen('AddDomain', '新增域名', () => import('./website/AddDomain')),
  screen('DistributeDomain', '域名分配', () => import('./website/DistributeDomain')),
  screen('WebsiteDetail', '网站详情', () => import('./website/detail/WebsiteDetail')),
  screen('SeoConfig', 'SEO配置', () => import('./seo/SeoConfig')),
  screen('EditSeo', '编辑SEO', () => import('./seo/EditSeo')),
  screen('RichEditor', '富文本编辑页', () => import('./RichEditor')),
];
