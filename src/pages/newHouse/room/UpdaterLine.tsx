/*
 * Shows in one line who last changed a record, with photo, name and office, and on which day. The
 * person is looked up from updateIdInfo; while there is no match, name and office are dashes.
 */
import { StyleSheet, View } from 'react-native';
import type { RoomRecord } from '@/api/record/newHouse/roomRecord';
import { officeOf } from '@/api/value/officeOf';
import { useColleague } from '@/components/record/organization/useColleague';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';

/** Who changed a record last, where it is a colleague, and on which day. */
export function UpdaterLine({ record: { updateIdInfo, updateTime } }: { record: RoomRecord }) {
  const updater = useColleague(updateIdInfo);
  // The day is the part of updateTime before its first space; without a time, that text stays
  // empty.
  return (
    <View style={styles.line}>
      <Avatar size={20} photo={updater?.photo} />
      <Txt size={12} color="c6" numberOfLines={1}>
        {updater?.name || '—'}
      </Txt>
      <Txt size={12} color="c9" numberOfLines={1} style={styles.place}>
        {updater ? officeOf(updater, ' | ') : '—'}
      </Txt>
      <Txt size={12} color="c9">
        {updateTime?.split(' ')[0]}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  place: { flex: 1 },
});
