/*
 * Decides which rows the form shows for a given draft. Tag, writer and houses come first; then
 * follows the report for a viewing, or a single text for anything else. Each row's `key` names the
 * field of `FollowDraft` it edits, except `budget`, which only groups three of them.
 */
import { followTags } from '@/api/followConfig';
import type { FormFieldSchema } from '@/components/form/schema';
import { FollowEmployeeRow } from './FollowEmployeeRow';
import { FollowPricingFields } from './FollowPricingFields';
import { FollowTextArea } from './FollowTextArea';
import { FollowVisitorFields } from './FollowVisitorFields';
import { type FollowDraft, isViewing } from './followDraft';

type Rows = FormFieldSchema<FollowDraft>[];

/**
 * `as const` keeps `type` a literal; as a plain string it wouldn't match a kind of field in the
 * schema once spread into a row.
 */
const amount = { type: 'cardTextInput', isDouble: true, keyboardType: 'numeric' } as const;
const text = { type: 'cardTextArea', multiline: true } as const;

/** The report on a viewing. */
const visitRows: Rows = [
  { type: 'cardSwitch', key: 'isPaid', label: '首付是否已到位', required: true },
  {
    type: 'cardGroup',
    key: 'budget',
    items: [
      { ...amount, key: 'payment', label: '首付' },
      { ...amount, key: 'totalBudget', label: '总价预算(万元)' },
      { type: 'cardTextInput', key: 'purchasePeriod', label: '预计购房周期' },
    ],
  },
  { ...text, key: 'purchaseReason', label: '购房原因', required: true },
  { type: FollowVisitorFields, key: 'visitorInfo' },
  { type: 'cardTextInput', key: 'workplace', label: '工作单位' },
  { ...text, key: 'companyAddress', label: '单位地址' },
  { ...text, key: 'traffic', label: '交通工具/车牌', required: true },
  { type: 'cardHouse', key: 'satisfiedHouse', label: '比较满意的楼盘' },
  { ...text, key: 'notPurchaseReason', label: '未购买原因' },
  { type: FollowPricingFields, key: 'pricingInfo', label: '算价信息' },
  { ...text, key: 'opinion', label: '看完后的意见反馈/总结' },
];

/** The rows of the form. `word` is "跟进", or "回访" for a reply, which has no tag to choose. */
export function followRows(word: string, isReply: boolean, draft: Partial<FollowDraft>): Rows {
  // Worked out from the draft that is passed in, so another tag gives other rows. Houses are
  // required just for a viewing, in step with `faultsOf`; the two must be changed together.
  const isVisit = isViewing(draft);
  return [
    {
      type: 'cardSelect',
      key: 'tag',
      label: '跟进标签',
      required: true,
      options: followTags.filter(({ hidden }) => !hidden),
      // A new reply keeps the tag set by `newDraft`, which is still sent with it.
      hidden: () => isReply,
    },
    { type: FollowEmployeeRow, key: 'writer', label: `${word}人` },
    {
      type: 'cardHouse',
      key: 'houses',
      label: isVisit ? '带看楼盘' : '关联楼盘',
      required: isVisit,
      maxLength: 5,
    },
    ...(isVisit ? visitRows : [{ type: FollowTextArea, key: 'text', label: `${word}内容` } as const]),
  ];
}
