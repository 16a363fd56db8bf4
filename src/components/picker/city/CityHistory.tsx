/*
 * Shows the stored city codes as chips that choose a city again when tapped. Names come from the
 * given groups, not from the store, so the chips depend on both.
 */
import { StyleSheet, View } from 'react-native';
import type { CityGroup } from '@/api/record/app/place';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';

interface CityHistoryProps {
  citys: CityGroup[];
  onChoose(code: string): void;
}

/** Cities chosen before, newest first. */
export function CityHistory({ citys, onChoose }: CityHistoryProps) {
  const history = useAppInfo((info) => info.cityHistorys) ?? [];
  // Codes are turned into strings on both sides, since a map tells the number 12 from "12". A city
  // listed in several groups ends up as one entry.
  const names = new Map(citys.flatMap(({ data }) => data.map(({ codeId, name }) => [String(codeId), name])));
  // Keeps the stored order but drops codes without a name: of 1, 2 and 3, with only 1 and 3 in the
  // groups, two chips remain.
  const known = history.map(String).filter((code) => names.has(code));

  // Without a known city the heading goes too.
  if (!known.length) return null;
  return (
    <View style={styles.block}>
      <Txt size={12} color="c9">
        搜索历史
      </Txt>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.chips}>
        {known.map((code) => (
          <Touch key={code} style={styles.chip} onPress={() => onChoose(code)}>
            <Txt size={12} color="c6">
              {names.get(code)}
            </Txt>
          </Touch>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: spacings.page, paddingBottom: 12, gap: 8 },
  // The history has no end, and the cities below need their room.
  scroll: { flexGrow: 0, maxHeight: 100 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: { height: 28, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 14, backgroundColor: colors.cf6 },
});
