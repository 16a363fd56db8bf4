/*
 * Shows what a community's water, heating and gas cost and edits the same five facts in a sheet.
 * Amounts pass through `knownAmount` for display and through `typedAmount` for the form. Saving is
 * left to `SectionEditModal`, which calls `feeValues` again on the record as it is then.
 */
import type { CommunityDetail, CommunityFees } from '@/api/record/community/communityDetail';
import { knownAmount, typedAmount } from '@/api/value/knownAmount';
import type { FormFieldSchema } from '@/components/form/schema';
import { amount } from '../headRows';
import { type CommunityFacts, FactsCard, halfFact } from './FactsCard';
import { SectionEditModal } from './SectionEditModal';

/** What water, heating and gas cost. */
export function FeeInfoCard({ residentialQuarterNo, detailInfo, limitedData, isStale }: CommunityFacts) {
  // Heating is shown by its name here, while the form below edits the code `supplyType`.
  const { bathroomWaterFee, hotWaterFee, supplyTypeName, supplyFee, gasFee } = detailInfo;
  return (
    <FactsCard
      title="费用信息"
      isStale={isStale}
      infos={[
        halfFact('中水费用', knownAmount(bathroomWaterFee)),
        halfFact('热水费用', knownAmount(hotWaterFee)),
        halfFact('供暖类型', supplyTypeName),
        halfFact('供暖费用', knownAmount(supplyFee)),
        halfFact('燃气费用', knownAmount(gasFee)),
      ]}
      editor={(sheet) => (
        <SectionEditModal
          {...sheet}
          residentialQuarterNo={residentialQuarterNo}
          limitedData={limitedData}
          fetchName="editCommunityFee"
          formInfos={feeForm}
          detailInfo={detailInfo}
          valuesOf={feeValues}
        />
      )}
    />
  );
}

/**
 * A missing heating type becomes an empty text, so each field of the form starts with a defined
 * key.
 */
const feeValues = (community: CommunityDetail): CommunityFees => ({
  bathroomWaterFee: typedAmount(community.bathroomWaterFee),
  hotWaterFee: typedAmount(community.hotWaterFee),
  supplyType: community.supplyType ?? '',
  supplyFee: typedAmount(community.supplyFee),
  gasFee: typedAmount(community.gasFee),
});

/**
 * Each key here must also be returned by `feeValues`, or the field would open without its stored
 * value. Fees are typed as decimals, unlike those for parking.
 */
const feeForm: FormFieldSchema<CommunityFees>[] = [
  {
    type: 'cardGroup',
    key: 'a',
    items: [
      { ...amount, key: 'bathroomWaterFee', label: '中水费用', isDouble: true },
      { ...amount, key: 'hotWaterFee', label: '热水费用', isDouble: true },
      { type: 'cardSelect', key: 'supplyType', label: '供暖类型', kvKey: 'KV601816976918052864581' },
      { ...amount, key: 'supplyFee', label: '供暖费用', isDouble: true },
      { ...amount, key: 'gasFee', label: '燃气费用', isDouble: true },
    ],
  },
];
