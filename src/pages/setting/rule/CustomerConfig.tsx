/*
 * Edits the firm's customer rules, one card for each entry of sourceRuleCards. The backend keeps a
 * rule as JSON text, while the form keeps flat parts named by rule and field. partsIn flattens the
 * texts for the form, and rulesOf builds rules again, both for drawing and for saving.
 */
import { StyleSheet } from 'react-native';
import type { SourceRule, SourceRuleKey, SourceRules, SourceRuleTexts } from '@/api/record/setting/sourceRules';
import { readJson } from '@/api/value/readJson';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { useRecord } from '@/components/record/useRecord';
import { Card } from '@/components/ui/Card';
import type { ScreenProps } from '@/components/ui/screen/route';
import { DuplicateScope } from './DuplicateScope';
import { NumberBox } from './NumberBox';
import { RuleTitle } from './RuleTitle';
import { sourceRuleCards } from './sourceRuleCards';

/** Each switch and number by itself, since different people may change those of one rule. */
type Parts = Record<`${SourceRuleKey}.${keyof SourceRule}`, SourceRule[keyof SourceRule]>;

/**
 * For example, a checkPlagiarism text of {"flag":true} becomes the part checkPlagiarism.flag with
 * the value true. Only the top level is split, so the department scope in object stays one part
 * and is changed as a whole.
 */
const partsIn = (texts: SourceRuleTexts) =>
  Object.fromEntries(
    Object.entries(texts).flatMap(([rule, text]) =>
      Object.entries(readJson<SourceRule>(text)).map(([part, value]) => [`${rule}.${part}`, value]),
    ),
  ) as Parts;

/**
 * Reverses partsIn: checkPlagiarism.flag and checkPlagiarism.value1 end up in one checkPlagiarism
 * object. Names are split at the dot and only two pieces are used, so neither a rule nor a field
 * may have a dot in its name.
 */
function rulesOf(parts: Partial<Parts>): SourceRules {
  const rules: Record<string, Record<string, unknown>> = {};
  for (const [name, value] of Object.entries(parts)) {
    const [rule = '', part = ''] = name.split('.');
    rules[rule] = { ...rules[rule], [part]: value };
  }
  return rules;
}

/** The rules by which the backend treats the firm's customers. */
export function CustomerConfig({ route, navigation }: ScreenProps<'CustomerConfig'>) {
  const record = useRecord({ fetchName: 'getCustomerConfig' });
  const { page, values, change } = useFormEditor<Parts>({
    route,
    navigation,
    record,
    opened: record.data && partsIn(record.data),
    // The values of the form are ignored here. The edits are laid by onto over the parts of the
    // record read before the write, so that a part changed by someone else meanwhile isn't
    // overwritten with what this form had loaded.
    save: (_, write, onto) =>
      write({
        fetchName: 'saveCustomerConfig',
        readFirst: {
          fetchName: 'getCustomerConfig',
          params: {},
          change: (texts) => rulesOf(onto(partsIn(texts as SourceRuleTexts))),
          // Creates the record for a firm that has no rules yet.
          add: 'saveCustomerConfig',
        },
      }),
  });
  // There are no values until the record is loaded; the rules are then empty and each switch is
  // off.
  const rules = rulesOf(values ?? {});

  return (
    <EditorPage title="客源管理" {...page}>
      {sourceRuleCards.map(({ key, title, note, numbers }) => {
        // A rule that the record lacks starts empty, and its first change creates it.
        const rule = rules[key] ?? {};
        // Puts the rule's key before each field, so a toggle on checkPlagiarism changes
        // checkPlagiarism.flag and leaves the rule's other parts alone.
        const changeRule = (part: SourceRule) =>
          change(Object.fromEntries(Object.entries(part).map(([name, value]) => [`${key}.${name}`, value])));
        return (
          <Card apart key={key} style={styles.card}>
            <RuleTitle
              title={title}
              note={note}
              isOn={rule.flag === true}
              toggle={() => changeRule({ flag: !rule.flag })}
            />
            {key === 'checkPlagiarism' && <DuplicateScope rule={rule} change={changeRule} />}
            {numbers.map((row) => (
              <NumberBox
                key={row.key}
                label={row.label}
                unit={row.unit}
                value={rule[row.key]}
                onChange={(typed) => changeRule({ [row.key]: typed })}
              />
            ))}
          </Card>
        );
      })}
    </EditorPage>
  );
}

const styles = StyleSheet.create({ card: { padding: 0, paddingBottom: 4 } });
