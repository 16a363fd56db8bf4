import { useState } from 'react';
import { View } from 'react-native';
import { buildingOf, readRoomKey } from '@/api/value/roomKey';
import { Wheel } from '@/components/picker/Wheel';
import { WheelRow } from '@/components/picker/WheelRow';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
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

/** Where each wheel stands. */
interface Position {
  building: number;
  unit: number;
  room: number;
}

function Choice({ community, roomNo, onChange, onClose }: ChoiceProps) {
  const [start] = useState(() => positionOf(roomNo, community));
  const [turned, setTurned] = useKeptState<Position | undefined>('turned', undefined);
  const { buildings, units, rooms, at } = wheelsAt(turned ?? start, community);
  // The wheels may not offer the home that is chosen already: it stays until one is turned.
  const chosen = roomChoice((!turned && roomNo) || rooms[at.room]?.value, community);
  // The room is remembered while the wheel passes buildings that lack it.
  const turn = (change: Partial<Position>) => setTurned((newest = start) => ({ ...newest, ...change }));
  const labels = (offers: readonly { label: string }[]) => offers.map(({ label }) => label);

  return (
    <View>
      <WheelRow>
        <Wheel items={labels(buildings)} at={at.building} onChange={(building) => turn({ building })} />
        <Wheel items={labels(units)} at={at.unit} onChange={(unit) => turn({ unit })} />
        <Wheel items={labels(rooms)} at={at.room} onChange={(room) => turn({ room })} />
      </WheelRow>
      <BottomActions
        disabled={!chosen}
        onLeft={() => onClose(false)}
        onRight={() => {
          if (chosen) onChange(chosen);
          onClose(false);
        }}
      />
    </View>
  );
}

/** What the wheels offer; where another building has fewer units or rooms, they rest on the last. */
function wheelsAt({ building, unit, room }: Position, community: CommunityBuildings) {
  const within = (at: number, offers: readonly unknown[]) => Math.max(0, Math.min(at, offers.length - 1));
  const buildings = buildingsOffered(community.buildings);
  const chosen = buildings[building]?.value;
  const units = chosen ? unitsOffered(chosen) : [];
  const unitAt = within(unit, units);
  const chosenUnit = units[unitAt]?.value;
  const rooms = chosen && chosenUnit ? roomsOffered(chosen, chosenUnit) : [];
  return { buildings, units, rooms, at: { building, unit: unitAt, room: within(room, rooms) } };
}

/** Where the wheels stand on a home; on the first one without it. */
function positionOf(roomNo: string | undefined, community: CommunityBuildings): Position {
  const key = readRoomKey(roomNo);
  const buildings = buildingsOffered(community.buildings).map(({ value }) => value);
  const found = key && buildingOf(key, buildings);
  if (!found) return { building: 0, unit: 0, room: 0 };
  const room = roomsOffered(found, key.unit).findIndex(({ value }) => value === roomNo);
  return { building: buildings.indexOf(found), unit: key.unit - 1, room: Math.max(0, room) };
}
