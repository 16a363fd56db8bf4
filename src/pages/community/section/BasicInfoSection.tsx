/*
 * Shows a short card of a community's basic facts, made from the record that the parent hands in.
 * Shared helpers format the area, the room counts and the address, and the link pushes the page
 * with the full list for the same community.
 */
import { useNavigation } from '@react-navigation/native';
import type { CommunityDetail } from '@/api/record/community/communityDetail';
import { InfoList } from '@/components/list/InfoList';
import { half } from '@/components/list/infoRows';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { areaRange, placeLine, roomCountsText } from '@/components/record/house/houseFacts';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';

interface BasicInfoSectionProps {
  residentialQuarterNo: string;
  community: CommunityDetail;
}

/** The first facts of a community; leads to all of them. */
export function BasicInfoSection({ residentialQuarterNo, community }: BasicInfoSectionProps) {
  const navigation = useNavigation<Navigation>();
  const open = () => navigation.push('CommunityBasicInfo', { residentialQuarterNo });
  // Tested before the unit is added below, so an unknown area stays empty instead of showing a
  // lone ㎡.
  const area = areaRange(community);
  // The address is a row of its own kind rather than a `half` one, and may run to two lines.
  return (
    <DetailCard title="基础信息" right={<MoreLink label="查看更多" onPress={open} />}>
      <InfoList
        paddingTop={0}
        paddingH={0}
        infos={[
          half('物业类型', community.propertyTypeName),
          half('建筑高度', community.buildHeightName),
          half('小区权属', community.ownershipCodeName),
          half('小区面积', area && `${area}㎡`),
          half('小区户型', roomCountsText(community.roomlayoutRoom)),
          // The backend doesn't send the nearest underground station yet.
          half('地铁站'),
          { key: 'address', label: '小区地址', value: placeLine(community), numberOfLines: 2 },
        ]}
      />
    </DetailCard>
  );
}
