import type { Names } from '@/api/record/names';
import type { RentTerms } from '@/api/record/secondHouse/listingParts';
import type { SecondHouseDetail, SecondHouseEdit } from '@/api/record/secondHouse/secondHouseDetail';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { useRecord } from '@/components/record/useRecord';
import { readFirst, withKeys } from '@/store/readFirst';

/** The screen of a section's editor. */
interface EditorScreen {
  route: { name: string; params: { id: string } };
  navigation: { goBack(): void };
  title: string;
}

interface ListingSection<Values> {
  columns: readonly (keyof SecondHouseDetail)[];
  /** Turns the listing into the form's values. */
  read(listing: SecondHouseDetail, names: Names): Values;
  /** The fields that are worked out whenever the user changes one. */
  follow?(changed: keyof Values, values: Partial<Values>, listing: SecondHouseDetail): Partial<Values>;
  /** The fields to send. If something is wrong, it tells the user and answers nothing. */
  send(values: Partial<Values>, listing: SecondHouseDetail): Omit<SecondHouseEdit, 'secondHouseNo'> | undefined;
  /** The part of `rentJson` that this section edits; `columns` must name `rentJson` then. */
  rentTerms?(values: Partial<Values>): RentTerms;
}

/**
 * The fields that `follow` has worked out, each with the one that the user had changed: an average price, for example,
 * with the total price. A field that the user has changed since is undefined.
 */
type WorkedOut<Values> = Record<string, keyof Values | undefined>;

const columnOf = (field: string) => field.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);

/**
 * Edits one section of a listing: loads its columns, and writes only its fields. Those that weren't changed are sent as
 * they are stored by then.
 *
 *     const { page, form } = useListingEditor(props, section);
 *     return <EditorPage {...page}>{form && <Form {...form} forms={forms} />}</EditorPage>;
 *
 * What stands beside the form is drawn from `values` and changes them with `change`.
 */
export function useListingEditor<Values extends object>(
  { route, navigation, title }: EditorScreen,
  section: ListingSection<Values>,
) {
  const { id } = route.params;
  const query = { shNo: id, selectColumns: section.columns.map(columnOf).join('|') };
  const record = useRecord({ fetchName: 'secondHouseDetail', params: query });
  const { data: listing, names } = record;
  const editor = useFormEditor<Values & { workedOut?: WorkedOut<Values> }>({
    route,
    navigation,
    about: id,
    record,
    opened: listing && section.read(listing, names),
    note: 'workedOut',
    follow(changed: keyof Values, values) {
      const further = listing && section.follow?.(changed, values, listing);
      if (!further) return;
      const workedOut: WorkedOut<Values> = { ...values.workedOut, [changed]: undefined };
      for (const field of Object.keys(further)) workedOut[field] = changed;
      return { ...further, workedOut: Object.values(workedOut).some(Boolean) ? workedOut : undefined };
    },
    save(values, write, onto) {
      if (!listing || !section.send(values, listing)) return;
      write({
        fetchName: 'updateSecondHouse',
        params: { secondHouseNo: id },
        // All fields of the section are sent, so those that weren't changed are read first.
        readFirst: readFirst('secondHouseDetail', query, (now, newNames) => {
          const edited = onto(section.read(now, newNames));
          // Works these fields out again: the area, for example, may have changed, and a price depends on it.
          for (const changed of Object.values(edited.workedOut ?? {}))
            if (changed) Object.assign(edited, section.follow?.(changed, edited, now));
          const fields = section.send(edited, now);
          const terms = section.rentTerms?.(edited);
          return fields && { ...fields, ...(terms && { rentJson: withKeys<RentTerms>(now.rentJson, terms) }) };
        }),
      });
    },
  });
  return { ...editor, page: { ...editor.page, title }, listing, names };
}
