/*
 * Lets the user choose one of their kept phrases in a popup. Touching a phrase only marks it; the
 * right button hands its content to `onConfirm`, the left one closes without a choice. Closing
 * after a confirmation is up to the caller.
 */
import Quote from 'lucide-react-native/icons/quote';
import { StyleSheet } from 'react-native';
import type { QuickFollowPhrase } from '@/api/record/follow/quickFollow';
import { Empty } from '@/components/list/Empty';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';

interface ChoiceProps {
  /**
   * Takes at most `false`, so a setter for visibility can be passed as it is.
   */
  onClose(visible?: false): void;
  /**
   * Gets the content of the phrase, not its id.
   */
  onConfirm(phrase: string): void;
}

/** Phrases that the user keeps for follow-ups. */
export const QuickFollowPicker = ({ visible, ...choice }: ChoiceProps & { visible: boolean }) => (
  <Popup visible={visible} title="快捷跟进" onClose={choice.onClose}>
    <Phrases {...choice} />
  </Popup>
);

/**
 * A component of its own inside the popup, so that the record and the choice belong to the popup's
 * content instead of to the picker around it.
 */
function Phrases({ onClose, onConfirm }: ChoiceProps) {
  const record = useRecord({ fetchName: 'getQuickFollow' });
  // Holds the whole phrase, so confirming needs no search in the list.
  const [chosen, setChosen] = useKeptState<QuickFollowPhrase | undefined>('chosen', undefined);
  // The empty notice needs a loaded list of length 0; missing data doesn't count as empty. The
  // right button is disabled until a phrase is chosen, and its handler checks again, which also
  // tells TypeScript that `chosen` is there.
  return (
    <>
      <ScrollView style={styles.list} contentContainerStyle={styles.phrases}>
        <WhenLoaded record={record}>
          {record.data?.length === 0 && <Empty tips="暂无快捷跟进~" />}
          {record.data?.map((phrase) => {
            // Compares ids, not objects, so the mark survives when the list arrives anew with
            // fresh objects.
            const isChosen = phrase.id === chosen?.id;
            return (
              <Touch
                key={phrase.id}
                accessibilityState={{ selected: isChosen }}
                style={[styles.phrase, isChosen && styles.chosen]}
                onPress={() => setChosen(phrase)}
              >
                <Quote size={14} color={isChosen ? colors.primary : colors.caf} />
                <Txt color={isChosen ? 'primary' : 'c3'} style={styles.text}>
                  {phrase.content}
                </Txt>
              </Touch>
            );
          })}
        </WhenLoaded>
      </ScrollView>
      <BottomActions disabled={!chosen} onLeft={() => onClose()} onRight={() => chosen && onConfirm(chosen.content)} />
    </>
  );
}

/**
 * Each phrase has a transparent border from the start, so choosing one only colours it and doesn't
 * shift the layout.
 */
const styles = StyleSheet.create({
  list: { maxHeight: 550 },
  phrases: { gap: 10, paddingHorizontal: spacings.page, paddingBottom: 16 },
  phrase: {
    flexDirection: 'row',
    gap: 8,
    padding: 12,
    borderRadius: radii.card,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: colors.cf9,
  },
  chosen: { borderColor: colors.primary, backgroundColor: colors.bg3 },
  text: { flex: 1, lineHeight: 20 },
});
