/*
 * Shows a floating panel for as long as `didCallInfo` in the store holds a group call, with
 * buttons to write a follow-up, link the task's lead, call the next number or end. That store
 * entry is the state all parts share: `useGroupCall` replaces it around each call, `useRelate`
 * marks it as related, and `close` sets it to false, which unmounts the panel. While an answer is
 * awaited the entry has no customer, so the name becomes a dash and the actions that need a number
 * are disabled.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import House from 'lucide-react-native/icons/house';
import Link from 'lucide-react-native/icons/link';
import PhoneForwarded from 'lucide-react-native/icons/phone-forwarded';
import SquarePen from 'lucide-react-native/icons/square-pen';
import UserRound from 'lucide-react-native/icons/user-round';
import X from 'lucide-react-native/icons/x';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContactBase } from '@/api/record/customer/customer';
import { readJson } from '@/api/value/readJson';
import { BlockedActionNotice } from '@/components/record/BlockedActionNotice';
import { useRelation } from '@/components/record/transfer/useRelation';
import { FloatingCard } from '@/components/ui/FloatingCard';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { emitRefresh } from '@/store/emitRefresh';
import { type DidCallInfo, updateInfo } from '@/store/section/commonInfo';
import { store, useAppState } from '@/store/store';
import { holdLastTouch } from '@/store/taps';
import { useGroupCall } from '../useGroupCall';
import { CallAction } from './CallAction';

/**
 * Only emits an event with the path and its parameters, so it works without a navigation object;
 * the notice below gets it as its `nav`.
 */
const open = (path: string, params: object) => emitRefresh('navigation', { path, params });
/**
 * The panel passes `isListing` itself, but the notice about missing follow-ups knows only a
 * number, so there the prefix decides: `SH12` goes out as `secondHouseNo`, `KY12` as
 * `myCustomerNo`.
 */
const writeFollow = (number: string, isListing = number.startsWith('SH')) =>
  open('WriteFollow', isListing ? { secondHouseNo: number } : { myCustomerNo: number });
/**
 * `useGroupCall` looks at this value when a late answer arrives: false, where the same task was
 * shown before, keeps the panel closed.
 */
const close = () => store.dispatch(updateInfo({ didCallInfo: false }));

/** Above every screen while the customers or listings of a group-call task are called one after the other. */
export function DidCallOverlay() {
  const info = useAppState(({ commonInfo }) => commonInfo.didCallInfo);
  // The panel is a component of its own so that its hooks, and the clean-up that holds the last
  // touch, begin and end with the call info.
  return info ? <Panel info={info} /> : null;
}

function Panel({ info }: { info: DidCallInfo }) {
  const { notice, call, busy } = useGroupCall(writeFollow);
  const { relate, relating } = useRelate(info);
  const { name, number, isListing } = calledIn(info);
  // The panel closes by itself when a call fails: a second tap mustn't press what was under it.
  useEffect(() => holdLastTouch, []);

  return (
    <>
      <FloatingCard width={112} radius={6}>
        <View style={styles.card}>
          <View style={styles.grip} />
          <Touch
            // The backend doesn't always say who is called.
            disabled={!number}
            style={styles.called}
            accessibilityLabel={`当前拨打 ${name}`}
            onPress={() => open(isListing ? 'SecondHouseDetail' : 'CustomerDetail', { id: number })}
          >
            <View style={styles.name}>
              {isListing ? <House size={14} color={colors.primary} /> : <UserRound size={14} color={colors.primary} />}
              <Txt bold numberOfLines={1} style={styles.text}>
                {name}
              </Txt>
              <ChevronRight size={12} color={colors.c9} />
            </View>
            <Txt size={10} color="c9">
              当前拨打..
            </Txt>
          </Touch>
          <View style={styles.actions}>
            <CallAction
              icon={SquarePen}
              label="写跟进"
              disabled={!number}
              onPress={() => writeFollow(number, isListing)}
            />
            {info.resourceNo ? (
              <CallAction
                icon={Link}
                label="关联线索"
                disabled={!number || Boolean(info.isRelated)}
                busy={relating}
                onPress={relate}
              />
            ) : (
              <View style={styles.gap} />
            )}
            <CallAction icon={PhoneForwarded} label="呼叫下一个" busy={busy} onPress={() => call(info)} />
            <CallAction icon={X} label="结束群呼" color="red" onPress={close} />
          </View>
        </View>
      </FloatingCard>
      <BlockedActionNotice ref={notice} nav={open} />
    </>
  );
}

/** Who is being called; only listings have a community. */
function calledIn({ customer = {} }: DidCallInfo) {
  // A community name serves both as the name shown and as the mark of a listing, so it goes before
  // the contact's name. Without a customer the result is `—`, an empty number and false, and the
  // empty number is what disables the buttons.
  const { residentialQuartersName, contactsBase, myCustomerNo } = customer;
  return {
    name: String(residentialQuartersName || readJson<ContactBase>(contactsBase).name || '—'),
    number: String(myCustomerNo ?? ''),
    isListing: Boolean(residentialQuartersName),
  };
}

/** Notes that the lead for which the task was made is the one who is being called. */
function useRelate({ taskNo, resourceNo, customer }: DidCallInfo) {
  const { relate, relating } = useRelation();
  const number = String(customer?.myCustomerNo ?? '');
  return {
    // `taskNo`, `resourceNo` and `number` are those of the render in which the button was pressed,
    // so the link goes to the customer who was shown then, even if the answer comes during a later
    // call.
    relate: () =>
      relate(resourceNo, number, () => {
        // Lists are told before the check below, since the link has been made whoever is on the
        // line now.
        emitRefresh('cornucopia', { resourceNo, relevanceId: [number] });
        // Read afresh from the store: spreading the `info` of the press would put the earlier
        // customer back into the panel.
        const { didCallInfo: now } = store.getState().commonInfo;
        // By now the next customer may be on the line.
        if (now && now.taskNo === taskNo && now.customer?.myCustomerNo === number)
          store.dispatch(updateInfo({ didCallInfo: { ...now, isRelated: true } }));
      }),
    relating,
  };
}

/**
 * The actions wrap in pairs: two buttons and their gap take 40 + 8 + 40 = 88 of the card's 112,
 * while three would need 136. `gap` is as wide as a button, so the two below keep their places
 * when there is no lead.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingBottom: 8 },
  grip: { width: 24, height: 3, marginTop: 6, borderRadius: 2, backgroundColor: colors.cd9 },
  called: { alignSelf: 'stretch', alignItems: 'center', gap: 4, paddingHorizontal: 8, paddingVertical: 10 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' },
  text: { flexShrink: 1 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  gap: { width: 40 },
});
