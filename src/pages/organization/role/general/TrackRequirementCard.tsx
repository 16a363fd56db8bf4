/*
 * Shows one track requirement of a role as a titled card and opens the dialog that edits it. The
 * field prop picks which of two rules is read, and the same field goes on to the dialog, so both
 * work on one rule. While the rule is off, just its status row has content. The card changes no
 * rule itself.
 */
import { useState } from 'react';
import { InfoList } from '@/components/list/InfoList';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { EditLink } from '@/components/ui/button/EditLink';
import { isOn } from './checkedRules';
import type { RuleProps } from './RuleProps';
import { TrackRequirementDialog, trackRule } from './TrackRequirementDialog';

interface TrackRequirementCardProps extends RuleProps {
  title: string;
  field: 'privateMcTrack' | 'publicMcTrack';
}

/**
 * Zero counts as missing as well as undefined: 48 with '小时内' gives '48小时内', while 0 gives the
 * fallback text.
 */
const amount = (value: number | undefined, unit: string, missing: string) => (value ? `${value}${unit}` : missing);

/** What must have been done for a customer before somebody takes it over. */
export function TrackRequirementCard({ roleId, rules, locked, title, field }: TrackRequirementCardProps) {
  // The dialog gets the setter itself as onClose, so what it passes becomes the new state.
  const [editing, setEditing] = useState(false);
  const requirement = rules[field];
  const on = isOn(requirement);
  // The empty object keeps destructuring from throwing for a role without this rule.
  const { entryTime, contactNum, limitCallTime, excludeNum, recording, teamwork } = requirement ?? {};
  // Both flags give '录音/多人'; with neither, the empty string lets the row fall back to '未设置'.
  const further = [recording && '录音', teamwork && '多人'].filter(Boolean).join('/');
  return (
    <DetailCard title={title} tips={trackRule} right={!locked && <EditLink onPress={() => setEditing(true)} />}>
      <InfoList
        paddingTop={0}
        paddingH={0}
        infos={[
          { key: 'status', label: '当前状态', value: on ? '开启' : '已关闭' },
          on && { key: 'entryTime', label: '委托时间', value: amount(entryTime, '小时内', '未设置') },
          on && { key: 'contactNum', label: '联系次数', value: amount(contactNum, '次', '未设置') },
          on && { key: 'limitCallTime', label: '通话时间', value: amount(limitCallTime, '小时内', '不限制') },
          on && { key: 'excludeNum', label: '不达标客户', value: amount(excludeNum, '组', '不限制') },
          on && { key: 'further', label: '额外条件', value: further || '未设置' },
        ]}
      />
      <TrackRequirementDialog
        roleId={roleId}
        rules={rules}
        field={field}
        title={title}
        visible={editing}
        onClose={setEditing}
      />
    </DetailCard>
  );
}
