/*
 * Sums up a community in a card of short rows, from the record handed in, without loading anything
 * itself. Amounts pass through measured, with a unit where one is given, while names and texts go
 * to the list as they are. Rows made with half are meant to share a line, those made with whole to
 * take one alone, so the order of the entries shapes the layout.
 */
import { useNavigation } from '@react-navigation/native';
import type { CommunityDetail } from '@/api/record/community/communityDetail';
import { measured } from '@/api/value/knownAmount';
import { InfoList } from '@/components/list/InfoList';
import { half, whole } from '@/components/list/infoRows';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';

/** The first facts of the community that a project belongs to; leads to all of them. */
export function CurrentCommunitySection({ community }: { community: CommunityDetail }) {
  const navigation = useNavigation<Navigation>();
  // Without a number the link to the full page is left out, since that page is opened by it.
  const { residentialQuarterNo: id } = community;
  return (
    <DetailCard
      title="当前小区信息"
      right={id && <MoreLink label="查看更多" onPress={() => navigation.push('CommunityDetail', { id })} />}
    >
      <InfoList
        paddingTop={0}
        paddingH={0}
        infos={[
          half('容积率', measured(community.volumeRate)),
          half('绿化率', measured(community.greenRate, '%')),
          half('占地面积', measured(community.coveredArea, '㎡')),
          half('建筑面积', measured(community.buildArea, '㎡')),
          half('建筑高度', community.buildHeightName),
          half('小区标签', community.customerTagName),
          whole('权属', community.ownershipCodeName),
          whole('开发商', community.developers),
          half('物业公司', community.propertyCompany),
          half('物业费用', measured(community.propertyFee)),
        ]}
      />
    </DetailCard>
  );
}
