/*
 * Shows the facts that a call card has under its header, whether the call was made or came in. The
 * numbers are drawn by one small helper, in rows that share the width. The company line and the
 * house row read the same lead and decide for themselves whether they have something to show.
 */
import type { LucideIcon } from 'lucide-react-native';
import Hash from 'lucide-react-native/icons/hash';
import Megaphone from 'lucide-react-native/icons/megaphone';
import PhoneIncoming from 'lucide-react-native/icons/phone-incoming';
import PhoneOutgoing from 'lucide-react-native/icons/phone-outgoing';
import { StyleSheet, View } from 'react-native';
import type { LeadDetail } from '@/api/record/resource/lead';
import { FitTxt } from '@/components/ui/FitTxt';
import { TagList } from '@/components/ui/tag/TagList';
import { colors } from '@/components/ui/theme';
import { LeadHouseRow } from '../LeadHouseRow';
import { CompanyLine } from './CompanyLine';

interface CallFactsProps {
  call: LeadDetail;
  isPlatform?: boolean;
}

/** Who called whom, through which number, and about which house. */
export function CallFacts({ call, isPlatform }: CallFactsProps) {
  // `number` is tested before the suffix is added, so a missing one ends as a dash and not as
  // "undefined(临时)". A `callTime` that is missing or zero reads "无录音".
  const { number, numberFlag, extensionNumber } = call;
  return (
    <>
      <TagList tint small tags={[Number(call.callTime) ? '有录音' : '无录音']} />
      <View style={styles.row}>
        <NumberOf icon={PhoneOutgoing} label="主叫" text={call.callNumber} />
        <NumberOf icon={PhoneIncoming} label="被叫" text={call.calledNumber} />
      </View>
      <View style={styles.row}>
        <NumberOf icon={Megaphone} label="营销号码" text={number && `${number}${Number(numberFlag) ? '(临时)' : ''}`} />
        {Boolean(extensionNumber) && <NumberOf icon={Hash} label="分机号" text={extensionNumber} />}
      </View>
      <CompanyLine lead={call} isPlatform={isPlatform} />
      <LeadHouseRow lead={call} />
    </>
  );
}

/**
 * The icon alone tells caller from called on the screen, so the label is needed for screen
 * readers. A missing text becomes a dash, which keeps the entry in its place.
 */
const NumberOf = ({ icon: Icon, label, text }: { icon: LucideIcon; label: string; text?: string }) => (
  <View accessibilityLabel={label} style={styles.number}>
    <Icon size={12} color={colors.caf} />
    <FitTxt size={12} color="c6" style={styles.text}>
      {text || '—'}
    </FitTxt>
  </View>
);

/**
 * With `flex: 1` two numbers get half of the row each, and a marketing number without an extension
 * gets all of it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  number: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
});
