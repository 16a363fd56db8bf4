/*
 * Shows a community's region, address and coordinates above a map preview, all taken from the same
 * record. Both coordinate texts are derived from the one stored point.
 */
import { MapPreview } from '@/components/form/place/MapPreview';
import { baiduText, gaodeText } from '@/components/record/house/coordinates';
import { regionOf } from '@/components/record/house/houseFacts';
import { AddressEditor } from './AddressEditor';
import { type CommunityFacts, FactsCard, fact } from './FactsCard';

/** Where the community is. */
export function AddressInfoCard({ isStale, ...community }: CommunityFacts) {
  // `isStale` is split off because it concerns the card alone; the rest goes to `AddressEditor`,
  // whose props leave it out.
  const { detailInfo } = community;
  return (
    <FactsCard
      title="地址信息"
      isStale={isStale}
      infos={[
        fact('小区地址', regionOf(detailInfo)),
        fact('详细地址', detailInfo.address),
        fact('百度坐标', baiduText(detailInfo)),
        fact('高德坐标', gaodeText(detailInfo)),
        fact('高德上架ID'),
      ]}
      editor={(sheet) => <AddressEditor {...sheet} {...community} />}
    >
      <MapPreview x={detailInfo.longitude} y={detailInfo.latitude} marginTop={0} />
    </FactsCard>
  );
}
