/*
 * Holds the two fields of a viewing that have a value from the start, its date and its trade type.
 * Both show what the viewing holds and write back through `change`, so the component has no state
 * of its own.
 */
import { StyleSheet, View } from 'react-native';
import { CardSingleDate } from '@/components/form/choice/CardSingleDate';
import { FieldFrame } from '@/components/form/FieldFrame';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useToday } from '@/components/ui/time/useToday';
import { tradeOptions } from '../tradeOptions';
import type { SectionProps } from './newViewing';

/**
 * Today is passed as the latest date, since a viewing started on the spot isn't planned ahead.
 * `useToday` is a hook called among the props, so it must stay outside any condition or callback.
 */
export const AddTakeDateSection = ({ viewing, change }: SectionProps) => (
  <Card apart style={styles.card}>
    <CardSingleDate
      hiddenCard
      required
      underLine
      label="带看日期"
      timeStr="YYYY-MM-DD"
      maxDate={useToday()}
      value={viewing.lookDate}
      changeValue={(lookDate) => change({ lookDate })}
    />
    <FieldFrame
      hiddenCard
      required
      label="交易类型"
      right={
        <View style={styles.trades}>
          {tradeOptions.map(({ label, key }) => {
            // Compares keys and not labels, so `tradeOptions` must use the same values as
            // `tradeType`.
            const isChosen = key === viewing.tradeType;
            // The chosen option is disabled: a tap can switch to another one but never clear the
            // choice, which keeps `tradeType` filled.
            return (
              <Touch
                key={key}
                accessibilityRole="radio"
                accessibilityState={{ checked: isChosen }}
                disabled={isChosen}
                style={[styles.trade, isChosen && styles.chosen]}
                onPress={() => change({ tradeType: key })}
              >
                <Txt size={12} color={isChosen ? 'primary' : 'c6'}>
                  {label}
                </Txt>
              </Touch>
            );
          })}
        </View>
      }
    />
  </Card>
);

const styles = StyleSheet.create({
  card: { padding: 0 },
  trades: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  trade: { paddingHorizontal: 14, paddingVertical: 7, borderRadius: 6, backgroundColor: colors.cf6 },
  chosen: { backgroundColor: colors.bg3 },
});
