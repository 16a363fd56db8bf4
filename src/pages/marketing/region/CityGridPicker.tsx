/*
 * Lets the user tick regions in a sheet and hands them over together. Ticks change only a draft
 * that starts from `value`; the parent hears of them when the user confirms, and leaving by the
 * other button calls `onClose` alone. The list shows a heading for each entry with its children as
 * tiles below. Regions are compared through `isSameRegion` throughout, since the chosen ones are
 * separate objects from those in the list.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PromotionRegion } from '@/api/record/marketing/promotion';
import { Empty } from '@/components/list/Empty';
import type { LoadedRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { Grid } from '@/components/ui/Grid';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { type ChosenRegion, isSameRegion } from './regionNames';

interface CityGridPickerProps {
  visible: boolean;
  /** The regions to choose from, as `getMarketingCity` sends them. */
  regions: LoadedRecord<PromotionRegion[]>;
  /** The regions that are chosen when the sheet opens. */
  value?: readonly ChosenRegion[];
  /**
   * Receives the whole new choice, not just what changed.
   */
  onChange(chosen: ChosenRegion[]): void;
  onClose(): void;
}

/** Chooses the regions in which a campaign is shown. */
export const CityGridPicker = ({ visible, onClose, ...props }: CityGridPickerProps) => (
  <Popup visible={visible} title="推广地域" onClose={onClose}>
    <Cities {...props} onClose={onClose} />
  </Popup>
);

function Cities({ regions, value = [], onChange, onClose }: Omit<CityGridPickerProps, 'visible'>) {
  // The draft of the choice, which `toggle` replaces with a new array and never alters in place.
  const [chosen, setChosen] = useKeptState('chosen', value);
  // True both when no data came and when the list is empty. A request under way doesn't count as
  // missing, so opening the sheet doesn't ask a second time.
  const isMissing = !regions.data?.length && !regions.loading;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only opening the sheet asks again for what is missing
  useEffect(() => {
    if (isMissing) regions.refresh();
  }, []);

  const isChosen = (region: ChosenRegion) => chosen.some((one) => isSameRegion(one, region));
  // Picks out the two fields that make up a choice, so a region's `children` don't travel along to
  // `onChange`.
  const toggle = ({ city, cityCode }: PromotionRegion) => {
    const others = chosen.filter((one) => !isSameRegion(one, { city, cityCode }));
    // A shorter list means the region was chosen and is now removed; otherwise it is added at the
    // end. With two chosen, pressing one of them leaves 1 < 2 and keeps that one, while pressing a
    // third leaves 2 and gives three.
    setChosen(others.length < chosen.length ? others : [...chosen, { city, cityCode }]);
  };
  const confirm = () => {
    // The sheet is told to close before the choice is passed on, so whatever `onChange` opens or
    // changes comes after that call.
    onClose();
    // Hands over a copy, so the caller can alter its array without changing the draft.
    onChange([...chosen]);
  };

  // An entry without children appears as its own single tile, which keeps it selectable. The
  // confirm button counts the draft and is disabled while that is empty.
  return (
    <>
      <WhenLoaded record={regions}>
        <FlatList
          data={regions.data}
          keyExtractor={({ cityCode }) => String(cityCode)}
          ListEmptyComponent={<Empty tips="暂无可选地域~" />}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <View>
              <Txt bold style={styles.group}>
                {item.city}
              </Txt>
              <Grid
                columns={4}
                gutter={8}
                items={(item.children?.length ? item.children : [item]).map((region) => (
                  <City
                    key={region.cityCode}
                    name={region.city}
                    isOn={isChosen(region)}
                    onPress={() => toggle(region)}
                  />
                ))}
              />
            </View>
          )}
        />
      </WhenLoaded>
      <BottomActions
        rightText={chosen.length ? `确定（已选${chosen.length}个）` : '确定'}
        disabled={!chosen.length}
        onLeft={onClose}
        onRight={confirm}
      />
    </>
  );
}

/**
 * Holds no state of its own; `isOn` is worked out from the draft on each render.
 */
const City = ({ name, isOn, onPress }: { name: string; isOn: boolean; onPress(): void }) => (
  <Touch
    accessibilityRole="checkbox"
    accessibilityState={{ checked: isOn }}
    style={[styles.city, isOn && styles.on]}
    onPress={onPress}
  >
    <Txt size={12} color={isOn ? 'primary' : 'c6'} numberOfLines={2} style={styles.name}>
      {name}
    </Txt>
  </Touch>
);

/**
 * An unchosen tile has a border too, in the colour of its background, so choosing it changes only
 * colours and doesn't shift its text.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: spacings.page, paddingBottom: spacings.card },
  group: { paddingVertical: 10 },
  city: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: colors.cf6,
    borderRadius: 6,
    backgroundColor: colors.cf6,
  },
  on: { borderColor: colors.primary, backgroundColor: colors.bg3 },
  name: { textAlign: 'center' },
});
