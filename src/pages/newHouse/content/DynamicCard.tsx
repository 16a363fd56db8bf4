/*
 * Draws one piece of news within the shared content frame, in a list or on its own page. The title
 * and its label stand above the writer and the time, and the writer is looked up from the record's
 * creator. Editing pushes the editor with the record's contents as its initial data. `detail`
 * lifts the one-line limit on the title and leaves out the icons at the foot, which the detail
 * page puts into its header instead.
 */
import { useNavigation } from '@react-navigation/native';
import Share2 from 'lucide-react-native/icons/share-2';
import Star from 'lucide-react-native/icons/star';
import { StyleSheet, View } from 'react-native';
import { type DynamicRecord, dynamicLabels } from '@/api/record/newHouse/userContent';
import { type ContentCardProps, ContentFrame, ReportMark } from '@/components/record/comment/ContentFrame';
import { useColleague } from '@/components/record/organization/useColleague';
import { FitTxt } from '@/components/ui/FitTxt';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';
import { dynamicOptions } from './dynamicOptions';
import { editedContent } from './edit/sentContent';

/** News of a new house. */
export function DynamicCard(props: ContentCardProps<DynamicRecord>) {
  const { info, detail } = props;
  const navigation = useNavigation<Navigation>();
  const writer = useColleague(info.createIdInfo);
  // The label goes over as text, so a number 2 and a text "2" open the editor alike. `??` replaces
  // just null and undefined with the daily label; a 0 would stay "0".
  const edit = () =>
    navigation.push('AddOrUpdateDynamic', {
      houseId: info.houseNo ?? '',
      initData: { ...editedContent(info), label: String(info.label ?? dynamicLabels.daily) },
    });

  // Option ids are compared as text too. A label without a match reads 未知, and so does a missing
  // one, which becomes the text "undefined". The editor would start that same item as daily news.
  return (
    <ContentFrame {...props} zoomable kind="dynamic" onEdit={edit} foot={!detail && <Ornaments size={14} />}>
      <View style={styles.row}>
        <Txt size={16} bold numberOfLines={detail ? undefined : 1} style={styles.title}>
          {info.title}
        </Txt>
        <Txt size={10} color="primary" style={styles.label}>
          {dynamicOptions.find(({ id }) => id === String(info.label))?.name ?? '未知'}
        </Txt>
      </View>
      <View style={styles.row}>
        <Avatar size={20} photo={writer?.photo} />
        <Txt size={12} color="c6" numberOfLines={1} style={styles.name}>
          {writer?.name || '—'}
        </Txt>
        <FitTxt size={12} color="c9" style={styles.time}>
          {info.dynamicTime}
        </FitTxt>
        <ReportMark />
      </View>
    </ContentFrame>
  );
}

/** Icons of what consumers can do with news on the firm's site; here they do nothing. */
export const Ornaments = ({ size }: { size: number }) => (
  <View style={styles.ornaments}>
    <Share2 size={size} color={colors.c9} />
    <Star size={size} color={colors.c9} />
  </View>
);

/**
 * The name takes at most 40% of the row and the time stretches over what is left, which pushes the
 * report mark to the far end.
 */
const styles = StyleSheet.create({
  ornaments: { flexDirection: 'row', gap: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1, lineHeight: 22 },
  label: { flexShrink: 0, paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4, backgroundColor: colors.bg3 },
  name: { maxWidth: '40%' },
  time: { flex: 1 },
});
