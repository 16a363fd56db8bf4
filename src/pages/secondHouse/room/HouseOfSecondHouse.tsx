/*
 * Edits the home behind a listing: the room is chosen in `RoomNumberField`, the facts about it in
 * the form below. Both change the same values, which `useListingEditor` loads and saves. Whose
 * listing it is and whether it has a building yet decide how much can be changed.
 */
import { EditorPage } from '@/components/form/editor/EditorPage';
import { Form } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import { dictionary } from '@/components/record/dictionary';
import type { ScreenProps } from '@/components/ui/screen/route';
import { useAppInfo } from '@/store/useAppInfo';
import { type FormValuesOf, sentOf, typedOf } from '../edit/fieldValues';
import { amountRow } from '../edit/rows';
import { useListingEditor } from '../edit/useListingEditor';
import { useListingRight } from '../useListingRight';
import type { RoomEntry } from './listingRooms';
import { RoomNumberField } from './RoomNumberField';

const fields = {
  roomlayout: 'text',
  houseUse: 'text',
  houseArea: 'amount',
  houseSunriseId: 'text',
  sourceId: 'text',
} as const;

/**
 * `room` is no column of the listing, so it stays out of `fields` and has no row in `forms`;
 * `RoomNumberField` sets it through `change`.
 */
type Values = FormValuesOf<typeof fields> & {
  /** The home that the user has chosen in place of the listing's. */
  room?: RoomEntry;
};

const forms: FormFieldSchema<Values>[] = [
  {
    type: 'cardGroup',
    key: 'kind',
    items: [
      { type: 'cardHouseType', key: 'roomlayout', label: '户型' },
      { type: 'cardSelect', key: 'houseUse', label: '房屋用途', kvKey: dictionary.propertyType },
    ],
  },
  {
    type: 'cardGroup',
    key: 'facts',
    items: [
      { ...amountRow, key: 'houseArea', label: '面积', required: true },
      { type: 'cardSelect', key: 'houseSunriseId', label: '朝向', kvKey: dictionary.orientation },
      { type: 'cardSelect', key: 'sourceId', label: '来源', required: true, kvKey: 'KV601793399946739712963' },
    ],
  },
];

/** Edits which home a listing is for, and what that home is; opened from the page of the listing. */
export function HouseOfSecondHouse(props: ScreenProps<'HouseOfSecondHouse'>) {
  const companyId = useAppInfo((info) => info.cId);
  const mayChooseRoom = useListingRight('roomKey');
  // Some columns are loaded but not edited in the form: `companyId` and `buildingNo` decide what
  // is open, and `residentialQuarterNo` tells the room field which community to offer.
  const { page, form, listing, values, change } = useListingEditor<Values>(props, {
    columns: [
      'residentialQuarterNo',
      'secondHouseNo',
      'buildingNo',
      'buildingName',
      'unitNumber',
      'floorNum',
      'roomNumber',
      'roomlayout',
      'houseArea',
      'houseSunriseId',
      'sourceId',
      'houseUse',
      'companyId',
    ],
    // The layout is stored with '-' between its parts and edited with '|': '3-2-1' becomes '3|2|1'
    // here, and `send` turns it back. The two replacements must stay each other's reverse.
    read(stored) {
      const typed = typedOf(stored, fields);
      return { ...typed, roomlayout: typed.roomlayout.replaceAll('-', '|') };
    },
    // The chosen home's columns are spread last, so they win over equal names. Without a choice
    // the spread adds nothing, and the stored home isn't written.
    send: ({ room, roomlayout = '', ...values }) => ({
      ...sentOf({ ...values, roomlayout: roomlayout.replaceAll('|', '-') }, fields),
      ...room?.room,
    }),
  });
  // A listing counts as having a home once it has a `buildingNo`; the room alone isn't looked at.
  const hasRoom = Boolean(listing?.buildingNo);
  // In another company's listing only missing facts can be added.
  const isOpen = !hasRoom || listing?.companyId === companyId;

  // The room field needs both an open listing and the 'roomKey' right, whereas the form depends on
  // the listing alone.
  return (
    <EditorPage {...page}>
      <RoomNumberField
        residentialQuarterNo={listing?.residentialQuarterNo}
        room={values?.room}
        hasRoom={hasRoom}
        disabled={!isOpen || !mayChooseRoom}
        onChange={(room) => change({ room })}
      />
      {form && <Form {...form} forms={forms} limitedData={isOpen ? undefined : {}} />}
    </EditorPage>
  );
}
