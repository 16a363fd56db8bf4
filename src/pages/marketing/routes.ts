import { menuConfig } from '@/api/appConfig';
import type { PromoIdea } from '@/api/record/marketing/campaign';
import type { PauseHourMap } from '@/api/record/marketing/schedule';
import type { SharePayload } from '@/components/share/SharePayload';
import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';

/** The company and period that the advertising report shows first, in place of the user's own company and today. */
export interface ReportStart {
  initCompany?: { id: string; name: string };
  /** `value` is the first and the last second joined by "|", `origin` the text for it. */
  initTime?: { key: string; value: string; origin: string };
}

/**
 * For screens that hand back an answer: `opener` is the key of the route that opened them. It comes back with the
 * answer, so that only that screen takes it (see `useAnswer`).
 */
interface Opened {
  opener: string;
}

/** The plan or unit whose units, keywords or creatives are listed. */
type Parent = { planId: string } | { unitId: string };

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** `screen` is the inner screen to show first, with `params` for the report. */
      Marketing: { screen?: 'Report' | 'Plan' | 'Unit' | 'Keyword' | 'Idea'; params?: ReportStart } | undefined;
      RefundList: undefined;
      /** `id` is the `planId`. */
      PlanDetail: { id: string };
      /** `id` is the `unitId`. */
      UnitDetail: { id: string };
      KeywordDetail: { id: string };
      IdeaDetail: { id: string };
      AddMarketing: undefined;
      /** The promotion time of stored plans; with an `opener` that of a new campaign, answered with `schedule`. */
      MarketingSchedule: { value?: PauseHourMap } & ({ readOnly: true } | { planIds: string[] } | Opened);
      /** Answers with `addKeywords`. `unitPrice` is the first bid, `names` are suggestions. */
      AddKeywords: Opened & { houseNo?: string; unitPrice?: string; names?: string[] };
      /**
       * With an `opener` it answers with `addIdea`, else it edits the stored creative `data`. `houseNo` is the house
       * whose facts can be put in.
       */
      AddIdea: Partial<Opened> & { houseNo?: string; data?: Partial<PromoIdea> };
      InnerUnit: { planId: string };
      InnerKeyword: Parent;
      InnerIdea: Parent;

      TikTokPromotion: undefined;
      DouyinDynamic: undefined;
      /** `poster` is the cover, a picture of the app's own. */
      DouyinDynamicDetail: { id: number; poster: number };
      UrbanSettled: undefined;
      /** With an `opener` it answers with `pickMedia`, else it publishes the chosen media. */
      PickMedia: SharePayload & Partial<Opened> & { photoOnly?: boolean; single?: boolean };
      /** `miniPath` is the mini program's page behind the poster's code, `desc` the text to copy. */
      HousePoster: { houseNo?: string; miniPath: string; desc?: string };
    }
  }
}

export const marketingRoutes: RouteEntry[] = [
  {
    path: 'Marketing',
    title: '推广',
    component: lazyScreen(() => import('./promotion/Marketing').then((m) => m.Marketing)),
    menuId: menuConfig.marketing,
  },
  {
    path: 'PlanDetail',
    title: '计划详情',
    component: lazyScreen(() => import('./promotion/plan/PlanDetail').then((m) => m.PlanDetail)),
  },
  {
    path: 'UnitDetail',
    title: '单元详情',
    component: lazyScreen(() => import('./promotion/unit/UnitDetail').then((m) => m.UnitDetail)),
  },
  {
    path: 'KeywordDetail',
    title: '关键词详情',
    component: lazyScreen(() => import('./promotion/keyword/KeywordDetail').then((m) => m.KeywordDetail)),
  },
  {
    path: 'IdeaDetail',
    title: '创意详情',
    component: lazyScreen(() => import('./promotion/idea/IdeaDetail').then((m) => m.IdeaDetail)),
  },
  {
    path: 'InnerUnit',
    title: '内单元列表',
    component: lazyScreen(() => import('./promotion/unit/UnitTab').then((m) => m.InnerUnit)),
  },
  {
    path: 'InnerKeyword',
    title: '内关键词列表',
    component: lazyScreen(() => import('./promotion/keyword/KeywordTab').then((m) => m.InnerKeyword)),
  },
  {
    path: 'InnerIdea',
    title: '内创意列表',
    component: lazyScreen(() => import('./promotion/idea/IdeaTab').then((m) => m.InnerIdea)),
  },
  {
    path: 'AddMarketing',
    title: '新增推广',
    component: lazyScreen(() => import('./wizard/AddMarketing').then((m) => m.AddMarketing)),
  },
  {
    path: 'AddKeywords',
    title: '新增关键词',
    component: lazyScreen(() => import('./wizard/keyword/AddKeywords').then((m) => m.AddKeywords)),
  },
  {
    path: 'MarketingSchedule',
    title: '推广时间',
    component: lazyScreen(() => import('./schedule/MarketingSchedule').then((m) => m.MarketingSchedule)),
  },
  {
    path: 'AddIdea',
    title: '新增创意',
    component: lazyScreen(() => import('./idea/AddIdea').then((m) => m.AddIdea)),
  },
  {
    path: 'RefundList',
    title: '共享待退款额',
    component: lazyScreen(() => import('./publish/RefundList').then((m) => m.RefundList)),
  },
  {
    path: 'TikTokPromotion',
    title: '抖音推广',
    component: lazyScreen(() => import('./publish/douyin/TikTokPromotion').then((m) => m.TikTokPromotion)),
  },
  {
    path: 'DouyinDynamic',
    title: '抖音动态',
    component: lazyScreen(() => import('./publish/douyin/DouyinDynamic').then((m) => m.DouyinDynamic)),
  },
  {
    path: 'DouyinDynamicDetail',
    title: '抖音动态详情',
    component: lazyScreen(() => import('./publish/douyin/DouyinDynamicDetail').then((m) => m.DouyinDynamicDetail)),
  },
  {
    path: 'UrbanSettled',
    title: '城市入驻',
    component: lazyScreen(() => import('./publish/UrbanSettled').then((m) => m.UrbanSettled)),
  },
  {
    path: 'PickMedia',
    title: '发布',
    component: lazyScreen(() => import('./publish/album/PickMedia').then((m) => m.PickMedia)),
  },
  {
    path: 'HousePoster',
    title: '房源海报',
    component: lazyScreen(() => import('./publish/poster/HousePoster').then((m) => m.HousePoster)),
  },
];
