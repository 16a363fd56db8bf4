import { StyleSheet, View } from 'react-native';
import type { Names } from '@/api/record/names';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import type { Place, PlaceLevel } from './place';

interface PlaceTabsProps {
  place: Place;
  level: PlaceLevel;
  active: PlaceLevel;
  names: Names;
  /** What a lower level reads while nothing is chosen on it. */
  open: string;
  disabledKey: readonly ('city' | 'area')[];
  onPress(level: PlaceLevel): void;
}

/** The levels chosen so far and the one that is open. */
export function PlaceTabs({ place, level, active, names, open, disabledKey, onPress }: PlaceTabsProps) {
  const { cityCode, areaCode, businessCode } = place;
  const named = (code: string | undefined, otherwise: string) => (code && names[code]?.name) || otherwise;
  const tabs: { at: PlaceLevel; label: string; locked?: boolean }[] = [
    { at: 1, label: named(cityCode, '请选择'), locked: disabledKey.includes('city') },
  ];
  if (cityCode) tabs.push({ at: 2, label: named(areaCode, open), locked: disabledKey.includes('area') });
  if (areaCode && level === 3) tabs.push({ at: 3, label: named(businessCode, open) });

  const colorOf = (at: PlaceLevel) => (at === active ? 'primary' : 'c3');
  return (
    <View style={styles.tabs}>
      {tabs.map(({ at, label, locked }) => (
        <Touch
          key={at}
          accessibilityRole="tab"
          accessibilityState={{ selected: at === active }}
          disabled={locked}
          onPress={() => onPress(at)}
          style={[styles.tab, at === active && styles.active]}
        >
          <Txt numberOfLines={1} color={locked ? 'c9' : colorOf(at)}>
            {label}
          </Txt>
        </Touch>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    gap: 24,
    paddingHorizontal: spacings.page,
    borderBottomWidth: 1,
    borderColor: colors.cf6,
  },
  tab: { flexShrink: 1, height: 40, justifyContent: 'center', borderBottomWidth: 2, borderColor: 'transparent' },
  active: { borderColor: colors.primary },
});
