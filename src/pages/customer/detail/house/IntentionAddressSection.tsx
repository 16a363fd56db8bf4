import { useNavigation } from '@react-navigation/native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet } from 'react-native';
import type { IntentionHouse } from '../../../../api/record/customer/intention';
import type { LoadedRecord } from '../../../../components/record/useRecord';
import type { Navigation } from '../../../../components/ui/screen/route';
import { Touch } from '../../../../components/ui/Touch';
import { Txt } from '../../../../components/ui/Txt';
import { colors } from '../../../../components/ui/theme';
import { useIntentionPicker } from '../../edit/useIntentionPicker';
import { CardButton, DetailCard, LoadAgain } from '../DetailCard';
import { IntentionAddressList } from './IntentionAddressList';

interface IntentionAddressSectionProps {
  myCustomerNo: string;
  companyId?: string;
  editable: boolean;
  intentions: LoadedRecord<readonly IntentionHouse[]>;
}

const shown = 3;

/** The first houses that the customer is interested in, and the way to add others. */
export function IntentionAddressSection({ intentions, editable, ...owner }: IntentionAddressSectionProps) {
  const { myCustomerNo, companyId } = owner;
  const { data: houses, loading, refresh } = intentions;
  const navigation = useNavigation<Navigation>();
  const { pick, picker, adding } = useIntentionPicker({ myCustomerNo, companyId });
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
        <Touch
          style={styles.all}
          hitSlop={8}
          onPress={() => navigation.push('IntendAddress', { myCustomerNo, companyId, editable })}
        >
          <Txt size={12} color="c9">
            {houses?.length}个意向地址
          </Txt>
          <ChevronRight size={12} color={colors.c9} />
        </Touch>
      )}
      {picker}
    </DetailCard>
  );
}

const styles = StyleSheet.create({
  all: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', paddingBottom: 4 },
});
