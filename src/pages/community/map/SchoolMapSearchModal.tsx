/*
 * Shows a full-screen map on which a school is looked for and picked. The chosen tab decides which
 * schools are fetched around the center, a press on a marker stores its id, and the school found
 * by that id is shown in a card and handed to the caller on confirmation. Storing it and closing
 * the search are left to the caller.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type NearbyPlace, pointOf } from '@/api/mapService';
import type { SchoolKind } from '@/api/record/community/aroundPlace';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { BackButton } from '@/components/ui/screen/leave/BackButton';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { HeaderTabs } from '@/components/ui/tab/HeaderTabs';
import { colors, radii, spacings } from '@/components/ui/theme';
import type { MapHandle, MapPoint } from '@/platform/map/types';
import { useAppInfo } from '@/store/useAppInfo';
import { SchoolRow } from '../section/SchoolRow';
import { AroundMap } from './AroundMap';
import { schoolTypes } from './aroundPlaces';
import { SchoolMarker } from './SchoolMarker';
import { useSchoolsAround } from './useSchoolsAround';

interface SearchProps {
  /** Where the community is. */
  center: MapPoint;
  /** The kind to look for first. */
  kind: SchoolKind;
  /** The chosen school is being stored. */
  busy: boolean;
  /** Stores the school; the search stays open until the caller closes it. */
  onConfirm(school: NearbyPlace, kind: SchoolKind): void;
  /**
   * Called from the back arrow, from the left button at the foot and from the overlay.
   */
  onClose(): void;
}

/** Finds a school on the map around a community. */
export function SchoolMapSearchModal({ visible, ...search }: SearchProps & { visible: boolean }) {
  // Only the overlay needs `visible`; the choice and the tab are state of Search, inside it.
  return (
    <Overlay visible={visible} modal at="fill" backdropColor={colors.cf} onClose={search.onClose}>
      <Search {...search} />
    </Overlay>
  );
}

function Search({ center, busy, onConfirm, onClose, ...start }: SearchProps) {
  const barHeight = useAppInfo((info) => info.barHeight);
  const map = useRef<MapHandle>(null);
  // The kind passed in is just the starting value. From then on the tabs change this state, and it
  // is this one that goes out with the confirmed school.
  const [kind, setKind] = useKeptState('kind', start.kind);
  const [chosenId, setChosenId] = useKeptState<string | undefined>('chosen', undefined);
  // The tabs are known by their key, but the search takes the code that belongs to it.
  const schools = useSchoolsAround(center, schoolTypes.find(({ key }) => key === kind)?.code ?? '');
  // Looked up among the present results instead of being stored: if the school is no longer among
  // them, the card disappears and confirming is disabled, even though the id is still set.
  const chosen = schools.find(({ id }) => id === chosenId);

  // The choice is dropped with the old kind. Otherwise a school found under both kinds would stay
  // chosen and could be confirmed as the new one without being picked again.
  const change = (next: SchoolKind) => {
    setKind(next);
    setChosenId(undefined);
  };

  // The locate button starts 62 below the bar: the header starts at 8 and its back button is 44
  // high, which leaves a gap of 10. Pressing it returns to the center at zoom 15, a wider view
  // than the 16 the map is given at first.
  return (
    <>
      <View style={styles.map}>
        <AroundMap ref={map} center={center}>
          {schools.map((school) => {
            // A school whose location yields no point gets no marker, and so can't be chosen.
            const at = pointOf(school.location);
            return (
              at && (
                <SchoolMarker
                  key={school.id}
                  school={school}
                  at={at}
                  isActive={school.id === chosenId}
                  select={() => setChosenId(school.id)}
                />
              )
            );
          })}
        </AroundMap>
        <View style={[styles.header, { top: barHeight + 8 }]}>
          <BackButton style={styles.back} onPress={onClose}>
            <ArrowLeft size={20} color={colors.c3} />
          </BackButton>
          <HeaderTabs tabs={schoolTypes} activeKey={kind} onChange={change} />
        </View>
        <Touch
          style={[styles.locate, { top: barHeight + 62 }]}
          onPress={() => map.current?.moveTo({ target: center, zoom: 15 })}
        >
          <LocateFixed size={16} color={colors.primary} />
          <Txt size={10} color="primary">
            定位
          </Txt>
        </Touch>
        {chosen && (
          <View style={styles.chosen}>
            <Txt size={12} color="c9">
              当前选中学校
            </Txt>
            <SchoolRow school={{ ...chosen, photos: chosen.photo }} />
          </View>
        )}
      </View>
      <BottomActions
        disabled={!chosen}
        busy={busy}
        onLeft={onClose}
        onRight={() => chosen && onConfirm(chosen, kind)}
      />
    </>
  );
}

/**
 * Shared by the header, the locate button and the card of the chosen school, which all lie over
 * the map.
 */
const floating = { backgroundColor: colors.cf, boxShadow: '0 1px 8px rgba(0, 0, 0, 0.15)' };

const styles = StyleSheet.create({
  map: { flex: 1 },
  header: {
    ...floating,
    position: 'absolute',
    left: spacings.page,
    right: spacings.page,
    flexDirection: 'row',
    borderRadius: radii.card,
  },
  back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  locate: {
    ...floating,
    position: 'absolute',
    right: spacings.page,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: radii.card,
  },
  chosen: {
    ...floating,
    position: 'absolute',
    left: spacings.page,
    right: spacings.page,
    bottom: spacings.card,
    gap: 8,
    padding: 12,
    borderRadius: radii.card,
  },
});
