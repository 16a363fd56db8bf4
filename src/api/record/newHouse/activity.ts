import type { Amount } from '../amount';
import type { EmployeeInfo } from '../customer/customer';
import type { NewHouseNo } from './newHouseDetail';

interface ActivityFacts {
  activityName?: string;
  /** One of `activityTypes`. */
  activityType?: string;
  /** Yuan. */
  activityAmount?: Amount;
  /** Places; none or 0 sets no limit. */
  activityTotalQuota?: Amount;
  /** The address of a picture of 686 × 284. */
  activityImage?: string;
  activeStartTime?: string;
  activeEndTime?: string;
}

/** Something that draws buyers to a project. */
export interface NewHouseActivity extends ActivityFacts {
  id?: string;
  activityNo: string;
  childId?: string;
  /** 1 when paused. */
  isPause?: Amount;
  applicantNumber?: number;
  /** Their photos stand in the `Names` of the response. */
  applicantsImages?: { applicantId: string }[];
}

/** The types of activities; records hold them by these names. */
export const activityTypes = ['抢优惠', '看房团', '看房报名', '抢红包', '开盘通知', '降价通知', '送苹果'];

type ActivityNo = NewHouseNo & Pick<NewHouseActivity, 'activityNo' | 'childId'>;
export type ActivityEdit = ActivityNo & ActivityFacts & { id?: string };
export type ActivityPause = ActivityNo & { isPause: 0 | 1 };

/** Somebody who signed up on one of the firm's sites. */
export interface ActivityApplicant {
  id: string;
  applicantId?: string;
  applicantIdInfo?: EmployeeInfo;
}
