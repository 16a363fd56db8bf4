/*
 * Shows a bar at the bottom of its parent with a handle that unfolds a list of stops. Whether it
 * is open is its own state, while the stops, the chosen id and the look of a row come from the
 * parent. An open panel without stops shows a line of text instead of the list.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { type ReactElement, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { EmptyLine } from '@/components/list/EmptyLine';
import { FootBar } from '@/components/ui/screen/FootBar';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { Touch } from '@/components/ui/Touch';
import { colors, radii, spacings } from '@/components/ui/theme';

interface StopPanelProps<Stop> {
  stops: readonly Stop[];
  /**
   * Goes to the list as `extraData`, so that rows are drawn again when only the choice changes and
   * `stops` stays the same array.
   */
  activeId?: string;
  /**
   * Must draw the chosen row differently by itself, since the panel tells it only the stop and its
   * index.
   */
  renderStop(stop: Stop, index: number): ReactElement;
}

/** Over the lower edge of a map: its stops in words, folded away until they are asked for. */
export function StopPanel<Stop extends { id: string }>({ stops, activeId, renderStop }: StopPanelProps<Stop>) {
  // Limits the open list to 38% of the window's height, but at most 318: a height of 800 gives
  // 304, and one of 900 would give 342 and so gets 318.
  const { height } = useWindowDimensions();
  const [expanded, setExpanded] = useState(false);
  const Chevron = expanded ? ChevronDown : ChevronUp;
  return (
    <FootBar style={styles.panel}>
      <Touch
        style={styles.handle}
        accessibilityLabel={expanded ? '收起' : '展开'}
        onPress={() => setExpanded(!expanded)}
      >
        <Chevron size={20} color={colors.c9} />
      </Touch>
      {expanded && !stops.length && <EmptyLine room={30} text="暂无数据" />}
      {expanded && stops.length > 0 && (
        <FlatList
          // The middle of the map, where the chosen stop is, stays free.
          style={{ maxHeight: Math.min(318, height * 0.38) }}
          contentContainerStyle={styles.content}
          data={stops}
          extraData={activeId}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => renderStop(item, index)}
        />
      )}
    </FootBar>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
    boxShadow: '0 -2px 10px rgba(0, 0, 0, 0.08)',
  },
  handle: { height: 40, alignItems: 'center', justifyContent: 'center' },
  content: { paddingHorizontal: spacings.page, paddingBottom: 20 },
});
