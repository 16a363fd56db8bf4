import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type CancelFlag, request } from '@/api/request';
import { Toast } from '@/api/toast';
import type { MapPoint } from '@/platform/map/types';

export interface MapCity {
  code: string;
  name?: string;
  /** Its middle. */
  at?: MapPoint;
  /** By the user, who wants to see it now. */
  isChosen?: true;
}

/** The city on the map. It stays until another one is known. */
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
        Toast.show(message);
        setFailed(true);
      },
    });

  const open = useEffectEvent(find);
  useEffect(() => open(start), [start]);
  useEffect(() => () => cancelFlag.current.cancel?.(), []);
  return {
    city,
    changeCity: (code: string) => find(code, true),
    /** Where there is no city to show, as none could be had. */
    retry: failed && !city ? () => find(start) : undefined,
  };
}
