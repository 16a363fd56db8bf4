import { DetailCard } from '@/components/record/detail/DetailCard';
import { PriceTrend } from '@/components/record/detail/PriceTrend';

/** Which way the prices in a community are going. */
export const PriceTrendSection = () => (
  <DetailCard title="本小区房源价格走势" subTitle="元/㎡">
    <PriceTrend />
  </DetailCard>
);
