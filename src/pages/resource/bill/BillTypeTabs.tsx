/*
 * Draws the tabs that choose the kind of bills, from the list in billKinds. The active one comes
 * from the query, and a press reports the new kind without keeping it.
 */
import { StyleSheet, View } from 'react-native';
import { type BillQuery, packageLog } from '@/api/record/resource/bills';
import { Txt } from '@/components/ui/Txt';
import { TabTouch } from '@/components/ui/tab/TabTouch';
import { colors } from '@/components/ui/theme';
import { transactionTypeTabs } from './billKinds';

interface BillTypeTabsProps {
  /**
   * Undefined is a real choice here: it is the key of the tab for all bills.
   */
  active: BillQuery['transactionType'];
  /** The account is a company's: only those have leads, and a tab for them. */
  hasLeads: boolean;
  onChange(type: BillQuery['transactionType']): void;
}

export const BillTypeTabs = ({ active, hasLeads, onChange }: BillTypeTabsProps) => (
  <View accessibilityRole="tablist" style={styles.tabs}>
    {transactionTypeTabs.map(({ key, label }) => {
      // Plain equality also marks the first tab, as undefined equals undefined.
      const isActive = key === active;
      if (key === packageLog && !hasLeads) return null;
      // The label serves as React key because the first tab's own key is undefined.
      return (
        <TabTouch key={label} active={isActive} style={styles.tab} onPress={() => onChange(key)}>
          <Txt size={isActive ? 16 : 14} color={isActive ? 'primary' : 'c6'}>
            {label}
          </Txt>
          <View style={[styles.mark, isActive && styles.active]} />
        </TabTouch>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', backgroundColor: colors.cf },
  tab: { flexGrow: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  mark: { position: 'absolute', bottom: 4, width: 16, height: 2, borderRadius: 1 },
  active: { backgroundColor: colors.primary },
});
