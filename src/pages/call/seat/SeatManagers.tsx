/*
 * Switches between four lists under one header, with the active tab's key as the sole state. The
 * lists get no props, so they appear as full pages rather than as pickers.
 */
import { useState } from 'react';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { HeaderTabs } from '@/components/ui/tab/HeaderTabs';
import { colors } from '@/components/ui/theme';
import { AiNumberList } from './ai/AiNumberList';
import { DidList } from './DidList';
import { SeatList } from './SeatList';
import { VirtualNumberList } from './virtual/VirtualNumberList';

/**
 * The const assertion keeps the keys literal, so that TabKey is a union of these four and not just
 * string.
 */
const tabs = [
  { key: 'seat', label: '坐席' },
  { key: 'did', label: 'DID' },
  { key: 'phone', label: '小号' },
  { key: 'wisdom', label: '智慧AI' },
] as const;

type TabKey = (typeof tabs)[number]['key'];

/**
 * Needs an entry for each tab key; a tab added without one fails type checking at the lookup
 * below.
 */
const lists = { seat: SeatList, did: DidList, phone: VirtualNumberList, wisdom: AiNumberList };

/** The seats, virtual numbers, AI numbers and direct numbers from which a firm calls. */
export function SeatManagers({ navigation }: ScreenProps<'SeatManagers'>) {
  const [activeKey, setActiveKey] = useState<TabKey>('seat');
  // The capital letter makes JSX treat the variable as a component. Each tab has a different
  // component, so switching unmounts the old list and its state, and the new one starts afresh.
  const Shown = lists[activeKey];
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        goBack={navigation.goBack}
        titleComponent={<HeaderTabs tabs={tabs} activeKey={activeKey} onChange={setActiveKey} />}
      />
      <Shown />
    </Page>
  );
}
