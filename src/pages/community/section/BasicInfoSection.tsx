import { useNavigation } from '@react-navigation/native';
import type { CommunityDetail } from '@/api/record/community/communityDetail';
import { InfoList } from '@/components/list/InfoList';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { areaRange, placeLine, roomCounts } from '@/components/record/house/houseFacts';
import { MoreLink } from '@/components/ui/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';

interface BasicInfoSectionProps {
  residentialQuarterNo: string;
  community: CommunityDetail;
}

/** The first facts of a community; leads to all of them. */
export function BasicInfoSection({ residentialQuarterNo, community }: BasicInfoSectionProps) {
  const navigation = useNavigation<Navigation>();
  const open = () => navigation.push('CommunityBasicInfo', { residentialQuarterNo });
  const area = areaRange(community);
  return (
    <DetailCard title="基础信息" right={<MoreLink label="查看更多" onPress={open} />}>
      <InfoList
        paddingTop={0}
        paddingH={0}
        infos={[
          { key: 'propertyType', label: '物业类型', value: community.propertyTypeName, width: '50%' },
          { key: 'buildHeight', label: '建筑高度', value: community.buildHeightName, width: '50%' },
          { key: 'ownership', label: '小区权属', value: community.ownershipCodeName, width: '50%' },
          { key: 'area', label: '小区面积', value: area && `${area}㎡`, width: '50%' },
          { key: 'rooms', label: '小区户型', value: roomCounts(community.roomlayoutRoom), width: '50%' },
          // Nobody tells it yet.
          { key: 'subway', label: '地铁站', width: '50%' },
          { key: 'address', label: '小区地址', value: placeLine(community), numberOfLines: 2 },
        ]}
      />
    </DetailCard>
  );
}
