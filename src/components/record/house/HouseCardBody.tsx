import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SelectMode } from '@/components/list/useSelection';
import { Touch } from '@/components/ui/Touch';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors } from '@/components/ui/theme';
import { HouseCover } from './HouseCover';

export interface HouseCardTaps {
  handleClick?(): void;
  /** Set in a picker, whose list takes the taps unless `choose` does. */
  selectMode?: SelectMode;
  isActive?: boolean;
  choose?(): void;
}

interface HouseCardBodyProps extends HouseCardTaps {
  url?: string;
  badges: ReactNode;
  /** The lines beside the cover. */
  text: ReactNode;
  children: ReactNode;
}

/** A house's cover with the lines beside it, and below them what its kind has to tell. */
export function HouseCardBody({ url, badges, text, children, ...taps }: HouseCardBodyProps) {
  const { selectMode, isActive } = taps;
  const tap = selectMode ? taps.choose : taps.handleClick;
  return (
    <Touch
      // No button to screen readers, since it contains others.
      accessibilityRole={undefined}
      disabled={!tap}
      style={styles.card}
      onPress={tap}
    >
      {selectMode && <SelectMark isActive={isActive} />}
      <View style={styles.content}>
        <View style={styles.head}>
          <HouseCover url={url}>{badges}</HouseCover>
          <View style={styles.text}>{text}</View>
        </View>
        {children}
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12, backgroundColor: colors.cf },
  content: { flex: 1, gap: 8 },
  head: { flexDirection: 'row', gap: 10 },
  text: { flex: 1, justifyContent: 'space-between', gap: 2 },
});
