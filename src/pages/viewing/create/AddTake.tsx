import dayjs from 'dayjs';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { UserInfo } from '@/api/record/app/signIn';
import { tradeTypes } from '@/api/record/viewing/takeLook';
import { useSave } from '@/components/form/editor/useSave';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Header } from '@/components/ui/screen/Header';
import { useLeave } from '@/components/ui/screen/leave/useLeave';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { AddTakeAccompanySection } from './AddTakeAccompanySection';
import { AddTakeCustomerSection } from './AddTakeCustomerSection';
import { AddTakeDateSection } from './AddTakeDateSection';
import { AddTakeHouseSection } from './AddTakeHouseSection';
import { AddTakePersonSection } from './AddTakePersonSection';
import { colleagueOf, type NewViewing } from './newViewing';
import { useStartViewing } from './useStartViewing';

/** Starts a viewing on the spot: it begins with a sign-in and is recorded at once. */
export function AddTake({ route, navigation }: ScreenProps<'AddTake'>) {
  const userInfo = useAppInfo((info) => info.userInfo);
  const { unsaved, keep } = useSave<NewViewing>({
    name: route.name,
    params: { customer: route.params?.customer?.myCustomerNo },
  });
  const [viewing, setViewing] = useState<NewViewing>(() => ({
    tradeType: tradeTypes.buy,
    takePerson: colleagueOf(userInfo as UserInfo),
    accompany: [],
    customer: route.params?.customer,
    ...unsaved,
    // What was entered on another day begins now.
    lookDate: dayjs().format('YYYY-MM-DD'),
  }));
  const { leave, leaving } = useLeave();
  const { start, busy } = useStartViewing((id) =>
    leave(() => (id ? navigation.replace('TakeDetail', { id }) : navigation.goBack())),
  );
  const change = (part: Partial<NewViewing>) => {
    setViewing((newest) => ({ ...newest, ...part }));
    keep({ ...viewing, ...part });
  };
  const section = { viewing, change };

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
        busy={busy || leaving}
        onRight={() => start(viewing)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: 10, paddingBottom: 20 },
});
