/*
 * Lists the homes of one unit as rows, and a press on a row opens a picker that links a layout to
 * that home. The positions of all units belong to the parent. State here is the unit on view, the
 * index of the home being linked and whether the picker is open; link combines the first two to
 * find the entry to replace.
 */
import { useState } from 'react';
import type { BuildingRules, RoomPosition } from '@/api/record/community/building';
import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import { measured } from '@/api/value/knownAmount';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import { FieldFrame } from '@/components/form/FieldFrame';
import { RoomLayoutPickerModal } from '@/components/record/community/RoomLayoutPickerModal';
import { layoutRooms } from '@/components/record/house/building/layoutTexts';
import { UnitTabs } from '../UnitTabs';

interface UnitRoomLayoutGridProps {
  residentialQuarterNo: string;
  unitNum?: string;
  unitRule?: BuildingRules['unitRule'];
  positions: readonly RoomPosition[];
  handleChange(positions: RoomPosition[]): void;
}

/** Assigns layouts to the homes on a floor; the same ones apply to all floors of the unit. */
export function UnitRoomLayoutGrid({
  residentialQuarterNo,
  positions,
  handleChange,
  ...rules
}: UnitRoomLayoutGridProps) {
  const [unit, setUnit] = useState(1);
  const [linked, setLinked] = useState(0);
  const [picking, setPicking] = useState(false);
  // filter returns a new array, so sorting it leaves the parent's positions in their order.
  const homes = positions.filter((one) => one.unit === unit).sort((a, b) => a.index - b.index);

  const pick = (index: number) => {
    // The picker's answer holds only a layout, so the home it is meant for has to be remembered
    // before the picker opens.
    setLinked(index);
    setPicking(true);
  };
  const link = ({ roomLayoutNo, area, room, board, toilet, totalPrice }: RoomLayoutRecord) => {
    setPicking(false);
    // Only these fields are copied, which keeps the rest of the layout record out of the position
    // and so out of the draft.
    const layout = { roomLayoutNo, area, room, board, toilet, totalPrice };
    // Unit and index must both match: linking home 2 of unit 1 leaves home 2 of unit 2 alone. The
    // spread keeps the position's own unit and index.
    handleChange(positions.map((one) => (one.unit === unit && one.index === linked ? { ...one, ...layout } : one)));
  };

  return (
    <FieldFrame label="房间户型">
      <UnitTabs {...rules} unit={unit} setUnit={setUnit} />
      {homes.map((home) => (
        <ChoiceRow
          key={home.index}
          hiddenCard
          label={`${String(home.index).padStart(2, '0')}室`}
          subLabel="关联户型"
          text={layoutText(home)}
          placeholder="去关联"
          onPress={() => pick(home.index)}
        />
      ))}
      <RoomLayoutPickerModal
        residentialQuarterNo={residentialQuarterNo}
        visible={picking}
        title="关联户型"
        onClose={() => setPicking(false)}
        onConfirm={link}
      />
    </FieldFrame>
  );
}

/** "3室2厅1卫(89㎡)" */
function layoutText(home: RoomPosition): string | undefined {
  // Without a linked layout there is no text, and the row falls back to its placeholder.
  if (!home.roomLayoutNo) return undefined;
  const area = measured(home.area, '㎡');
  // An unknown area leaves out the brackets too, giving 3室2厅1卫 alone.
  return `${layoutRooms(home)}${area ? `(${area})` : ''}`;
}
