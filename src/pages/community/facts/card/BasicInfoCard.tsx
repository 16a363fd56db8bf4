/*
 * Shows a community's type, ownership, area, layouts and level, and lets the user edit type,
 * ownership and level. The card displays the names from the record, whereas `basicValues` gives
 * the form the matching codes. Area and layouts are display only here.
 */
import type { CommunityDetail, CommunityHeadEdit } from '@/api/record/community/communityDetail';
import type { FormFieldSchema } from '@/components/form/schema';
import { areaRange, roomCountsText } from '@/components/record/house/houseFacts';
import { headRows } from '../headRows';
import { type CommunityFacts, FactsCard, fact } from './FactsCard';
import { SectionEditModal } from './SectionEditModal';

/** What kind of community it is. */
export function BasicInfoCard({ residentialQuarterNo, detailInfo, limitedData, isStale }: CommunityFacts) {
  // The unit is added only if there is a range, so an empty one doesn't show as a lone "㎡".
  const size = areaRange(detailInfo);
  return (
    <FactsCard
      title="基础信息"
      isStale={isStale}
      infos={[
        fact('物业类型', detailInfo.propertyTypeName),
        fact('小区权属', detailInfo.ownershipCodeName),
        fact('小区面积', size && `${size}㎡`),
        fact('小区户型', roomCountsText(detailInfo.roomlayoutRoom)),
        fact('小区等级', detailInfo.levelName),
      ]}
      editor={(sheet) => (
        <SectionEditModal
          {...sheet}
          residentialQuarterNo={residentialQuarterNo}
          limitedData={limitedData}
          fetchName="editCommunityHeader"
          formInfos={basicForm}
          detailInfo={detailInfo}
          valuesOf={basicValues}
        />
      )}
    />
  );
}

type BasicValues = Pick<CommunityHeadEdit, 'propertyType' | 'ownershipCode' | 'level' | 'type'>;

/**
 * `type` has no field in `basicForm`; it travels with the values as a constant. The defaults
 * replace undefined, but not null.
 */
const basicValues = ({ propertyType = '', ownershipCode = '', level = '' }: CommunityDetail): BasicValues => ({
  propertyType,
  ownershipCode,
  level,
  type: 2,
});

const basicForm: FormFieldSchema<BasicValues>[] = [
  { type: 'cardGroup', key: 'a', items: [headRows.propertyType, headRows.ownershipCode] },
  headRows.level,
];
