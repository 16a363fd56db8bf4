import type { RentTerms } from '@/api/record/secondHouse/listingParts';
import { keysFirst } from '@/store/readFirst';

/**
 * For a write to a listing: changes these terms of its rent. Two editors and the list of what the home is furnished with
 * keep theirs in the same text, and none may undo what another has saved.
 */
export const changedRentTerms = (secondHouseNo: string, terms: RentTerms) =>
  keysFirst(
    'secondHouseDetail',
    { shNo: secondHouseNo, selectColumns: 'second_house_no|rent_json' },
    'rentJson',
    terms,
  );
