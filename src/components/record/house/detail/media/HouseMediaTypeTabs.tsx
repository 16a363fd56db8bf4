/*
 * Draws overlapping tabs in a pill, with a coloured mark that slides behind the active one. The
 * parent owns the choice: a press just calls handleChange, and the mark moves once activeType
 * comes back changed.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { TabTouch } from '@/components/ui/tab/TabTouch';
import { kindTabs, type MediaKind } from './houseMedia';

interface HouseMediaTypeTabsProps {
  activeType: MediaKind;
  handleChange(kind: MediaKind): void;
}

/**
 * Of one tab and of the mark. Two tabs take 2 * 58 - 12 = 104, the width of the pill.
 */
const width = 58;
/** How far neighbouring tabs overlap. */
const overlap = 12;

/** Goes from the videos of a house to its photos and back. */
export function HouseMediaTypeTabs({ activeType, handleChange }: HouseMediaTypeTabsProps) {
  // The left edge of the active tab: 0 for videos and 46 for photos, as the second tab is pulled
  // 12 to the left.
  const place = kindTabs.findIndex(({ key }) => key === activeType) * (width - overlap);
  // Made once and kept across renders. It starts at the current place, so the mark does not slide
  // in when first shown.
  const [shift] = useState(() => new Animated.Value(place));
  useEffect(() => {
    Animated.timing(shift, { toValue: place, duration: 100, useNativeDriver: false }).start();
  }, [shift, place]);

  return (
    <View style={styles.row}>
      <View style={styles.pill}>
        <Animated.View style={[styles.mark, { transform: [{ translateX: shift }] }]} />
        {kindTabs.map(({ key, label }, index) => {
          const active = key === activeType;
          return (
            <TabTouch
              key={key}
              active={active}
              hitSlop={{ top: 10, bottom: 10 }}
              style={[styles.tab, index > 0 && { marginLeft: -overlap }]}
              onPress={() => handleChange(key)}
            >
              <Txt size={12} color={active ? 'cf' : 'c6'}>
                {label}
              </Txt>
            </TabTouch>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { position: 'absolute', left: 0, right: 0, bottom: 14, alignItems: 'center', pointerEvents: 'box-none' },
  pill: {
    flexDirection: 'row',
    width: kindTabs.length * width - overlap,
    height: 24,
    borderRadius: 12,
    backgroundColor: 'rgba(255, 255, 255, 0.66)',
  },
  mark: {
    position: 'absolute',
    width,
    height: 24,
    borderRadius: 12,
    backgroundColor: 'rgba(0, 144, 255, 0.66)',
  },
  tab: { width, alignItems: 'center', justifyContent: 'center' },
});
