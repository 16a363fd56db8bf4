/*
 * Lays out the form for a new viewing and its start button. `useNewViewing` owns the values and
 * the whole start procedure; the sections get the same `viewing` and `change` and report edits as
 * partial updates, so none of them keeps a copy of what is entered.
 */
import { StyleSheet, View } from 'react-native';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors } from '@/components/ui/theme';
import { AddTakeAccompanySection } from './AddTakeAccompanySection';
import { AddTakeCustomerSection } from './AddTakeCustomerSection';
import { AddTakeDateSection } from './AddTakeDateSection';
import { AddTakeHouseSection } from './AddTakeHouseSection';
import { AddTakePersonSection } from './AddTakePersonSection';
import { useNewViewing } from './useNewViewing';

/** Starts a viewing on the spot: the employee checks in, and the sound recording starts at once. */
export function AddTake({ route, navigation }: ScreenProps<'AddTake'>) {
  const { viewing, change, start, busy } = useNewViewing({ route, navigation });
  const section = { viewing, change };

  // While `busy`, the sections take no touches, so the form can't drift from what is being sent.
  // The button waits for a house and a customer because these two start out empty or may do so;
  // the date, trade type and leading employee have values from the start.
  return (
    <Page backgroundColor={colors.bg}>
      <Header title="发起带看" goBack={navigation.goBack} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <View style={{ pointerEvents: busy ? 'none' : 'auto' }}>
          <AddTakeDateSection {...section} />
          <AddTakePersonSection {...section} />
          <AddTakeHouseSection {...section} />
          <AddTakeAccompanySection {...section} />
          <AddTakeCustomerSection {...section} />
        </View>
      </ScrollView>
      <BottomActions
        hiddenLeftText
        rightText="发起带看并录音"
        disabled={!viewing.house || !viewing.customer}
        busy={busy}
        onRight={start}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: 10, paddingBottom: 20 },
});
