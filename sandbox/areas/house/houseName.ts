/*
 * Finds a house by its number and gathers the facts that name it in a response. The prefix picks
 * the list to search: communities for RD, new houses for BNH, listings for SH. Communities and
 * projects share `toldOf`, and a project adds its own fields on top. Each branch also turns the
 * codes of places into names. A number without a match gives undefined rather than an error.
 */
import type { NameRecord } from '@/api/record/names';
import type { Firm } from '../../firm';
import { placeName } from '../app/places';
import { type Community, communities } from '../community/communities';
import { type NewHouse, newHouses } from '../newHouse/newHouses';
import { listed, listings } from '../secondHouse/listings';
import { dictionaryName } from '../setting/dictionary';
import { type Estate, flats } from './estates';

/**
 * Built once, when the module loads, and shared by all firms. Of two flats with the same number
 * the later one would win.
 */
const flatOf = new Map(flats.map((one) => [one.houseNo, one]));

/** A house's entry in the `Names` that go with every response. */
export function houseName(id: string, firm: Firm): NameRecord | undefined {
  if (!/^(BNH|RD|SH)\d/.test(id)) return undefined;
  if (id.startsWith('RD')) {
    const found = communities(firm).find((one) => one.residentialQuarterNo === id);
    return found && toldOf(id, found);
  }
  if (id.startsWith('BNH')) return projectName(id, firm);
  const listing = listings(firm).find(({ secondHouseNo }) => secondHouseNo === id);
  if (!listing) return undefined;
  // Later spreads win, so the listing overrides the flat behind it. A listing without a flat
  // simply adds nothing here.
  return {
    ...flatOf.get(id),
    ...listed(listing),
    name: listing.ownerTitle ?? listing.houseTitle,
    ...placeNames(listing),
  };
}

function toldOf(id: string, found: Community | NewHouse): NameRecord {
  const { residentialQuartersName, homePage, averagePrice, houseAreaMin, houseAreaMax, roomlayoutRoom } = found;
  const { cityCode, areaCode, businessCode, address, longitude, latitude } = found;
  return {
    houseNo: id,
    residentialQuarterNo: found.residentialQuarterNo,
    name: residentialQuartersName,
    residentialQuartersName,
    homePage,
    averagePrice,
    houseAreaMin,
    houseAreaMax,
    roomlayoutRoom,
    cityCode,
    areaCode,
    businessCode,
    address,
    longitude,
    latitude,
    ...placeNames(found),
  };
}

function projectName(id: string, firm: Firm): NameRecord | undefined {
  const found = newHouses(firm).find(({ newHouseNo }) => newHouseNo === id);
  if (!found) return undefined;
  const { newHouseNo, sellStatus = '', decorateType = '', commissionMin, commissionMax } = found;
  const [state, finish] = [sellStatus, decorateType].map((entry) => dictionaryName(entry, firm)?.name);
  return {
    ...toldOf(id, found),
    newHouseNo,
    commissionMin,
    commissionMax,
    sellStatusName: state,
    decorateTypeName: finish,
  };
}

/**
 * A missing code is looked up as empty text, and a place that isn't found leaves its name
 * undefined.
 */
const placeNames = ({ cityCode = '', areaCode = '', businessCode = '' }: Partial<Estate>) => ({
  cityName: placeName(cityCode)?.name,
  areaName: placeName(areaCode)?.name,
  businessName: placeName(businessCode)?.name,
});
