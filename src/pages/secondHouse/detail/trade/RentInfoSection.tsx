/*
 * Lists the terms for the tenant, taken from `rentJson`. Codes such as `commission` and `property`
 * are shown by the names `namesIn` finds for them, and amounts get their unit from `measured`.
 * Where a row has no value, its `missing` text stands in.
 */
import { useNavigation } from '@react-navigation/native';
import type { RentTerms } from '@/api/record/secondHouse/listingParts';
import { measured } from '@/api/value/knownAmount';
import { readJson } from '@/api/value/readJson';
import { half, whole } from '@/components/list/infoRows';
import { isSet } from '@/components/record/secondHouse/listingTexts';
import type { Navigation } from '@/components/ui/screen/route';
import { FactList } from '../FactList';
import { namesIn, type ToldListing } from '../toldListing';
import { TradeSection } from './TradeSection';

const unset = { missing: '未设置' };
/**
 * Codes without an entry here count as no restriction: 1 gives 男性, 3 would give 不限. A listing with
 * no `rentLimit` skips the lookup and shows 未设置, so "not asked" and "anyone" stay apart.
 */
const tenants: Record<string, string | undefined> = { 1: '男性', 2: '女性' };

/** To whom the home is let, and who pays for what. */
export function RentInfoSection({ listing }: { listing: ToldListing }) {
  const navigation = useNavigation<Navigation>();
  const terms = readJson<RentTerms>(listing.rentJson);
  const { rentLimit } = terms;
  const names = namesIn(terms, listing.ts);
  return (
    <TradeSection title="租房信息" edit={() => navigation.push('RentInfoOfSecondHouse', { id: listing.secondHouseNo })}>
      <FactList
        facts={[
          whole('可入住时间', terms.checkTime, unset),
          half('租客要求', rentLimit && (tenants[rentLimit] ?? '不限'), unset),
          half('装修改造', isSet(terms.remould) ? '支持' : '不支持'),
          half('佣金支付', names.commissionName, { missing: '暂无' }),
          half('承担比例', measured(terms.rate, '%'), unset),
          half('物业费支付', names.propertyName, unset),
          half('物业费', measured(terms.propertyFee, '元/月/㎡'), unset),
        ]}
      />
    </TradeSection>
  );
}
