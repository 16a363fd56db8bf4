/*
 * Shows the listing's belongers in a card and, below it, who created the listing and who changed
 * it last. Editing happens on another screen, which is opened with the listing's number. The edit
 * handler is reached from two places, the link in the card's head and the button in the list's
 * empty notice.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { dayOf } from '@/api/value/format';
import { DetailCard, SectionGuide } from '@/components/record/detail/DetailCard';
import { SexMark } from '@/components/record/SexMark';
import { EditLink } from '@/components/ui/button/EditLink';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, spacings } from '@/components/ui/theme';
import type { ToldListing } from '../toldListing';
import { BelongerList } from './BelongerList';

interface BelongerSectionProps {
  listing: ToldListing;
  /**
   * When false, the link is left out and BelongerList gets no edit handler, so its empty notice
   * has no button either.
   */
  editable: boolean;
}

/** Whom the listing belongs to, who entered it, and who changed it last. */
export function BelongerSection({ listing, editable }: BelongerSectionProps) {
  const navigation = useNavigation<Navigation>();
  const edit = () => navigation.push('SecondHouseBelonger', { id: listing.secondHouseNo });
  return (
    <>
      <DetailCard
        title="归属信息"
        beside={<SectionGuide type="secondHouseBelonger" />}
        right={editable && <EditLink onPress={edit} />}
      >
        <BelongerList listing={listing} edit={editable ? edit : undefined} />
      </DetailCard>
      <View style={styles.writers}>
        <Writer label="首次录入" info={listing.createIdInfo} time={listing.createTime} />
        <Writer label="最后修改" info={listing.updateIdInfo} time={listing.updateTime} />
      </View>
    </>
  );
}

/**
 * Everything but the label may be missing, as it is for a listing without a known writer.
 */
interface WriterProps {
  label: string;
  info?: Partial<EmployeeRecord>;
  time?: string;
}

/**
 * The default replaces only undefined, not null. Without an employee the line still appears, with
 * dashes for name, department and job. The time is cut to its day, and a missing one also becomes
 * a dash.
 */
const Writer = ({ label, info = {}, time }: WriterProps) => (
  <View style={styles.row}>
    <Txt size={10} color="primary" style={styles.label}>
      {label}
    </Txt>
    <Avatar size={20} photo={info.photo} />
    <Txt size={12} numberOfLines={1} style={styles.name}>
      {info.name || '—'}
    </Txt>
    <SexMark sex={info.gender} size={12} />
    <Txt size={10} color="c9" numberOfLines={1} style={styles.place}>
      {info.departmentName || '—'} | {info.jobName || '—'}
    </Txt>
    <Txt size={10} color="c9">
      {dayOf(time) || '—'}
    </Txt>
  </View>
);

/**
 * place takes all the width that is left, so the date ends at the right edge and a long department
 * is cut to one line. The label hides its overflow so that its background keeps to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  writers: { gap: 10, marginTop: spacings.card, marginHorizontal: spacings.page },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { paddingHorizontal: 6, lineHeight: 18, borderRadius: 4, backgroundColor: colors.bg4, overflow: 'hidden' },
  name: { flexShrink: 1 },
  place: { flex: 1 },
});
