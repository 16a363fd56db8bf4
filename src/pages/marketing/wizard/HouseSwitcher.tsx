/*
 * Lays out a column of houses next to the content for one of them. It keeps no state: the caller
 * passes the current number and the content, and has to update both when `onChange` reports a
 * choice.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { TabTouch } from '@/components/ui/tab/TabTouch';
import { colors } from '@/components/ui/theme';
import type { PromoHouse } from './marketingForm';

interface HouseSwitcherProps {
  heading: string;
  /**
   * Their `houseNo` must be unique, as it is the key of a row and decides which one is marked.
   */
  houses: readonly PromoHouse[];
  /**
   * If missing, or not among the houses, no row is marked.
   */
  current?: string;
  onChange(houseNo: string): void;
  /** The keywords or creatives of the current house. */
  children: ReactNode;
}

/** A column of houses, and beside it the keywords or creatives of the chosen one. */
export const HouseSwitcher = ({ heading, houses, current, onChange, children }: HouseSwitcherProps) => (
  <View style={styles.columns}>
    <View style={styles.houses}>
      <Txt size={12} color="c9" style={styles.heading}>
        {heading}
      </Txt>
      <ScrollView>
        {houses.map(({ houseNo, name }) => {
          const isCurrent = houseNo === current;
          // A house without a name shows a dash, so that its row can still be seen.
          return (
            <TabTouch
              key={houseNo}
              active={isCurrent}
              style={[styles.house, isCurrent && styles.current]}
              onPress={() => onChange(houseNo)}
            >
              <Txt size={12} color={isCurrent ? 'primary' : 'c6'}>
                {name || '—'}
              </Txt>
            </TabTouch>
          );
        })}
      </ScrollView>
    </View>
    <View style={styles.rest}>{children}</View>
  </View>
);

/**
 * The column of houses keeps its width of 100, and `rest` takes what is left.
 */
const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row', marginTop: 8 },
  houses: { width: 100, backgroundColor: colors.cf },
  heading: { padding: 12 },
  house: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12, paddingVertical: 8 },
  current: { backgroundColor: colors.bg3 },
  rest: { flex: 1 },
});
