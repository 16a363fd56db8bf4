/*
 * Shows the community that a script is tied to and opens a picker for another one. The block keeps
 * only whether the picker is open: the community comes in as `houseJson`, and a choice goes out
 * through `choose`, so the display changes only when the parent passes new text.
 */
import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScriptHouse } from '@/api/record/call/callScript';
import type { CommunityRecord } from '@/api/record/community/community';
import { knownAmount } from '@/api/value/knownAmount';
import { readJson } from '@/api/value/readJson';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import { CommunityPickerModal } from '@/components/record/community/CommunityPickerModal';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { Txt } from '@/components/ui/Txt';

interface ScriptHouseBlockProps {
  /** JSON text of a `ScriptHouse`. */
  houseJson?: string;
  /**
   * Gets the whole community record; reducing it to a `ScriptHouse` is left to the parent.
   */
  choose(community: CommunityRecord): void;
}

/** The community that a script is about. */
export function ScriptHouseBlock({ houseJson, choose }: ScriptHouseBlockProps) {
  // `houseId` alone decides whether there is a house: without it the link offers to choose instead
  // of to change, and no card is drawn.
  const { houseId, image, name, price, tips } = readJson<ScriptHouse>(houseJson);
  const [picking, setPicking] = useState(false);
  const link = <FieldAction icon={ArrowLeftRight} label={houseId ? '更换' : '选择'} onPress={() => setPicking(true)} />;
  // The no-break space keeps price and unit on one line. The picker confirms with a list, of which
  // the first entry counts; an empty list changes nothing.
  return (
    <FieldFrame label="关联房源" required right={link}>
      {houseId && (
        <View style={styles.house}>
          <HouseThumb url={image} style={styles.picture} />
          <View style={styles.texts}>
            <Txt bold>{name || '—'}</Txt>
            <Txt size={12} color="primary">{`${knownAmount(price) ?? '—'}\u00A0元/㎡`}</Txt>
            <Txt size={12} color="c9" numberOfLines={2}>
              {tips || '—'}
            </Txt>
          </View>
        </View>
      )}
      <CommunityPickerModal
        visible={picking}
        title="选择小区"
        onClose={() => setPicking(false)}
        onConfirm={([community]) => community && choose(community)}
      />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  house: { flexDirection: 'row', gap: 10, paddingHorizontal: 12, paddingBottom: 12 },
  picture: { width: 84, height: 64 },
  texts: { flex: 1, justifyContent: 'space-between', gap: 2 },
});
