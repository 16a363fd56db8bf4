import { menuConfig } from '@/api/appConfig';
import type { PromoIdea } from '@/api/record/marketing/campaign';
import type { PauseHourMap } from '@/api/record/marketing/schedule';
import type { SharePayload } from '@/components/share/SharePayload';
import { type RouteEntry, screen } from '@/components/ui/screen/route';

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
  screen('Marketing', '推广', () => import('./promotion/Marketing'), menuConfig.marketing),
  screen('PlanDetail', '计划详情', () => import('./promotion/plan/PlanDetail')),
  screen('UnitDetail', '单元详情', () => import('./promotion/unit/UnitDetail')),
  screen('KeywordDetail', '关键词详情', () => import('./promotion/keyword/KeywordDetail')),
  screen('IdeaDetail', '创意详情', () => import('./promotion/idea/IdeaDetail')),
  screen('InnerUnit', '内单元列表', () => import('./promotion/unit/UnitTab')),
  screen('InnerKeyword', '内关键词列表', () => import('./promotion/keyword/KeywordTab')),
  screen('InnerIdea', '内创意列表', () => import('./promotion/idea/IdeaTab')),
  screen('AddMarketing', '新增推广', () => import('./wizard/AddMarketing')),
  screen('AddKeywords', '新增关键词', () => import('./wizard/keyword/AddKeywords')),
  screen('MarketingSchedule', '推广时间', () => import('./schedule/MarketingSchedule')),
  screen('AddIdea', '新增创意', () => import('./idea/AddIdea')),
  screen('RefundList', '共享待退款额', () => import('./publish/RefundList')),
  screen('TikTokPromotion', '抖音推广', () => import('./publish/douyin/TikTokPromotion')),
  screen('DouyinDynamic', '抖音动态', () => import('./publish/douyin/DouyinDynamic')),
  screen('DouyinDynamicDetail', '抖音动态详情', () => import('./publish/douyin/DouyinDynamicDetail')),
  screen('UrbanSettled', '城市入驻', () => import('./publish/UrbanSettled')),
  screen('PickMedia', '发布', () => import('./publish/album/PickMedia')),
  screen('HousePoster', '房源海报', () => import('./publish/poster/HousePoster')),
];
