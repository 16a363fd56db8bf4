/*
 * Shows the homes of one unit as a grid of four columns, with tabs to change the unit. The chosen
 * unit is the only state; positionsOf derives its homes from the building on each render, so a
 * reloaded record shows at once.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BuildingRecord, RoomPosition } from '@/api/record/community/building';
import { measured } from '@/api/value/knownAmount';
import { Empty } from '@/components/list/Empty';
import { positionsOf, rulesOf, throughFloor } from '@/components/record/house/building/buildingNames';
import { knownRooms } from '@/components/record/house/building/layoutTexts';
import { FitTxt } from '@/components/ui/FitTxt';
import { Grid } from '@/components/ui/Grid';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { UnitTabs } from './UnitTabs';

/** The layouts of the homes in each unit of a building. */
export function UnitRoomRows({ building }: { building: BuildingRecord }) {
  // Units count from 1, as the keys of UnitTabs do. The state outlives a change of the building
  // prop, which is why the parent gives this component a key.
  const [unit, setUnit] = useState(1);
  const positions = positionsOf(building, unit);
  return (
    <View style={styles.rooms}>
      <UnitTabs unitNum={building.unitNum} unitRule={rulesOf(building).unitRule} unit={unit} setUnit={setUnit} />
      {positions.length > 0 ? (
        <Grid
          columns={4}
          gutter={6}
          items={positions.map((position) => (
            <Room key={position.index} position={position} number={throughFloor(position, building.floorNum)} />
          ))}
        />
      ) : (
        <Empty tips="暂无关联户型~" />
      )}
    </View>
  );
}

/**
 * Numbers have at least two digits: 3 becomes 03, while 101 stays as it is. An unknown area shows
 * a dash, and a home without known rooms shows 未关联.
 */
const Room = ({ position, number }: { position: RoomPosition; number: number }) => (
  <View style={styles.room}>
    <Txt bold>{String(number).padStart(2, '0')}</Txt>
    <FitTxt size={12} color="c6">
      {measured(position.area, '㎡') ?? '—'}
    </FitTxt>
    <FitTxt size={12} color="c6">
      {knownRooms(position) || '未关联'}
    </FitTxt>
  </View>
);

const styles = StyleSheet.create({
  rooms: { gap: 10 },
  room: { alignItems: 'center', gap: 4, paddingVertical: 8, borderRadius: 8, backgroundColor: colors.bg },
});
