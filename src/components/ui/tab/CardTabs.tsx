/*
 * Draws a row of equally wide tabs and hands the key of a tapped one to `onChange`. It keeps no
 * state, so the mark moves only once the parent passes the new key back as `activeKey`. `TabTouch`
 * disables the open tab, which therefore reports no second tap.
 */
import { StyleSheet, View } from 'react-native';
import { Txt } from '../Txt';
import { colors, radii, spacings } from '../theme';
import { TabTouch } from './TabTouch';

interface CardTabsProps<Key extends string | number> {
  tabs: readonly { label: string; key: Key }[];
  activeKey: Key;
  /**
   * `NoInfer` leaves `Key` to be inferred from `tabs` and `activeKey`, so a handler for other keys
   * is a type error instead of widening it.
   */
  onChange(key: NoInfer<Key>): void;
  /** As wide as the screen, with square corners. */
  fullLength?: boolean;
  hiddenCard?: boolean;
}

/** A strip of a few tabs that share its width. */
export function CardTabs<Key extends string | number>({ tabs, activeKey, onChange, ...look }: CardTabsProps<Key>) {
  // `hiddenCard` outranks `fullLength`: without the card there is neither background nor side
  // margin, whatever `fullLength` says.
  const { fullLength, hiddenCard } = look;
  return (
    <View style={[styles.strip, !hiddenCard && styles.card, !hiddenCard && !fullLength && styles.apart]}>
      {tabs.map(({ label, key }) => {
        const active = key === activeKey;
        return (
          <TabTouch key={key} active={active} style={styles.tab} onPress={() => onChange(key)}>
            <Txt color={active ? 'primary' : 'c9'}>{label}</Txt>
            {active && <View style={styles.mark} />}
          </TabTouch>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', marginBottom: 10 },
  card: { backgroundColor: colors.cf },
  apart: { marginHorizontal: spacings.page, borderRadius: radii.card },
  tab: { flex: 1, height: 40, alignItems: 'center', justifyContent: 'center' },
  mark: { position: 'absolute', bottom: 4, width: 16, height: 2, borderRadius: 1, backgroundColor: colors.primary },
});
