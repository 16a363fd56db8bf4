/*
 * Offers the given kinds of houses as segments in the order of `types`, and leaves the active one
 * to the caller.
 */
import { Segments } from '@/components/ui/tab/Segments';

export const houseTypes = { newHouse: 1, community: 2, secondHouse: 3 } as const;
export type HouseType = (typeof houseTypes)[keyof typeof houseTypes];

/**
 * Keyed by the numbers in `houseTypes`, so a new kind needs its label here.
 */
const names = { 1: '新房', 2: '小区', 3: '二手房' };

interface HouseTypeSwitchProps {
  types: readonly HouseType[];
  activeKey?: HouseType;
  setActiveKey(type: HouseType): void;
}

export const HouseTypeSwitch = ({ types, activeKey, setActiveKey }: HouseTypeSwitchProps) => (
  <Segments options={types.map((key) => ({ key, label: names[key] }))} activeKey={activeKey} onChange={setActiveKey} />
);
