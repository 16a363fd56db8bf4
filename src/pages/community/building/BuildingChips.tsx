/*
 * Draws one chip per building and reports a press with the whole record instead of its number. The
 * selection lives with the caller: activeInfo comes in, setActiveInfo goes out, and the two are
 * matched by buildingNo.
 */
import { StyleSheet, View } from 'react-native';
import type { BuildingRecord } from '@/api/record/community/building';
import { buildingLabel } from '@/components/record/house/building/buildingNames';
import { Txt } from '@/components/ui/Txt';
import { TabStrip } from '@/components/ui/tab/TabStrip';
import { colors } from '@/components/ui/theme';

interface BuildingChipsProps {
  infos: readonly BuildingRecord[];
  activeInfo?: BuildingRecord;
  setActiveInfo(building: BuildingRecord): void;
}

/** Tabs for the buildings of a community. */
export function BuildingChips({ infos, activeInfo, setActiveInfo }: BuildingChipsProps) {
  // Two buildings can have the same name.
  const tabs = infos.map((info) => ({ key: info.buildingNo, label: buildingLabel(info), info }));
  // A building whose label comes out empty still gets a dash, so its chip can be seen and pressed.
  return (
    <View style={styles.strip}>
      <TabStrip
        tabs={tabs}
        activeTab={activeInfo?.buildingNo}
        changeTab={({ info }) => setActiveInfo(info)}
        gutter={gap / 2}
        renderItem={({ label }, isActive) => (
          <Txt size={12} color={isActive ? 'primary' : 'c6'} style={[styles.chip, isActive && styles.active]}>
            {label || '—'}
          </Txt>
        )}
      />
    </View>
  );
}

/**
 * Half of this is the gutter and the same half a negative margin, here 5 and -5, so both change
 * together. It has to stand above styles, which reads it as the module loads.
 */
const gap = 10;

const styles = StyleSheet.create({
  strip: { marginHorizontal: -gap / 2 },
  chip: {
    minWidth: 44,
    lineHeight: 30,
    paddingHorizontal: 10,
    borderRadius: 6,
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: colors.bg,
  },
  active: { backgroundColor: colors.bg3 },
});
