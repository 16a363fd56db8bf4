/*
 * Lists the conditions of a sale from two sources: fields of the listing itself and `saleInfo`,
 * which `toldListing` has already read from JSON. `namesIn` looks up the codes of `saleInfo` in
 * `listing.ts`, so the code in `furniture` is shown as `furnitureName`. Plain values such as the
 * remark are taken from `saleInfo` directly. The viewing time appears only when both its start and
 * its end are known.
 */
import { useNavigation } from '@react-navigation/native';
import { dayOf } from '@/api/value/format';
import { measured } from '@/api/value/knownAmount';
import { half, whole } from '@/components/list/infoRows';
import type { Navigation } from '@/components/ui/screen/route';
import { FactList } from '../FactList';
import { namesIn, type ToldListing } from '../toldListing';
import { yesOrNo } from '../yesOrNo';
import { TradeSection } from './TradeSection';

/** The state in which a home is sold: furniture, viewing times, loans, mortgage and the like. */
export function HouseStatusSection({ listing }: { listing: ToldListing }) {
  // `saleInfo` is undefined when the listing has no sale text. The empty default lets the rows
  // read its fields, and `namesIn` needs an object, since `Object.entries` throws on undefined.
  const { lookStartTime, lookEndTime, saleInfo = {} } = listing;
  const navigation = useNavigation<Navigation>();
  const names = namesIn(saleInfo, listing.ts);
  // Decides the form of the loan row. If this gives 50万元 and the loan is named 商业贷款, the row reads
  // 商业贷款 剩余50万元; with no name it reads — 剩余50万元, and with no amount the name stands alone.
  const left = measured(saleInfo.leftPrice, '万元');
  return (
    <TradeSection title="房屋状态" edit={() => navigation.push('StatusOfSecondHouse', { id: listing.secondHouseNo })}>
      <FactList
        facts={[
          half('房屋现状', names.houseSituationName),
          half('家具家电', names.furnitureName),
          half('看房情况', names.watchSituationName),
          half('装修情况', listing.decorateTypeName),
          half('装修成本', measured(listing.decoratePrice, '万元')),
          half('装修时间', dayOf(listing.decorateTime)),
          whole('可看时间', lookStartTime && lookEndTime && `${dayOf(lookStartTime)}至${dayOf(lookEndTime)}`),
          whole('备注', saleInfo.remark),
          half('是否共有', yesOrNo(saleInfo.isPublic)),
          half('房屋格局', names.patternName),
          whole('贷款信息', left ? `${names.loansName ?? '—'} 剩余${left}` : names.loansName),
          half('是否抵押', names.isMortgageName),
          half('是否垫资', names.isAdvanceFundName),
          half('佣金', names.commissionName),
          half('学区名额', names.hasSchoolName),
          whole('名额可用时间', saleInfo.schoolTime),
          whole('租约到期', dayOf(listing.rentExpireTime)),
          half('交房时间', names.handInTimeName),
          half('户口情况', names.accountInfoName),
          half('随时可签', yesOrNo(saleInfo.isSign)),
          half('期望出售周期', names.saleCycleName),
          whole('售房原因', listing.saleReasonName),
        ]}
      />
    </TradeSection>
  );
}
