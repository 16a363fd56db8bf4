/*
 * Lists the rent and the lease from two sources: the amounts and the end of the lease are fields
 * of the listing, while the way of letting, the duration and the remark stand in `rentJson`. Codes
 * in that text become names through `namesIn` and the listing's dictionary.
 */
import { useNavigation } from '@react-navigation/native';
import type { RentTerms } from '@/api/record/secondHouse/listingParts';
import { dayOf } from '@/api/value/format';
import { measured } from '@/api/value/knownAmount';
import { readJson } from '@/api/value/readJson';
import { half, whole } from '@/components/list/infoRows';
import type { Navigation } from '@/components/ui/screen/route';
import { FactList } from '../FactList';
import { namesIn, type ToldListing } from '../toldListing';
import { TradeSection } from './TradeSection';

/**
 * Given only to the rows about the lease; the amounts and the remark go without it.
 */
const unset = { missing: '未设置' };

/** What the owner asks a month, and for how long. */
export function RentPriceSection({ listing }: { listing: ToldListing }) {
  const navigation = useNavigation<Navigation>();
  const terms = readJson<RentTerms>(listing.rentJson);
  // A code missing from the dictionary gets no name here, so its row reads 未设置 just as if nothing
  // had been stored.
  const names = namesIn(terms, listing.ts);
  return (
    <TradeSection
      title="价格信息"
      edit={() => navigation.push('RentPriceOfSecondHouse', { id: listing.secondHouseNo })}
    >
      <FactList
        facts={[
          half('租金', measured(listing.rentPriceSum, '元/月')),
          half('单价', measured(listing.rentPriceAvg, '元/㎡/月')),
          half('底价', measured(listing.rentFloorPriceSum, '元/月')),
          half('租房时长', names.rentDurationName, unset),
          half('出租方式', names.rentTypeName, unset),
          half('租约情况', names.rentSituationName, unset),
          whole('起租时间', names.rentTimeName, unset),
          whole('租约到期', dayOf(listing.rentExpireTime), unset),
          whole('租房备注', terms.remark),
        ]}
      />
    </TradeSection>
  );
}
