import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FilterSearchInput } from '@/components/filter/FilterSearchInput';
import { Empty } from '@/components/list/Empty';
import { StaticRecyclerList } from '@/components/list/StaticRecyclerList';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors, spacings } from '@/components/ui/theme';

interface ChoiceProps {
  cities: readonly string[];
  value?: string;
  onChange(city: string): void;
  onClose(): void;
}

/** One of the cities that a service knows. */
export const CrawlerCityPicker = ({ visible, ...choice }: ChoiceProps & { visible: boolean }) => (
  <Popup visible={visible} title="选择城市" onClose={choice.onClose}>
    <Choice {...choice} />
  </Popup>
);

const rowHeight = 40;

function Choice({ cities, value, onChange, onClose }: ChoiceProps) {
  const { height } = useWindowDimensions();
  const [chosen, setChosen] = useKeptState('chosen', value);
  const [search, setSearch] = useKeptState('search', '');
  const found = cities.filter((city) => city.includes(search));

  const confirm = () => {
    if (chosen) onChange(chosen);
    onClose();
  };
  return (
    <>
      <FilterSearchInput
        small
        delay={0}
        initValue={search}
        placeholder="请输入"
        handleChange={setSearch}
        style={styles.search}
      />
      <View style={[styles.list, { height: height - 200 }]}>
        {found.length ? (
          <StaticRecyclerList
            infos={found}
            height={rowHeight}
            renderItem={(city) => <CityRow city={city} isChosen={city === chosen} onPress={() => setChosen(city)} />}
          />
        ) : (
          <Empty />
        )}
      </View>
      <BottomActions disabled={!chosen} onLeft={onClose} onRight={confirm} />
    </>
  );
}

const CityRow = ({ city, isChosen, onPress }: { city: string; isChosen: boolean; onPress(): void }) => (
  <Touch
    accessibilityRole="radio"
    accessibilityState={{ checked: isChosen }}
    disabled={isChosen}
    style={[styles.row, isChosen && styles.chosen]}
    onPress={onPress}
  >
    <SelectMark isActive={isChosen} size={18} />
    <Txt color={isChosen ? 'primary' : 'c3'}>{city}</Txt>
  </Touch>
);

const styles = StyleSheet.create({
  search: { marginHorizontal: spacings.page, marginBottom: 8 },
  list: { flexShrink: 1 },
  row: { height: rowHeight, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: spacings.page },
  chosen: { backgroundColor: colors.bg3 },
});
