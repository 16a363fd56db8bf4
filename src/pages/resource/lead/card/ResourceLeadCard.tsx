/*
 * Draws a site visitor's card, whose actions depend on three things: whether the number was paid
 * for, whether it is real, and whether the lead is already related. An unpaid, unrelated lead
 * first counts down from its visit, and until that ends the card is disabled and its actions are
 * hidden. After that a real number uses the frame's own action, while a virtual one gets
 * `NumberAction` in the foot, to pay first and link later. Results leave through `callback`,
 * whether the frame or `related` reports them.
 */
import { StyleSheet, View } from 'react-native';
import { ipCity } from '@/api/value/ipPlaces';
import { CardAction, CardActions } from '@/components/ui/button/CardActions';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors } from '@/components/ui/theme';
import type { LeadCardProps } from '../LeadCardProps';
import { LeadHouseRow } from '../LeadHouseRow';
import { hasRelation } from '../leadRows';
import { markName } from '../leadTexts';
import { ResourceCardFrame } from '../ResourceCardFrame';
import { ResourceChips } from '../ResourceChips';
import { CompanyLine } from './CompanyLine';
import { useSecondsLeft } from './useSecondsLeft';

/** Somebody who looked at one of the firm's sites. A virtual number must be paid for before it leads to anybody. */
export function ResourceLeadCard(props: LeadCardProps) {
  const { title, type, keyType, poolNo, info, relevanceId } = props;
  // Takes 1 or '1'. `addToLead` sets `payFlag` to 1 if either unlocking flag is set in the pool's
  // entry or in its detail, so `suspectFlag` needn't be looked at here.
  const isPaid = Number(props.payFlag) === 1;
  // A missing `trueFlag` becomes NaN and so counts as virtual.
  const isReal = Boolean(Number(info.trueFlag));
  const isRelated = hasRelation(relevanceId);
  // The hook must run on each render, so the condition stands in its argument: without an access
  // time it returns 0 and starts no timer. A visit 100 seconds ago by the corrected clock leaves
  // 500.
  const left = useSecondsLeft(isPaid || isRelated ? undefined : info.accessTime, props.diff);
  // May be 0 or NaN as well as a boolean, so use it as a condition and don't render it.
  const isShared = props.isSolo && Number(props.shareFlag);
  // The two parts of the foot exclude each other, as one needs `left` above 0 and the other needs
  // it to be 0. `hiddenAction` covers virtual numbers too, so the frame's action doesn't stand
  // beside `NumberAction`.
  return (
    <ResourceCardFrame
      title={title}
      params={{ type, keyType, relatedNo: info.resourceNo, poolNo }}
      disabled={left > 0 || !(isPaid || isReal)}
      name={info.phone}
      copyName={isPaid && !props.forbidWatchResource}
      cityName={info.phoneLocation || ipCity(info.ipAddress)}
      color="#009824"
      time={`访问：${info.accessTime || '—'}`}
      hiddenTips
      hiddenAction={left > 0 || !isReal}
      transfer={props.transfer}
      callback={props.callback}
      relevanceId={relevanceId}
      foot={
        <>
          {left > 0 && <Countdown left={left} />}
          {!left && !isReal && !isRelated && <NumberAction {...props} isPaid={isPaid} />}
        </>
      }
    >
      <ResourceChips
        lead={info}
        shared={isShared ? { used: props.transferCount, total: props.changeTotalNum } : undefined}
        showSuspectNum={props.showSuspectNum}
      >
        {!isReal && (
          <TagChip size={10} color={colors.primary} bgColor={colors.bg3}>
            {markName(props.markLevel)}
          </TagChip>
        )}
      </ResourceChips>
      <LeadHouseRow lead={info} name={info.houseName} />
      <Unlocked {...props} />
    </ResourceCardFrame>
  );
}

/** The company that got the lead, and the agent who paid for its number. */
function Unlocked({ info, isPlatform, suspectEmployeeIdInfo: agent, suspectTime }: LeadCardProps) {
  if (!isPlatform && !agent) return null;
  // The time loses its last three characters, so '2027-01-05 10:00:35' reads '2027-01-05 10:00'; a
  // missing or empty one shows a dash.
  return (
    <View style={styles.row}>
      <CompanyLine lead={info} isPlatform={isPlatform} />
      {agent && (
        <View style={styles.agent}>
          <Avatar size={14} photo={agent.photo} />
          <Txt size={12} color="c6" numberOfLines={1} style={styles.name}>
            {agent.name}
          </Txt>
          <Txt size={12} color="c9">
            {suspectTime?.slice(0, -3) || '—'}
          </Txt>
        </View>
      )}
    </View>
  );
}

/**
 * Minutes and seconds of the wait: 500 gives 08:20, and the full 600 gives 10:00.
 */
function Countdown({ left }: { left: number }) {
  const digits = (count: number) => String(count).padStart(2, '0');
  return (
    <CardActions style={styles.countdown}>
      <Txt size={12} color="c6">
        距离转客户还剩：
      </Txt>
      <Txt size={12} color="cf" style={styles.digits}>
        {digits(Math.floor(left / 60))}
      </Txt>
      <Txt color="primary">:</Txt>
      <Txt size={12} color="cf" style={styles.digits}>
        {digits(left % 60)}
      </Txt>
    </CardActions>
  );
}

/** The button for a virtual number: first to pay for it, then to link it with a customer. */
function NumberAction({
  isPaid,
  info,
  forbidWatchResource,
  forbidUnLock,
  ...props
}: LeadCardProps & { isPaid: boolean }) {
  const { related, unlock, callback } = props;
  // `forbidUnLock` stops only the payment; once the number is paid for, the link button is drawn
  // regardless.
  if (!isPaid && forbidUnLock) return null;
  // Passes `callback` on, so that a link made elsewhere still reaches the signal that `LeadCard`
  // emits.
  const relate = () => related?.(info.resourceNo ?? '', callback);
  // With `forbidWatchResource` the link button stays visible but gets no handler.
  return (
    <CardActions>
      {isPaid ? (
        <CardAction label="关联客户" color="primary" onPress={forbidWatchResource ? undefined : relate} />
      ) : (
        <CardAction label="疑似号码" color="primary" onPress={unlock} />
      )}
    </CardActions>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  // Where space is short, the company's name is cut and not the agent's.
  agent: { flexShrink: 0, flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
  name: { maxWidth: 60 },
  countdown: { alignItems: 'center', justifyContent: 'center', gap: 4, height: 42 },
  digits: {
    paddingHorizontal: 4,
    lineHeight: 18,
    borderRadius: 4,
    backgroundColor: colors.primary,
    overflow: 'hidden',
    fontVariant: ['tabular-nums'],
  },
});
