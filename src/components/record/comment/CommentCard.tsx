import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { Image } from 'expo-image';
import Flag from 'lucide-react-native/icons/flag';
import { StyleSheet, View } from 'react-native';
import { anonymities, type CommentRecord, identities } from '@/api/record/house/comment';
import { toUri } from '@/api/value/toUri';
import { RateStars } from '@/components/form/choice/RateStars';
import { Grid } from '@/components/ui/Grid';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { TagList } from '@/components/ui/tag/TagList';
import { colors, radii, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { CommentFoot } from './CommentFoot';
import { draftOf, photosOf } from './commentDraft';

interface CommentCardProps {
  info: CommentRecord;
  /** Everything of it; in lists it is shortened and a tap opens it. */
  detail?: boolean;
  transparent?: boolean;
  bordered?: boolean;
  avoidMargin?: boolean;
  onDeleted?(): void;
}

/** One comment on a house. */
export function CommentCard({ info, detail, transparent, bordered, avoidMargin, onDeleted }: CommentCardProps) {
  const navigation = useNavigation<Navigation>();
  const companyId = useAppInfo(({ cId }) => cId);
  const { createIdInfo: writer, updateTime } = info;
  const isNamed = info.anonymity === anonymities.named;
  const isBroker = Number(info.identity) === identities.broker;
  const source = writer?.companyId === companyId ? '自网' : '平台';
  const tags = [source, ...(info.labelName?.split('、').filter(Boolean) ?? [])];
  const photos = photosOf(info);

  return (
    <Touch
      // It holds buttons of its own.
      accessibilityRole={undefined}
      disabled={detail}
      onPress={() => navigation.push('CommentDetail', { commonNo: info.commonNo })}
      style={[styles.card, transparent && styles.transparent, bordered && styles.bordered, avoidMargin && styles.wide]}
    >
      <View style={styles.head}>
        <Avatar size={35} photo={isNamed ? writer?.photo : undefined} />
        <Txt numberOfLines={1} style={styles.name}>
          {isNamed ? writer?.name : '匿名'}
        </Txt>
        <Txt size={10} color="success" style={styles.identity}>
          {isBroker ? '经纪人' : '我是业主'}
        </Txt>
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
        <Flag size={12} color={colors.cc} />
        <Txt size={12} color="cc">
          举报
        </Txt>
      </View>
      <Intentions info={info} />
      <Txt numberOfLines={detail ? undefined : 3} style={styles.content}>
        {info.content}
      </Txt>
      {photos.length > 0 && (
        <View style={styles.photos}>
          <Grid
            columns={Math.min(photos.length, 3)}
            items={photos.map((url) => (
              <Image key={url} source={toUri(url, 'common')} style={styles.photo} contentFit="cover" />
            ))}
          />
        </View>
      )}
      <CommentFoot
        key={info.commonNo}
        info={info}
        onEdit={() => navigation.push('AddOrUpdateComment', draftOf(info))}
        onDeleted={onDeleted}
      />
    </Touch>
  );
}

/** What the writer wants to buy. */
function Intentions({ info }: { info: CommentRecord }) {
  const region = [info.cityCodeName, info.areaCodeName].filter(Boolean).join('-');
  if (!region && !info.purposeName && !info.budget) return null;
  const columns = [
    ['意向区域', region],
    ['买房目的', info.purposeName],
    ['预算(万)', info.budget],
  ];
  return (
    <View style={styles.intentions}>
      {columns.map(([label, value]) => (
        <View key={label} style={styles.intention}>
          <Txt numberOfLines={1} style={styles.value}>
            {value || '—'}
          </Txt>
          <Txt size={10} color="c9">
            {label}
          </Txt>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 10,
    marginHorizontal: spacings.page,
    marginBottom: spacings.card,
    padding: 12,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
  },
  transparent: { backgroundColor: 'transparent' },
  bordered: { borderWidth: 1, borderColor: colors.cf6 },
  wide: { marginHorizontal: 0 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  identity: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4, backgroundColor: colors.successBg },
  stars: { flexGrow: 1, alignItems: 'flex-end' },
  time: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  date: { flexGrow: 1, marginLeft: 2 },
  intentions: { flexDirection: 'row', paddingVertical: 10, borderRadius: 8, backgroundColor: colors.cf9 },
  intention: { flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  value: { lineHeight: 20 },
  content: { lineHeight: 21 },
  // The grid leaves room below its last row too.
  photos: { marginBottom: -10 },
  photo: { width: '100%', aspectRatio: 1.3, borderRadius: 6, backgroundColor: colors.cf6 },
});
