/*
 * Shows how a community was built and edits the same facts in a sheet. The card reads names and
 * formatted amounts, while `buildingValues` reads the codes and typed amounts that the form works
 * with. The stored years go two ways: as text into the card, and as extra options into the form,
 * so the form's schema depends on the record.
 */
import type { CommunityConstruction, CommunityDetail } from '@/api/record/community/communityDetail';
import { knownAmount, typedAmount } from '@/api/value/knownAmount';
import { partsOf } from '@/api/value/partsOf';
import type { FormFieldSchema } from '@/components/form/schema';
import { dictionary } from '@/components/record/dictionary';
import { amount } from '../headRows';
import { type CommunityFacts, FactsCard, fact, halfFact } from './FactsCard';
import { SectionEditModal } from './SectionEditModal';

/** How and when the community was built. */
export function BuildingInfoCard({ residentialQuarterNo, detailInfo, limitedData, isStale }: CommunityFacts) {
  // The year defaults to an empty text because `replaceAll` and `partsOf` below both need a
  // string. Several years are joined by "|": "1998|2003" is shown as "1998、2003".
  const { constructionYear = '', landNum, buildArea, coveredArea, volumeRate } = detailInfo;
  // Worked out before the rows so that the percent sign is added only to a rate that is known.
  const greenRate = knownAmount(detailInfo.greenRate);
  return (
    <FactsCard
      title="建筑信息"
      isStale={isStale}
      infos={[
        fact('建筑高度', detailInfo.buildHeightName),
        fact('建造年份', constructionYear.replaceAll('|', '、')),
        fact('建筑产权', detailInfo.buildPropertyRightName),
        fact('建筑结构', detailInfo.buildStructureName),
        fact('土地地号', landNum),
        fact('建筑外墙', detailInfo.exteriorWallName),
        halfFact('建筑面积(㎡)', knownAmount(buildArea)),
        halfFact('占地面积(㎡)', knownAmount(coveredArea)),
        halfFact('用电类型', detailInfo.electricTypeName),
        halfFact('容积率', knownAmount(volumeRate)),
        halfFact('绿化率', greenRate && `${greenRate}%`),
      ]}
      editor={(sheet) => (
        <SectionEditModal
          {...sheet}
          residentialQuarterNo={residentialQuarterNo}
          limitedData={limitedData}
          fetchName="editCommunityBuild"
          formInfos={buildingForm(partsOf(constructionYear))}
          detailInfo={detailInfo}
          valuesOf={buildingValues}
        />
      )}
    />
  );
}

/**
 * Runs for the record on screen when the sheet opens and for the newly read one on saving, so it
 * must depend on nothing but its argument. Null and undefined both become an empty text in the
 * fields that are chosen or plain text; amounts go through `typedAmount`.
 */
const buildingValues = (community: CommunityDetail): CommunityConstruction => ({
  buildHeight: community.buildHeight ?? '',
  buildPropertyRight: community.buildPropertyRight ?? '',
  buildStructure: community.buildStructure ?? '',
  constructionYear: community.constructionYear ?? '',
  landNum: community.landNum ?? '',
  buildArea: typedAmount(community.buildArea),
  coveredArea: typedAmount(community.coveredArea),
  exteriorWall: community.exteriorWall ?? '',
  electricType: community.electricType ?? '',
  volumeRate: typedAmount(community.volumeRate),
  greenRate: typedAmount(community.greenRate),
});

/** This year and those before it, and the older ones that are stored. */
const yearsOffered = (count: number, stored: readonly string[]) => {
  const thisYear = new Date().getFullYear();
  // Counts down from this year: with a count of 40 in 2024 the list runs from "2024" to "1985".
  const last = Array.from({ length: count }, (_, i) => String(thisYear - i));
  // The set keeps the first of equal years, so a stored "1998" isn't offered twice, and an older
  // "1975" follows at the end. Without the stored years, a community's older year would have no
  // option in the list.
  return [...new Set([...last, ...stored])].map((year) => ({ id: year, name: year }));
};

/**
 * A function and not a constant, since the options of `constructionYear` come from the record and
 * the current date. The keys of the fields have to match those that `buildingValues` returns.
 */
const buildingForm = (storedYears: readonly string[]): FormFieldSchema<CommunityConstruction>[] => [
  {
    type: 'cardGroup',
    key: 'a',
    items: [
      { type: 'cardSelect', key: 'buildHeight', label: '建筑高度', multiple: true, kvKey: dictionary.buildHeight },
      {
        type: 'cardSelect',
        key: 'buildPropertyRight',
        label: '建筑产权',
        multiple: true,
        kvKey: 'KV601792534485663744576',
      },
      {
        type: 'cardSelect',
        key: 'buildStructure',
        label: '建筑结构',
        multiple: true,
        kvKey: 'KV602183486773657600231',
      },
    ],
  },
  {
    type: 'cardSelect',
    key: 'constructionYear',
    label: '建造年份',
    multiple: true,
    options: yearsOffered(40, storedYears),
  },
  {
    type: 'cardGroup',
    key: 'b',
    items: [
      { type: 'cardTextInput', key: 'landNum', label: '土地地号' },
      { ...amount, key: 'buildArea', label: '建筑面积(㎡)', isDouble: true },
      { ...amount, key: 'coveredArea', label: '占地面积(㎡)', isDouble: true },
      { type: 'cardSelect', key: 'exteriorWall', label: '建筑外墙', multiple: true, kvKey: 'KV602184016069656576387' },
      { type: 'cardSelect', key: 'electricType', label: '用电类型', kvKey: 'KV601805092173119488246' },
      { ...amount, key: 'volumeRate', label: '容积率', isDouble: true },
      { ...amount, key: 'greenRate', label: '绿化率(%)', isDouble: true },
    ],
  },
];
