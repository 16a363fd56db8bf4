import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { DashedLine } from './DashedLine';

interface TimelineRowProps {
  /** Heads the row; missing when the row before it is of the same day. */
  day?: string;
  children: ReactNode;
}

/** A row of a timeline: a dashed line joins it to the next one. */
export function TimelineRow({ day, children }: TimelineRowProps) {
  return (
    <View style={styles.row}>
      <DashedLine style={styles.line} />
      {Boolean(day) && (
        <View style={styles.day}>
          <View style={styles.dot} />
          <Txt size={12} color="c6">
            {day}
          </Txt>
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingLeft: 16 },
  line: { position: 'absolute', left: 3, top: 0, bottom: 0 },
  day: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginLeft: -16,
    marginVertical: 8,
    paddingRight: 10,
    height: 22,
    borderTopRightRadius: 11,
    borderBottomRightRadius: 11,
    backgroundColor: colors.bg4,
  },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: colors.caf },
});
