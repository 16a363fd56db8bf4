import { StyleSheet, View } from 'react-native';
import type { TrackRequirement } from '@/api/record/organization/role';
import { Toast } from '@/api/toast';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { Txt } from '@/components/ui/Txt';
import { SwitchLine } from '../SwitchLine';
import { Tick } from '../Tick';
import { AmountField } from './AmountField';
import { changeRules } from './changeRules';
import { checkTrack, isOn, type TrackEntry } from './checkedRules';
import { sheetStyles } from './sheetStyles';

interface TrackRequirementDialogProps {
  roleId: string;
  field: 'privateMcTrack' | 'publicMcTrack';
  title: string;
  stored?: TrackRequirement;
  visible: boolean;
  onClose(visible: false): void;
}

export const trackRule = '规则：在设置的时间里，联系次数≥设置的联系次数，才能转客户。排除本人名下被叫';

const amounts = [
  { key: 'entryTime', label: '委托时间（小时内）', required: true },
  { key: 'contactNum', label: '联系次数（次）', required: true },
  { key: 'limitCallTime', label: '通话时间（小时内）' },
  { key: 'excludeNum', label: '不达标客户（组）', tips: '允许不遵循联系次数规则客户数量' },
] as const;

const further = [
  { key: 'recording', label: '录音', tips: '必须有录音才能计算次数' },
  { key: 'teamwork', label: '多人配合', tips: '必须是≥两个人联系才算有效' },
] as const;

const textOf = (amount?: number) => (amount ? String(amount) : '');

const entryOf = (stored?: TrackRequirement): TrackEntry => ({
  on: isOn(stored),
  entryTime: textOf(stored?.entryTime),
  contactNum: textOf(stored?.contactNum),
  limitCallTime: textOf(stored?.limitCallTime),
  excludeNum: textOf(stored?.excludeNum),
  recording: Boolean(stored?.recording),
  teamwork: Boolean(stored?.teamwork),
});

export const TrackRequirementDialog = ({ roleId, field, stored, ...sheet }: TrackRequirementDialogProps) => (
  <EditorSheet<TrackEntry>
    {...sheet}
    initValue={entryOf(stored)}
    save={(entered, write) => {
      const { errors, rule } = checkTrack(entered);
      if (errors) Toast.show(errors.join('、'));
      else write(changeRules(roleId, { [field]: rule }));
    }}
  >
    {(entered, change) => (
      <View style={sheetStyles.content}>
        <Txt size={12} color="c9" style={sheetStyles.note}>
          {trackRule}
        </Txt>
        <SwitchLine label="是否开启" value={Boolean(entered.on)} onChange={(on) => change({ on })} />
        {entered.on && (
          <>
            <View style={sheetStyles.box}>
              {amounts.map(({ key, ...amount }) => (
                <AmountField key={key} {...amount} value={entered[key]} onChange={(text) => change({ [key]: text })} />
              ))}
            </View>
            <View style={styles.further}>
              {further.map(({ key, ...option }) => (
                <Tick
                  key={key}
                  {...option}
                  checked={Boolean(entered[key])}
                  onPress={() => change({ [key]: !entered[key] })}
                />
              ))}
            </View>
          </>
        )}
      </View>
    )}
  </EditorSheet>
);

const styles = StyleSheet.create({
  further: { flexDirection: 'row', gap: 24 },
});
