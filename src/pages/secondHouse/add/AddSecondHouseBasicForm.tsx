/*
 * Enters the home in the first step: community, room, layout and the facts and prices in the form.
 * The listing belongs to the parent. Choices made outside the form go through put, which also
 * updates the form's fields, while typing in the form comes back through changeValue, together
 * with what followingEdit derives from it. The parent asks for errors through the ref before it
 * opens the next step.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import { Form, type FormHandle } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import { CommunityPickerModal } from '@/components/record/community/CommunityPickerModal';
import { dictionary } from '@/components/record/dictionary';
import { amountRow, tradeRow } from '../edit/rows';
import { RoomNumberField } from '../room/RoomNumberField';
import { CommunityAliasEditor } from './CommunityAliasEditor';
import { LayoutPictureField } from './LayoutPictureField';
import {
  type ChangeListing,
  type EnteredListing,
  followingEdit,
  isLet,
  isSold,
  isValid,
  type StepHandle,
  withAlias,
  withCommunity,
  withLayout,
} from './newListing';

interface AddSecondHouseBasicFormProps {
  ref: Ref<StepHandle>;
  listing: EnteredListing;
  change: ChangeListing;
}

/** The first step of a new listing: the home, its facts and its price. */
export function AddSecondHouseBasicForm({ ref, listing, change }: AddSecondHouseBasicFormProps) {
  const { community, home, layout, leftOut } = listing;
  const residentialQuarterNo = community?.residentialQuarterNo;
  const [picking, setPicking] = useState(false);
  const form = useRef<FormHandle<EnteredListing>>(null);

  // The handle is renewed on each render, so validate sees the current listing. A missing room is
  // an error only while the house status is the valid one. The messages keep the order of the
  // screen: community, room, form.
  useImperativeHandle(ref, () => ({
    validate: () => [
      ...(community ? [] : ['请选择小区']),
      ...(home || !isValid(listing) ? [] : ['请选择房号']),
      ...(form.current?.validate().errors ?? []),
    ],
  }));
  /** Changes the listing and the fields of the form together. */
  const put = (part: Partial<EnteredListing>) => {
    // A choice can change fields the form shows. With a typed total of 180 (万元), a layout of 60㎡
    // brings the area '60' and the unit price '30000', and both must appear in the fields as well
    // as in the listing.
    form.current?.updateData(part);
    change(part);
  };

  // New aliases arrive after a request, so they are merged into the newest listing rather than the
  // one of this render. If another community has been chosen by then, withAlias changes nothing.
  return (
    <>
      <ChoiceRow required label="选择小区" text={community?.residentialQuartersName} onPress={() => setPicking(true)} />
      <CommunityPickerModal
        visible={picking}
        title="选择小区"
        onClose={() => setPicking(false)}
        onConfirm={([chosen]) => chosen && put(withCommunity(listing, { ...chosen }))}
      />
      <CommunityAliasEditor
        community={community}
        onChange={(of, alias) => change((newest) => withAlias(newest, of, alias))}
      />
      <RoomNumberField
        required={isValid(listing)}
        residentialQuarterNo={residentialQuarterNo}
        room={home}
        onChange={(chosen) => put({ home: chosen })}
      />
      <LayoutPictureField
        residentialQuarterNo={residentialQuarterNo}
        layout={layout}
        leftOut={leftOut}
        onChoose={(chosen: RoomLayoutRecord) => put(withLayout(listing, chosen))}
        onLeaveOut={(sources) => put({ leftOut: sources })}
      />
      <Form
        ref={form}
        forms={forms}
        defaultValue={listing}
        follow={followingEdit}
        changeValue={(_field, _value, _entered, changed) => change(changed)}
      />
    </>
  );
}

/**
 * The keys of the room options have the form that withLayout builds, so '3|2|1' stands for 3
 * rooms, 2 halls and 1 toilet. newListing sends it as '3-2-1'.
 */
const forms: FormFieldSchema<EnteredListing>[] = [
  {
    type: 'cardHouseType',
    key: 'room',
    label: '户型',
    required: true,
    options: [
      { label: '2-2-1', key: '2|2|1' },
      { label: '3-2-1', key: '3|2|1' },
      { label: '4-2-2', key: '4|2|2' },
    ],
  },
  { type: 'cardSelect', key: 'houseStatusId', label: '房屋状态', required: true, kvKey: dictionary.listingStatus },
  { ...tradeRow, key: 'tradeType' },
  {
    type: 'cardGroup',
    key: 'facts',
    items: [
      { type: 'cardSelect', key: 'decorateType', label: '装修情况', required: true, kvKey: dictionary.decorateType },
      { ...amountRow, key: 'area', label: '面积(㎡)', required: true },
    ],
  },
  {
    type: 'cardGroup',
    key: 'prices',
    // Each trade type except rent counts as sold, and each except sale as let. A type that is
    // neither therefore shows the sale prices and the rent together.
    hidden: (listing) => !isSold(listing),
    items: [
      { ...amountRow, key: 'totalPrice', label: '总价(万元)', required: true },
      { ...amountRow, key: 'avgPrice', label: '单价(元/㎡)', required: true },
    ],
  },
  {
    ...amountRow,
    key: 'rentPrice',
    label: '租金总价(元/月)',
    required: true,
    // Uses the same test as newListing, so the rent is sent just when this field is shown.
    hidden: (listing) => !isLet(listing),
  },
];
