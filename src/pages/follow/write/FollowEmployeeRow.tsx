/*
 * Shows the writer of a follow-up and lets the user pick another employee. The chosen writer
 * belongs to the caller and comes back through `changeValue`; only whether the picker is open is
 * kept here.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldFrame } from '@/components/form/FieldFrame';
import type { FieldProps } from '@/components/form/FieldProps';
import { EmployeePickerModal } from '@/components/picker/organization/EmployeePickerModal';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import type { Writer } from './followDraft';

/** The employee who counts as the writer of the follow-up. Single agents write all of theirs. */
export function FollowEmployeeRow({ value, changeValue, ...look }: FieldProps<Writer>) {
  // For solo users the row renders nothing, so `changeValue` is never called and the caller's
  // starting value stands.
  const isSolo = useAppInfo((info) => info.isSolo);
  const [picking, setPicking] = useState(false);
  // Must stay below the hooks: React needs the same hooks on every render, even if `isSolo`
  // changes.
  if (isSolo) return null;
  return (
    <>
      <FieldFrame
        {...look}
        onPress={() => setPicking(true)}
        right={
          <View style={styles.writer}>
            <Avatar size={24} photo={value?.photo} />
            <Txt numberOfLines={1} style={styles.name}>
              {value?.name || '—'}
            </Txt>
            <ChevronRight size={16} color={colors.caf} />
          </View>
        }
      />
      <EmployeePickerModal
        visible={picking}
        title="跟进人"
        onClose={() => setPicking(false)}
        onConfirm={({ employeeId, name, photo }) => {
          setPicking(false);
          // Passes on just these three fields, so nothing else about the picked employee ends up
          // in the draft.
          changeValue({ employeeId, name, photo });
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  writer: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 6 },
  name: { flexShrink: 1 },
});
