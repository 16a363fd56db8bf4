/*
 * Shows tabs for the kinds of places and, under them, a list that is pulled open by a handle. The
 * kind and the active place belong to the parent and are changed through callbacks, while the
 * drawer keeps for itself whether it is open. It tells the parent the covered height as it opens
 * and closes, so that the map can make room.
 */
import { useState } from 'react';
import { Animated, PanResponder, StyleSheet, View } from 'react-native';
import type { AroundKind, AroundPlace } from '@/api/record/community/aroundPlace';
import { Empty } from '@/components/list/Empty';
import { type RecordState, WhenLoaded } from '@/components/record/WhenLoaded';
import { FootBar } from '@/components/ui/screen/FootBar';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TabStrip } from '@/components/ui/tab/TabStrip';
import { colors, radii, spacings } from '@/components/ui/theme';
import { distanceText } from './aroundPlaces';
import { type SurroundingCategory, surroundingCategories } from './surroundingCategories';

interface SurroundingSheetProps {
  record: RecordState;
  active: AroundKind;
  changeActive(kind: AroundKind): void;
  /** The places of the active kind. */
  places: readonly AroundPlace[];
  /**
   * Also given to the list as extraData, since the rows must change with it while `places` stays
   * the same.
   */
  activeId?: string;
  changeActiveItem(place: AroundPlace): void;
  /** Gets the height that the open list covers. */
  changeHeight(height: number): void;
}

/** The kinds of places at the foot of the map; pulled up, it lists the places of the chosen kind. */
export function SurroundingSheet({ record, active, places, activeId, ...props }: SurroundingSheetProps) {
  // Made once, so that the animated height and the gesture outlive each render. The drawer
  // therefore keeps the changeHeight of the first render, and a caller has to pass one that stays
  // valid, such as a state setter.
  const [{ height, pan }] = useState(() => drawer(props.changeHeight));
  // The list inside has its full height at all times and the animated view around it cuts it off,
  // so the rows needn't be laid out anew while the drawer moves.
  return (
    <FootBar style={styles.sheet}>
      <View {...pan.panHandlers} accessibilityLabel="展开或收起列表" style={styles.handle}>
        <View style={styles.grip} />
      </View>
      <TabStrip
        gutter={14}
        tabs={surroundingCategories}
        activeTab={active}
        changeTab={({ key }) => props.changeActive(key)}
        renderItem={(category, isActive) => <CategoryTab {...category} isActive={isActive} />}
      />
      <Animated.View style={{ height, overflow: 'hidden' }}>
        <View style={styles.list}>
          <WhenLoaded record={record}>
            <FlatList
              // The key scrolls to the top when another kind is chosen.
              key={active}
              data={places}
              extraData={activeId}
              keyExtractor={({ id }, at) => id ?? String(at)}
              ListEmptyComponent={<Empty />}
              renderItem={({ item }) => (
                <PlaceRow
                  place={item}
                  isActive={item.id !== undefined && item.id === activeId}
                  onPress={() => props.changeActiveItem(item)}
                />
              )}
            />
          </WhenLoaded>
        </View>
      </Animated.View>
    </FootBar>
  );
}

const CategoryTab = ({ label, Icon, isActive }: SurroundingCategory & { isActive: boolean }) => (
  <View style={styles.category}>
    <Icon size={20} color={isActive ? colors.primary : colors.c9} />
    <Txt size={12} color={isActive ? 'c3' : 'c9'}>
      {label}
    </Txt>
  </View>
);

/**
 * The active row can't be pressed, so choosing the same place again doesn't move the map back to
 * it.
 */
const PlaceRow = ({ place, isActive, onPress }: { place: AroundPlace; isActive: boolean; onPress(): void }) => (
  <Touch disabled={isActive} style={[styles.place, isActive && styles.active]} onPress={onPress}>
    <View style={styles.line}>
      <Txt color={isActive ? 'primary' : 'c3'} numberOfLines={2} style={styles.name}>
        {place.name || '—'}
      </Txt>
      <Txt size={12} color="c9">
        {distanceText(place)}
      </Txt>
    </View>
    <Txt size={12} color="c9" numberOfLines={1}>
      {place.address || '—'}
    </Txt>
  </Touch>
);

/**
 * Both the height of the list's content and the end of the drawer's travel; the two have to agree,
 * or the open drawer would cut the list off or leave a gap.
 */
const listHeight = 350;
/**
 * How far the handle must be dragged before the drawer changes between open and closed.
 */
const pulled = 60;

/** The height of the list, which follows a finger on its handle and then opens, closes or goes back. */
function drawer(changeHeight: (height: number) => void) {
  const height = new Animated.Value(0);
  // A plain variable is enough: the gesture reads it, and what is drawn depends on the height
  // alone.
  let isOpen = false;
  // The parent hears of closing before the animation, so the map already fills the space that the
  // list uncovers. It hears of opening only afterwards, so no empty strip appears above a list
  // that is still rising. The native driver is off because it can't animate a height.
  const move = (open: boolean) => {
    isOpen = open;
    if (!open) changeHeight(0);
    Animated.timing(height, { toValue: open ? listHeight : 0, duration: 300, useNativeDriver: false }).start(
      ({ finished }) => {
        // An animation that was interrupted, for instance by a new drag, isn't finished and must
        // not report the list as open.
        if (finished && open) changeHeight(listHeight);
      },
    );
  };
  const pan = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderTerminationRequest: () => false,
    // Upward movement is negative, hence the subtraction. From closed, a dy of -100 gives 100;
    // from open, a dy of 100 gives 250. The result stays between 0 and 350.
    onPanResponderMove: (_, { dy }) =>
      height.setValue(Math.max(0, Math.min(listHeight, (isOpen ? listHeight : 0) - dy))),
    // A closed drawer opens at -61 but not at -60; an open one closes at 61 but not at 60. A
    // shorter drag, or a mere tap, goes back to where it was.
    onPanResponderRelease: (_, { dy }) => move(isOpen ? dy <= pulled : dy < -pulled),
    // If the system takes the gesture away, the drawer returns to its last settled state instead
    // of stopping halfway.
    onPanResponderTerminate: () => move(isOpen),
  });
  return { height, pan };
}

/**
 * The handle is 28 high although its grip is only 4, which gives the finger more to take hold of.
 */
const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
    boxShadow: '0 -2px 10px rgba(0, 0, 0, 0.08)',
  },
  handle: { height: 28, alignItems: 'center', justifyContent: 'center' },
  grip: { width: 36, height: 4, borderRadius: 2, backgroundColor: colors.cd9 },
  category: { alignItems: 'center', gap: 4, paddingBottom: 12 },
  list: { height: listHeight, borderTopWidth: 1, borderColor: colors.cf6 },
  place: { gap: 6, paddingHorizontal: spacings.page, paddingVertical: 10 },
  active: { backgroundColor: colors.bg3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1 },
});
