import { View } from 'react-native';
import type { HighRiskRule } from '@/api/record/organization/role';
import { Toast } from '@/api/toast';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { Txt } from '@/components/ui/Txt';
import { changesIn } from '@/store/readFirst';
import { SwitchLine } from '../SwitchLine';
import { Tick } from '../Tick';
import { AmountField } from './AmountField';
import { changeRules } from './changeRules';
import { checkHighRisk, type HighRisk, isOn } from './checkedRules';
import { sheetStyles } from './sheetStyles';

interface HighRiskNotifyDialogProps {
  roleId: string;
  stored?: HighRisk;
  visible: boolean;
  onClose(visible: false): void;
}

export const statusTip = '从有效/暂缓改为其他状态';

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

export const HighRiskNotifyDialog = ({ roleId, stored = {}, ...sheet }: HighRiskNotifyDialogProps) => (
  <EditorSheet<HighRisk>
    {...sheet}
    title="高危通知"
    initValue={stored}
    save={(entered, write) => {
      const { errors, rule } = checkHighRisk(entered);
      if (errors) return Toast.show(errors.join('、'));
      const changes = changesIn<HighRisk>({ getPhone: rule?.getPhone, updateMcStatus: rule?.updateMcStatus }, stored);
      write(changeRules(roleId, (now) => ({ highRiskNotify: { ...now.highRiskNotify, ...changes } })));
    }}
  >
    {(entered, change) => (
      <View style={sheetStyles.content}>
        <Txt size={12} color="warning">
          *开启后，超过设置的值将会给部门负责人发送通知
        </Txt>
        {boxes.map(({ key, ...box }) => (
          <RuleBox
            key={key}
            {...box}
            rule={entered[key]}
            change={(part) => change({ [key]: { timeRange: 1440, ...entered[key], ...part } })}
          />
        ))}
      </View>
    )}
  </EditorSheet>
);

interface RuleBoxProps {
  title: string;
  tips?: string;
  description: string;
  count: string;
  rule?: HighRiskRule;
  change(part: HighRiskRule): void;
}

const RuleBox = ({ title, tips, description, count, rule, change }: RuleBoxProps) => (
  <View style={sheetStyles.box}>
    <SwitchLine label={title} tips={tips} value={isOn(rule)} onChange={(on) => change({ close: !on })} />
    <Txt size={12} color="c9" style={sheetStyles.note}>
      {description}
    </Txt>
    {isOn(rule) && (
      <>
        <AmountField
          required
          label="时间范围（分钟内）"
          value={rule?.timeRange}
          onChange={(timeRange) => change({ timeRange })}
        />
        <AmountField required label={`${count}>`} value={rule?.times} onChange={(times) => change({ times })} />
        <AmountField
          required
          label="向上通知部门（级）"
          value={rule?.upwardNotifyLevel}
          onChange={(upwardNotifyLevel) => change({ upwardNotifyLevel })}
        />
        <Tick
          label="通知管理员"
          checked={Boolean(rule?.adminNotify)}
          onPress={() => change({ adminNotify: !rule?.adminNotify })}
        />
      </>
    )}
  </View>
);
