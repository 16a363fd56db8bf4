import type { Names } from '@/api/record/names';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import type { KeyDetails, SaleState } from '@/api/record/secondHouse/listingParts';
import type { SecondHouseDetail, SecondHouseNo } from '@/api/record/secondHouse/secondHouseDetail';
import { readJson } from '@/api/value/readJson';
import { portraitOf } from '@/api/value/toUri';
import { listingName, transactionName } from '@/components/record/secondHouse/listingTexts';

/** A listing with what follows from it and from the names that came with it, as the sections of its page read it. */
export interface ToldListing extends SecondHouseDetail {
  secondHouseNo: string;
  name: string;
  transactionTypeName?: string;
  /** Missing where nothing is known of a key. */
  keyInfo?: KeyDetails & { keyTypeName?: string; keyOwnerObject?: Partial<EmployeeRecord> };
  saleInfo?: SaleState;
  /** Its room and its owner are known. */
  bsFlag: boolean;
  /** The dictionary that came with it. */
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

/** An employee as the dictionary tells of one, with a picture; empty for somebody whom it lacks. */
export function employeeIn(names: Names, employeeId: string): Partial<EmployeeRecord> {
  const found = names[employeeId];
  return found ? { ...(found as Partial<EmployeeRecord>), photo: portraitOf(found.photo, found.gender) } : {};
}

/** What the dictionary calls the ids in a text's content: `loans` becomes `loansName`. */
export const namesIn = <Content extends object>(content: Content, names: Names) =>
  Object.fromEntries(
    Object.entries(content).flatMap(([key, id]) => {
      const name = typeof id === 'string' && id.startsWith('KV') ? names[id]?.name : undefined;
      return name ? [[`${key}Name`, name]] : [];
    }),
  ) as { [Key in keyof Content & string as `${Key}Name`]?: string };
