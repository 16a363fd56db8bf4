import { useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { featureGroups } from '@/api/record/organization/company';
import { spacings } from '@/components/ui/theme';
import { FeaturePicker } from '../FeaturePicker';
import type { StepProps } from './StepProps';

const all = featureGroups.map(({ key }) => key).join('|');

/** What the company may use: everything, until somebody has chosen. */
export function SettlePermissionStep({ ref, company, unsaved, keep }: StepProps<string[]>) {
  const chosen = unsaved ?? (company?.groupTypes ?? all).split('|').filter(Boolean);
  useImperativeHandle(ref, () => ({ goNext: () => ({ settleNode: 2, groupTypes: chosen.join('|') }) }));
  return (
    <View style={styles.groups}>
      <FeaturePicker chosen={chosen} onChange={keep} />
    </View>
  );
}

const styles = StyleSheet.create({ groups: { paddingHorizontal: spacings.page } });
