/*
 * The form field for the employees of a group. The plus opens a picker whose choice is added to
 * the members, and the row with photos and count opens a sheet where they are removed one by one.
 * The form owns the list, so both ways end in `changeValue` with a new array; only which of the
 * two is open is kept here.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { menuConfig } from '@/api/appConfig';
import { withPicked } from '@/api/value/withPicked';
import { FieldFrame } from '@/components/form/FieldFrame';
import type { FieldProps } from '@/components/form/FieldProps';
import { EmployeePickerModal } from '@/components/picker/organization/EmployeePickerModal';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { AvatarStack } from '@/components/ui/tag/AvatarStack';
import { colors } from '@/components/ui/theme';
import type { GroupMember } from '../groupDraft';
import { MemberListSheet } from '../MemberListSheet';

export function MembersField({ value, changeValue, ...look }: FieldProps<GroupMember[]>) {
  // An unset value counts as nobody: the row with the photos is left out, and the first choice
  // starts from an empty list.
  const members = value ?? [];
  const [picking, setPicking] = useState(false);
  // A removal doesn't reset this, so several members can be taken out in a row.
  const [listing, setListing] = useState(false);
  // The picker isn't told who is in the group already, so its choice is merged by `employeeId`;
  // putting it in place of the list would drop everyone not picked again.
  const add = (chosen: GroupMember[]) => {
    setPicking(false);
    changeValue(withPicked(members, chosen, 'employeeId'));
  };

  return (
    <>
      <FieldFrame
        {...look}
        right={
          <Touch hitSlop={10} style={styles.add} accessibilityLabel="添加考勤人员" onPress={() => setPicking(true)}>
            <CirclePlus size={18} color={colors.primary} />
          </Touch>
        }
      >
        {members.length > 0 && (
          <Touch style={styles.members} onPress={() => setListing(true)}>
            <View style={styles.photos}>
              <AvatarStack photos={members.map(({ photo }) => photo)} size={30} maxLength={4} showOmit />
            </View>
            <Txt color="c6">共{members.length}人</Txt>
            <ChevronRight size={16} color={colors.caf} />
          </Touch>
        )}
      </FieldFrame>
      <EmployeePickerModal
        visible={picking}
        title="选择考勤人员"
        mode="multiple"
        menuId={menuConfig.attendanceMembers}
        onClose={() => setPicking(false)}
        onConfirm={add}
      />
      <MemberListSheet
        visible={listing}
        title="考勤人员"
        members={members}
        onRemove={(gone) => changeValue(members.filter(({ employeeId }) => employeeId !== gone))}
        onClose={() => setListing(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  add: { marginLeft: 'auto' },
  members: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 12, paddingBottom: 12 },
  photos: { flex: 1 },
});
