/*
 * Builds one tab per unit from a count that may be text: "3" gives the keys 1, 2 and 3, while a
 * missing or unreadable count gives no tabs. The caller holds the selected unit.
 */
import type { Amount } from '@/api/record/amount';
import type { BuildingRules } from '@/api/record/community/building';
import { unitLabel } from '@/components/record/house/building/buildingNames';
import { TabStrip } from '@/components/ui/tab/TabStrip';

interface UnitTabsProps {
  unitNum?: Amount;
  unitRule?: BuildingRules['unitRule'];
  unit: number;
  setUnit(unit: number): void;
}

/** Tabs for the units of a building. */
export const UnitTabs = ({ unitNum, unitRule, unit, setUnit }: UnitTabsProps) => (
  <TabStrip
    tabs={Array.from({ length: Number(unitNum) || 0 }, (_, i) => ({ key: i + 1, label: unitLabel(i + 1, unitRule) }))}
    gutter={10}
    activeTab={unit}
    changeTab={({ key }) => setUnit(key)}
  />
);
