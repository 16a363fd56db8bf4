/*
 * Collects phone numbers in a popup with two tabs, one for typing seven digits and one for typing
 * or pasting whole numbers. Each tab has its own list of entries, and both lists live in the inner
 * component, so switching tabs loses nothing. From the two lists it derives the complete numbers,
 * already masked, which feed the summary line, the state of the button and the final onAdd call.
 * The sheet doesn't close itself after adding; that is left to the parent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { CardTabs } from '@/components/ui/tab/CardTabs';
import { colors, spacings } from '@/components/ui/theme';
import { BatchPhoneList } from './BatchPhoneList';
import { MaskedPhoneInput } from './MaskedPhoneInput';
import { completeIn, entryKinds, firstEntries, typedInto } from './phoneEntries';

interface EntriesProps {
  tab: 'masked' | 'batch';
  /**
   * Gets the masked numbers of both tabs, which may contain duplicates.
   */
  onAdd(phones: string[]): void;
}

interface AddIssuePhoneSheetProps extends Omit<EntriesProps, 'tab'> {
  visible: boolean;
  onClose(): void;
}

/**
 * The constant assertion keeps the keys as literal types, so that a chosen key fits the state of
 * the tab.
 */
const tabs = [
  { key: 'masked', label: '前三后四新增' },
  { key: 'batch', label: '批量新增' },
] as const;

/** Collects numbers, of which only the first three and the last four digits are kept. */
export function AddIssuePhoneSheet({ visible, onClose, onAdd }: AddIssuePhoneSheetProps) {
  // Held outside the popup's content, so the chosen tab outlasts closing as long as the sheet's
  // parent keeps it mounted.
  const [tab, setTab] = useState<EntriesProps['tab']>('masked');
  return (
    <Popup visible={visible} title="新增下发号码" onClose={onClose}>
      <View style={styles.sheet}>
        <CardTabs fullLength tabs={tabs} activeKey={tab} onChange={(chosen) => setTab(chosen)} />
        <Entries tab={tab} onAdd={onAdd} />
      </View>
    </Popup>
  );
}

/** Begins anew each time that the sheet opens. */
function Entries({ tab, onAdd }: EntriesProps) {
  const [masked, setMasked] = useKeptState('masked', firstEntries);
  const [batch, setBatch] = useKeptState('batch', firstEntries);
  // Both lists are read whichever tab is open, so numbers on the hidden tab are added too. Seven
  // digits such as 1381234 become 138****1234 here; unfinished entries are left out without a
  // message.
  const fromMasked = completeIn(masked, entryKinds.masked);
  const fromBatch = completeIn(batch, entryKinds.batch);
  // A length of 0 is falsy and gets filtered out, so an empty array means that no number is
  // complete. That hides the summary and disables the button. With two numbers on the first tab
  // and none on the second, one part remains and no separator is shown.
  const counts = [
    fromMasked.length && `前三后四新增${fromMasked.length}个号码`,
    fromBatch.length && `批量新增${fromBatch.length}个号码`,
  ].filter(Boolean);
  // Empties both tabs, also the one that isn't visible, and leaves each with its single blank
  // field.
  const clear = () => {
    setMasked(firstEntries);
    setBatch(firstEntries);
  };
  // Fields are keyed by the entry's id and not by position, so a field keeps its focus while
  // others appear or vanish around it. For input that can't become a number, typedInto answers the
  // same array, and setting that changes nothing.
  return (
    <>
      <ScrollView style={styles.entries} contentContainerStyle={styles.content} keyboardDismissMode="on-drag">
        {tab === 'masked' &&
          masked.map(({ id, phone }) => (
            <MaskedPhoneInput
              key={id}
              phone={phone}
              onChange={(typed) => setMasked(typedInto(masked, id, typed, entryKinds.masked))}
            />
          ))}
        {tab === 'batch' && <BatchPhoneList entries={batch} onChange={setBatch} />}
      </ScrollView>
      {counts.length > 0 && (
        <View style={styles.counts}>
          <Txt size={12} color="c6" style={styles.count}>
            {counts.join('；')}
          </Txt>
          <Touch hitSlop={10} onPress={clear}>
            <Txt size={12} color="primary">
              清空
            </Txt>
          </Touch>
        </View>
      )}
      <BottomActions
        hiddenLeftText
        rightText="添加"
        disabled={!counts.length}
        onRight={() => onAdd([...fromMasked, ...fromBatch])}
      />
    </>
  );
}

/**
 * The list of entries is as high as its content, but shrinks and scrolls when the sheet runs out
 * of room, so the summary and the button stay in view.
 */
const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  entries: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 12, paddingHorizontal: spacings.page, paddingBottom: 16 },
  counts: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: spacings.page,
    paddingVertical: 10,
    backgroundColor: colors.cf6,
  },
  count: { flex: 1 },
});
