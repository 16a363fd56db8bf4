/*
 * Condenses the details of a lead into a wrapping row of small badges and pills. Flags go through
 * `Number` first, so a string and a number count alike, and a missing flag becomes NaN, which
 * picks no colour and counts as not set. The marks for the kind of number and for promotion are
 * always drawn, in one form or another, while the remaining chips depend on their data.
 */
import BadgeCent from 'lucide-react-native/icons/badge-cent';
import Flag from 'lucide-react-native/icons/flag';
import Footprints from 'lucide-react-native/icons/footprints';
import Megaphone from 'lucide-react-native/icons/megaphone';
import MegaphoneOff from 'lucide-react-native/icons/megaphone-off';
import Phone from 'lucide-react-native/icons/phone';
import Share2 from 'lucide-react-native/icons/share-2';
import UserRoundSearch from 'lucide-react-native/icons/user-round-search';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Amount } from '@/api/record/amount';
import type { LeadDetail } from '@/api/record/resource/lead';
import { toTime } from '@/api/value/format';
import { measured } from '@/api/value/knownAmount';
import { Badge } from '@/components/ui/tag/Badge';
import { colors } from '@/components/ui/theme';
import { IconPill } from './IconPill';
import { LeadChannels } from './LeadChannels';
import { commissionText } from './leadTexts';

interface ResourceChipsProps {
  lead: LeadDetail;
  /** How often a shared lead was taken and may be taken, for a single agent. */
  shared?: { used?: number; total?: Amount };
  /** Tells of a virtual number how many customers it may belong to. */
  showSuspectNum?: boolean;
  /** Drawn behind the other chips. */
  children?: ReactNode;
}

/**
 * Keyed by `operFlag`; a value without a colour here gets no flag badge.
 */
const operColors: Record<number, string> = { 1: '#4A9BFF', 2: '#FF9248', 3: '#2EBD85' };
const promotionColors: Record<number, string> = { 1: '#0851FD', 2: '#2EBD85', 3: '#FF9248', 4: '#A77BF3' };

/** What is known of a visitor, at a glance. */
export function ResourceChips({ lead, shared, showSuspectNum, children }: ResourceChipsProps) {
  // The pill for sharing needs a total other than zero, and a missing `used` counts as 0: a total
  // of 5 alone reads "0/5". For `application`, 'mobile' and 'pc' keep their own icon, and any
  // other value that is not empty is drawn as 'mini'.
  const { application, suspectNum, footmarkCount, footmarkDuration } = lead;
  const oper = operColors[Number(lead.operFlag)];
  // Looser than `PromotionMark`, which reads the same flag: a flag of 5 shows "已推广" but no
  // channel, as only 1 to 4 have a colour.
  const isPromoted = Number(lead.promotionFlag) > 0;
  const commission = commissionText(lead.houseNoInfo);
  // Joined to the number of visits behind a bar; an empty text leaves the bar out too. A missing
  // or zero `footmarkCount` reads "1次", since the flag already says that there was a visit.
  const duration = toTime(footmarkDuration);
  return (
    <View style={styles.row}>
      {Boolean(Number(shared?.total)) && (
        <IconPill icon={Share2} label="共享" text={`${shared?.used || 0}/${shared?.total}`} />
      )}
      {showSuspectNum && !Number(lead.trueFlag) ? (
        <IconPill icon={UserRoundSearch} label="疑似号码" text={measured(suspectNum, '个')} />
      ) : (
        <NumberMark isReal={Boolean(Number(lead.trueFlag))} />
      )}
      {oper && (
        <Badge color={oper} label={`标记${lead.operFlag}`}>
          <Flag size={10} color={colors.cf} />
        </Badge>
      )}
      <Badge color={isPromoted ? colors.warning : colors.caf} label={isPromoted ? '已推广' : '未推广'}>
        {isPromoted ? <Megaphone size={10} color={colors.cf} /> : <MegaphoneOff size={10} color={colors.cf} />}
      </Badge>
      <PromotionMark flag={lead.promotionFlag} />
      {Boolean(application) && (
        <LeadChannels icons={[application === 'mobile' || application === 'pc' ? application : 'mini']} />
      )}
      {Boolean(Number(lead.footmarkFlag)) && (
        <IconPill icon={Footprints} label="足迹" text={`${footmarkCount || 1}次${duration && ` | ${duration}`}`} />
      )}
      {Boolean(commission) && <IconPill icon={BadgeCent} label="佣金" text={commission} />}
      {children}
    </View>
  );
}

/**
 * Also drawn for a virtual number when `showSuspectNum` is off; when it is on, the pill with the
 * number of possible customers takes this place.
 */
const NumberMark = ({ isReal }: { isReal: boolean }) => (
  <Badge color={isReal ? '#2EBD85' : colors.caf} label={isReal ? '实号' : '虚号'}>
    {isReal ? <Phone size={10} color={colors.cf} /> : '虚'}
  </Badge>
);

/** The channel of promotion by which somebody came, 1 to 4; nothing for any other. */
export function PromotionMark({ flag }: { flag?: Amount }) {
  // '2' and 2 find the same colour, because object keys are strings.
  const color = promotionColors[Number(flag)];
  if (!color) return null;
  return (
    <Badge color={color} label={`推广渠道${flag}`}>
      {String(flag)}
    </Badge>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, rowGap: 6 },
});
