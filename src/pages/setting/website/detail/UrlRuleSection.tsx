/*
 * Shows which of two address rules a website uses and lets it be changed in a sheet. The stored
 * `urlRule` is narrowed to one of the two keys, which gives both the line of text and the sheet's
 * opening value. The segments change only the values that the sheet holds; `save` then sends those
 * together with the site's id.
 */
import SquarePen from 'lucide-react-native/icons/square-pen';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ApplicationRecord } from '@/api/record/setting/application';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import { Txt } from '@/components/ui/Txt';
import { Segments } from '@/components/ui/tab/Segments';
import { colors, spacings } from '@/components/ui/theme';

/**
 * `as const` keeps the keys as literals, so that `Rule` can be derived from this list.
 */
const rules = [
  { key: 'www', label: 'www+横线' },
  { key: 'city', label: '城市+斜线' },
] as const;

type Rule = (typeof rules)[number]['key'];

/** Chooses how a website's addresses name the city. */
export function UrlRuleSection({ site: { id, urlRule } }: { site: ApplicationRecord }) {
  const [editing, setEditing] = useState(false);
  // Anything but 'city', a missing value included, counts as 'www', so one of the segments is
  // active when the sheet opens.
  const rule = urlRule === 'city' ? 'city' : 'www';
  return (
    <FieldFrame
      headerLine
      label="URL规则配置"
      right={
        <FieldAction
          icon={SquarePen}
          label="编辑"
          accessibilityLabel="编辑URL规则配置"
          onPress={() => setEditing(true)}
        />
      }
    >
      <Txt style={styles.rule}>{`当前域名规则：${rule === 'city' ? '城市+斜线' : '纯www规则'}`}</Txt>
      <EditorSheet<{ urlRule: Rule }>
        visible={editing}
        title="URL规则配置"
        about={id}
        opened={{ urlRule: rule }}
        save={(values, write) =>
          write({
            fetchName: 'applicationUpdate',
            params: { id, ...values },
          })
        }
        onClose={setEditing}
      >
        {(values, change) => (
          <View style={styles.choice}>
            <Txt style={styles.label}>域名规则：</Txt>
            <Segments options={rules} activeKey={values.urlRule} onChange={(chosen) => change({ urlRule: chosen })} />
          </View>
        )}
      </EditorSheet>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  rule: { padding: 12 },
  choice: { paddingVertical: spacings.card, backgroundColor: colors.bg },
  label: { marginHorizontal: spacings.page },
});
