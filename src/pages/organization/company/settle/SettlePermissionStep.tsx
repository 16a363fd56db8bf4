/*
 * Edits the feature groups of a company, held as an array of keys in the form and as one string
 * joined by '|' when saved. `FeaturePicker` reports the new choice through `change`.
 */
import { StyleSheet, View } from 'react-native';
import { featureGroups } from '@/api/record/organization/company';
import { partsOf } from '@/api/value/partsOf';
import { spacings } from '@/components/ui/theme';
import { FeaturePicker } from '../FeaturePicker';
import { SettleFrame } from './SettleFrame';
import { type StepProps, useSettleStep } from './useSettleStep';

const all = featureGroups.map(({ key }) => key).join('|');

/** The step for the features that the company may use; at first all are chosen. */
export function SettlePermissionStep(props: StepProps) {
  const { page, values, change } = useSettleStep<{ groups: string[] }>(props, {
    // The default stands in for an undefined `groupTypes` alone; a stored empty string isn't
    // replaced by `all`.
    read: ({ groupTypes = all }) => ({ groups: partsOf(groupTypes) }),
    send: ({ groups }) => ({ settleNode: 2, groupTypes: groups.join('|') }),
  });
  return (
    <SettleFrame {...props} {...page}>
      <View style={styles.groups}>
        <FeaturePicker chosen={values?.groups ?? []} onChange={(groups) => change({ groups })} />
      </View>
    </SettleFrame>
  );
}

const styles = StyleSheet.create({ groups: { paddingHorizontal: spacings.page } });
