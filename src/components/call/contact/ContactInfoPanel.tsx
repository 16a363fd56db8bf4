/*
 * Lays out the remaining details of a contact as labelled rows in a framed box, with a small arrow
 * on top that points back at the card. The record is turned into rows on each render and nothing
 * is stored; gaps are filled with placeholder texts on the way.
 */
import { StyleSheet, View } from 'react-native';
import type { CustomerContact } from '@/api/record/customer/contact';
import { InfoList, type InfoRow } from '@/components/list/InfoList';
import { half, whole } from '@/components/list/infoRows';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';

/** What else is known about a contact, unfolded under its card. */
export function ContactInfoPanel({ info }: { info: CustomerContact }) {
  return (
    <View>
      <View style={styles.pointer} />
      <View style={styles.box}>
        <Txt bold style={styles.title}>
          基础信息
        </Txt>
        <InfoList infos={rowsOf(info)} />
      </View>
    </View>
  );
}

/**
 * Turns "a|b" into "a、b". The || also catches an empty string, which ?? would let through as a
 * blank row.
 */
const listed = (texts?: string) => texts?.replaceAll('|', '、') || '—';

const long = (label: string, value: string) => whole(label, value, { numberOfLines: 3 });
const none = { missing: '暂无' };

/**
 * The order here is the order on screen. Paired fields fill each side on their own: with a company
 * but no occupation the first row reads "无类型:" and then the company. An age of 0 is passed as
 * undefined, so it counts as missing.
 */
function rowsOf(info: CustomerContact): InfoRow[] {
  return [
    long('职业', `${info.occupationName || '无类型'}:${info.company || '无单位'}`),
    half('生日', info.birthday),
    half('婚姻状况', info.isMarriageName),
    half('车牌1', info.licensePlate, none),
    half('车牌2', info.standbyLicensePlate, none),
    half('星座', info.constellationName),
    half('年龄', info.age || undefined),
    // Narrower, so that the longest label beside it leaves room for a date.
    half('血型', info.bloodTypeName, { width: '40%' }),
    half('见面时间', info.meetingTime, { width: '60%' }),
    long('邮箱', listed(info.mailbox)),
    long('公司网址', listed(info.website)),
    long('证件号', `${info.certificatesName || '无类型'}:${info.certificateNo || '无号码'}`),
    long('备注', info.remarks || '—'),
  ];
}

/**
 * Shared by the box and its arrow, whose borders must match to look like one outline.
 */
const line = '#e8eef4';

/**
 * The arrow is a square turned by 45 degrees, so its bordered top left corner points up. The
 * margin of -5 sinks half of its 10 points into the box, and zIndex lets it cover the box's top
 * border there.
 */
const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: line, borderRadius: radii.card, backgroundColor: colors.cf },
  pointer: {
    alignSelf: 'center',
    width: 10,
    height: 10,
    marginBottom: -5,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderColor: line,
    backgroundColor: colors.cf,
    transform: [{ rotate: '45deg' }],
    zIndex: 1,
  },
  title: { paddingTop: 12, paddingHorizontal: 10 },
});
