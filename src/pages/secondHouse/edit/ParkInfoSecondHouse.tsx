/*
 * Edits the parking details held in the JSON column `parkJson`. `fields` is the one list behind
 * loading, typing and saving, and `forms` lays out a row for each of its names.
 */
import type { Parking } from '@/api/record/secondHouse/listingParts';
import { readJson } from '@/api/value/readJson';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { Form } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import type { ScreenProps } from '@/components/ui/screen/route';
import { type FormValuesOf, sentOf, typedOf } from './fieldValues';
import { useListingEditor } from './useListingEditor';

/**
 * `as const` keeps the kinds as literals, from which `FormValuesOf` derives the form's types; as
 * plain strings they would not fit it.
 */
const fields = { stallType: 'text', garageType: 'text', remark: 'text' } as const;

const forms: FormFieldSchema<FormValuesOf<typeof fields>>[] = [
  {
    type: 'cardGroup',
    key: 'kinds',
    items: [
      { type: 'cardSelect', key: 'stallType', label: '车位类型', kvKey: 'KV609054941293576192112' },
      { type: 'cardSelect', key: 'garageType', label: '车库类型', kvKey: 'KV60905508970063462439' },
    ],
  },
  { type: 'cardTextArea', key: 'remark', label: '车位说明', multiline: true },
];

/** Edits where one can park; opened from the page of a listing. */
export function ParkInfoSecondHouse(props: ScreenProps<'ParkInfoSecondHouse'>) {
  const { page, form } = useListingEditor(props, {
    columns: ['secondHouseNo', 'parkJson'],
    read: ({ parkJson }) => typedOf(readJson<Parking>(parkJson), fields),
    // All three keys are sent even when empty: with only '1' chosen as `stallType`, the text is
    // {"stallType":"1","garageType":"","remark":""}.
    send: (values) => ({ parkJson: JSON.stringify(sentOf(values, fields)) }),
  });
  return <EditorPage {...page}>{form && <Form {...form} forms={forms} />}</EditorPage>;
}
