/*
 * Names the employees whose figures are on show, in a form that fits the width. Up to three appear
 * with picture and name; from four on, a stack of pictures and the total take their place, so 4
 * employees read 共选4人. An empty list leaves just the caption.
 */
import { StyleSheet, View } from 'react-native';
import type { PickedEmployee } from '@/api/record/organization/employee';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { AvatarStack } from '@/components/ui/tag/AvatarStack';
import { colors, spacings } from '@/components/ui/theme';

/** Whose figures are shown: a few by name, more by their number. */
export const SelectedPersonsBar = ({ employees }: { employees: readonly PickedEmployee[] }) => (
  <View style={styles.bar}>
    <Txt size={12} color="c9">
      已选人员：
    </Txt>
    {employees.length < 4 &&
      employees.map(({ employeeId, name, photo }) => (
        <View key={employeeId} style={styles.person}>
          <Avatar photo={photo} size={20} />
          <Txt size={12} numberOfLines={1} style={styles.name}>
            {name || '—'}
          </Txt>
        </View>
      ))}
    {employees.length >= 4 && (
      <>
        <AvatarStack showOmit maxLength={5} photos={employees.map(({ photo }) => photo)} />
        <Txt size={12} color="c6">
          共选{employees.length}人
        </Txt>
      </>
    )}
  </View>
);

/**
 * Both the person and the name inside may shrink, so that long names are cut to one line and share
 * the bar instead of pushing each other out.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: spacings.page,
    paddingTop: spacings.card,
    backgroundColor: colors.cf,
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1 },
  name: { flexShrink: 1 },
});
