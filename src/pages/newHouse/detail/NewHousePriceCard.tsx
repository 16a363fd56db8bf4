/*
 * Switches one card between the price trend and the community's facilities, with the chosen tab
 * kept in local state.
 */
import { useState } from 'react';
import { PriceTrend } from '@/components/record/detail/PriceTrend';
import { HouseFacilities } from '@/components/record/house/detail/HouseFacilities';
import { TabCard } from '@/components/ui/tab/TabCard';

const tabs = [
  { label: '新房价格走势', subLabel: '(元/㎡)', key: 'price' },
  { label: '小区配套设置', key: 'facility' },
];

/** Which way the prices are going, and what the project's community has. */
export function NewHousePriceCard({ facilities }: { facilities?: string }) {
  // Starts on a key of `tabs`; a value other than 'price' shows the facilities.
  const [active, setActive] = useState('price');
  return (
    <TabCard tabs={tabs} activeKey={active} setActiveKey={setActive}>
      {active === 'price' ? <PriceTrend /> : <HouseFacilities facilities={facilities} />}
    </TabCard>
  );
}
