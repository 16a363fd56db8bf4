/*
 * Shows who an employee is: photo, tags and place in the company, or the identity number for a
 * single agent, with the points below. The name is laid out here but transparent; the visible one
 * belongs to the top bar, which finds its starting point through `namePlace`. On layout the card
 * reports its height and the name's width to the page, which passes them on to the backdrop and
 * the top bar.
 */
import dayjs from 'dayjs';
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { EmployeeDetail } from '@/api/record/organization/employeeDetail';
import { knownAmount } from '@/api/value/knownAmount';
import { toUri } from '@/api/value/toUri';
import { SexMark } from '@/components/record/SexMark';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors, spacings } from '@/components/ui/theme';
import { nameHeight } from './EmployeeTopBar';
import { PointsStrip } from './PointsStrip';

interface EmployeeHeaderCardProps {
  employee: EmployeeDetail;
  isPersonal: boolean;
  /**
   * Called again when the card's height changes, for example when the tags wrap onto a second
   * line, so that the backdrop keeps up.
   */
  onHeight(height: number): void;
  onNameWidth(width: number): void;
}

/**
 * `padding` and `gap` are used by the styles as well as by `namePlace`. A different number in only
 * one of them would draw the name beside the room kept for it.
 */
const padding = 12;
const gap = 12;
/**
 * The size also shifts the name: if `spacings.page` were 12, it would start at 12 + 60 + 12 = 84,
 * or at 64 for a single agent.
 */
const photoSize = (isPersonal: boolean) => (isPersonal ? 40 : 60);

/** Where the name stands, from the upper left corner of the page. */
export const namePlace = (isPersonal: boolean) => ({
  left: spacings.page + photoSize(isPersonal) + gap,
  top: padding,
});

/** The first card of an employee's page. The name is drawn by `EmployeeTopBar`, which moves it on scrolling. */
export function EmployeeHeaderCard({ employee, isPersonal, onHeight, onNameWidth }: EmployeeHeaderCardProps) {
  // With `employeeIdInfo` undefined, the empty object lets the reads below give undefined, and
  // dashes appear in their place.
  const { employeeIdInfo: info = {}, identityCard, isDeptManager, wechatQrcode } = employee;
  // The leading space belongs to the job, so a manager's line reads `销售部(负责人) | 经理`, and one with
  // neither department nor job `— |—`.
  const job = info.jobName ? ` ${info.jobName}` : '—';
  const place = `${info.departmentName || '—'}${isDeptManager ? '(负责人)' : ''} |${job}`;
  // The hidden name is rounded up with 1 to spare, so 83.2 is reported as 85 and the visible copy
  // isn't cut by a fraction. It is also kept from screen readers, which would otherwise meet the
  // name twice. Further down, a `birthDate` of 1990-03-14 is cut to 03-14.
  return (
    <View style={styles.card} onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>
      <View style={styles.row}>
        <Avatar size={photoSize(isPersonal)} photo={info.photo} sex={info.gender} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <View
              style={styles.name}
              aria-hidden
              onLayout={({ nativeEvent }) => onNameWidth(Math.ceil(nativeEvent.layout.width) + 1)}
            >
              <Txt size={18} bold numberOfLines={1} style={styles.hidden}>
                {info.name || employee.name || '—'}
              </Txt>
            </View>
            <SexMark sex={info.gender} />
            {info.isBroker && (
              <TagChip size={10} bgColor={colors.warningBg} color={colors.warning}>
                经纪人
              </TagChip>
            )}
            {!isPersonal && info.roleName && (
              <TagChip size={10} bgColor={colors.bg4} color={colors.primary}>
                {info.roleName}
              </TagChip>
            )}
          </View>
          <Txt size={12} color="c6" numberOfLines={2} style={styles.place}>
            {isPersonal ? `身份证号：${identityCard || '—'}` : place}
          </Txt>
        </View>
        {wechatQrcode ? (
          <Image source={toUri(wechatQrcode)} accessibilityLabel="微信二维码" style={styles.code} />
        ) : null}
      </View>
      {!isPersonal && (
        <>
          <Txt size={12} color="c6">
            {[
              employee.birthDate?.slice(5, 10) || '—',
              knownAmount(employee.age) ?? '—',
              `入职${daysSince(employee.entryDate)}天`,
            ].join('  |  ')}
          </Txt>
          <Txt size={12} color="c6" numberOfLines={1}>
            {employee.email || '—'}
          </Txt>
        </>
      )}
      <PointsStrip />
    </View>
  );
}

/** The first day counts. */
const daysSince = (entryDate?: string) => (entryDate ? Math.max(0, dayjs().diff(entryDate, 'day') + 1) : '—');

const styles = StyleSheet.create({
  card: { gap: 8, paddingHorizontal: spacings.page, paddingVertical: padding },
  row: { flexDirection: 'row', gap },
  texts: { flex: 1, gap: 6 },
  /** On a narrow phone tags go under a long name rather than cutting it. */
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, rowGap: 4 },
  name: { flexShrink: 1 },
  hidden: { lineHeight: nameHeight, opacity: 0 },
  place: { lineHeight: 16 },
  code: { width: 45, height: 45, borderRadius: 4 },
});
