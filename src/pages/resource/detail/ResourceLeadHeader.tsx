/*
 * Draws the card at the top of a site visitor's lead: phone number, place, chips and the two
 * times. The place is worked out first, and its city is compared with the phone's home city; only
 * when they differ does the zap mark appear beside the place. For some viewers that mark is also a
 * button that starts a search by IP address, then a progress text, then a count that opens the
 * suspects. Which of these shows is read from the lead itself, so the card moves on when its
 * parent passes a newer `lead`.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import Zap from 'lucide-react-native/icons/zap';
import { StyleSheet, View } from 'react-native';
import { suspectSearch } from '@/api/record/resource/lead';
import { ipCity, ipPlaces } from '@/api/value/ipPlaces';
import { CopyMark } from '@/components/ui/button/CopyMark';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';
import { setting } from '@/platform/settings';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';
import { ResourceChips } from '../lead/ResourceChips';
import { LeadMark } from './LeadMark';
import type { LeadSectionsProps } from './LeadSections';
import type { LeadInfo } from './leadInfo';

/** Who visited one of the firm's sites, from where, and what agents think of them. */
export function ResourceLeadHeader({ lead, openSuspects }: Omit<LeadSectionsProps, 'type'>) {
  const { phone, accessTime, createTime } = lead;
  // `places` is the text to show, while `city` serves only the comparison with `cityCodeName`
  // below.
  const { places, city } = whereabouts(lead);
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <Avatar size={30} />
        <Txt size={16} bold>
          {phone || '—'}
        </Txt>
        {phone && <CopyMark text={phone} />}
      </View>
      <View style={styles.row}>
        <MapPin size={14} color={colors.caf} />
        <Txt size={12} color="c6" numberOfLines={1} style={styles.shrink}>
          {places.join('-') || '—'}
        </Txt>
        {isElsewhere(city, lead.cityCodeName) && <NumberSearch lead={lead} openSuspects={openSuspects} />}
      </View>
      <ResourceChips
        lead={lead}
        shared={lead.transferCount === undefined ? undefined : { used: lead.transferCount, total: lead.changeTotalNum }}
      />
      {!Number(lead.trueFlag) && <LeadMark lead={lead} />}
      <View style={styles.times}>
        <Txt size={10} color="c9">
          访问：{accessTime || '—'}
        </Txt>
        <Txt size={10} color="c9">
          创建：{createTime || '—'}
        </Txt>
      </View>
    </Card>
  );
}

/** Where the visitor was by the address, or else where the phone is registered. */
function whereabouts({ ipAddress, phoneLocation }: LeadInfo): { places: string[]; city?: string } {
  // The address comes first because it tells where the visit was made; the phone's region stands
  // in only when the address yields no places.
  const places = ipPlaces(ipAddress);
  if (places.length) return { places, city: ipCity(ipAddress) };
  // A `phoneLocation` of '广东-深圳' gives the places 广东 and 深圳, and `at(-1)` takes 深圳 as the city.
  // Without a location the list is empty and the city undefined, so the header shows a dash and no
  // mark.
  const region = phoneLocation?.split('-') ?? [];
  return { places: region, city: region.at(-1) };
}

/** Whether the visitor was in another city than that of the phone number; false if one isn't known. */
const isElsewhere = (city?: string, home?: string) =>
  Boolean(city && home && !city.includes(home) && !home.includes(city));

/** Marks a visitor from another city. The platform's staff can search customers by the visitor's IP address. */
function NumberSearch({ lead, openSuspects }: Omit<LeadSectionsProps, 'type'>) {
  // The hooks stay above the early returns below, since React needs them to run in the same order
  // on every render.
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const cId = useAppInfo((info) => info.cId);
  const { write, writing } = useWrite();
  // A missing flag becomes NaN, which is falsy like 0, so both count as not searched yet.
  const state = Number(lead.suspectFlag2);
  // The count falls back to 0 when it is missing or no number, and 0 disables the button in the
  // last branch.
  const found = Number(lead.suspectNum2) || 0;
  // Only starts the search. The outcome isn't read here; it shows once `suspectFlag2` and
  // `suspectNum2` of the lead have changed.
  const search = () => write({ fetchName: 'unlockResourceByIp', params: { resourceNo: lead.resourceNo ?? '' } });

  const mark = <Zap size={12} color={colors.warning} fill={colors.warning} />;
  // A lead whose `trueFlag` is set, or a viewer who is neither platform staff nor in the company
  // named by the setting, gets the bare icon. This has to come before the state checks, or such
  // viewers would see the search or its count.
  if (Number(lead.trueFlag) || !(isPlatform || cId === setting('FOOTPRINT_COMPANY')))
    return <View accessibilityLabel="异地">{mark}</View>;
  // `writing` disables the button while the request runs, so a second tap can't send it again.
  if (!state)
    return (
      <Touch style={styles.search} hitSlop={8} disabled={writing} onPress={search}>
        {mark}
        <Txt size={12} color="primary">
          点击获号
        </Txt>
      </Touch>
    );
  // A state that is neither empty nor `done` counts as still running, and offers nothing to press.
  if (state !== suspectSearch.done)
    return (
      <View style={styles.search}>
        {mark}
        <Txt size={12} style={{ color: colors.bg1 }}>
          获取中...
        </Txt>
      </View>
    );
  // The search is done. With 3 found, the green 3 opens the suspects; with 0 the number still
  // shows but can't be pressed.
  return (
    <Touch
      accessibilityLabel={`按地址找到${found}个疑似客户`}
      style={styles.search}
      hitSlop={8}
      disabled={!found}
      onPress={() => openSuspects(2)}
    >
      {mark}
      <Txt size={12} color="success">
        {found}
      </Txt>
    </Touch>
  );
}

/**
 * `shrink` lets a long place be cut short, so that the search button beside it keeps its room in
 * the row.
 */
const styles = StyleSheet.create({
  card: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrink: { flexShrink: 1 },
  times: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    height: 20,
    paddingHorizontal: 6,
    borderRadius: 10,
    backgroundColor: colors.bg3,
  },
});
