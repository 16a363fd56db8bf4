/*
 * Shows one activity as a card: its picture with a status label, then the name, amount, period and
 * type, then who has signed up, and three actions at the bottom. The card holds no state; it
 * derives its texts from `activity` and leaves the actions to the callbacks of its parent.
 * Applicants is split off for the sign-up line and looks up the faces in `names`.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { Names } from '@/api/record/names';
import type { NewHouseActivity } from '@/api/record/newHouse/activity';
import { dayOf } from '@/api/value/format';
import { portraitOf, toUri } from '@/api/value/toUri';
import { CardAction, CardActions } from '@/components/ui/button/CardActions';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { AvatarStack } from '@/components/ui/tag/AvatarStack';
import { colors, radii } from '@/components/ui/theme';
import { isPaused, wholeOf } from './activityTexts';

interface ActivityCardProps {
  activity: NewHouseActivity;
  /** Names of the applicants, by their ids. */
  names: Names;
  /**
   * Called for both directions; the label on the button follows isPaused, and the parent decides
   * from the same test which way to switch.
   */
  toggle(): void;
  edit(): void;
  openApplicants(): void;
}

export function ActivityCard({ activity, names, toggle, edit, openApplicants }: ActivityCardProps) {
  const { activityImage, activityName, activityType, activeStartTime, activeEndTime } = activity;
  const paused = isPaused(activity);
  // wholeOf gives an empty text for none or 0, so the amount is left out then, while 5000 shows as
  // 5000元.
  const amount = wholeOf(activity.activityAmount);
  // Both ends are needed to write a range; with one of them missing the period reads 不限.
  const hasPeriod = activeStartTime && activeEndTime;
  return (
    <Card apart style={styles.card}>
      <View style={styles.picture}>
        <Image
          source={activityImage ? toUri(activityImage, 'middle') : require('@/asset/img/record/house.svg')}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
        <Txt size={12} color="cf" style={[styles.status, paused && styles.paused]}>
          {paused ? '暂停中' : '进行中'}
        </Txt>
      </View>
      <View style={styles.texts}>
        <View style={styles.head}>
          <Txt size={16} bold style={styles.name}>
            {activityName || '—'}
          </Txt>
          {amount && (
            <Txt bold color="warning" style={styles.amount}>
              {amount}元
            </Txt>
          )}
        </View>
        <Txt size={12} color="c6">
          活动时间：{hasPeriod ? `${dayOf(activeStartTime)}至${dayOf(activeEndTime)}` : '不限'}
        </Txt>
        <Txt size={12} color="c6">
          类别：{activityType || '—'}
        </Txt>
        <Applicants activity={activity} names={names} />
      </View>
      <CardActions>
        <CardAction label={paused ? '启用' : '暂停'} color="warning" onPress={toggle} />
        <CardAction label="编辑" color="primary" onPress={edit} />
        <CardAction label="报名人" onPress={openApplicants} />
      </CardActions>
    </Card>
  );
}

function Applicants({ activity, names }: Pick<ActivityCardProps, 'activity' | 'names'>) {
  // The number of applicants is a field of its own and is not counted from applicantsImages, so it
  // may differ from the number of faces. Either may be missing: the count then reads 0 and the
  // stack is empty.
  const { applicantNumber, applicantsImages } = activity;
  // A quota of 30 reads 限30人报名; none or 0 becomes an empty text and reads 不限报名人数.
  const quota = wholeOf(activity.activityTotalQuota);
  // An id that is not in `names` gives undefined but keeps its place in the list, which is why
  // photo and gender are read with `?.` below.
  const people = (applicantsImages ?? []).map(({ applicantId }) => names[applicantId]);
  return (
    <View style={styles.applicants}>
      <AvatarStack photos={people.map((one) => portraitOf(one?.photo, one?.gender))} maxLength={3} showOmit />
      <Txt size={12} color="c6" style={styles.count}>
        已有{applicantNumber || 0}人报名
      </Txt>
      <Txt size={12} color="c9">
        {quota ? `限${quota}人报名` : '不限报名人数'}
      </Txt>
    </View>
  );
}

/**
 * The picture has the same 686 to 284 ratio that the editor crops to, so `cover` cuts nothing off
 * a picture cropped there. The card drops its padding and clips its content, which lets the
 * picture run to the rounded edges; the texts bring their own padding.
 */
const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  picture: { aspectRatio: 686 / 284, alignItems: 'flex-start', backgroundColor: colors.bg },
  status: {
    paddingHorizontal: 10,
    lineHeight: 24,
    borderBottomRightRadius: radii.card,
    overflow: 'hidden',
    backgroundColor: colors.primary,
  },
  paused: { backgroundColor: colors.caf },
  texts: { gap: 8, padding: 10 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  name: { flex: 1, lineHeight: 22 },
  amount: { lineHeight: 22 },
  applicants: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 32,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: colors.cf9,
  },
  count: { flex: 1 },
});
