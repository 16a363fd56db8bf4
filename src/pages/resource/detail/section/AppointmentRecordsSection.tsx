/*
 * Shows up to three of a user's appointments on the lead's page, with a link to the full log. The
 * section fetches by `customerNo`, then picks between rows, a retry button and an empty line from
 * what the request has brought so far. A tap on a row opens that appointment's own page. Unlike
 * the full log, which sorts by creation, it sorts by last update.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { houseKindNames, houseKindOf } from '@/api/record/house/houseKind';
import type { LeadDetail } from '@/api/record/resource/lead';
import { AppointType, resourceTypes } from '@/api/record/resource/leadKinds';
import { EmptyLine } from '@/components/list/EmptyLine';
import { LoadAgain } from '@/components/record/detail/DetailCard';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { useRecord } from '@/components/record/useRecord';
import { MoreLink } from '@/components/ui/button/MoreLink';
import { FitTxt } from '@/components/ui/FitTxt';
import { SectionCard } from '@/components/ui/SectionCard';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TagList } from '@/components/ui/tag/TagList';
import { colors, radii } from '@/components/ui/theme';
import { channelOf } from '../../lead/card/channelOf';
import { LeadChannels } from '../../lead/LeadChannels';

/**
 * A constant outside the component, so that the array stays the same between renders.
 */
const named = ['detail|houseNo|cityCode|areaCode|businessCode'];

/** The newest appointments of somebody who uses one of the firm's sites; whoever has no account has none. */
export function AppointmentRecordsSection({ customerNo }: { customerNo?: string }) {
  const navigation = useNavigation<Navigation>();
  // Without a `customerNo` there is no `fetchName` either, which holds the request back: a query
  // without the number would be answered with everybody's appointments.
  const { data, loading, error, refresh } = useRecord({
    fetchName: customerNo ? 'getCornucopiaList' : undefined,
    params: {
      keyType: '2-0',
      pageSize: 3,
      appointmentQueryDTO: { customerNo, orders: [{ asc: false, column: 'update_time' }] },
    },
    translateKeys: named,
  });
  // Empty while loading and after a failure too, so its length alone doesn't prove that there are
  // no appointments.
  const records = data?.data ?? [];
  // True for a user with a number as long as no answer is there. It keeps 暂无记录 from showing during
  // loading or after an error; without a `customerNo` it is false, and the empty line shows at
  // once.
  const isUnknown = Boolean(customerNo) && !data;
  // An error counts only when there is no data to show, so rows already loaded stay in place. The
  // link's label then reads 共—条记录, while it reads 0 during loading and the backend's total after
  // an answer. The retry button also waits until `loading` is over.
  const failed = error !== undefined && !data;
  return (
    <SectionCard
      title="预约记录"
      right={
        <View style={styles.more}>
          <MoreLink
            label={`共${data?.totalNum ?? (failed ? '—' : 0)}条记录`}
            onPress={() => navigation.push('SubscribeLog', { customerNo })}
          />
        </View>
      }
    >
      <View style={styles.list}>
        {records.map(({ detail = {} }) => (
          <AppointmentRow key={detail.id} appointment={detail} />
        ))}
        {failed && !loading && <LoadAgain onPress={refresh} />}
        {!isUnknown && !records.length && <EmptyLine text="暂无记录" />}
      </View>
    </SectionCard>
  );
}

/**
 * One appointment with its house, region, channels, type and time. A type that `AppointType` lacks
 * shows as its raw value, and a missing one as 未知.
 */
function AppointmentRow({ appointment }: { appointment: LeadDetail }) {
  const navigation = useNavigation<Navigation>();
  const { appointmentNo, appointmentType, appointmentTime, houseNo, houseNoInfo } = appointment;
  // Three missing names would still join to '--', so the row checks with `some` that at least one
  // is known and otherwise shows a single dash.
  const region = [appointment.cityCodeName, appointment.areaCodeName, appointment.businessCodeName];
  // Without a known kind the thumbnail gets no label.
  const kind = houseKindOf(houseNo);
  // The page needs the params of this kind of lead besides the number, so they are spread in. The
  // key '2-0' must match the `keyType` of the query above, as the number belongs to that kind.
  const open = () =>
    navigation.push('CornucopiaDetail', { ...resourceTypes['2-0'], keyType: '2-0', relatedNo: appointmentNo });
  return (
    <Touch style={styles.row} onPress={open}>
      <HouseThumb url={houseNoInfo?.homePage} label={kind && houseKindNames[kind]} style={styles.thumb} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Txt numberOfLines={1} style={styles.shrink}>
            {houseNoInfo?.name || '—'}
          </Txt>
          <LeadChannels icons={channelOf(appointment, ['mobile', 'baidu'])} />
        </View>
        <Txt size={12} color="c9" numberOfLines={1}>
          {region.some(Boolean) ? region.join('-') : '—'}
        </Txt>
        <View style={styles.line}>
          <TagList tint small tags={[AppointType[Number(appointmentType)] ?? String(appointmentType || '未知')]} />
          <FitTxt size={10} color="c9" style={styles.time}>
            {appointmentTime || '—'}
          </FitTxt>
        </View>
      </View>
    </Touch>
  );
}

/**
 * In `time`, the automatic left margin pushes the time to the right edge, away from the type tag.
 */
const styles = StyleSheet.create({
  more: { paddingRight: 10 },
  list: { gap: 10, padding: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 8,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
  },
  thumb: { width: 60, height: 50 },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrink: { flexShrink: 1 },
  time: { flexShrink: 1, marginLeft: 'auto' },
});
