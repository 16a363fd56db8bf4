/*
 * Shows the first few intended houses in a card, with a button to add one and a link to the full
 * list. The houses are loaded by the caller and arrive with their loading state and refresh, from
 * which the card chooses between the list, a retry and nothing.
 */
import { useNavigation } from '@react-navigation/native';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import type { IntentionHouse } from '@/api/record/customer/intention';
import { CardButton, DetailCard, LoadAgain } from '@/components/record/detail/DetailCard';
import type { LoadedRecord } from '@/components/record/useRecord';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { useIntentionPicker } from '../../edit/useIntentionPicker';
import { IntentionAddressList } from './IntentionAddressList';

interface IntentionAddressSectionProps {
  myCustomerNo: string;
  companyId?: string;
  editable: boolean;
  intentions: LoadedRecord<readonly IntentionHouse[]>;
}

/**
 * With five houses the card lists three, and the link below still says five.
 */
const shown = 3;

/** The first houses that the customer is interested in, and the way to add others. */
export function IntentionAddressSection({ intentions, editable, ...owner }: IntentionAddressSectionProps) {
  // The company may be missing. Then the list is drawn at once, empty if there are no houses, and
  // neither the retry nor the link appears.
  const { myCustomerNo, companyId } = owner;
  const { data: houses, loading, refresh } = intentions;
  const navigation = useNavigation<Navigation>();
  // The hook supplies the picker as an element, which has to be rendered below for pick to have
  // something to show. While adding, the button is disabled.
  const { pick, picker, adding } = useIntentionPicker({ myCustomerNo, companyId });
  // With a company but no houses yet, the body stays blank during loading and offers the retry
  // once loading has ended without data.
  return (
    <DetailCard
      title="意向地址"
      right={editable && <CardButton icon={Plus} label="新增意向地址" onPress={pick} disabled={adding} />}
    >
      {(houses || !companyId) && (
        <IntentionAddressList myCustomerNo={myCustomerNo} houses={houses?.slice(0, shown) ?? []} editable={editable} />
      )}
      {!houses && companyId && !loading && <LoadAgain onPress={refresh} />}
      {companyId && Boolean(houses?.length) && (
        <View style={styles.all}>
          <MoreLink
            label={`${houses?.length}个意向地址`}
            onPress={() => navigation.push('IntendAddress', { myCustomerNo, companyId, editable })}
          />
        </View>
      )}
      {picker}
    </DetailCard>
  );
}

const styles = StyleSheet.create({
  all: { alignSelf: 'center', paddingBottom: 4 },
});
