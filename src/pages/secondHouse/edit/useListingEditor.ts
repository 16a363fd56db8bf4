import { useRef, useState } from 'react';
import type { Names } from '@/api/record/names';
import type { RentTerms } from '@/api/record/secondHouse/listingParts';
import type { SecondHouseDetail, SecondHouseEdit } from '@/api/record/secondHouse/secondHouseDetail';
import { Toast } from '@/api/toast';
import { checkedValues } from '@/components/form/editor/checkedValues';
import { useSave } from '@/components/form/editor/useSave';
import type { FormHandle } from '@/components/form/Form';
import { useRecord } from '@/components/record/useRecord';
import { existing } from '@/components/record/WhenLoaded';
import { changesIn, readFirst, withKeys } from '@/store/readFirst';

/** What a section's editor is opened with. */
interface EditorScreen {
  route: { name: string; params: { id: string } };
  navigation: { goBack(): void };
  title: string;
}

interface ListingSection<Values> {
  columns: readonly (keyof SecondHouseDetail)[];
  /** What the editor starts with. */
  read(listing: SecondHouseDetail, names: Names): Values;
  /** What follows from a change that the user has made. */
  follow?(changed: keyof Values, values: Partial<Values>, listing: SecondHouseDetail): Partial<Values>;
  /** The fields of this section, or nothing after it has told the user what is wrong. */
  send(values: Partial<Values>, listing: SecondHouseDetail): Omit<SecondHouseEdit, 'secondHouseNo'> | undefined;
  /** Those terms of the rent that are this section's; `rentJson` is among its columns. */
  rentTerms?(values: Partial<Values>): RentTerms;
}

const columnOf = (field: string) => field.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);

/**
 * Edits one section of a listing: loads its columns, and writes its fields alone, those that weren't changed as they are
 * by then.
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
  const query = { shNo: id, selectColumns: ['secondHouseNo', ...section.columns].map(columnOf).join('|') };
  const record = existing(useRecord({ fetchName: 'secondHouseDetail', params: query }));
  const listing = record.data;
  const stored = listing && section.read(listing, record.names);
  const { unsaved, keep, save, saving, leave } = useSave<Partial<Values>>({ ...route, opened: stored });
  const [typed, setTyped] = useState(unsaved);
  const handle = useRef<FormHandle<Values>>(null);
  const values = stored && { ...stored, ...typed };

  const put = (next: Partial<Values>) => {
    setTyped(next);
    keep(next);
  };
  const change = (part: Partial<Values>) => {
    handle.current?.updateData(part);
    put({ ...values, ...part } as Partial<Values>);
  };
  const changeValue = (key: string, _value: unknown, now: Partial<Values>) => {
    const further = listing && section.follow?.(key as keyof Values, now, listing);
    if (further) handle.current?.updateData(further);
    put({ ...now, ...further });
  };
  const write = () => {
    const checked = handle.current ? checkedValues(handle.current) : values;
    if (!checked || !listing || !section.send(checked, listing)) return;
    const changes = changesIn(checked, stored);
    save(checked, {
      fetchName: 'updateSecondHouse',
      params: { secondHouseNo: id },
      // A colleague may have changed the rest of the section meanwhile.
      readFirst: readFirst('secondHouseDetail', query, (now, names) => {
        const edited = { ...section.read(now, names), ...changes };
        const fields = section.send(edited, now);
        const terms = section.rentTerms?.(edited);
        return fields && { ...fields, ...(terms && { rentJson: withKeys<RentTerms>(now.rentJson, terms) }) };
      }),
      success() {
        Toast.show('操作成功');
        leave(navigation.goBack);
      },
    });
  };

  return {
    page: { title, goBack: navigation.goBack, save: write, saving, record },
    /** Missing until the listing is there. */
    form: listing && { ref: handle, defaultValue: stored, unsaved: typed, changeValue },
    listing,
    names: record.names,
    values,
    change,
  };
}
