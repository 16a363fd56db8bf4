/*
 * Draws one comment on a house inside ContentFrame, which adds the text, the pictures and the
 * buttons, while the code here fills in the writer, stars, tags, date and buying wishes. Editing
 * pushes a screen that receives the record after draftOf has turned it into form values. With
 * `detail` the tags wrap in a block of their own; in lists they sit small beside the date.
 */
import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { CommentRecord } from '@/api/record/house/comment';
import { RateStars } from '@/components/form/choice/RateStars';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { TagList } from '@/components/ui/tag/TagList';
import { useAppInfo } from '@/store/useAppInfo';
import { type ContentCardProps, ContentFrame, FactRow, ReportMark } from './ContentFrame';
import { draftOf } from './commentDraft';
import { WriterName } from './WriterName';

/** One comment on a house. */
export function CommentCard(props: ContentCardProps<CommentRecord>) {
  const { info, detail } = props;
  const navigation = useNavigation<Navigation>();
  const companyId = useAppInfo(({ cId }) => cId);
  const { createIdInfo: writer, updateTime } = info;
  const source = writer?.companyId === companyId ? '自网' : '平台';
  // The labels come as one string joined by "、". A platform comment with "A、、B" gives ['平台', 'A',
  // 'B'], and one without labels keeps just its source.
  const tags = [source, ...(info.labelName?.split('、').filter(Boolean) ?? [])];

  return (
    <ContentFrame {...props} kind="comment" onEdit={() => navigation.push('AddOrUpdateComment', draftOf(info))}>
      <View style={styles.head}>
        <WriterName written={info} />
        <View style={styles.stars}>
          <RateStars size={18} gutter={2} value={info.score ?? 0} />
        </View>
      </View>
      {detail && <TagList tags={tags} tint wrap />}
      <View style={styles.time}>
        {!detail && <TagList tags={tags} tint small maxLength={2} />}
        <Txt size={12} color="c9" style={styles.date}>
          {updateTime && dayjs(updateTime).format('YYYY-MM-DD HH:mm')}
        </Txt>
        <ReportMark />
      </View>
      <Intentions info={info} />
    </ContentFrame>
  );
}

/** What the writer wants to buy. */
function Intentions({ info: { cityCodeName, areaCodeName, purposeName, budget } }: { info: CommentRecord }) {
  const region = [cityCodeName, areaCodeName].filter(Boolean).join('-');
  // One known fact is enough for the row, in which FactRow writes "—" for the others. A budget of
  // 0 counts as unknown in both places.
  if (!region && !purposeName && !budget) return null;
  return (
    <FactRow
      facts={[
        ['意向区域', region],
        ['买房目的', purposeName],
        ['预算(万)', budget],
      ]}
    />
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  stars: { flexGrow: 1, alignItems: 'flex-end' },
  time: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  date: { flexGrow: 1, marginLeft: 2 },
});
