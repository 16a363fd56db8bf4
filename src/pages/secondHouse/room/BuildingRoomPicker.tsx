/*
 * Leads the user through building, unit and room in a popup and hands over the chosen home once it
 * is confirmed. `BuildingRoomPicker` loads the community's buildings and keeps the choice, and
 * `Steps` draws the current step and replaces the choice with each press. At the room step the
 * keys of homes that already have a listing are asked for, and those homes can't be chosen.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BuildingRecord } from '@/api/record/community/building';
import { EmptyLine } from '@/components/list/EmptyLine';
import { PickerRow, pickerRowHeight } from '@/components/picker/PickerRow';
import { StepTabs } from '@/components/picker/StepTabs';
import { keyPart, pickedName, unitsOffered } from '@/components/record/house/building/roomNames';
import { useCommunityBuildings } from '@/components/record/house/building/useCommunityBuildings';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { MoreLink } from '@/components/ui/button/MoreLink';
import { Popup } from '@/components/ui/dialog/Popup';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import type { Navigation } from '@/components/ui/screen/route';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { listingRooms, type RoomEntry } from './listingRooms';

type Step = 'building' | 'unit' | 'room';

/** The step on show, and what was chosen so far. Going back a step keeps the choice. */
interface Choice {
  step: Step;
  building?: BuildingRecord;
  /**
   * Undefined until a unit is pressed; `Steps` then counts it as 0 in the label, the mark and the
   * request alike.
   */
  unit?: number;
  /**
   * Belongs to the building and unit beside it, so every change of step drops it.
   */
  room?: RoomEntry;
}

interface ChoiceProps {
  residentialQuarterNo: string;
  onChange(room: RoomEntry): void;
  onClose(visible: false): void;
}

/**
 * One shared object, which is never changed: each press makes a new choice.
 */
const start: Choice = { step: 'building' };

/**
 * Picks a home of a community that no listing is for yet. Closed and opened again it is where it was, unless the
 * buildings have changed meanwhile.
 */
export function BuildingRoomPicker({ visible, ...props }: ChoiceProps & { visible: boolean }) {
  const community = useCommunityBuildings(props.residentialQuarterNo);
  const buildings = community.data?.buildings;
  // The choice is kept together with the buildings it was made from. When another array arrives,
  // the comparison below fails and the picker is back at `start`, so no building of an old list
  // stays chosen. The state sits outside the popup and so outlasts its closing.
  const [kept, setKept] = useState({ buildings, choice: start });
  return (
    <Popup visible={visible} title="选择房号" onClose={props.onClose}>
      <View style={styles.content}>
        <WhenLoaded record={community}>
          <Steps
            {...props}
            buildings={buildings ?? []}
            choice={kept.buildings === buildings ? kept.choice : start}
            choose={(choice) => setKept({ buildings, choice })}
          />
        </WhenLoaded>
      </View>
    </Popup>
  );
}

interface StepsProps extends ChoiceProps {
  buildings: readonly BuildingRecord[];
  choice: Choice;
  choose(choice: Choice): void;
}

/** A component of its own, so that each opening asks anew which homes are taken. */
function Steps({ residentialQuarterNo, buildings, choice, choose, onChange, onClose }: StepsProps) {
  const { step, building, unit = 0, room } = choice;
  const navigation = useNavigation<Navigation>();
  // A request is named only at the room step, when building and unit are settled. The building
  // goes as `keyPart`, not as the name that is shown.
  const taken = useRecord({
    fetchName: step === 'room' ? 'existRoomKey' : undefined,
    params: { residentialQuarterNo, buildingName: building ? keyPart(building) : '', unitNumber: unit },
  });
  // False until the answer is there, so nothing can be chosen or confirmed before. It also covers
  // a kept choice: if the room was taken while the popup was closed, the confirm button is
  // disabled.
  const isFree = ({ key }: RoomEntry) => taken.data !== undefined && !taken.data.includes(key);
  const units = building ? unitsOffered(building) : [];

  // Back at the units, building and unit stay marked; back at the buildings, just the building
  // does. The room is dropped either way.
  const goBack = (to: Step) => choose({ step: to, building, ...(to === 'unit' && { unit }) });
  // Closes the popup first, so it doesn't stand open over the pushed screen or on the return from
  // it.
  const addBuilding = () => {
    onClose(false);
    navigation.push('CommunityBuildInfo', { residentialQuarterNo });
  };
  const confirm = () => {
    if (room) onChange(room);
    onClose(false);
  };

  return (
    <>
      <StepTabs
        tabs={[
          { step: 'building', label: building ? pickedName(building) : '请选择楼栋' },
          {
            step: 'unit',
            label: units.find(({ value }) => value === unit)?.label ?? '请选择单元',
            disabled: step === 'building',
          },
          { step: 'room', label: room?.name ?? '请选择房号', disabled: step !== 'room' },
        ]}
        active={step}
        onPress={goBack}
      />
      {step === 'building' && (
        <Options
          empty="暂无可选楼栋"
          options={buildings.map((one) => ({
            key: one.buildingNo,
            name: pickedName(one),
            chosen: one.buildingNo === building?.buildingNo,
            // Pressing a building, even the one already marked, clears the unit, since unit
            // numbers mean nothing across buildings.
            onPress: () => choose({ step: 'unit', building: one }),
          }))}
        />
      )}
      {step === 'unit' && (
        <Options
          empty="暂无可选单元"
          options={units.map(({ label, value }) => ({
            key: String(value),
            name: label,
            chosen: value === unit,
            onPress: () => choose({ step: 'room', building, unit: value }),
          }))}
        />
      )}
      {step === 'room' && building && (
        <WhenLoaded record={taken}>
          <Options
            empty="暂无可选房号"
            options={listingRooms(building, unit).map((one) => ({
              key: one.key,
              name: one.name,
              chosen: one.key === room?.key,
              disabled: !isFree(one),
              // Stays at this step and only marks the room; `onChange` waits for `confirm`.
              onPress: () => choose({ ...choice, room: one }),
            }))}
          />
        </WhenLoaded>
      )}
      <View style={styles.link}>
        <MoreLink label="没有找到？去小区维护" onPress={addBuilding} />
      </View>
      <BottomActions disabled={!room || !isFree(room)} onLeft={() => onClose(false)} onRight={confirm} />
    </>
  );
}

interface Option {
  key: string;
  name: string;
  chosen: boolean;
  disabled?: boolean;
  onPress(): void;
}

/**
 * Every row must be exactly `pickerRowHeight` high, because the list computes positions instead of
 * measuring: the row with index 3 starts at three times that height. `key` is taken out of the
 * option since React doesn't pass it on as a prop.
 */
function Options({ options, empty }: { options: readonly Option[]; empty: string }) {
  return (
    <FlatList
      data={options}
      keyExtractor={({ key }) => key}
      getItemLayout={(_, index) => ({ length: pickerRowHeight, offset: pickerRowHeight * index, index })}
      renderItem={({ item: { key: _, ...option } }) => <PickerRow {...option} />}
      ListEmptyComponent={<EmptyLine room={110} text={empty} />}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  content: { height: 406, flexShrink: 1 },
  list: { height: 260, flexGrow: 0 },
  link: { alignItems: 'center', paddingVertical: 12 },
});
