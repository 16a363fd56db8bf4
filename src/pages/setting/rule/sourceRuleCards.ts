/*
 * Describes the rules for customer sources as plain data: the texts of each card and the numbers
 * its rule asks for.
 */
import type { SourceRuleKey } from '@/api/record/setting/sourceRules';

interface NumberRow {
  /**
   * Tells the numbers of one rule apart; no card below uses the same key twice, so a card has two
   * at most.
   */
  key: 'value1' | 'value2';
  label: string;
  /** Text after the number; an empty one keeps the room for it. */
  unit?: string;
}

interface SourceRuleCard {
  key: SourceRuleKey;
  title: string;
  note?: string;
  /**
   * Empty for a rule that is just switched, such as `checkPlagiarism`.
   */
  numbers: readonly NumberRow[];
}

/**
 * In `alertSetting` the first number has an empty unit because the second has '条': with the same
 * room after them, both boxes line up.
 */
export const sourceRuleCards: readonly SourceRuleCard[] = [
  {
    key: 'checkPlagiarism',
    title: '客源查重范围(二选一)',
    note: '(公司/已选部门下客源不能重复)',
    numbers: [],
  },
  {
    key: 'publicToPrivate',
    title: '公客转私客的时长要求',
    numbers: [
      { key: 'value1', label: '公客转私客在通话录音达到(s)' },
      { key: 'value2', label: '并且通话记录后，多少时间内修改(min)' },
    ],
  },
  {
    key: 'followUpDay',
    title: '最后跟进日',
    note: '每条私客的最后跟进日超过设定时长会以红色展示，并 发送即时消息提醒',
    numbers: [{ key: 'value1', label: '请输入设定时长(天)' }],
  },
  {
    key: 'takeReturnVisit',
    title: '带看回访提醒',
    numbers: [
      { key: 'value1', label: '首次执行相差天数(天)' },
      { key: 'value2', label: '总执行周期数-最多5次(次)' },
    ],
  },
  {
    key: 'alertSetting',
    title: '警示设置',
    note: '超过设置次数，将会给管理员发送通知',
    numbers: [
      { key: 'value1', label: '资源未转超过数量', unit: '' },
      { key: 'value2', label: '已转客户未联系≥', unit: '条' },
    ],
  },
];
