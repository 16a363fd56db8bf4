/*
 * One row with the avatar and name of a script's writer and the time of its last change; a dash
 * stands in for a missing name or time.
 */
import { StyleSheet, View } from 'react-native';
import type { CallScript } from '@/api/record/call/callScript';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';

/** Who wrote a script, and when it was last changed. */
export const ScriptWriter = ({ script: { createIdInfo, updateTime } }: { script: CallScript }) => (
  <View style={styles.row}>
    <Avatar size={20} photo={createIdInfo?.photo} sex={createIdInfo?.gender} />
    <Txt size={12} color="c6" numberOfLines={1} style={styles.name}>
      {createIdInfo?.name || '—'}
    </Txt>
    <Txt size={12} color="c9">
      {updateTime || '—'}
    </Txt>
  </View>
);

/**
 * The name takes the free width, which pushes the time to the right edge and cuts a long name
 * short.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flex: 1 },
});
