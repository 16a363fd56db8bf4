/*
 * Supplies one form for two alarms, on looking up numbers and on changing a customer's status.
 * Which alarms are on is kept in a list of keys, apart from their amounts, which lie under each
 * alarm's own key. RuleBox draws one alarm and reports what was changed, the dialog merges that
 * into the entry, and checkHighRisk judges the whole when RuleSheet saves.
 */
import { View } from 'react-native';
import type { HighRiskRule } from '@/api/record/organization/role';
import { Txt } from '@/components/ui/Txt';
import { SwitchLine } from '../SwitchLine';
import { Tick } from '../Tick';
import { AmountField } from './AmountField';
import { checkHighRisk, type HighRiskEntry, highRiskEntry, withRange } from './checkedRules';
import { RuleSheet, type RuleSheetProps } from './RuleSheet';
import { sheetStyles } from './sheetStyles';

/**
 * Shared with HighRiskNotifyCard, so the tip reads the same on the card and in the form.
 */
export const statusTip = '从有效/暂缓改为其他状态';

/**
 * The keys are also the field names in the stored highRiskNotify, so they can't be renamed freely.
 * The const assertion keeps them literal, which lets alarms[key] be typed as a field of the entry.
 */
const boxes = [
  {
    key: 'getPhone',
    title: '查号码',
    description: '规则：设置好时间以及查看次数，一旦人员超过设置的次数，将向上级报警。',
    count: '查看次数',
  },
  {
    key: 'updateMcStatus',
    title: '改客户状态',
    tips: statusTip,
    description: '规则：设置好时间以及修改客户状态次数，一旦人员修改超过设置的次数，将向上级报警。',
    count: '修改次数',
  },
] as const;

/**
 * Turning an alarm off only takes its key out of the list; the amounts stay in the entry. A
 * changed amount is laid over the alarm's present fields, because the whole object under the key
 * is replaced: times 5 laid over timeRange 30 keeps both. What withRange gives is used for
 * display, while the merge starts from the entered values.
 */
export const HighRiskNotifyDialog = (props: RuleSheetProps) => (
  <RuleSheet<HighRiskEntry, 'highRiskNotify'>
    {...props}
    title="高危通知"
    field="highRiskNotify"
    read={highRiskEntry}
    check={checkHighRisk}
  >
    {({ on = [], ...alarms }, change) => (
      <View style={sheetStyles.content}>
        <Txt size={12} color="warning">
          *开启后，超过设置的值将会给部门负责人发送通知
        </Txt>
        {boxes.map(({ key, ...box }) => (
          <RuleBox
            key={key}
            {...box}
            isOn={on.includes(key)}
            toggle={(isOn) => change({ on: isOn ? [...on, key] : on.filter((one) => one !== key) })}
            rule={withRange(alarms[key])}
            change={(part) => change({ [key]: { ...alarms[key], ...part } })}
          />
        ))}
      </View>
    )}
  </RuleSheet>
);

interface RuleBoxProps {
  title: string;
  tips?: string;
  description: string;
  count: string;
  isOn: boolean;
  toggle(isOn: boolean): void;
  rule: HighRiskRule;
  /**
   * Takes only the fields that changed; the dialog adds the rest of the alarm.
   */
  change(part: HighRiskRule): void;
}

/**
 * Amounts are passed on as the text that was typed, with no conversion here. The > after the count
 * label says that the alarm is for going above the number, not for reaching it.
 */
const RuleBox = ({ title, tips, description, count, isOn, toggle, rule, change }: RuleBoxProps) => (
  <View style={sheetStyles.box}>
    <SwitchLine label={title} tips={tips} value={isOn} onChange={toggle} />
    <Txt size={12} color="c9" style={sheetStyles.note}>
      {description}
    </Txt>
    {isOn && (
      <>
        <AmountField
          required
          label="时间范围（分钟内）"
          value={rule.timeRange}
          onChange={(timeRange) => change({ timeRange })}
        />
        <AmountField required label={`${count}>`} value={rule.times} onChange={(times) => change({ times })} />
        <AmountField
          required
          label="向上通知部门（级）"
          value={rule.upwardNotifyLevel}
          onChange={(upwardNotifyLevel) => change({ upwardNotifyLevel })}
        />
        <Tick
          label="通知管理员"
          checked={Boolean(rule.adminNotify)}
          onPress={() => change({ adminNotify: !rule.adminNotify })}
        />
      </>
    )}
  </View>
);
