/*
 * Lets the user turn three wheels to a building, a unit and a room, and reports the home on
 * confirming. The state holds only the positions of the wheels; on each render `wheelsAt` derives
 * from them what every wheel offers and where it rests. `positionOf` does the reverse once, to
 * start from the home already chosen.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { buildingOf, readRoomKey } from '@/api/value/roomKey';
import { Wheel } from '@/components/picker/Wheel';
import { WheelRow } from '@/components/picker/WheelRow';
import { Popup } from '@/components/ui/dialog/Popup';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import {
  buildingsOffered,
  type CommunityBuildings,
  type RoomChoice,
  roomChoice,
  roomsOffered,
  unitsOffered,
} from './roomNames';

interface ChoiceProps {
  community: CommunityBuildings;
  /** The key of the home that is chosen already. */
  roomNo?: string;
  onChange(choice: RoomChoice): void;
  onClose(visible: false): void;
}

interface RoomNumberPickerProps extends ChoiceProps {
  visible: boolean;
  title?: string;
}

/** Picks a home of a new house: its building, its unit and its room, counted in each unit. */
export function RoomNumberPicker({ visible, title, ...choice }: RoomNumberPickerProps) {
  return (
    <Popup visible={visible} title={title} onClose={choice.onClose}>
      <Choice {...choice} />
    </Popup>
  );
}

/**
 * Indexes into what the wheels offer, counted from 0: unit 1 stands at 0.
 */
type Position = readonly [building: number, unit: number, room: number];

function Choice({ community, roomNo, onChange, onClose }: ChoiceProps) {
  // Runs only when `Choice` mounts; a `roomNo` that changes later doesn't move the wheels.
  const [position, setPosition] = useState(() => positionOf(roomNo, community));
  const { buildings, units, rooms, at } = wheelsAt(position, community);
  // Taken from `at` rather than from the state, so the next turn of a wheel stores positions that
  // fit the current offers.
  const [building, unit, room] = at;
  // Undefined `value` when the wheel has no rooms; confirming is disabled as long as no choice
  // comes out.
  const chosen = roomChoice(rooms[room]?.value, community);
  const labels = (offers: readonly { label: string }[]) => offers.map(({ label }) => label);

  return (
    <View>
      <WheelRow>
        <Wheel items={labels(buildings)} at={building} onChange={(next) => setPosition([next, unit, room])} />
        <Wheel items={labels(units)} at={unit} onChange={(next) => setPosition([building, next, room])} />
        <Wheel items={labels(rooms)} at={room} onChange={(next) => setPosition([building, unit, next])} />
      </WheelRow>
      <BottomActions
        disabled={!chosen}
        onLeft={() => onClose(false)}
        onRight={() => {
          // The choice is reported before the popup is told to close.
          if (chosen) onChange(chosen);
          onClose(false);
        }}
      />
    </View>
  );
}

/** What the wheels offer; where another building has fewer units or rooms, they rest on the last. */
function wheelsAt([building, unit, room]: Position, community: CommunityBuildings) {
  // With 3 offers a position of 5 becomes 2; with none, the inner minimum is -1 and the result 0.
  const within = (at: number, offers: readonly unknown[]) => Math.max(0, Math.min(at, offers.length - 1));
  const buildings = buildingsOffered(community.buildings);
  const chosen = buildings[building]?.value;
  const units = chosen ? unitsOffered(chosen) : [];
  const unitAt = within(unit, units);
  const chosenUnit = units[unitAt]?.value;
  const rooms = chosen && chosenUnit ? roomsOffered(chosen, chosenUnit) : [];
  return { buildings, units, rooms, at: [building, unitAt, within(room, rooms)] as const };
}

/** Where the wheels stand on a home; on the first one without it. */
function positionOf(roomNo: string | undefined, community: CommunityBuildings): Position {
  const key = readRoomKey(roomNo);
  const buildings = buildingsOffered(community.buildings).map(({ value }) => value);
  const found = key && buildingOf(key, buildings);
  // Covers a missing or unreadable key as well as a building that isn't offered.
  if (!found) return [0, 0, 0];
  const room = roomsOffered(found, key.unit).findIndex(({ value }) => value === roomNo);
  // Unit numbers count from 1, hence the step down. A room that isn't found gives -1, which
  // becomes the first room.
  return [buildings.indexOf(found), key.unit - 1, Math.max(0, room)];
}
