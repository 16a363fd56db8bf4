/*
 * Offers the ways to call one contact in a sheet that its owner opens through the ref. `call`
 * keeps the target in the sheet's state and has the user's numbers loaded again; a button then
 * sends that target through `useDial` and closes the sheet. The number confirmed last is kept in
 * the store, so a later opening can offer it again.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type CallBindRequest, type CallTarget, callLines } from '@/api/record/customer/contact';
import { Toast } from '@/api/toast';
import { EmptyLine } from '@/components/list/EmptyLine';
import { BlockedActionNotice } from '@/components/record/BlockedActionNotice';
import { CloseMark } from '@/components/ui/dialog/CloseMark';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { type Color, colors, radii } from '@/components/ui/theme';
import { loadPhones } from '@/store/loadPhones';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { useAppInfo } from '@/store/useAppInfo';
import { PhoneChoice } from './PhoneChoice';
import { useDial } from './useDial';

export interface CallMethodHandle {
  /** Asks how to call this number; single agents have no choice and call at once. */
  call(target: CallTarget): void;
}

interface CallMethodSheetProps {
  ref?: Ref<CallMethodHandle>;
  /** One of `callSources`: whose contacts are called. */
  sourceType: CallBindRequest['sourceType'];
}

/** The ways to call a contact: from one of the user's virtual numbers, without one, or by being rung back. */
export function CallMethodSheet({ ref, sourceType }: CallMethodSheetProps) {
  const isSolo = useAppInfo((info) => info.isSolo);
  const phones = useAppInfo((info) => info.phones) ?? [];
  const { dial, ringBack, busy, notice, navigation } = useDial();
  const { about: target, open, state } = useSheet<CallTarget>();
  const last = useAppInfo((info) => info.phoneX);
  const [picked, setPicked] = useState<string>();
  // The tapped number goes first, then the one used last, then the first of the list. With 0512002
  // stored but only 0512001 in the list, the search finds nothing and 0512001 is taken. An empty
  // list leaves this undefined.
  const phoneX = (phones.find(({ phoneNo }) => phoneNo === (picked ?? last)) ?? phones[0])?.phoneNo;
  const close = state.onClose;

  // Without a dependency list the handle is made anew at each render, so `call` sees the current
  // `isSolo` and `sourceType`.
  useImperativeHandle(ref, () => ({
    call(next) {
      if (isSolo) return dial({ sourceType, ...next, tempType: callLines.plain });
      open(next);
      // Drops the pick made for an earlier contact, so that the number used last is preselected
      // again.
      setPicked(undefined);
      // Loaded again, since the user's numbers may have changed.
      loadPhones();
    },
  }));

  const callThrough = () => {
    if (!phoneX) return Toast.show('请选择小号');
    // Remembered on confirming and not on tapping: closing the sheet without a call leaves the
    // stored number as it was.
    store.dispatch(updateInfo({ phoneX }));
    if (target) dial({ sourceType, ...target, phoneX, tempType: callLines.virtual });
    close();
  };
  // Makes the press handler for both ways without a virtual number. `tempType` stands after the
  // target, so the line set here wins.
  const callWith = (send: typeof dial) => () => {
    if (target) send({ sourceType, ...target, tempType: callLines.plain });
    close();
  };

  // The notice stands beside the overlay and not inside it, because the sheet closes as soon as a
  // call is sent, before an answer can raise the notice.
  return (
    <>
      <Overlay {...state} modal>
        <View style={styles.sheet}>
          <CloseMark onPress={close} />
          <Txt size={16} bold style={styles.title}>
            选择拨打
            <Txt size={16} bold color="primary">
              小号
            </Txt>
          </Txt>
          <ScrollView style={styles.list} contentContainerStyle={styles.phones}>
            {phones.map((phone) => (
              <PhoneChoice
                key={phone.phoneNo}
                phone={phone}
                chosen={phone.phoneNo === phoneX}
                onPress={() => setPicked(phone.phoneNo)}
              />
            ))}
            {!phones.length && <EmptyLine room={20} text="无可选小号" />}
          </ScrollView>
          <View style={styles.buttons}>
            <SheetButton label="回拨" disabled={busy} onPress={callWith(ringBack)} />
            <SheetButton label="无小号拨打" disabled={busy} onPress={callWith(dial)} />
            {phones.length > 0 && (
              <SheetButton color="primary" label="确认拨打" disabled={busy} onPress={callThrough} />
            )}
          </View>
        </View>
      </Overlay>
      <BlockedActionNotice ref={notice} navigation={navigation} />
    </>
  );
}

interface SheetButtonProps {
  label: string;
  color?: Color;
  disabled: boolean;
  onPress(): void;
}

/**
 * The disabled grey overrides whatever colour was asked for.
 */
const SheetButton = ({ label, color = 'c6', disabled, onPress }: SheetButtonProps) => (
  <Touch disabled={disabled} onPress={onPress} style={styles.button}>
    <Txt color={disabled ? 'cc' : color}>{label}</Txt>
  </Touch>
);

/**
 * The list is as high as its numbers need, up to 300, and scrolls beyond that.
 */
const styles = StyleSheet.create({
  sheet: { width: 300, paddingTop: 20, borderRadius: radii.sheet, backgroundColor: colors.cf, overflow: 'hidden' },
  title: { textAlign: 'center' },
  list: { maxHeight: 300, flexGrow: 0 },
  phones: { gap: 10, padding: 16 },
  buttons: { flexDirection: 'row', borderTopWidth: 1, borderColor: colors.cf6 },
  button: {
    flex: 1,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: 1,
    borderColor: colors.cf6,
  },
});
