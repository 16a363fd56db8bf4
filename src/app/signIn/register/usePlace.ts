/*
 * Looks up the place codes for the phone's city and district, and returns them with their names
 * until the user picks a place.
 */
import { useEffect, useState } from 'react';
import { type CancelFlag, request } from '@/api/request';
import { codesOf, toPlace, toPlaceValue } from '@/components/picker/city/place';
import { useNames } from '@/components/picker/useNames';
import { useAppState } from '@/store/store';

/** A new account's place: where the phone is, until the user chooses another. */
export function usePlace(token: string) {
  const city = useAppState(({ positionInfo }) => positionInfo?.city);
  const district = useAppState(({ positionInfo }) => positionInfo?.district);
  const [located, setLocated] = useState('');
  const [chosen, setChosen] = useState('');
  const [cancelFlag] = useState<CancelFlag>({});
  // The two are kept apart so that a lookup answering late cannot replace the user's choice.
  const place = chosen || located;
  const names = useNames(codesOf(toPlace(place)), token);

  useEffect(() => {
    if (!city || !district) return;
    // 苏州市 is sent as 苏州 and 吴中区 as 吴中. Only the first 市 is removed, but each 区 or 镇 in the
    // district is.
    request({
      fetchName: 'getPositionCode',
      params: { cityName: city.replace('市', ''), areaName: district.replace(/[区镇]/g, '') },
      cancelFlag,
      success: (found) => setLocated(toPlaceValue(found)),
    });
  }, [city, district, cancelFlag]);

  return { place, choose: setChosen, names };
}
