import { ScrollView, StyleSheet } from 'react-native';
import { useRecord } from '../../components/record/useRecord';
import { TakeLookTimeline } from '../../components/record/viewing/TakeLookTimeline';
import { toViewings, viewingKeys } from '../../components/record/viewing/viewings';
import { Header } from '../../components/ui/screen/Header';
import { Page } from '../../components/ui/screen/Page';
import type { ScreenProps } from '../../components/ui/screen/route';
import { spacings } from '../../components/ui/theme';

/** All viewings of a customer. */
export function CustomerTakeLook({ route, navigation }: ScreenProps<'CustomerTakeLook'>) {
  const customerId = route.params?.customerId;
  const { data, names, loading } = useRecord({
    fetchName: customerId ? 'takeLookList' : undefined,
    params: { customerId, current: 1, size: 99 },
    translateKeys: viewingKeys,
  });
  return (
    <Page showLoad={loading}>
      <Header title="带看楼盘" goBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <TakeLookTimeline infos={toViewings(data?.records, names)} paddingH={0} />
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacings.page, paddingTop: 10, paddingBottom: 40 },
});
