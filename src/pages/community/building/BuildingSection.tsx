import { useNavigation } from '@react-navigation/native';
import { Empty } from '@/components/list/Empty';
import { DetailCard, LoadAgain, SectionGuide } from '@/components/record/detail/DetailCard';
import type { CommunityBuildings } from '@/components/record/house/building/roomNames';
import type { LoadedRecord } from '@/components/record/useRecord';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { BuildingChips } from './BuildingChips';
import { BuildingFigures } from './BuildingFigures';
import { useBuildings } from './useBuildings';

interface BuildingSectionProps {
  residentialQuarterNo?: string;
  /** Its buildings, as `useCommunityBuildings` loads them. */
  built: LoadedRecord<CommunityBuildings>;
  /** Says why the buildings can't be changed here, and where they can; it also locks the page with all of them. */
  tips?: string;
}

/** Shows one of a community's buildings at a time, and leads to the page with all details of them. */
export function BuildingSection({ residentialQuarterNo, built, tips }: BuildingSectionProps) {
  const navigation = useNavigation<Navigation>();
  const { data, loading, refresh } = built;
  const { buildings, active, choose } = useBuildings(data);
  const openAll = () => {
    if (residentialQuarterNo) navigation.push('CommunityBuildInfo', { residentialQuarterNo, disabled: Boolean(tips) });
  };
  return (
    <DetailCard
      title="楼栋信息"
      tips={tips}
      beside={!tips && <SectionGuide type="blockInfo" />}
      right={<MoreLink label="查看更多" onPress={openAll} />}
    >
      {active && (
        <>
          <BuildingChips infos={buildings} activeInfo={active} setActiveInfo={choose} />
          <BuildingFigures building={active} />
        </>
      )}
      {!active && data && <Empty tips="暂无楼栋信息~" />}
      {!data && !loading && <LoadAgain onPress={refresh} />}
    </DetailCard>
  );
}
