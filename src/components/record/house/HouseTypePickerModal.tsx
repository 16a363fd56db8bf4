/*
 * Shows a popup with a switch between kinds of houses and, below it, the list of the kind that is
 * active. Each list gets the same mode and handlers but its own menu id and query. What it
 * confirms passes through `confirm`, which gives every house a `houseNo`, hands them to the caller
 * and then closes the popup.
 */
import { useState } from 'react';
import type { CommunityQuery, CommunityRecord } from '@/api/record/community/community';
import type { NewHouseQuery, NewHouseRecord } from '@/api/record/newHouse/newHouse';
import type { SecondHouseQuery, SecondHouseRecord } from '@/api/record/secondHouse/secondHouse';
import type { SelectMode } from '@/components/list/useSelection';
import { ListPopup } from '@/components/picker/ListPopup';
import { CommunityList } from '../community/CommunityList';
import { NewHouseList } from '../newHouse/NewHouseList';
import { SecondHouseList } from '../secondHouse/SecondHouseList';
import { type HouseType, HouseTypeSwitch, houseTypes } from './HouseTypeSwitch';

type House = NewHouseRecord | CommunityRecord | SecondHouseRecord;
/** A chosen house of whatever kind, with its number under the one name. */
export type PickedHouse = House & { houseNo: string };

/**
 * All optional, so that a record of each kind fits. The order in `numberOf` matters: a listing
 * with `secondHouseNo` 'A1' and `residentialQuarterNo` 'Q9' becomes 'A1', not the number of its
 * community.
 */
interface HouseNumbers {
  secondHouseNo?: string;
  newHouseNo?: string;
  residentialQuarterNo?: string;
}

/** Listings and projects name their community, too. */
const numberOf = ({ secondHouseNo, newHouseNo, residentialQuarterNo = '' }: HouseNumbers) =>
  secondHouseNo || newHouseNo || residentialQuarterNo;

interface HouseTypePickerModalProps {
  visible: boolean;
  title?: string;
  /**
   * The first one is active at the start; left out, all three kinds are offered.
   */
  types?: readonly HouseType[];
  selectMode?: SelectMode;
  /** The caller hides the picker, after a choice too. */
  onClose(visible?: false): void;
  /** The houses chosen, which are all of one kind. */
  onConfirm(houses: PickedHouse[]): void;
  newHouseMenuId?: string;
  newHouseExtraParams?: NewHouseQuery;
  communityMenuId?: string;
  communityExtraParams?: CommunityQuery;
  secondHouseMenuId?: string;
  secondHouseExtraParams?: SecondHouseQuery;
}

/** Picks houses of one kind from their list. */
export function HouseTypePickerModal({
  types = Object.values(houseTypes),
  selectMode = 'single',
  ...props
}: HouseTypePickerModalProps) {
  const { visible, title, onClose, onConfirm } = props;
  // `types` is read only on the first render, so a later change of it doesn't move the switch.
  const [type, setType] = useState(types[0]);
  const confirm = (houses: House[]) => {
    // Copies each house, so the records of the list stay unchanged.
    onConfirm(houses.map((house) => ({ ...house, houseNo: numberOf(house) })));
    onClose(false);
  };
  // Only one list is mounted at a time; a change of kind discards the state inside the one before.
  const list = { selectMode, onClose, onConfirm: confirm };
  return (
    <ListPopup visible={visible} title={title} onClose={onClose}>
      <HouseTypeSwitch types={types} activeKey={type} setActiveKey={setType} />
      {type === houseTypes.newHouse && (
        <NewHouseList {...list} menuId={props.newHouseMenuId} extraParams={props.newHouseExtraParams} />
      )}
      {type === houseTypes.community && (
        <CommunityList {...list} menuId={props.communityMenuId} extraParams={props.communityExtraParams} />
      )}
      {type === houseTypes.secondHouse && (
        <SecondHouseList {...list} menuId={props.secondHouseMenuId} extraParams={props.secondHouseExtraParams} />
      )}
    </ListPopup>
  );
}
