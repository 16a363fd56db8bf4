/*
 * Switches one chart between sale prices and rents; the active tab's label is what tells
 * `PriceTrend` which to show.
 */
import { useState } from 'react';
import { PriceTrend } from '@/components/record/detail/PriceTrend';
import { TabCard } from '@/components/ui/tab/TabCard';

/**
 * `as const` keeps the keys literal, so `Trend` below follows this list when a tab is added.
 */
const tabs = [
  { key: 'price', label: '出售价格走势', subLabel: '(万元/套)' },
  { key: 'rent', label: '出租价格走势', subLabel: '(元/月)' },
] as const;

type Trend = (typeof tabs)[number]['key'];

/** Which way prices and rents around the home are going. */
export function SecondHousePriceTrendCard() {
  const [trend, setTrend] = useState<Trend>('price');
  return (
    <TabCard<Trend> tabs={tabs} activeKey={trend} setActiveKey={setTrend}>
      <PriceTrend chart={tabs.find(({ key }) => key === trend)?.label} />
    </TabCard>
  );
}
