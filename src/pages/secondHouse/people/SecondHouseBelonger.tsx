/*
 * Joins the shared listing editor to the cards for a listing's five belonger places. `belongersOf`
 * turns the loaded columns into slots, `change` takes what the user picks, and `sentBelongers`
 * turns the slots back into columns on saving.
 */
import { EditorPage } from '@/components/form/editor/EditorPage';
import { BelongerPlaces } from '@/components/record/organization/BelongerPlaces';
import type { BelongerSlots } from '@/components/record/organization/belongerSlots';
import type { ScreenProps } from '@/components/ui/screen/route';
import { useListingEditor } from '../edit/useListingEditor';
import { belongersOf, belongerTitles, sentBelongers } from './listingBelongers';

/** Edits whom a listing belongs to; opened from its page. */
export function SecondHouseBelonger({ route, navigation }: ScreenProps<'SecondHouseBelonger'>) {
  // `sentBelongers` writes every place, so a column missing from this list would be read as empty
  // and then cleared.
  const { page, values, change } = useListingEditor<BelongerSlots>(
    { route, navigation, title: '归属信息' },
    {
      columns: [
        'secondHouseNo',
        'validSaleUser',
        'validSaleDepartment',
        'validRentUser',
        'validRentDepartment',
        'ascriptionManJson',
      ],
      read: belongersOf,
      send: sentBelongers,
    },
  );
  return (
    <EditorPage {...page}>
      <BelongerPlaces titles={belongerTitles} slots={values ?? {}} addText="设置" changeText="更换" onChange={change} />
    </EditorPage>
  );
}
