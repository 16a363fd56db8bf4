/*
 * Shows the prices and other settings of one city, or the default ones, and opens the editor for
 * each group. The chosen city is the state that drives the rest: its code selects the record, and
 * code and name go to the editor with the values shown. Choosing a city first asks for its name,
 * and the screen switches when that answer arrives. A `resourcePriceConfig` refresh loads the
 * current city again.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type CancelFlag, request } from '@/api/request';
import { NetError } from '@/components/list/NetError';
import { CityPicker } from '@/components/picker/city/CityPicker';
import { useRecord } from '@/components/record/useRecord';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { SoloOtherCard } from './SoloOtherCard';
import { SoloPriceCard } from './SoloPriceCard';
import { everywhere, soloColumns } from './soloPrices';

/**
 * The starting choice, and what `restore` returns to; `everywhere` takes the place of a city's
 * code.
 */
const standard = { cityCode: everywhere, cityName: '默认' };

/** What single agents pay in a city, or where no city has prices of its own. */
export function SoloResourcePriceConfig({ navigation }: ScreenProps<'SoloResourcePriceConfig'>) {
  const [city, setCity] = useState(standard);
  const [choosing, setChoosing] = useState(false);
  // Kept in a ref so that `restore` reaches the same flag that `chooseCity` gave to the request,
  // however often the screen has rendered between.
  const naming = useRef<CancelFlag>({});
  const { cityCode, cityName } = city;
  // Decides whether the way back to the defaults is offered and whether the picker marks a city.
  const isCity = cityCode !== everywhere;
  const record = useRecord({ fetchName: 'getResourceConfig', params: { cityCode } });
  useRefreshListener('resourcePriceConfig', record.refresh);
  // A city without prices of its own has an answer too.
  const isKnown = record.data !== undefined;
  // The picker closes at once, but the old city stays on screen until the name is known. Code and
  // name are then set together, so the heading doesn't name one city above the prices of another.
  const chooseCity = (code: string) => {
    setChoosing(false);
    request({
      fetchName: 'translateCode',
      params: [code],
      cancelFlag: naming.current,
      success(names) {
        // A code without a name changes nothing. `codeId` is preferred to the picked code and made
        // a text: with a `codeId` of 12, `cityCode` becomes '12'.
        const { name, codeId } = names[code] ?? {};
        if (name) setCity({ cityCode: String(codeId ?? code), cityName: name });
      },
    });
  };
  const restore = () => {
    // Without this, a name still on its way would switch the screen back to the city just left.
    naming.current.cancel?.();
    setCity(standard);
  };

  // An error takes over the screen just when there is no data; after a failed refresh the cards
  // already loaded stay. Until `isKnown` the cards get no `onEdit`, so an editor can't open with
  // blanks in place of stored prices.
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        hiddenTitle
        goBack={navigation.goBack}
        right={
          <View style={styles.right}>
            {isCity && (
              <Touch style={styles.action} onPress={restore}>
                <Txt color="primary">恢复默认</Txt>
              </Touch>
            )}
            <Touch style={styles.action} accessibilityLabel="选择城市" onPress={() => setChoosing(true)}>
              <Txt numberOfLines={1}>{cityName}</Txt>
              <ChevronDown size={14} color={colors.c6} />
            </Touch>
          </View>
        }
      />
      {record.error !== undefined && !isKnown ? (
        <NetError message={record.error} refresh={record.refresh} busy={record.loading} />
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          {soloColumns.map(({ key, title }) => (
            <SoloPriceCard
              key={key}
              title={title}
              text={record.data?.[key]}
              onEdit={
                isKnown
                  ? (init) => navigation.push('EditSoloResourcePriceConfig', { ...city, jsonKey: key, title, init })
                  : undefined
              }
            />
          ))}
          <SoloOtherCard
            config={record.data}
            onEdit={
              isKnown
                ? (init) => navigation.push('EditSoloResourcePriceConfig', { ...city, isOther: true, init })
                : undefined
            }
          />
        </ScrollView>
      )}
      <CityPicker
        visible={choosing}
        title="选择城市"
        value={isCity ? cityCode : undefined}
        onChange={chooseCity}
        onClose={() => setChoosing(false)}
      />
    </Page>
  );
}

/**
 * A height of 44 gives the small texts in the header a larger area to tap.
 */
const styles = StyleSheet.create({
  right: { flexDirection: 'row', gap: 16 },
  action: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  content: { paddingVertical: 10 },
});
