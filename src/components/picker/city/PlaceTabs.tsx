import type { Names } from '@/api/record/names';
import { type StepTab, StepTabs } from '../StepTabs';
import type { Place, PlaceLevel } from './place';

interface PlaceTabsProps {
  place: Place;
  level: PlaceLevel;
  active: PlaceLevel;
  names: Names;
  /** What a lower level reads while nothing is chosen on it. */
  open: string;
  disabledKey: readonly ('city' | 'area')[];
  onPress(level: PlaceLevel): void;
}

/** The levels chosen so far and the one that is open. */
export function PlaceTabs({ place, level, active, names, open, disabledKey, onPress }: PlaceTabsProps) {
  const { cityCode, areaCode, businessCode } = place;
  const named = (code: string | undefined, otherwise: string) => (code && names[code]?.name) || otherwise;
  const tabs: StepTab<PlaceLevel>[] = [
    { step: 1, label: named(cityCode, '请选择'), disabled: disabledKey.includes('city') },
  ];
  if (cityCode) tabs.push({ step: 2, label: named(areaCode, open), disabled: disabledKey.includes('area') });
  if (areaCode && level === 3) tabs.push({ step: 3, label: named(businessCode, open) });
  return <StepTabs tabs={tabs} active={active} onPress={onPress} />;
}
