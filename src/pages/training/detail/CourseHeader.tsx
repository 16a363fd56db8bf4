/*
 * Presents a course under its player: a bar of actions, then a dark band with cover, facts, price
 * and author, and tools for those who may edit. Everything is drawn from the course that is passed
 * in, without state of its own. The tools push the pages for adding, sorting and changing with the
 * course's number. The price works out on its own whether a free period is still running.
 */
import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import type { LucideIcon } from 'lucide-react-native';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Share2 from 'lucide-react-native/icons/share-2';
import Star from 'lucide-react-native/icons/star';
import { StyleSheet, View } from 'react-native';
import type { TrainCourse } from '@/api/record/training/train';
import { dayOf, toMoney } from '@/api/value/format';
import { Button } from '@/components/ui/button/Button';
import { notYet } from '@/components/ui/notYet';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, spacings } from '@/components/ui/theme';
import { CourseCover } from '../course/CourseCover';
import { CourseTags } from '../course/CourseTags';
import { freeUntil, isPaid } from '../course/courseFacts';
import { Facts, learnersFact, lengthFact } from '../course/Facts';

interface CourseHeaderProps {
  course: TrainCourse;
  /** The user may change the course. */
  editable: boolean;
}

/** The title and the facts of a course, below its player. */
export function CourseHeader({ course, editable }: CourseHeaderProps) {
  const navigation = useNavigation<Navigation>();
  // Without a cityCode the course counts as nationwide and reads '全国'. With a code but no name for
  // it, the city reads '未知', so a missing name isn't mistaken for nationwide.
  const { courseNo, cityCode, cityCodeName, createIdInfo } = course;
  return (
    <>
      <CourseActionBar />
      <View style={styles.band}>
        <View style={styles.row}>
          <CourseCover course={course} size="middle" style={styles.cover} />
          <View style={styles.texts}>
            <Txt size={16} bold color="cf">
              {course.courseName || '—'}
            </Txt>
            <CourseTags light size={10} names={course.courseTagName} first={isPaid(course) ? undefined : '免费'} />
            <Facts
              color="cc"
              facts={[
                { text: `共${course.videoNum ?? 0}节` },
                lengthFact(course.courseTotalDuration),
                learnersFact(course.attendNum),
              ]}
            />
            <Txt size={12} color="cc" numberOfLines={2}>
              {cityCode ? `适用城市：${cityCodeName || '未知'}` : '全国'}
            </Txt>
            <Price course={course} />
          </View>
        </View>
        <View style={styles.author}>
          <Avatar size={20} photo={createIdInfo?.photo} />
          <Txt size={12} color="cf" numberOfLines={1} style={styles.name}>
            {createIdInfo?.name || '—'}
          </Txt>
          <Txt size={12} color="cc">
            创建时间：{dayOf(course.createTime) || '—'}
          </Txt>
        </View>
        {editable && (
          <View style={styles.tools}>
            <Button size="small" label="新增小节" onPress={() => navigation.push('AddClass', { courseNo })} />
            <Button size="small" label="小节排序" onPress={() => navigation.push('CourseSort', { courseNo })} />
            <Button size="small" label="修改" onPress={() => navigation.push('AddCourse', { courseNo })} />
          </View>
        )}
      </View>
    </>
  );
}

/**
 * Gets the whole course, since freeUntil needs its flags and the end of its free period besides
 * the amount.
 */
function Price({ course }: { course: TrainCourse }) {
  // Number turns a missing amount into NaN and an empty one into 0, so both hide the price just as
  // a 0 or '0' does.
  if (!isPaid(course) || !Number(course.payAmount)) return null;
  // freeUntil compares times as text, so the current time needs the same zero-padded form as
  // tempFreeEndTime, from the year down to the second. At '2024-05-01 12:00:00', an end at
  // '2024-05-02 23:59:59' gives '2024-05-02' and the note '(2024-05-02日前免费)'. The time is read on
  // render, so a note that is on screen stays until the next one. The no-break space below keeps
  // sign and amount on the same line.
  const free = freeUntil(course, dayjs().format('YYYY-MM-DD HH:mm:ss'));
  return (
    <Txt color="warning">
      {`￥\u00A0${toMoney(course.payAmount)}`}
      {free && <Txt size={12} color="cc">{`(${free}日前免费)`}</Txt>}
    </Txt>
  );
}

/**
 * The labels serve as keys and have to differ. The '0' is fixed text and doesn't come from the
 * course.
 */
const actions: { icon: LucideIcon; label: string }[] = [
  { icon: Star, label: '收藏' },
  { icon: MessageCircle, label: '0' },
  { icon: Share2, label: '分享' },
];

/**
 * Takes no course, as its three buttons all lead to notYet.
 */
const CourseActionBar = () => (
  <View style={styles.actions}>
    {actions.map(({ icon: Icon, label }) => (
      <Touch key={label} style={styles.action} onPress={notYet}>
        <Icon size={16} color={colors.c6} />
        <Txt size={12} color="c6">
          {label}
        </Txt>
      </Touch>
    ))}
  </View>
);

/**
 * The name takes all the free width, which pushes the day of creation to the right edge and cuts
 * off a long name before it gets there.
 */
const styles = StyleSheet.create({
  actions: { flexDirection: 'row', backgroundColor: colors.cf },
  action: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, height: 44 },
  band: { gap: 12, padding: spacings.page, backgroundColor: '#2B3340' },
  row: { flexDirection: 'row', gap: 12 },
  cover: { width: 120, height: 96 },
  texts: { flex: 1, gap: 6 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flex: 1 },
  tools: { flexDirection: 'row', gap: 10 },
});
