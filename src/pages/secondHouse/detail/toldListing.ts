import type { Names } from '@/api/record/names';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import type { KeyDetails, SaleState } from '@/api/record/secondHouse/listingParts';
import type { SecondHouseDetail, SecondHouseNo } from '@/api/record/secondHouse/secondHouseDetail';
import { readJson } from '@/api/value/readJson';
import { portraitOf } from '@/api/value/toUri';
import { listingName, transactionName } from '@/components/record/secondHouse/listingTexts';

/** A listing as the sections of its page need it, with its JSON texts read and codes as names. */
export interface ToldListing extends SecondHouseDetail {
  secondHouseNo: string;
  name: string;
  transactionTypeName?: string;
  /** Missing where nothing is known of a key. */
  keyInfo?: KeyDetails & { keyTypeName?: string; keyOwnerObject?: Partial<EmployeeRecord> };
  saleInfo?: SaleState;
  /** Its room and its owner are known. */
  bsFlag: boolean;
  /** Names that came with the listing, by code. */
  ts: Names;
}

export function toldListing(listing: SecondHouseDetail & SecondHouseNo, names: Names): ToldListing {
  const { keyJson, saleJson, buildingNo, contactsJson } = listing;
  return {
    ...listing,
    name: listingName(listing),
    transactionTypeName: transactionName(listing),
    keyInfo: keyJson ? keyInfo(readJson<KeyDetails>(keyJson), names) : undefined,
    saleInfo: saleJson ? readJson<SaleState>(saleJson) : undefined,
    bsFlag: Boolean(buildingNo && contactsJson),
    ts: names,
  };
}

const keyInfo = (key: KeyDetails, names: Names): ToldListing['keyInfo'] => ({
  ...key,
  keyTypeName: names[key.keyType ?? '']?.name,
  keyOwnerObject: key.keyOwner ? employeeIn(names, key.keyOwner) : undefined,
});

/** The employee of this id with a picture; empty when `names` lacks the id. */
export function employeeIn(names: Names, employeeId: string): Partial<EmployeeRecord> {
  const found = names[employeeId];
  return found ? { ...(found as Partial<EmployeeRecord>), photo: portraitOf(found.photo, found.gender) } : {};
}

/** The names of the codes in a record: that of `loans` becomes `loansName`. */
export const namesIn = <Content extends object>(content: Content, names: Names) =>
  Object.fromEntries(
    Object.entries(content).flatMap(([key, id]) => {
      const name = typeof id === 'string' && id.startsWith('KV') ? names[id]?.name : undefined;
      return name ? [[`${key}Name`, name]] : [];
    }),
  ) as { [Key in keyof Content & string as `${Key}Name`]?: string };
