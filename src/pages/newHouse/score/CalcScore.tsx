/*
 * Owns the list of chosen houses and passes it to both children: the picker replaces it through
 * `setHouses`, and the result card computes its figures from it. The list starts empty and lives
 * in this component's state, so it is lost when the screen unmounts. While it is empty the result
 * card is left out rather than drawn with zeros.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors } from '@/components/ui/theme';
import { CalcHousePicker } from './CalcHousePicker';
import { CalcResultCard } from './CalcResultCard';

/** Adds up how complete the records of any projects are. */
export function CalcScore({ navigation }: ScreenProps<'CalcScore'>) {
  const [houses, setHouses] = useState<readonly NewHouseRecord[]>([]);
  return (
    <Page backgroundColor={colors.bg}>
      <Header title="计算" goBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <CalcHousePicker houses={houses} onChange={setHouses} />
        {houses.length > 0 && <CalcResultCard houses={houses} />}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: 10, paddingBottom: 40 } });
