/*
 * Edits one link between a Douyin id and a new house in a sheet, and sends it to the backend.
 * `EditorSheet` holds the draft: it hands it to the form with a `change` function, asks
 * `isComplete` whether it is ready, and calls `save` with it. The form writes one field at a time,
 * the id from the text input and the house from `HouseBox`, which opens a picker of its own. The
 * owner decides whether the sheet is visible.
 */
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';
import { knownAmount } from '@/api/value/knownAmount';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { houseLine } from '@/components/record/house/houseFacts';
import { NewHousePickerModal } from '@/components/record/newHouse/NewHousePickerModal';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TxtInput } from '@/components/ui/TxtInput';
import { colors, radii, spacings } from '@/components/ui/theme';

interface DouyinRelationSheetProps {
  visible: boolean;
  /**
   * Called just with false, so an owner can pass the setter of its own boolean state directly.
   */
  onClose(visible: false): void;
}

/**
 * The complete draft. While the user is filling it in, either field may be missing, which is why
 * the form and `save` give the id a default and treat the house as optional.
 */
interface Relation {
  /**
   * Kept and sent as the text that was typed. The numeric keyboard is only a help: it doesn't
   * check the input, and `isComplete` asks for no more than that it isn't empty.
   */
  promotionId: string;
  /**
   * The whole record is kept, because the box shows its picture, name and price; `save` sends its
   * `newHouseNo` alone.
   */
  house: NewHouseRecord;
}

/** Says which new house a Douyin account promotes. */
export const DouyinRelationSheet = ({ visible, onClose }: DouyinRelationSheetProps) => (
  <EditorSheet<Relation>
    visible={visible}
    title="建立关联"
    about="company"
    okText="确认关联"
    isComplete={({ promotionId, house }) => Boolean(promotionId && house)}
    save={({ promotionId = '', house }, write) =>
      write({
        fetchName: 'addDyRelation',
        params: { promotionId, houseNo: house?.newHouseNo ?? '' },
      })
    }
    onClose={onClose}
  >
    {({ promotionId = '', house }, change) => (
      <View style={styles.sheet}>
        <View style={[styles.box, styles.row]}>
          <Txt>抖音ID</Txt>
          <TxtInput
            value={promotionId}
            onChangeText={(typed) => change({ promotionId: typed })}
            placeholder="请输入"
            placeholderTextColor={colors.c9}
            keyboardType="numeric"
            style={styles.input}
          />
        </View>
        <HouseBox house={house} onChange={(chosen) => change({ house: chosen })} />
      </View>
    )}
  </EditorSheet>
);

/**
 * Keeps no house itself: it shows the one in the draft and reports a new choice through
 * `onChange`. The picker confirms with a list, of which the first is taken; an empty list changes
 * nothing, so the earlier house stays. Choosing again replaces the house.
 */
function HouseBox({ house, onChange }: { house?: NewHouseRecord; onChange(house: NewHouseRecord): void }) {
  // Only says whether the picker is open; the chosen house lives in the draft.
  const [picking, setPicking] = useKeptState('picking', false);
  // The card of the house appears once there is one. An empty name shows a dash, as `||` replaces
  // empty text too, while `??` for the price replaces just null and undefined, so a price of 0
  // would be shown as 0.
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Txt>关联房源</Txt>
        <Touch accessibilityLabel="选择新房" style={styles.add} onPress={() => setPicking(true)}>
          <Plus size={18} color={colors.primary} />
        </Touch>
      </View>
      {house && (
        <View style={styles.house}>
          <HouseThumb url={house.homePage} style={styles.thumb} />
          <View style={styles.texts}>
            <View style={styles.line}>
              <Txt bold numberOfLines={1} style={styles.name}>
                {house.residentialQuartersName || '—'}
              </Txt>
              <Txt size={12} color="warning">
                {knownAmount(house.averagePrice) ?? '—'}元/㎡
              </Txt>
            </View>
            <Txt size={10} color="c9" numberOfLines={1}>
              {houseLine(house)}
            </Txt>
          </View>
        </View>
      )}
      <NewHousePickerModal
        visible={picking}
        title="选择新房"
        onClose={() => setPicking(false)}
        onConfirm={([chosen]) => chosen && onChange(chosen)}
      />
    </View>
  );
}

/**
 * `flex: 1` with `minWidth: 0` lets the input take the space beside its label and still shrink
 * when that is narrow. The outline of width 0 removes the focus ring that browsers draw around an
 * input. The plus icon is 18 wide but its touch area is 44 by 44, with the icon at the right edge,
 * in line with the text of the input above.
 */
const styles = StyleSheet.create({
  sheet: { gap: spacings.card, padding: spacings.page, paddingTop: 0 },
  box: { borderWidth: 1, borderColor: colors.ce, borderRadius: radii.card, paddingHorizontal: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  input: {
    flex: 1,
    minWidth: 0,
    height: 44,
    fontSize: 14,
    textAlign: 'right',
    color: colors.c3,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  add: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  house: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingBottom: 12 },
  thumb: { width: 54, height: 40 },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
