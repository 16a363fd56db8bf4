/*
 * Converts the houses of a follow-up between the JSON text that is stored and the records that the
 * form's field holds. `houseId` becomes `newHouseNo` on reading and turns back on writing, so a
 * house keeps its identity through a save.
 */
import type { RelatedHouseEntry } from '@/api/record/follow/followUp';
import type { Names } from '@/api/record/names';
import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';
import { readList } from '@/api/value/readJson';

/** Reads the houses of a follow-up for the form's field; houses that the backend no longer knows stay in it. */
export const housesOf = (text: unknown, names: Names): NewHouseRecord[] =>
  readList<RelatedHouseEntry>(text).map((entry) => {
    const { houseId, cityCode, areaCode, businessCode, name } = entry;
    // Undefined for a house missing from `names`; spreading it adds nothing, and the entry's own
    // name is used.
    const known = names[houseId];
    return {
      ...(known as Partial<NewHouseRecord>),
      id: houseId,
      newHouseNo: houseId,
      cityCode,
      areaCode,
      businessCode,
      areaCodeName: names[areaCode ?? '']?.name,
      businessCodeName: names[businessCode ?? '']?.name,
      residentialQuartersName: known?.name || name,
    };
  });

/**
 * Codes that are undefined vanish in `JSON.stringify`, so an entry stored without them is written
 * without them.
 */
export const houseTextOf = (houses: readonly NewHouseRecord[]): string =>
  JSON.stringify(
    houses.map(
      ({ newHouseNo, cityCode, areaCode, businessCode, residentialQuartersName }): RelatedHouseEntry => ({
        houseId: newHouseNo,
        cityCode,
        areaCode,
        businessCode,
        name: residentialQuartersName,
        type: 'loupan',
      }),
    ),
  );
