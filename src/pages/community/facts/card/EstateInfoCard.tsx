/*
 * Shows a community's developer, its management and the state in which homes are handed over, with
 * a framed list of decoration details below. The details are stored as one JSON text: `Decoration`
 * parses it for display, `estateValues` spreads it into form fields, and `editedEstate` packs it
 * again for saving. The frame appears only if some home is handed over decorated.
 */
import { StyleSheet, View } from 'react-native';
import type { DecorateDetails } from '@/api/record/community/communityDetail';
import type { Names } from '@/api/record/names';
import { knownAmount } from '@/api/value/knownAmount';
import { readJson } from '@/api/value/readJson';
import { InfoList } from '@/components/list/InfoList';
import { colors, radii } from '@/components/ui/theme';
import { decorationBrands, decorationExtras, isDecorated } from './decoration';
import { editedEstate, estateForm, estateValues } from './estateForm';
import { type CommunityFacts, FactsCard, fact, halfFact } from './FactsCard';
import { SectionEditModal } from './SectionEditModal';

/**
 * Only this card needs `names` besides the common facts, because the decoration details hold ids
 * of brands without their names.
 */
interface EstateInfoCardProps extends CommunityFacts {
  /** The names of ids in the record, such as those of brands. */
  names: Names;
}

/** Who built and who manages the community, and how its homes are handed over. */
export function EstateInfoCard({ residentialQuarterNo, detailInfo, names, limitedData, isStale }: EstateInfoCardProps) {
  return (
    <FactsCard
      title="楼盘信息"
      isStale={isStale}
      infos={[
        fact('开发商', detailInfo.developers),
        fact('物业公司', detailInfo.propertyCompany),
        fact('开发商电话', detailInfo.developersPhone),
        fact('物业电话', detailInfo.propertyPhone),
        fact('物业费用（元/月/㎡）', knownAmount(detailInfo.propertyFee)),
        fact('楼盘简介', detailInfo.briefDescription),
        fact('装修情况', detailInfo.decorateTypeName),
      ]}
      editor={(sheet) => (
        <SectionEditModal
          {...sheet}
          residentialQuarterNo={residentialQuarterNo}
          limitedData={limitedData}
          fetchName="editCommunityHouse"
          formInfos={estateForm}
          detailInfo={detailInfo}
          valuesOf={estateValues}
          formatData={editedEstate}
        />
      )}
    >
      {isDecorated(detailInfo.decorateType) && <Decoration text={detailInfo.decorateDetailInfo} names={names} />}
    </FactsCard>
  );
}

function Decoration({ text, names }: { text?: string; names: Names }) {
  // One parse serves both lists below; brands are read from it as ids and extras as flags.
  const details = readJson<DecorateDetails>(text);
  // A brand whose id is missing or not in `names` gets a row without a value instead of failing.
  // An extra is stored as true or as an empty text, so `gym: true` shows "有" and `yogaHall: ""`
  // shows no word.
  return (
    <View style={styles.frame}>
      <InfoList
        infos={[
          ...decorationBrands.map(({ key, label }) => halfFact(label, names[details[key] ?? '']?.name)),
          ...decorationExtras.map(({ key, label }) => halfFact(label, details[key] && '有')),
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderColor: colors.ce, borderRadius: radii.card },
});
