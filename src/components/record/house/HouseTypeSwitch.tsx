import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';

export const houseTypes = { newHouse: 1, community: 2, secondHouse: 3 } as const;
export type HouseType = (typeof houseTypes)[keyof typeof houseTypes];

const names = { 1: '新房', 2: '小区', 3: '二手房' };

interface HouseTypeSwitchProps {
  types: readonly HouseType[];
  activeKey?: HouseType;
  setActiveKey(type: HouseType): void;
}

/** Chooses one of a few kinds of house. */
export const HouseTypeSwitch = ({ types, activeKey, setActiveKey }: HouseTypeSwitchProps) => (
  <View style={styles.row}>
    {types.map((kind) => {
      const isActive = kind === activeKey;
      return (
        <Touch
          key={kind}
          accessibilityRole="tab"
          accessibilityState={{ selected: isActive }}
          style={[styles.segment, isActive && styles.active]}
          onPress={() => !isActive && setActiveKey(kind)}
        >
          <Txt color={isActive ? 'cf' : 'c6'}>{names[kind]}</Txt>
        </Touch>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginHorizontal: spacings.page,
    marginVertical: spacings.card,
    borderRadius: 16,
    backgroundColor: colors.cf,
    overflow: 'hidden',
  },
  segment: { flex: 1, height: 32, alignItems: 'center', justifyContent: 'center' },
  active: { backgroundColor: colors.bg1 },
});
