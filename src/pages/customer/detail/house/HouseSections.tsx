import type { CustomerDetail } from '@/api/record/customer/customerDetail';
import { IntentionAddressSection } from './IntentionAddressSection';
import { IntentionMapSection } from './IntentionMapSection';
import { RecommendedHouses } from './RecommendedHouses';
import { recommendConditions } from './recommendConditions';
import { useIntentions } from './useIntentions';

interface HouseSectionsProps {
  customer: CustomerDetail;
  editable: boolean;
  /** Also tells what else may suit the customer. */
  recommend: boolean;
}

/** The houses that the customer wants, and what there is around the first of them. */
export function HouseSections({ customer, editable, recommend }: HouseSectionsProps) {
  const { myCustomerNo, companyId } = customer;
  const intentions = useIntentions(myCustomerNo, companyId);
  const [first] = intentions.data ?? [];
  const { latitude, longitude } = first?.houseObj ?? {};
  return (
    <>
      <IntentionAddressSection
        myCustomerNo={myCustomerNo}
        companyId={companyId}
        intentions={intentions}
        editable={editable}
      />
      {latitude && longitude && (
        <IntentionMapSection house={{ ...first?.houseObj, latitude, longitude }} showList={recommend} />
      )}
      {recommend && <RecommendedHouses cityCode={first?.cityCode} types={recommendConditions(customer)} />}
    </>
  );
}
