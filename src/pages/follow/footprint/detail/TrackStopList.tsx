import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EmptyLine } from '@/components/list/EmptyLine';
import { TimelineRow } from '@/components/list/TimelineRow';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';
import type { FootprintStop } from './footprintStops';

interface TrackStopListProps {
  infos: FootprintStop[];
  activeId?: string;
  handleClick(stop: FootprintStop): void;
}

/** The stops in words, folded away until they are asked for. */
export function TrackStopList({ infos, activeId, handleClick }: TrackStopListProps) {
  const { bottom } = useSafeAreaInsets();
  const [expanded, setExpanded] = useState(false);
  const Chevron = expanded ? ChevronDown : ChevronUp;
  return (
    <View style={[styles.panel, { paddingBottom: bottom }]}>
      <Touch
        style={styles.handle}
        accessibilityLabel={expanded ? '收起' : '展开'}
        onPress={() => setExpanded(!expanded)}
      >
        <Chevron size={20} color={colors.c9} />
      </Touch>
      {expanded && !infos.length && <EmptyLine room={30} text="暂无数据" />}
      {expanded && infos.length > 0 && (
        <FlatList
          style={styles.list}
          contentContainerStyle={styles.content}
          data={infos}
          extraData={activeId}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <Stop stop={item} isActive={item.id === activeId} onPress={() => handleClick(item)} />
          )}
        />
      )}
    </View>
  );
}

function Stop({ stop, isActive, onPress }: { stop: FootprintStop; isActive: boolean; onPress(): void }) {
  const { day, hiddenTime, startTime, endTime, addressName } = stop;
  return (
    <TimelineRow day={hiddenTime ? undefined : day}>
      <Touch disabled={isActive} onPress={onPress} style={[styles.stop, isActive && styles.active]}>
        <Txt size={12} color="c9">
          {startTime === endTime ? endTime : `${startTime} 至 ${endTime}`}
        </Txt>
        <Txt color={isActive ? 'primary' : 'c3'} numberOfLines={2}>
          {addressName || '—'}
        </Txt>
      </Touch>
    </TimelineRow>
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
    backgroundColor: colors.cf,
    boxShadow: '0 -2px 10px rgba(0, 0, 0, 0.08)',
  },
  handle: { height: 40, alignItems: 'center', justifyContent: 'center' },
  list: { maxHeight: 318 },
  content: { paddingHorizontal: spacings.page, paddingBottom: 12 },
  stop: { gap: 4, padding: 8, marginBottom: 8, borderRadius: radii.card },
  active: { backgroundColor: colors.bg3 },
});
