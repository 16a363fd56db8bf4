/*
 * Lays out one follow-up on the timeline: a head with time, tag and pin, a card with the content,
 * and the replies below it. What the card holds depends on the kind of follow-up, which
 * followFacts works out from the row. Nothing is kept in state here: presses on pin, undo,
 * picture, video or location go to the shared actions of the screen.
 */
import ArrowDownToLine from 'lucide-react-native/icons/arrow-down-to-line';
import ArrowUpToLine from 'lucide-react-native/icons/arrow-up-to-line';
import { StyleSheet, View } from 'react-native';
import { RecordPlayer } from '@/components/call/RecordPlayer';
import { TimelineRow } from '@/components/list/timeline/TimelineRow';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { FootprintHouseCard } from '../footprint/FootprintHouseCard';
import { FollowAttachment } from './FollowAttachment';
import { FollowButtons } from './FollowButtons';
import { FollowCustomer } from './FollowCustomer';
import { FollowDeletion } from './FollowDeletion';
import { FollowHouseChips } from './FollowHouseChips';
import { FollowReplies } from './FollowReplies';
import { FollowTrace } from './FollowTrace';
import { FollowVisitSummary } from './FollowVisitSummary';
import { FollowWriter } from './FollowWriter';
import { followFacts } from './followFacts';
import type { FollowRow } from './followRow';
import type { FollowActions } from './useFollowActions';

interface FollowItemProps {
  info: FollowRow;
  /** The timeline is that of a listing, not of a customer. */
  isSH?: boolean;
  /** Names the customer; for lists of many customers. */
  showCustomer?: boolean;
  /**
   * Shared by all rows; pin and withdraw are given this row's info, so the screen knows which one
   * is meant.
   */
  actions: FollowActions;
}

/** One follow-up of a timeline, with its replies. */
export function FollowItem({ info, isSH, showCustomer, actions }: FollowItemProps) {
  // These facts aren't checked against each other here; each switches its own part of the card. A
  // part that should appear for one kind only must therefore depend on one of them.
  const { isFile, isRemoval, isVisit, hasText } = followFacts(info);
  // A row with hiddenDay belongs to the day above, so it gets neither a heading nor the extra
  // space on top. Houses appear once: as full cards for a removal, as chips otherwise. The
  // recording prefers ossSoundRecordingUrl and falls back to the other url if that is empty. The
  // visit summary is keyed by the follow-up's number, so a view reused for another row starts
  // afresh instead of keeping state from the last one.
  return (
    <View style={[styles.item, !info.hiddenDay && styles.newDay]}>
      <TimelineRow day={info.hiddenDay ? undefined : info.day || '—'}>
        <Head info={info} onPin={() => actions.pin(info)} />
        <Card style={styles.card}>
          {showCustomer && <FollowCustomer info={info} />}
          <FollowWriter employee={info.followUpEmployeeInfo} />
          <Phones info={info} />
          {hasText && <Txt style={styles.text}>{info.followUpInfo || '暂无跟进内容'}</Txt>}
          {isRemoval && <FollowDeletion info={info} onWithdraw={() => actions.withdraw(info)} />}
          {isFile && info.imgUrl && <Txt size={12}>操作：上传了1个文件</Txt>}
          {info.imgUrl && <FollowAttachment url={info.imgUrl} actions={actions} />}
          {isRemoval &&
            info.houseInfo.map((house) => (
              <FootprintHouseCard
                key={house.houseId}
                houseNo={house.houseId}
                house={{ ...house, name: house.houseName }}
              />
            ))}
          <RecordPlayer
            url={info.ossSoundRecordingUrl || info.soundRecordingUrl}
            time={info.recordingTime}
            marginTop={0}
          />
          {!isRemoval && <FollowHouseChips houses={info.houseInfo} />}
          {isVisit && <FollowVisitSummary key={info.followUpNo} info={info} />}
          <FollowTrace trace={info} onLocate={actions.locate} showFreeze />
          <FollowButtons info={info} isSH={isSH} />
        </Card>
        <FollowReplies replies={info.replies} isSH={isSH} onLocate={actions.locate} />
      </TimelineRow>
    </View>
  );
}

/**
 * The line above the card. Pinning and unpinning go through the same onPin, so the receiver has to
 * tell from the row which of them is due.
 */
function Head({ info, onPin }: { info: FollowRow; onPin(): void }) {
  // The defaults cover a missing tag as well as single missing fields: a tag with just a name gets
  // the theme's colours.
  const { name = '未知', color = colors.primary, bgColor = colors.bg4 } = info.tagInfo ?? {};
  const { isTopped } = followFacts(info);
  // Arrow and text show what a press will do, not the present state: a pinned row points down and
  // reads 取消置顶.
  const Sign = isTopped ? ArrowDownToLine : ArrowUpToLine;
  return (
    <View style={styles.head}>
      <View style={styles.ring} />
      <Txt bold>{info.time || '—'}</Txt>
      <Txt size={12} style={[styles.tag, { color, backgroundColor: bgColor }]}>
        {name}
      </Txt>
      <Touch style={styles.pin} hitSlop={8} onPress={onPin}>
        <Sign size={14} color={isTopped ? colors.warning : colors.primary} />
        <Txt size={12} color={isTopped ? 'warning' : 'primary'}>
          {isTopped ? '取消置顶' : '置顶'}
        </Txt>
      </Touch>
    </View>
  );
}

/** The numbers of a call. */
function Phones({ info: { phoneA, phoneB, phoneX, phoneType } }: { info: FollowRow }) {
  // A single number is enough to show the box, and the missing ones then read "—". Follow-ups
  // without numbers get no box at all.
  if (!phoneA && !phoneB && !phoneX) return null;
  // The suffix is joined to phoneX only if there is one, so "(临时)" can't stand alone: "170" with a
  // phoneType gives "170(临时)", without one "170". The labels serve as keys and must differ.
  const lines = [
    ['经纪人号码', phoneA],
    ['客户号码', phoneB],
    ['小号', phoneX && `${phoneX}${phoneType ? '(临时)' : ''}`],
  ];
  return (
    <View style={styles.call}>
      <View style={styles.phones}>
        {lines.map(([label, phone]) => (
          <Txt key={label} size={12} color="c6" style={styles.phone}>
            {label}：{phone || '—'}
          </Txt>
        ))}
      </View>
    </View>
  );
}

/**
 * The ring's numbers belong together: from -17 it is 9 wide and a gap of 8 follows, so the time
 * starts at -17 + 9 + 8 = 0, flush with the card. A change to one of them shifts the time or takes
 * the ring off the timeline's point.
 */
const styles = StyleSheet.create({
  item: { marginHorizontal: spacings.page },
  newDay: { paddingTop: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24 },
  // A ring around the point on the timeline.
  ring: {
    width: 9,
    height: 9,
    marginLeft: -17,
    borderRadius: 5,
    borderWidth: 2,
    borderColor: colors.primary,
    backgroundColor: colors.cf,
  },
  tag: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4, overflow: 'hidden' },
  pin: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
  card: { gap: 10, marginTop: 6, marginBottom: 10 },
  text: { lineHeight: 21 },
  call: { padding: 8, borderRadius: 6, backgroundColor: colors.cf9 },
  phones: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 6 },
  // Two numbers in a line, or one where two don't fit. Phones count a row's own padding in the 50%, so `call` has it.
  phone: { minWidth: '50%', paddingRight: 12 },
});
