/*
 * Lets the user pick one layout of a community in a popup and hands it to the caller. The outer
 * component passes visibility and title to the popup, while the inner one holds the choice: a tap
 * on a row stores that layout, and the right-hand button at the bottom reports it through
 * `onConfirm`. The list and the buttons share nothing but this one piece of state.
 */
import { StyleSheet } from 'react-native';
import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import { ListPopup } from '@/components/picker/ListPopup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Touch } from '@/components/ui/Touch';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors, spacings } from '@/components/ui/theme';
import { LayoutList } from './LayoutList';
import { LayoutRow } from './LayoutRow';

interface RoomLayoutPickerModalProps {
  residentialQuarterNo: string;
  visible: boolean;
  title?: string;
  /** The caller hides the picker, after a choice too. */
  onClose(visible?: false): void;
  onConfirm(layout: RoomLayoutRecord): void;
}

/** Picks one of a community's layouts. */
export function RoomLayoutPickerModal({ visible, title = '选择户型', ...choice }: RoomLayoutPickerModalProps) {
  return (
    <ListPopup visible={visible} title={title} onClose={choice.onClose}>
      <Choice {...choice} />
    </ListPopup>
  );
}

/** A component of its own, so that each opening starts without a choice. */
function Choice({ residentialQuarterNo, onClose, onConfirm }: Omit<RoomLayoutPickerModalProps, 'visible' | 'title'>) {
  // Undefined until a row is tapped, which keeps the confirm button disabled. A later tap replaces
  // the layout, so at most one is chosen.
  const [chosen, setChosen] = useKeptState<RoomLayoutRecord | undefined>('chosen', undefined);
  return (
    <>
      <LayoutList
        residentialQuarterNo={residentialQuarterNo}
        renderItem={(layout) => {
          // Compares the numbers and not the objects, so the mark stays if the list is loaded
          // again and brings new objects for the same layouts.
          const isChosen = layout.roomLayoutNo === chosen?.roomLayoutNo;
          return (
            <Touch
              accessibilityRole="radio"
              aria-checked={isChosen}
              style={styles.row}
              onPress={() => setChosen(layout)}
            >
              <LayoutRow layout={layout} mark={<SelectMark isActive={isChosen} />} />
            </Touch>
          );
        }}
      />
      <BottomActions disabled={!chosen} onLeft={onClose} onRight={() => chosen && onConfirm(chosen)} />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: spacings.page,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: colors.cf6,
    backgroundColor: colors.cf,
  },
});
