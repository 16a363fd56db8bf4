/*
 * Shows a plan's settings on a card, with its name and running toggle above rows of labelled
 * values. It writes nothing itself: a pen reports the setting to change through `edit`, and the
 * toggle calls `toggleRunning`. Several values have a fallback text, since `PlanDetail` passes an
 * almost empty plan until its record is there.
 */
import dayjs from 'dayjs';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { StyleSheet, View } from 'react-native';
import type { MarketingPlan } from '@/api/record/marketing/plan';
import { measured } from '@/api/value/knownAmount';
import { Toggle } from '@/components/form/choice/Toggle';
import { InfoList, type InfoRow } from '@/components/list/InfoList';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { regionNames } from '../../region/regionNames';
import { SharedMark } from '../card/SharedMark';
import { isRunning, planStateNames, stateText } from '../states';

interface PlanInfoCardProps {
  plan: MarketingPlan;
  toggleRunning(): void;
  /**
   * `PlanDetail` passes an `open` that also accepts 'words'; the narrower type limits this card to
   * the settings it has pens for.
   */
  edit(what: 'name' | 'regions' | 'budget'): void;
}

/**
 * Any other `equipmentType`, a missing one included, is shown as 不限.
 */
const devices: Readonly<Record<string, string | undefined>> = { 1: '计算机', 2: '移动' };

export function PlanInfoCard({ plan, toggleRunning, edit }: PlanInfoCardProps) {
  // `what` is both the row's key and the setting reported to `edit`. The label also names the pen
  // for screen readers: 预算 gives 修改预算.
  const editable = (label: string, text: string, what: 'regions' | 'budget'): InfoRow => ({
    key: what,
    label,
    renderValue: (
      <View style={styles.value}>
        <Txt numberOfLines={3} style={styles.text}>
          {text}
        </Txt>
        <EditMark label={`修改${label}`} onPress={() => edit(what)} />
      </View>
    ),
  });
  // `createTime` is tested before it is formatted, because `dayjs(undefined)` means the present
  // moment and would pass for a creation date.
  return (
    <Card apart>
      <View style={styles.head}>
        <View style={styles.name}>
          <Txt size={16} bold style={styles.text}>
            {plan.campaignName || '—'}
          </Txt>
          <SharedMark isShare={plan.isShare} />
          <EditMark label="修改计划名称" onPress={() => edit('name')} />
        </View>
        <Toggle label="推广该计划" value={isRunning(plan)} onChange={toggleRunning} />
      </View>
      <InfoList
        paddingH={0}
        infos={[
          { key: 'state', label: '当前状态', value: stateText(plan, planStateNames, '-'), numberOfLines: 2 },
          editable('推广地域', regionNames(plan.regionTarget), 'regions'),
          editable('预算', measured(plan.budget, '元') ?? '不限', 'budget'),
          { key: 'domain', label: '域名', value: plan.domain },
          { key: 'account', label: '账号', value: plan.account },
          { key: 'device', label: '推广设备', value: devices[String(plan.equipmentType)] ?? '不限' },
          {
            key: 'created',
            label: '创建',
            value: plan.createTime && dayjs(plan.createTime).format('YYYY-MM-DD HH:mm'),
          },
        ]}
      />
    </Card>
  );
}

/**
 * The icon is only 14 points wide; `hitSlop` adds 10 on each side, which makes 34.
 */
const EditMark = ({ label, onPress }: { label: string; onPress(): void }) => (
  <Touch accessibilityLabel={label} hitSlop={10} onPress={onPress}>
    <SquarePen size={14} color={colors.primary} />
  </Touch>
);

/**
 * React Native doesn't shrink items by default. `flexShrink` lets a long text give way, so the pen
 * beside it stays in view.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
  value: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
});
