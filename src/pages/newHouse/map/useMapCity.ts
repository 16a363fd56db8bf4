import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type CancelFlag, request } from '@/api/request';
import { Toast } from '@/api/toast';
import type { MapPoint } from '@/platform/map/types';

export interface MapCity {
  code: string;
  name?: string;
  /** The middle of the city. */
  at?: MapPoint;
  /** The user has chosen this city, so the map moves there. */
  isChosen?: true;
}

/** The city on the map. The old one stays until a newly chosen one has loaded. */
export function useMapCity(start: string) {
  const [city, setCity] = useState<MapCity>();
  const [failed, setFailed] = useState(false);
  const cancelFlag = useRef<CancelFlag>({});

  const find = (code: string, isChosen?: true) =>
    request({
      fetchName: 'translateCode',
      params: [code],
      cancelFlag: cancelFlag.current,
      success(found) {
        const place = found[code];
        if (!place) return;
        const [longitude, latitude] = [Number(place.xaxis), Number(place.yaxis)];
        const at = longitude && latitude ? { longitude, latitude } : undefined;
        setCity({ code: String(place.codeId ?? code), name: place.name, at, isChosen });
      },
      fail({ message }) {
        Toast.failedLoad(message);
        setFailed(true);
      },
    });

  const open = useEffectEvent(find);
  useEffect(() => open(start), [start]);
  useEffect(() => () => cancelFlag.current.cancel?.(), []);
  return {
    city,
    changeCity: (code: string) => find(code, true),
    /** Present when no city could be loaded. */
    retry: failed && !city ? () => find(start) : undefined,
  };
}
