/*
 * Shows the stops of a track as timeline rows in a panel and marks the active one. The panel
 * receives the stops and calls back for the content of each. A press hands the whole stop to the
 * parent, not just its id, because the parent also needs its position to move the map.
 */
import { StyleSheet } from 'react-native';
import { TimelineRow } from '@/components/list/timeline/TimelineRow';
import { StopPanel } from '@/components/media/stops/StopPanel';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import type { FootprintStop } from './footprintStops';

interface TrackStopListProps {
  infos: FootprintStop[];
  activeId?: string;
  handleClick(stop: FootprintStop): void;
}

/** A list of the stops on the map, closed until the user opens it. */
export const TrackStopList = ({ infos, activeId, handleClick }: TrackStopListProps) => (
  <StopPanel
    stops={infos}
    activeId={activeId}
    renderStop={(stop) => <Stop stop={stop} isActive={stop.id === activeId} onPress={() => handleClick(stop)} />}
  />
);

function Stop({ stop, isActive, onPress }: { stop: FootprintStop; isActive: boolean; onPress(): void }) {
  const { day, hiddenTime, startTime, endTime, addressName } = stop;
  // A stop of a single visit has equal times and shows one, such as "09:00:00"; a longer one reads
  // "09:00:00 至 10:00:00". The active row can't be pressed, as it is chosen already.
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
  stop: { gap: 4, padding: 8, marginBottom: 8, borderRadius: radii.card },
  active: { backgroundColor: colors.bg3 },
});
