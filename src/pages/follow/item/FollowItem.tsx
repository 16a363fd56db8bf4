import { StyleSheet, View } from 'react-native';
import { RecordPlayer } from '@/components/call/RecordPlayer';
import { TimelineRow } from '@/components/list/TimelineRow';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';
import type { FollowActions } from './FollowActions';
import { FollowDeletion } from './FollowDeletion';
import { followFacts } from './followFacts';
import type { FollowRow } from './followRow';
import { FollowAttachment } from './part/FollowAttachment';
import { FollowButtons } from './part/FollowButtons';
import { FollowCustomer } from './part/FollowCustomer';
import { FollowHead } from './part/FollowHead';
import { FollowHouseCards } from './part/FollowHouseCards';
import { FollowHouseChips } from './part/FollowHouseChip';
import { FollowPhones } from './part/FollowPhones';
import { FollowReplies } from './part/FollowReplies';
import { FollowTrace } from './part/FollowTrace';
import { FollowVisitSummary } from './part/FollowVisitSummary';
import { FollowWriter } from './part/FollowWriter';

interface FollowItemProps {
  info: FollowRow;
  /** It belongs to a listing. */
  isSH?: boolean;
  /** Tells whom it is about. */
  showCustomer?: boolean;
  actions: FollowActions;
}

/** One follow-up of a timeline, with its replies. */
export function FollowItem({ info, isSH, showCustomer, actions }: FollowItemProps) {
  const { isFile, isDeletion, isWithdrawal, isVisit, hasText } = followFacts(info);
  const isRemoval = isDeletion || isWithdrawal;
  return (
    <View style={[styles.item, !info.hiddenDay && styles.newDay]}>
      <TimelineRow day={info.hiddenDay ? undefined : info.day || '—'}>
        <FollowHead info={info} onPin={() => actions.pin(info)} />
        <View style={styles.card}>
          {showCustomer && <FollowCustomer info={info} />}
          <FollowWriter employee={info.followUpEmployeeInfo} />
          <FollowPhones info={info} />
          {hasText && <Txt style={styles.text}>{info.followUpInfo || '暂无跟进内容'}</Txt>}
          {isRemoval && <FollowDeletion info={info} onWithdraw={() => actions.withdraw(info)} />}
          {isFile && info.imgUrl && <Txt size={12}>操作：上传了1个文件</Txt>}
          {info.imgUrl && <FollowAttachment url={info.imgUrl} actions={actions} />}
          {isRemoval && <FollowHouseCards infos={info.houseInfo} />}
          <RecordPlayer
            url={info.ossSoundRecordingUrl || info.soundRecordingUrl}
            time={info.recordingTime}
            marginTop={0}
          />
          {!isRemoval && <FollowHouseChips houses={info.houseInfo} />}
          {isVisit && <FollowVisitSummary key={info.followUpNo} info={info} />}
          <FollowTrace trace={info} onLocate={actions.locate} showFreeze />
          <FollowButtons info={info} isSH={isSH} />
        </View>
        <FollowReplies replies={info.replies} isSH={isSH} onLocate={actions.locate} />
      </TimelineRow>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { marginHorizontal: spacings.page },
  newDay: { paddingTop: 10 },
  card: { gap: 10, marginTop: 6, marginBottom: 10, padding: 12, borderRadius: radii.card, backgroundColor: colors.cf },
  text: { lineHeight: 21 },
});
