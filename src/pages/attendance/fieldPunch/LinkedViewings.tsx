/*
 * Shows the viewings linked to a punch, and declares the props that the lists of customers and
 * houses share with it. The parent holds the rows; a removal filters by lookId, a confirmed pick
 * goes through withPicked, and both end in onChange.
 */
import { StyleSheet, View } from 'react-native';
import type { TakeLookRecord } from '@/api/record/viewing/takeLook';
import { withPicked } from '@/api/value/withPicked';
import { Empty } from '@/components/list/Empty';
import { TakeLookCard } from '@/components/record/viewing/TakeLookCard';
import { TakeLookPickerModal } from '@/components/record/viewing/TakeLookPickerModal';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { LinkHeader } from './LinkHeader';

export interface LinkedProps<Row> {
  rows: readonly Row[];
  required: boolean;
  /**
   * Takes the complete new list, not just what was added or removed, so the parent can store it as
   * it is.
   */
  onChange(rows: Row[]): void;
}

export function LinkedViewings({ rows, required, onChange }: LinkedProps<TakeLookRecord>) {
  // Just the picker's visibility; the picked viewings themselves live with the parent.
  const [picking, setPicking] = useKeptState('picking viewings', false);
  return (
    <View style={styles.block}>
      <LinkHeader required={required} label="带看单" onPress={() => setPicking(true)} />
      {rows.length === 0 && <Empty size={65} tips="请选择关联带看单~" />}
      {rows.map((row) => (
        <TakeLookCard
          key={row.lookId}
          info={row}
          onRemove={() => onChange(rows.filter(({ lookId }) => lookId !== row.lookId))}
        />
      ))}
      <TakeLookPickerModal
        visible={picking}
        title="选择带看单"
        selectMode="multiple"
        onClose={() => setPicking(false)}
        onConfirm={(picked) => onChange(withPicked(rows, picked, 'lookId'))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 10 } });
