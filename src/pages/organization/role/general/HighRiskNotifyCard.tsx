/*
 * Puts the two alarm rules of a role into sentences and opens the one dialog that edits both. Each
 * Rule gets its stored part and shows either the full sentence or 不通知, as isOn decides.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HighRiskRule } from '@/api/record/organization/role';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { EditLink } from '@/components/ui/button/EditLink';
import { Txt } from '@/components/ui/Txt';
import { Tip } from '@/components/ui/tip/Tip';
import { isOn } from './checkedRules';
import { HighRiskNotifyDialog, statusTip } from './HighRiskNotifyDialog';
import type { RuleProps } from './RuleProps';
import { sheetStyles } from './sheetStyles';

/** When the superiors of a member are told of something. */
export function HighRiskNotifyCard({ roleId, rules, locked }: RuleProps) {
  const [editing, setEditing] = useState(false);
  // Without a stored highRiskNotify both parts are undefined, and both read as 不通知.
  const { getPhone, updateMcStatus } = rules.highRiskNotify ?? {};
  return (
    <DetailCard title="高危通知" right={!locked && <EditLink onPress={() => setEditing(true)} />}>
      <Rule title="查看号码" action="，查看号码数超过" rule={getPhone} />
      <Rule title="改客户状态" tips={statusTip} action="，修改客户状态超过" rule={updateMcStatus} />
      <HighRiskNotifyDialog roleId={roleId} rules={rules} visible={editing} onClose={setEditing} />
    </DetailCard>
  );
}

/**
 * The action starts with a comma because it carries on the sentence after the time range.
 */
interface WatchedProps {
  title: string;
  tips?: string;
  action: string;
  rule?: HighRiskRule;
}

/**
 * A getPhone rule that is on, with timeRange 30, times 5 and upwardNotifyLevel 2, reads
 * 在【30分钟内】，查看号码数超过【5次】，通知【2个层级】部门负责人, and adminNotify adds 及【管理员】. The rule is tested for being
 * there before isOn looks into it.
 */
const Rule = ({ title, tips, action, rule }: WatchedProps) => (
  <View style={sheetStyles.box}>
    <View style={styles.head}>
      <Txt>{title}</Txt>
      {tips && <Tip message={tips} />}
    </View>
    {rule && isOn(rule) ? (
      <Txt size={12} color="c6" style={sheetStyles.note}>
        在<Mark text={`${rule.timeRange}分钟内`} />
        {action}
        <Mark text={`${rule.times}次`} />
        ，通知
        <Mark text={`${rule.upwardNotifyLevel}个层级`} />
        部门负责人
        {rule.adminNotify && (
          <>
            及<Mark text="管理员" />
          </>
        )}
      </Txt>
    ) : (
      <Txt size={12} color="c9">
        不通知
      </Txt>
    )}
  </View>
);

/**
 * The brackets belong to the mark, so callers pass the bare text with its unit.
 */
const Mark = ({ text }: { text: string }) => (
  <Txt size={12} color="primary">
    【{text}】
  </Txt>
);

const styles = StyleSheet.create({ head: { flexDirection: 'row', alignItems: 'center', gap: 6 } });
