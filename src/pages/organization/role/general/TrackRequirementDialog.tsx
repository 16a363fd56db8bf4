/*
 * Describes the sheet that edits one track requirement: a switch, four amounts and two ticks.
 * RuleSheet gets trackEntry to turn the stored rule into input and checkTrack to turn input into a
 * rule or errors. The render function draws from the entered values and reports each edit through
 * change, so the sheet's content holds no state here.
 */
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { SwitchLine } from '../SwitchLine';
import { Tick } from '../Tick';
import { AmountField } from './AmountField';
import { checkTrack, type TrackEntry, trackEntry } from './checkedRules';
import { RuleSheet, type RuleSheetProps } from './RuleSheet';
import { sheetStyles } from './sheetStyles';

type TrackField = 'privateMcTrack' | 'publicMcTrack';

interface TrackRequirementDialogProps extends RuleSheetProps {
  field: TrackField;
  title: string;
}

/**
 * Shared with the card, which shows it as its tips.
 */
export const trackRule = '规则：在设置的时间里，联系次数≥设置的联系次数，才能转客户。排除本人名下被叫';

/**
 * The keys are fields of TrackEntry, and as const keeps them literal so that entered[key] is
 * typed. Empty required amounts are refused in checkTrack, so the required flags have to agree
 * with it.
 */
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

/**
 * Each edit passes just the field that changed. Switching off hides the amounts without clearing
 * them, and checkTrack then ignores them.
 */
export const TrackRequirementDialog = (props: TrackRequirementDialogProps) => (
  <RuleSheet<TrackEntry, TrackField> {...props} read={trackEntry} check={checkTrack}>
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
  </RuleSheet>
);

const styles = StyleSheet.create({
  further: { flexDirection: 'row', gap: 24 },
});
