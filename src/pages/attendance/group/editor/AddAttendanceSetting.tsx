/*
 * Edits a draft of an attendance group and saves it as a new group or as a change to an existing
 * one, depending on whether the route brings an attendanceId. The form works on a GroupDraft while
 * useSave holds a GroupEdit; editOf and draftFrom convert between them, both relative to the
 * members at the start. Saving first looks for chosen members who belong to other groups. If there
 * are some, a dialog asks whether to move them or leave them out, and either answer goes on to
 * send.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Toast } from '@/api/toast';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { Form } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import { useSheet } from '@/components/ui/dialog/useSheet';
import type { ScreenProps } from '@/components/ui/screen/route';
import { readFirst } from '@/store/readFirst';
import {
  draftFrom,
  draftOf,
  editOf,
  type GroupDraft,
  type GroupEdit,
  type GroupMember,
  groupParams,
  idsOf,
  newDraft,
} from '../groupDraft';
import { DuplicateMemberDialog } from './DuplicateMemberDialog';
import { LunchTimeField, WorkTimeField } from './HoursField';
import { MembersField } from './MembersField';
import { PublicRestField } from './PublicRestField';
import { RotationField } from './RotationField';
import { useDuplicates } from './useDuplicates';

/** A new attendance group, or a changed one. */
export function AddAttendanceSetting({ route, navigation }: ScreenProps<'AddAttendanceSetting'>) {
  // Fixed on mounting, because the edit is expressed relative to these members and needs the same
  // base throughout.
  const [start] = useState(() => route.params ?? newDraft());
  const { attendanceId } = start;
  const { find, forget } = useDuplicates();
  const [checking, setChecking] = useState(false);
  const duplicates = useSheet<GroupMember[]>();
  const { opened, values, change, onto, save, saving } = useSave<GroupEdit>({
    name: route.name,
    about: attendanceId,
    opened: editOf(start, start.eps),
    leave: () => navigation.goBack(),
  });
  const draft = draftFrom(values, start.eps);

  // Starts the lookup as the screen opens and ignores its result; the answer that counts is the
  // one saveGroup awaits. The effect event reads the values without making them a dependency, so
  // typing doesn't run it again.
  const checkFirst = useEffectEvent(() => void find(values.joined));
  useEffect(() => checkFirst(), []);

  // Without leftOut all chosen members are sent, including those found in other groups. It also
  // runs when the dialog was never opened.
  const send = (leftOut?: GroupMember[]) => {
    duplicates.state.onClose();
    const params = groupParams(draft, leftOut);
    // Even a failed save may have moved members, so the next one asks again who belongs to other groups.
    if (!attendanceId) return save({ fetchName: 'kqAdd', params, final: forget });
    // The group is read again before the update, and the user's changes are put onto that newest
    // state, so what others have saved meanwhile isn't overwritten from the older draft.
    save({
      fetchName: 'kqUpdate',
      readFirst: readFirst('kqDetail', { attendanceId }, (group) => {
        // No names are needed, as this draft only serves to build the params.
        const now = draftOf(group, {});
        const newest = onto(editOf(now, now.eps), { joined: 'employeeId' });
        // Whoever has joined this group meanwhile stays in it.
        const members = idsOf(now.eps);
        // If two members were to be left out and one of them has joined this group since, only the
        // other is left out.
        const others = leftOut?.filter(({ employeeId }) => !members.has(employeeId));
        return { ...groupParams(draftFrom(newest, now.eps), others), attendanceId };
      }),
      final: forget,
    });
  };

  const saveGroup = async () => {
    const { name, eps } = draft;
    // Both complaints appear in one toast, so the user can deal with them together.
    const errors = [!name && '考勤组名称不得为空', !eps.length && '考勤人员不得为空'].filter(Boolean);
    if (errors.length) return Toast.show(errors.join('、'));
    setChecking(true);
    // There are three outcomes: members found open the dialog, an empty list goes straight to
    // send, and no result at all ends here without saving.
    const found = await find(values.joined);
    setChecking(false);
    if (found?.length) duplicates.open(found);
    else if (found) send();
  };

  return (
    <EditorPage
      title={`${attendanceId ? '编辑' : '新增'}考勤组`}
      goBack={navigation.goBack}
      save={saveGroup}
      saving={saving || checking}
    >
      <Form
        forms={groupRows}
        defaultValue={draftFrom(opened, start.eps)}
        unsaved={draft}
        changeValue={(key, _value, entered) => {
          // What was entered is laid over the whole draft, so the other fields keep their values.
          const changed = editOf({ ...draft, ...entered }, start.eps);
          change(changed);
          // Uses the changed edit, as values still holds the state before this change.
          if (key === 'eps') void find(changed.joined);
        }}
      />
      <DuplicateMemberDialog
        {...duplicates.state}
        members={duplicates.about ?? []}
        move={() => send()}
        leaveOut={() => send(duplicates.about)}
      />
    </EditorPage>
  );
}

const groupRows: FormFieldSchema<GroupDraft>[] = [
  {
    type: 'cardGroup',
    key: 'members',
    label: '考勤组设置',
    required: true,
    items: [
      { type: 'cardTextInput', key: 'name', label: '考勤组名称', placeholder: '请输入' },
      { type: MembersField, key: 'eps', label: '考勤人员' },
    ],
  },
  {
    type: 'cardGroup',
    key: 'hours',
    label: '考勤时间',
    items: [
      { type: WorkTimeField, key: 'workTime', label: '上下班时间', required: true },
      { type: LunchTimeField, key: 'lunchTime', label: '午休时间' },
    ],
  },
  { type: RotationField, key: 'rotation', label: '规则', required: true },
  { type: PublicRestField, key: 'publicHoliday' },
];
