import { useEffect, useState } from 'react';
import type { BuildingRecord } from '@/api/record/community/building';
import type { CommunityBuildings } from '@/components/record/house/building/roomNames';

const none: readonly BuildingRecord[] = [];

/** The buildings of a community and the selected one, which stays selected when they are loaded again. */
export function useBuildings(data?: CommunityBuildings) {
  const buildings = data?.buildings ?? none;
  const [chosenNo, setChosenNo] = useState<string>();
  const active = buildings.find(({ buildingNo }) => buildingNo === chosenNo) ?? buildings[0];
  const activeNo = active?.buildingNo;
  useEffect(() => setChosenNo(activeNo), [activeNo]);
  return { buildings, active, choose: ({ buildingNo }: BuildingRecord) => setChosenNo(buildingNo) };
}
