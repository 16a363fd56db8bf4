import { useEffect, useState } from 'react';
import type { BuildingRecord } from '@/api/record/community/building';
import { useCommunityBuildings } from '@/components/record/house/useCommunityBuildings';

const none: readonly BuildingRecord[] = [];

/** The buildings of a community and the one that is looked at: it stays when they are loaded anew. */
export function useBuildings(residentialQuarterNo?: string) {
  const record = useCommunityBuildings(residentialQuarterNo);
  const buildings = record.data?.buildings ?? none;
  const [chosenNo, setChosenNo] = useState<string>();
  const active = buildings.find(({ buildingNo }) => buildingNo === chosenNo) ?? buildings[0];
  const activeNo = active?.buildingNo;
  useEffect(() => setChosenNo(activeNo), [activeNo]);
  return { record, buildings, active, choose: ({ buildingNo }: BuildingRecord) => setChosenNo(buildingNo) };
}
