/*
 * Shows the parking spaces of a community, their fees and the ratio of spaces to homes, and edits
 * all but the ratio. The ratio is worked out from the record on each render, so it follows
 * whenever either number changes there.
 */
import type { CommunityDetail, CommunityParking } from '@/api/record/community/communityDetail';
import { knownAmount, typedAmount } from '@/api/value/knownAmount';
import type { FormFieldSchema } from '@/components/form/schema';
import { amount } from '../headRows';
import { type CommunityFacts, FactsCard, halfFact } from './FactsCard';
import { SectionEditModal } from './SectionEditModal';

/** How many parking spaces there are, and what they cost. */
export function ParkingInfoCard({ residentialQuarterNo, detailInfo, limitedData, isStale }: CommunityFacts) {
  const { parkingNum, parkingFeeUpper, parkingFeeUnder } = detailInfo;
  return (
    <FactsCard
      title="车位信息"
      isStale={isStale}
      infos={[
        halfFact('车位个数', knownAmount(parkingNum)),
        halfFact('车位配比', parkingRatio(detailInfo)),
        halfFact('地上停车费用', knownAmount(parkingFeeUpper)),
        halfFact('地下停车费用', knownAmount(parkingFeeUnder)),
      ]}
      editor={(sheet) => (
        <SectionEditModal
          {...sheet}
          residentialQuarterNo={residentialQuarterNo}
          limitedData={limitedData}
          fetchName="editCommunityParking"
          formInfos={parkingForm}
          detailInfo={detailInfo}
          valuesOf={parkingValues}
        />
      )}
    />
  );
}

/** Spaces for each home. */
function parkingRatio({ parkingNum, houseNum }: CommunityDetail): string | undefined {
  // Missing, empty, unreadable and zero numbers all end here, which also rules out a division by
  // zero.
  if (!Number(parkingNum) || !Number(houseNum)) return;
  // 150 spaces for 120 homes give "1:1.25". The outer `Number` drops trailing zeros: 100 for 200
  // is "0.50" after `toFixed` and shows as "1:0.5".
  return `1:${Number((Number(parkingNum) / Number(houseNum)).toFixed(2))}`;
}

/**
 * The number of homes is absent because it isn't edited here, although the ratio needs it.
 */
const parkingValues = (community: CommunityDetail): CommunityParking => ({
  parkingNum: typedAmount(community.parkingNum),
  parkingFeeUpper: typedAmount(community.parkingFeeUpper),
  parkingFeeUnder: typedAmount(community.parkingFeeUnder),
});

/**
 * The spaces and both fees are entered as whole numbers.
 */
const parkingForm: FormFieldSchema<CommunityParking>[] = [
  {
    type: 'cardGroup',
    key: 'a',
    items: [
      { ...amount, key: 'parkingNum', label: '车位个数', isInt: true },
      { ...amount, key: 'parkingFeeUpper', label: '地上停车费用', isInt: true },
      { ...amount, key: 'parkingFeeUnder', label: '地下停车费用', isInt: true },
    ],
  },
];
