import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { type MapFilter, type MapView, mapLevels } from '@/api/record/house/mapSearch';
import { type CancelFlag, request } from '@/api/request';
import { Toast } from '@/api/toast';
import { useAppInfo } from '@/store/useAppInfo';
import { firstFilter } from './MapFilterBar';
import { bubblesOf, type MapBubble } from './mapView';

interface Search {
  filter: MapFilter;
  /** Missing until the map has come to rest for the first time. */
  view?: MapView;
}

/** What the map shows of the houses in a city; it is looked for anew whenever the map moves or a filter changes. */
export function useMapSearch(type: 'loupan' | 'community', cityCode?: string) {
  const navigation = useNavigation();
  const companyId = useAppInfo((info) => info.cId) ?? '';
  const [bubbles, setBubbles] = useState<MapBubble[]>([]);
  const newest = useRef<Search>({ filter: firstFilter });
  const cancelFlag = useRef<CancelFlag>({});
  useEffect(() => () => cancelFlag.current.cancel?.(), []);

  const search = (change: Partial<Search>) => {
    newest.current = { ...newest.current, ...change };
    const { filter, view } = newest.current;
    if (!view || !cityCode) return;
    const isNew = type === 'loupan';
    request({
      fetchName: isNew ? 'mapSearchBNH' : 'mapSearchRD',
      params: { ...filter, mapType: 1, type: isNew ? 3 : 1, cityCode, companyId, ...view },
      cancelFlag: cancelFlag.current,
      success(answer, names) {
        if (view.levelType === mapLevels.house && navigation.isFocused())
          Toast.show(`当前视野共找到：${answer.data?.length ?? 0}个房源`);
        setBubbles(bubblesOf(answer, names, view.levelType, type));
      },
    });
  };
  return { bubbles, search };
}
