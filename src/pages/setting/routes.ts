import { menuConfig } from '@/api/appConfig';
import type { LoggedField } from '@/api/record/secondHouse/secondHouseLog';
import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';

/** Whose changes are told, or those of which field of it, and the operation that knows them. */
type LoggedHouse =
  | { fetchName?: 'getCommunityLog'; residentialQuarterNo: string }
  | { fetchName: 'newHouseLog'; newHouseNo: string; fieldName?: string }
  | { fetchName: 'SHEditLog'; secondHouseNo: string; fieldName: LoggedField };

/** A page in HTML: a site's, or with both operations a company's. */
type HtmlPage = {
  normal?: undefined;
  field: 'aboutContext' | 'ourdreamContext' | 'privacyContext';
  placeholder?: string;
} & (
  | { fetchName?: 'applicationDetail'; editFetchName?: 'applicationUpdate'; params: { id: string } }
  | { fetchName: 'companyDetail'; editFetchName: 'updateCompany'; params: { companyId: string } }
);

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** How a site (`business` 1) or a house (0) presents itself to search engines. */
      EditSeo: { companyId?: string; houseNo?: string; business?: 0 | 1 };
      KvConfig: undefined;
      KvDetail: { id: string };
      AddKv: undefined;
      OperateLog: LoggedHouse;
      SystemSetting: undefined;
      SystemConfig: undefined;
      HouseConfig: undefined;
      CustomerConfig: undefined;
      DataTransfer: undefined;
      PhoneTruth: undefined;
      CityCrawler: undefined;
      QuickFollow: undefined;
      /** `normal` answers what was written with the signal `about`; else it saves a page. */
      RichEditor: { normal: true; initValue?: string; placeholder?: string } | HtmlPage;
    }
  }
}

export const settingRoutes: RouteEntry[] = [
  {
    path: 'KvConfig',
    title: 'KV字典列表',
    menuId: menuConfig.kv,
    component: lazyScreen(() => import('./KvConfig').then((m) => m.KvConfig)),
  },
  {
    path: 'KvDetail',
    title: '字典详情',
    menuId: menuConfig.kv,
    component: lazyScreen(() => import('./KvDetail').then((m) => m.KvDetail)),
  },
  {
    path: 'AddKv',
    title: '新增字典',
    menuId: menuConfig.kv,
    component: lazyScreen(() => import('./AddKv').then((m) => m.AddKv)),
  },
  {
    path: 'OperateLog',
    title: '操作日志',
    component: lazyScreen(() => import('./OperateLog').then((m) => m.OperateLog)),
  },
  {
    path: 'QuickFollow',
    title: '快捷跟进',
    component: lazyScreen(() => import('./QuickFollow').then((m) => m.QuickFollow)),
  },
  {
    path: 'RichEditor',
    title: '富文本编辑页',
    component: lazyScreen(() => import('./RichEditor').then((m) => m.RichEditor)),
  },
];
