/*
 * Loads the viewings of the customer named in the route and shows them as a timeline under a
 * header. The records and the names that useRecord returns go through toViewings, which prepares
 * them for TakeLookTimeline, while WhenLoaded wraps the part that depends on the request.
 */
import { StyleSheet } from 'react-native';
import { useRecord } from '@/components/record/useRecord';
import { TakeLookTimeline } from '@/components/record/viewing/TakeLookTimeline';
import { toViewings, viewingKeys } from '@/components/record/viewing/viewings';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { spacings } from '@/components/ui/theme';

/** All viewings of a customer. */
export function CustomerTakeLook({ route, navigation }: ScreenProps<'CustomerTakeLook'>) {
  const customerId = route.params?.customerId;
  // Without a customer id no request is named, so takeLookList is never paired with an undefined
  // customerId. The viewings are asked for as one page of 99, and nothing here loads a further
  // one.
  const record = useRecord({
    fetchName: customerId ? 'takeLookList' : undefined,
    params: { customerId, current: 1, size: 99 },
    translateKeys: viewingKeys,
  });
  return (
    <Page>
      <Header title="带看楼盘" goBack={navigation.goBack} />
      <WhenLoaded record={record}>
        <ScrollView contentContainerStyle={styles.content}>
          <TakeLookTimeline infos={toViewings(record.data?.records, record.names)} paddingH={0} />
        </ScrollView>
      </WhenLoaded>
    </Page>
  );
}

/**
 * The side padding is set here, which is why the timeline itself gets a paddingH of 0.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: spacings.page, paddingTop: 10, paddingBottom: 40 },
});
