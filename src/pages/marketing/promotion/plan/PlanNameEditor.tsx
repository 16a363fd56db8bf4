/*
 * Renames a plan in a sheet. `planNameParts` splits the current name into the part that can be
 * typed and a suffix, and `planName` joins them again on saving. A blank name leaves the sheet
 * incomplete, and one that is too long ends in a toast instead of a write.
 */
import { StyleSheet, View } from 'react-native';
import type { MarketingPlan } from '@/api/record/marketing/plan';
import { Toast } from '@/api/toast';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { FieldInput } from '@/components/form/FieldInput';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';
import { planName, planNameParts } from './planName';

interface PlanNameEditorProps {
  visible: boolean;
  plan: MarketingPlan;
  onClose(): void;
}

/**
 * Limits the typed part only; the suffix comes on top.
 */
const longest = 8;

/** Renames a plan. The end of the name, with the device and the number, can't be changed. */
export function PlanNameEditor({ plan: { planId, campaignName }, ...sheet }: PlanNameEditorProps) {
  // Keeping `suffix` out of `opened` leaves only the typed part among the editor's values. The
  // same suffix is shown after the input and saved.
  const { suffix, ...opened } = planNameParts(campaignName);
  return (
    <EditorSheet<{ name: string }>
      {...sheet}
      title="修改计划名称"
      about={planId}
      opened={opened}
      isComplete={({ name }) => Boolean(name?.trim())}
      save={({ name = '' }, write) => {
        // `length` counts UTF-16 units: eight common Chinese characters pass and a ninth doesn't,
        // while many emoji count as two.
        if (name.length > longest) return Toast.show(`计划名称至多${longest}个字，请检查`);
        write({
          fetchName: 'editPlan',
          params: { planIds: [planId], campaignName: planName(name, suffix) },
        });
      }}
    >
      {({ name }, change) => (
        <View style={styles.sheet}>
          <Txt size={12} color="c9">
            计划名称至多{longest}个字
          </Txt>
          <View style={styles.line}>
            <Txt>{planName('', '')}</Txt>
            <FieldInput
              autoFocus
              accessibilityLabel="计划名称"
              value={name}
              onChangeText={(typed) => change({ name: typed })}
              placeholder="请输入计划名称"
              style={styles.input}
            />
            <Txt numberOfLines={1} style={styles.suffix}>
              {suffix}
            </Txt>
          </View>
        </View>
      )}
    </EditorSheet>
  );
}

/**
 * The suffix takes at most 40% of the line, so a long one still leaves room for typing.
 */
const styles = StyleSheet.create({
  sheet: { gap: 10, paddingHorizontal: spacings.page, paddingBottom: 20 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: radii.card,
    backgroundColor: colors.cf6,
  },
  input: { flex: 1, height: 44 },
  suffix: { maxWidth: '40%' },
});
