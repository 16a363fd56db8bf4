/*
 * Shows one transfer rule as a card: its kind, the change it makes, the waiting time and the
 * customers it applies to. The card holds no state. Ids in the rule are turned into text through
 * `names`, and `tagsOf` builds the tags from the same rule and map. Editing and switching are
 * passed up through the two callbacks, so what the card shows changes when the parent passes a new
 * rule.
 */
import MoveRight from 'lucide-react-native/icons/move-right';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { StyleSheet, View } from 'react-native';
import type { Names } from '@/api/record/names';
import { dateTypes, transferKinds } from '@/api/record/setting/transferRule';
import { partsOf } from '@/api/value/partsOf';
import { Toggle } from '@/components/form/choice/Toggle';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TagList } from '@/components/ui/tag/TagList';
import { colors, radii } from '@/components/ui/theme';
import { type KindedRule, kindNames } from './transferRules';

interface TransferRuleCardProps {
  rule: KindedRule;
  names: Names;
  edit(): void;
  /**
   * Takes no value, so the parent has to work out the new state from the rule itself.
   */
  toggle(): void;
}

/** One rule: whom it moves, and after how long. */
export function TransferRuleCard({ rule, names, edit, toggle }: TransferRuleCardProps) {
  // Defaults fill in undefined fields; the dash then stands where the number of days would. A
  // missing `close` counts as running, since the switch shows `!close`, and a running rule can be
  // edited.
  const { type, dateType, exceededDays = '—', statusId = '', changeToStatusId = '', close } = rule;
  const toPublic = type === transferKinds.toPublic;
  // An unset or unknown key still gives a readable line, such as [未知]超过30天 for 30 days.
  const dateName = dateTypes.find(({ key }) => key === dateType)?.label ?? '未知';
  return (
    <Card apart style={styles.card}>
      <View style={styles.head}>
        <Txt size={12} color="primary" style={styles.kind}>
          {kindNames[type]}
        </Txt>
        <View style={styles.actions}>
          {!close && (
            <Touch hitSlop={12} accessibilityLabel="编辑规则" onPress={edit}>
              <SquarePen size={18} color={colors.c9} />
            </Touch>
          )}
          <Toggle label="启用规则" value={!close} onChange={toggle} />
        </View>
      </View>
      <View style={styles.change}>
        <Txt size={20} bold style={styles.status}>
          {toPublic ? '私客' : names[statusId]?.name || '不限'}
        </Txt>
        <MoveRight size={24} color={colors.bg1} />
        <Txt size={20} bold style={styles.status}>
          {toPublic ? '公客' : names[changeToStatusId]?.name}
        </Txt>
      </View>
      <Txt size={12} color="c9" style={styles.date}>
        {`[${dateName}]超过${exceededDays}天`}
      </Txt>
      <View style={styles.tags}>
        <TagList wrap text="" tags={tagsOf(rule, names)} />
      </View>
    </Card>
  );
}

/** The customers that the rule is about, as tags. */
function tagsOf({ type, isGood, attributeId, ...rule }: KindedRule, names: Names): string[] {
  // The order here is the order of the tags. For a rule that makes customers public, the status
  // appears in the tags alone, as the large text then names the fixed change.
  const ids = [rule.departmentId, rule.intentionKv, rule.statusId, ...partsOf(rule.propertyType)];
  // Everything but '1' ends up as 公客 here, even a missing id, so the list below checks
  // `attributeId` before it uses this text.
  const attribute = attributeId === '1' ? '私客' : '公客';
  // Unset ids, ids without a name and conditions that don't hold leave falsy entries, which the
  // filter drops.
  return [
    ...ids.map((id) => id && names[id]?.name),
    isGood === '1' && '优质客',
    type === transferKinds.changeStatus && attributeId && attribute,
  ].filter((tag): tag is string => Boolean(tag));
}

const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  kind: {
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderBottomRightRadius: radii.card,
    backgroundColor: colors.bg3,
  },
  actions: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingTop: 10, paddingRight: 12 },
  change: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 12 },
  status: { flexShrink: 1 },
  date: { marginTop: 10, textAlign: 'center' },
  tags: { alignItems: 'center', paddingHorizontal: 12, paddingTop: 12, paddingBottom: 8 },
});
