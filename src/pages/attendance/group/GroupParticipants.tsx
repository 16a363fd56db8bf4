/*
 * Shows a tile for each department with the number taking part out of its total, and a sheet with
 * the members behind the tile pressed. Portions passes the departments on in parts, each laid out
 * by a grid. A single sheet serves all tiles: the department pressed becomes its subject, from
 * which title, hint and members are derived.
 */
import { StyleSheet, View } from 'react-native';
import type { GroupParticipants as Participants } from '@/api/record/attendance/attendanceGroup';
import type { Names } from '@/api/record/names';
import { Portions } from '@/components/list/Portions';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Grid } from '@/components/ui/Grid';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { memberOf } from './groupDraft';
import { MemberListSheet } from './MemberListSheet';

interface GroupParticipantsProps {
  departments: readonly Participants[];
  names: Names;
}

/** How many of each department belong to the group, and who. */
export function GroupParticipants({ departments, names }: GroupParticipantsProps) {
  const sheet = useSheet<Participants>();
  // Until a tile is pressed there is no subject, and the fallbacks let the sheet render with 0
  // people and no members.
  const { departmentId = '', totalPeople = 0, participatePeople = 0, participateEmployeeIds } = sheet.about ?? {};
  // A tile reacts only if it has ids of members. The counts are fields of their own and not the
  // length of that list, so a department with 5 of 20 but no ids shows 5/20 and can't be opened.
  return (
    <View>
      <Portions
        items={departments}
        size={60}
        renderPortion={(some) => (
          <Grid
            items={some.map((one) => (
              <Touch
                key={one.departmentId}
                disabled={!one.participateEmployeeIds?.length}
                style={styles.tile}
                onPress={() => sheet.open(one)}
              >
                <Txt size={16} bold>
                  {one.participatePeople ?? 0}/{one.totalPeople ?? 0}
                </Txt>
                <Txt size={12} color="c9" style={styles.name}>
                  {names[one.departmentId]?.name || '—'}
                </Txt>
              </Touch>
            ))}
          />
        )}
      />
      <MemberListSheet
        {...sheet.state}
        title={names[departmentId]?.name || '部门人员'}
        tips={`共${totalPeople}人，有${participatePeople}人参与考勤`}
        members={(participateEmployeeIds ?? []).map((id) => memberOf(id, names))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 6,
    padding: 10,
    borderRadius: radii.card,
    backgroundColor: colors.cf6,
  },
  name: { textAlign: 'center' },
});
