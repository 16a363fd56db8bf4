/*
 * Lists the asking price, the floor price and the terms of the earlier purchase. All of it comes
 * from fields of the listing, so unlike the rent sections this one reads no JSON and looks up no
 * codes.
 */
import { useNavigation } from '@react-navigation/native';
import { dayOf } from '@/api/value/format';
import { measured } from '@/api/value/knownAmount';
import { half, whole } from '@/components/list/infoRows';
import { timeHeld } from '@/components/record/secondHouse/listingTexts';
import type { Navigation } from '@/components/ui/screen/route';
import { FactList } from '../FactList';
import type { ToldListing } from '../toldListing';
import { yesOrNo } from '../yesOrNo';
import { TradeSection } from './TradeSection';

/** What the owner asks, and what they once paid. */
export function SalePriceSection({ listing }: { listing: ToldListing }) {
  const navigation = useNavigation<Navigation>();
  // Total and unit price share one row. If these give 300万元 and 20000元/㎡, it reads 300万元/20000元/㎡;
  // if one is missing, the filter drops it and the other stands without a leading or trailing
  // slash.
  const lowest = [measured(listing.saleFloorPriceSum, '万元'), measured(listing.saleFloorPriceAvg, '元/㎡')];
  return (
    <TradeSection
      title="价格信息"
      edit={() => navigation.push('SalePriceOfSecondHouse', { id: listing.secondHouseNo })}
    >
      <FactList
        facts={[
          half('售价', measured(listing.salePriceSum, '万元')),
          half('单价', measured(listing.salePriceAvg, '元/㎡')),
          whole('底价总价/单价', lowest.filter(Boolean).join('/')),
          half('买入时间', dayOf(listing.buyTime)),
          half('买入金额', measured(listing.buyPrice, '万元')),
          half('买入时长', timeHeld(listing)),
          half('是否唯一', yesOrNo(listing.saleUniqueFlag)),
          half('税费', listing.buyPriceKvName),
          half('付款要求', listing.payRequireKvName),
        ]}
      />
    </TradeSection>
  );
}
