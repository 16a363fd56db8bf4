/*
 * Shows an on-or-off rule as a switch and writes its opposite, along with a question for the user.
 * The value comes from the stored rules and isn't copied into local state.
 */
import { Card } from '@/components/ui/Card';
import { spacings } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';
import { SwitchLine } from '../SwitchLine';
import { changeRules } from './changeRules';
import type { RuleProps } from './RuleProps';

interface SettingSwitchRowProps extends RuleProps {
  title: string;
  tips?: string;
  field: 'followUpLimit' | 'cameraLimit' | 'contactsLimit';
  /** Whether the rule is on as long as nothing is stored. */
  initially?: boolean;
}

/** A rule that is on or off. */
export function SettingSwitchRow({
  roleId,
  rules,
  locked,
  title,
  tips,
  field,
  initially = false,
}: SettingSwitchRowProps) {
  // A stored false wins over initially, which || would not allow: with initially true, a missing
  // value shows as on and false as off.
  const value = rules[field] ?? initially;
  const { write, writing } = useWrite();
  const toggle = () => {
    // Names the state after the change, so a rule that is on asks about 关闭.
    const okText = value ? '关闭' : '开启';
    write({
      ask: { title, message: `是否【${okText}】${title}？`, okText },
      ...changeRules(roleId, { [field]: !value }),
    });
  };
  return (
    <Card style={{ marginHorizontal: spacings.page, marginTop: spacings.card }}>
      <SwitchLine label={title} tips={tips} value={value} disabled={locked || writing} onChange={toggle} />
    </Card>
  );
}
