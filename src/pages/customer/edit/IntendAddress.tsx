/*
 * Shows the houses linked to one customer, with a header button that adds more when the route's
 * `editable` is set. The customer and company numbers from the route go both to the hook that
 * loads the list and to the one that writes additions, so the two work on the same customer. The
 * second hook hands back its dialog as an element, which the page has to render for the button to
 * open anything.
 */
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { StyleSheet } from 'react-native';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { IntentionAddressList } from '../detail/house/IntentionAddressList';
import { useIntentions } from '../detail/house/useIntentions';
import { useIntentionPicker } from './useIntentionPicker';

/** All houses that a customer is interested in; opened from the first few on the customer's page. */
export function IntendAddress({ route, navigation, title }: ScreenProps<'IntendAddress'>) {
  const { myCustomerNo, companyId, editable } = route.params;
  const intentions = useIntentions(myCustomerNo, companyId);
  // `pick` only makes the dialog visible, while `adding` follows the write that starts after the
  // choice is confirmed. The button is therefore busy during the save, not while houses are being
  // chosen.
  const { pick, picker, adding } = useIntentionPicker({ myCustomerNo, companyId });
  // The dialog stands outside `WhenLoaded`, so it is rendered whatever state the list is in.
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title={title}
        goBack={navigation.goBack}
        right={editable && <HeaderAction icon={CirclePlus} label="新增" busy={adding} onPress={pick} />}
      />
      <WhenLoaded record={intentions}>
        <ScrollView contentContainerStyle={styles.content}>
          <IntentionAddressList
            myCustomerNo={myCustomerNo}
            houses={intentions.data ?? []}
            editable={editable}
            padding={spacings.page}
          />
        </ScrollView>
      </WhenLoaded>
      {picker}
    </Page>
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: 10 } });
