import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { SourceRule, SourceRuleKey, SourceRules, SourceRuleTexts } from '@/api/record/setting/sourceRules';
import { Toast } from '@/api/toast';
import { readJson } from '@/api/value/readJson';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { useRecord } from '@/components/record/useRecord';
import { Card } from '@/components/ui/Card';
import type { ScreenProps } from '@/components/ui/screen/route';
import { DuplicateScope } from './DuplicateScope';
import { NumberBox } from './NumberBox';
import { RuleTitle } from './RuleTitle';
import { sourceRuleCards } from './sourceRuleCards';

const rulesIn = (texts: SourceRuleTexts): SourceRules =>
  Object.fromEntries(Object.entries(texts).flatMap(([key, text]) => (text ? [[key, readJson<SourceRule>(text)]] : [])));

/** The rules by which the backend treats the firm's customers. */
export function CustomerConfig({ route, navigation }: ScreenProps<'CustomerConfig'>) {
  const record = useRecord({ fetchName: 'getCustomerConfig' });
  const editor = useSave<SourceRules>({ name: route.name });
  const [changed, setChanged] = useState<SourceRules>(editor.unsaved ?? {});
  const rules = { ...rulesIn(record.data ?? {}), ...changed };

  const change = (key: SourceRuleKey, part: SourceRule) => {
    const next = { ...changed, [key]: { ...rules[key], ...part } };
    setChanged(next);
    editor.keep(next);
  };
  const save = () =>
    editor.save(changed, {
      fetchName: 'saveCustomerConfig',
      readFirst: {
        fetchName: 'getCustomerConfig',
        params: {},
        change: (texts) => ({ ...rulesIn(texts as SourceRuleTexts), ...changed }),
        // A firm without any rules has no record of them.
        add: 'saveCustomerConfig',
      },
      success() {
        Toast.show('操作成功');
        editor.leave(navigation.goBack);
      },
    });

  return (
    <EditorPage title="客源管理" goBack={navigation.goBack} save={save} saving={editor.saving} record={record}>
      {sourceRuleCards.map(({ key, title, note, numbers }) => {
        const rule = rules[key] ?? {};
        return (
          <Card apart key={key} style={styles.card}>
            <RuleTitle
              title={title}
              note={note}
              isOn={rule.flag === true}
              toggle={() => change(key, { flag: !rule.flag })}
            />
            {key === 'checkPlagiarism' && <DuplicateScope rule={rule} change={(part) => change(key, part)} />}
            {numbers.map((row) => (
              <NumberBox
                key={row.key}
                label={row.label}
                unit={row.unit}
                value={rule[row.key]}
                onChange={(typed) => change(key, { [row.key]: typed })}
              />
            ))}
          </Card>
        );
      })}
    </EditorPage>
  );
}

const styles = StyleSheet.create({ card: { padding: 0, paddingBottom: 4 } });
