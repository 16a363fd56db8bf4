/*
 * Shows a numeric limit of a role and edits it in a sheet with a stepper. Saving writes the count
 * under the given field, while the sheet's other button writes undefined there, which stands for
 * no limit. Both go through changeRules and the write that EditorSheet hands over.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { EditLink } from '@/components/ui/button/EditLink';
import { NumberStepper } from '@/components/ui/NumberStepper';
import { Txt } from '@/components/ui/Txt';
import { spacings } from '@/components/ui/theme';
import { changeRules } from './changeRules';
import type { RuleProps } from './RuleProps';

interface QuantitySettingRowProps extends RuleProps {
  title: string;
  /**
   * Used to read the rule and as the key when writing it, so a further limit must be named here
   * and be numeric as well.
   */
  field: 'privateMcLimit';
}

/** How many of something a member may have. */
export function QuantitySettingRow({ roleId, rules, locked, title, field }: QuantitySettingRowProps) {
  const [editing, setEditing] = useState(false);
  // With no limit stored the sheet opens at 1, the lowest the stepper allows; its highest is 999.
  const value = rules[field];
  // A limit of 50 reads as 50个. When locked, this text is plain and there is no link, so nothing
  // can open the sheet.
  const text = value ? `${value}个` : '不限制';
  return (
    <>
      <DetailCard
        title={title}
        right={locked ? <Txt color="c9">{text}</Txt> : <EditLink label={text} onPress={() => setEditing(true)} />}
      />
      <EditorSheet<{ count: number }>
        visible={editing}
        title={title}
        about={roleId}
        opened={{ count: value ?? 1 }}
        save={({ count }, write) => write(changeRules(roleId, { [field]: count }))}
        other={{ text: '不限制', save: (write) => write(changeRules(roleId, { [field]: undefined })) }}
        onClose={setEditing}
      >
        {({ count }, change) => (
          <View style={styles.line}>
            <Txt>数量：</Txt>
            <NumberStepper value={count} minValue={1} maxValue={999} onChange={(next) => change({ count: next })} />
          </View>
        )}
      </EditorSheet>
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: spacings.page },
});
