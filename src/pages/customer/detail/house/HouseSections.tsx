/*
 * Loads the customer's intended houses once and shares the result: the address section gets the
 * whole record, while the map and the recommendations use only the first house.
 */
import type { CustomerDetail } from '@/api/record/customer/customerDetail';
import { Sections } from '@/components/ui/screen/Sections';
import { IntentionAddressSection } from './IntentionAddressSection';
import { IntentionMapSection } from './IntentionMapSection';
import { RecommendedHouses } from './RecommendedHouses';
import { recommendConditions } from './recommendConditions';
import { useIntentions } from './useIntentions';

interface HouseSectionsProps {
  customer: CustomerDetail;
  editable: boolean;
  /** Shows new houses that may suit the customer, too. */
  recommend: boolean;
}

/** The houses that the customer wants, and what there is around the first of them. */
export function HouseSections({ customer, editable, recommend }: HouseSectionsProps) {
  const { myCustomerNo, companyId } = customer;
  const intentions = useIntentions(myCustomerNo, companyId);
  // Undefined while nothing is loaded and when the list is empty, so all that is read from it
  // below is optional.
  const [first] = intentions.data ?? [];
  const { latitude, longitude } = first?.houseObj ?? {};
  // The map needs both coordinates as numbers. If either is missing, empty or 0, middle stays
  // undefined and the map section is left out.
  const middle =
    latitude && longitude
      ? { ...first?.houseObj, latitude: Number(latitude), longitude: Number(longitude) }
      : undefined;
  return (
    <Sections>
      <IntentionAddressSection
        myCustomerNo={myCustomerNo}
        companyId={companyId}
        intentions={intentions}
        editable={editable}
      />
      {middle && <IntentionMapSection house={middle} showList={recommend} />}
      {recommend && <RecommendedHouses cityCode={first?.cityCode} types={recommendConditions(customer)} />}
    </Sections>
  );
}
