import { useEffect, useState } from 'react';
import { type NearbyPlace, searchAround } from '@/api/mapService';
import type { MapPoint } from '@/platform/map/types';

const none: NearbyPlace[] = [];

/** All schools of a kind near a point; the result grows with each page that arrives. */
export function useSchoolsAround({ longitude, latitude }: MapPoint, code: string): readonly NearbyPlace[] {
  const [found, setFound] = useState({ code, places: none });

  useEffect(() => {
    let isWanted = true;
    const load = async () => {
      const held = new Map<string, NearbyPlace>();
      let total = 0;
      for (let page = 1; isWanted; page++) {
        const answer = await searchAround({ longitude, latitude }, code, page);
        if (!answer || !isWanted) return;
        const before = held.size;
        for (const place of answer.places) if (!held.has(place.id)) held.set(place.id, place);
        // The map service may count more places than it sends.
        if (held.size === before) return;
        setFound({ code, places: [...held.values()] });
        total = answer.total || total;
        if (held.size >= total) return;
      }
    };
    load();
    return () => {
      isWanted = false;
    };
  }, [longitude, latitude, code]);

  return found.code === code ? found.places : none;
}
