/*
 * Draws the card of one customer: badges, person, calls made in time, the house asked about last,
 * the stage reached and the colleague in charge. All of it is read from a single record, two
 * fields of which hold JSON text; the house and the stage are left out if the record has none.
 * Taps leave through `handleAction` as one of three actions, so the card itself doesn't navigate
 * or change data.
 */
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import type { ContactBase, CustomerRecord } from '@/api/record/customer/customer';
import { shortened } from '@/api/value/format';
import { officeOf } from '@/api/value/officeOf';
import { readJson } from '@/api/value/readJson';
import type { SelectMode } from '@/components/list/useSelection';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors, radii, spacings } from '@/components/ui/theme';
import { useTimeAgo } from '@/components/ui/time/useTimeAgo';
import { useAppInfo } from '@/store/useAppInfo';
import { SexMark } from '../SexMark';
import { CallCadence } from './CallCadence';
import { CustomerBadges } from './CustomerBadges';
import { CustomerHouse } from './CustomerHouse';
import { LeadStageBar } from './LeadStageBar';

/**
 * `detail` comes from a tap on the card, `follow` from the follow-up link, and `remove` from the
 * cross that takes the link's place.
 */
type CustomerAction = 'detail' | 'follow' | 'remove';

interface CustomerItemProps {
  info: CustomerRecord;
  /** Set in a picker, whose list takes the taps. */
  selectMode?: SelectMode;
  /**
   * Fills the select mark, so it has no effect without `selectMode`.
   */
  isActive?: boolean;
  handleAction?(action: CustomerAction): void;
  /**
   * Turns off the card, the link and the cross, whereas `selectMode` turns off the first two.
   */
  disabled?: boolean;
  /** The card stands in a frame of its own. */
  avoidMargin?: boolean;
  bordered?: boolean;
  /** Offers to remove the card in place of the follow-ups. */
  removeable?: boolean;
  /** A single agent has no colleagues whose name would say anything. */
  isSolo?: boolean;
}

/**
 * Passed to `shortened` as the limit for the name, which may still wrap to a second line.
 */
const longestName = 8;

/** One customer, wherever customers are listed. */
export function CustomerItem({ info, selectMode, isActive, handleAction, disabled, ...look }: CustomerItemProps) {
  // This line and the next need an object from `readJson` whatever the field holds: destructuring
  // and `Object.keys` would throw on undefined.
  const { name, sex, avatar } = readJson<ContactBase>(info.contactsBase);
  // Counts the keys and ignores their values: two keys give 2. A count of 0 hides the house below,
  // even if the record has details of one.
  const houses = Object.keys(readJson(info.intentionAddressJson)).length;
  // A stage that is missing or no number becomes 0 or NaN; neither is greater than 0, so the bar
  // is left out.
  const stage = Number(info.maintainProgress);
  // A hook, so it has to run on every render, even if the cross replaces the text that it feeds.
  const followed = useTimeAgo(info.followDate);
  const inert = disabled || Boolean(selectMode);
  // A plain view doesn't claim the touch, so in a picker the tap reaches the list around the card.
  const Frame = inert ? View : Touch;
  // Returns a handler and calls nothing yet, so `act('follow')` can be given to `onPress` while
  // rendering. Without `handleAction` a tap does nothing.
  const act = (action: CustomerAction) => () => handleAction?.(action);

  // The link and the cross lie inside the card's own touchable. The innermost one takes the tap,
  // so a tap on the link reports `follow` without `detail` as well.
  return (
    <Frame
      // No button to screen readers, since it contains others.
      accessibilityRole={undefined}
      style={[styles.card, !look.avoidMargin && styles.apart, look.bordered && styles.bordered]}
      onPress={inert ? undefined : act('detail')}
    >
      {selectMode && <SelectMark isActive={isActive} />}
      <View style={styles.content}>
        <View style={styles.row}>
          <CustomerBadges info={info} />
          {look.removeable ? (
            <Touch disabled={disabled} hitSlop={8} accessibilityLabel="移除" onPress={act('remove')}>
              <X size={16} color={colors.c9} />
            </Touch>
          ) : (
            <Touch disabled={inert} hitSlop={8} onPress={act('follow')}>
              <Txt size={12} color="c6" style={styles.link}>
                跟进：{followed}
              </Txt>
            </Touch>
          )}
        </View>
        <View style={styles.row}>
          <Avatar size={40} photo={info.customerAvatar || avatar} />
          <View style={styles.person}>
            <View style={styles.row}>
              <View style={styles.name}>
                <Txt size={16} bold numberOfLines={2} style={styles.shrink}>
                  {shortened(name ?? '', longestName) || '—'}
                </Txt>
                <SexMark sex={sex} />
              </View>
              <Txt size={12} color="c9">
                委托：{info.entrustDate?.split(/[T ]/)[0] || '—'}
              </Txt>
            </View>
            <View style={styles.row}>
              <Txt size={10} color="c6" numberOfLines={1} style={styles.intention}>
                {info.intentionKvName || '—'}
              </Txt>
              <CallCadence info={info} />
            </View>
          </View>
        </View>
        {info.latestIntentionHouseInfo && houses > 0 && (
          <CustomerHouse houseNo={info.latestIntentionHouse} house={info.latestIntentionHouseInfo} count={houses} />
        )}
        {stage > 0 && <LeadStageBar current={stage} myCustomerNo={info.myCustomerNo} />}
        {!look.isSolo && <Belonger info={info} />}
      </View>
    </Frame>
  );
}

/** Who looks after the customer; other companies keep that to themselves. */
function Belonger({ info: { topEmployeeIdInfo } }: { info: CustomerRecord }) {
  const companyId = useAppInfo((user) => user.cId);
  // Drops the whole employee, so that photo, name and office disappear together: for a user of
  // company A, an employee of company B becomes undefined and the name reads as a dash. The
  // comparison is strict, so both ids need the same type.
  const employee = topEmployeeIdInfo?.companyId === companyId ? topEmployeeIdInfo : undefined;
  // `officeOf` is also called with undefined, for an employee who is hidden or not set, and has to
  // cope with that.
  return (
    <View style={[styles.row, styles.belonger]}>
      <Avatar size={20} photo={employee?.photo} />
      <Txt size={12} color="c6" numberOfLines={1} style={styles.shrink}>
        {employee?.name || '—'}
      </Txt>
      <Txt size={12} color="c9" numberOfLines={1} style={styles.place}>
        {officeOf(employee)}
      </Txt>
    </View>
  );
}

/**
 * `shrink` lets a long name give way, so that the mark beside it keeps its place.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
  },
  apart: { marginHorizontal: spacings.page, marginTop: 10 },
  bordered: { borderWidth: 1, borderColor: colors.ce },
  content: { flex: 1, gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  link: { textDecorationLine: 'underline' },
  person: { flex: 1, gap: 4 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrink: { flexShrink: 1 },
  intention: { paddingHorizontal: 6, lineHeight: 18, borderRadius: 4, backgroundColor: colors.bg, overflow: 'hidden' },
  belonger: { paddingTop: 8, borderTopWidth: 1, borderColor: colors.cf6 },
  place: { flex: 1, textAlign: 'right' },
});
