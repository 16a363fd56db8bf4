/*
 * Draws one script as a card that works in two settings: in a plain list it is touchable and calls
 * onPress, while in a picker it only shows whether it is selected. The community's name and
 * picture are read from the JSON text in the script's houseJson. Its height is tied to
 * scriptHeight, which the list uses for its rows.
 */
import { StyleSheet, View } from 'react-native';
import type { CallScript, ScriptHouse } from '@/api/record/call/callScript';
import { readJson } from '@/api/value/readJson';
import type { SelectMode } from '@/components/list/useSelection';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors, radii, spacings } from '@/components/ui/theme';
import { ScriptWriter } from '../../script/ScriptWriter';

interface ScriptItemProps {
  script: CallScript;
  /** Set in a picker, where a tap chooses the row. */
  selectMode?: SelectMode;
  /**
   * Matters only together with selectMode, since no mark is drawn without it.
   */
  isActive?: boolean;
  /**
   * Not called in a picker, where the frame gets no press handler.
   */
  onPress(): void;
}

/** The height of each row, with the gap above it. */
export const scriptHeight = 118;

/** A script, the community that it is about, and who wrote it. */
export function ScriptItem({ script, selectMode, isActive, onPress }: ScriptItemProps) {
  const { name, image } = readJson<ScriptHouse>(script.houseJson);
  // A picker row is a plain View, so the card doesn't handle the tap itself and leaves it to what
  // surrounds it.
  const Frame = selectMode ? View : Touch;
  return (
    <Frame style={styles.card} {...(!selectMode && { onPress })}>
      {selectMode && <SelectMark isActive={isActive} />}
      <View style={styles.content}>
        <View style={styles.head}>
          <View style={styles.texts}>
            <Txt bold numberOfLines={3} style={styles.name}>
              {script.scriptName || '—'}
            </Txt>
            <Txt size={10} color="c9" numberOfLines={1} style={styles.community}>
              {name}
            </Txt>
          </View>
          <HouseThumb url={image} style={styles.picture} />
        </View>
        <ScriptWriter script={script} />
      </View>
    </Frame>
  );
}

/**
 * The top margin and minHeight add up to scriptHeight, 118, so a change to one needs a change to
 * the other. The community's minimum width and height keep its pill in shape when there is no
 * name.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: scriptHeight - spacings.card,
    marginTop: spacings.card,
    marginHorizontal: spacings.page,
    padding: 10,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
  },
  content: { flex: 1, gap: 8 },
  head: { flexDirection: 'row', gap: 10 },
  texts: { flex: 1, minHeight: 60, justifyContent: 'space-between' },
  name: { lineHeight: 20 },
  community: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    minWidth: 24,
    minHeight: 16,
    paddingHorizontal: 8,
    lineHeight: 16,
    borderRadius: 8,
    backgroundColor: colors.bg,
    overflow: 'hidden',
  },
  picture: { width: 70, height: 50 },
});
