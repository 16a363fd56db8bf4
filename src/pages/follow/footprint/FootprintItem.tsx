/*
 * Draws one visit as a row of the timeline: the time, a card of facts about the visit, and, where
 * known, the house and the place. In the list of all customers, the visitor is put on top of the
 * card. A press on the card leads to the visit or to the customer, depending on how the list is
 * grouped, while the visitor, the house and the map banner inside it have targets of their own.
 * The customer's number is settled first, since the banner and the detail screen both need it.
 */
import { useNavigation } from '@react-navigation/native';
import Eye from 'lucide-react-native/icons/eye';
import House from 'lucide-react-native/icons/house';
import Search from 'lucide-react-native/icons/search';
import { StyleSheet, View } from 'react-native';
import type { ContactBase } from '@/api/record/customer/customer';
import { type FootprintRecord, type FootprintView, footprintViews } from '@/api/record/follow/footprint';
import { ipPlaces } from '@/api/value/ipPlaces';
import { platformName } from '@/api/value/platformName';
import { readJson } from '@/api/value/readJson';
import { InfoList, type InfoRow } from '@/components/list/InfoList';
import { TimelineRow } from '@/components/list/timeline/TimelineRow';
import { ShadowBox } from '@/components/ui/ShadowBox';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';
import { FootprintHouseCard } from './FootprintHouseCard';
import { placeOf } from './footprintTexts';
import { PageLink } from './PageLink';
import { MapBanner } from './TrackMapEntry';
import { callsTag, Visitor } from './Visitor';

interface FootprintItemProps {
  info: FootprintRecord;
  /** The row stands in the list of all customers. */
  isAll?: boolean;
  /** What the list of all customers is grouped by. */
  angleView?: FootprintView;
  /** The customer, when the list is of one customer only. */
  myCustomerNo?: string;
}

/** One visit on the timeline. */
export function FootprintItem({ info, isAll, angleView, myCustomerNo }: FootprintItemProps) {
  const navigation = useNavigation<Navigation>();
  const { houseNo, houseNoInfo } = info;
  // The record's own number comes first, then the one of the list. If both are missing, the empty
  // text hides the map banner below, which couldn't open a map without a customer.
  const customerNo = info.myCustomerNo || myCustomerNo || '';
  const place = placeOf(info);
  // Grouped by customer, a row of the list of all customers stands for the customer and opens
  // their track. Grouped by time, in the list of one customer, or without a number on the record,
  // it opens the single visit instead.
  const open = () =>
    isAll && angleView === footprintViews.byCustomer && info.myCustomerNo
      ? navigation.push('CustomerTrack', { id: info.myCustomerNo })
      : navigation.push('TrackDetail', { id: info.id, myCustomerNo: customerNo });

  // A press on an inner touchable goes to that one and doesn't also run open. Boolean around place
  // and customerNo matters: an empty text would otherwise become a child of a View, and React
  // Native accepts text only inside a text component.
  return (
    <View style={styles.item}>
      <TimelineRow day={info.hiddenTime ? undefined : info.day}>
        {/* Not announced as a button, since it contains others. */}
        <Touch accessibilityRole={undefined} onPress={open} style={styles.visit}>
          <View style={styles.line}>
            <View style={styles.dot} />
            <Txt size={12} color="c9" style={styles.time}>
              {info.time}
            </Txt>
            <Txt size={10} color="primary" style={styles.look}>
              查看
            </Txt>
          </View>
          <ShadowBox radius={radii.card} style={styles.card}>
            {isAll && <Customer info={info} />}
            <InfoList paddingTop={0} infos={rowsOf(info)} />
            <View style={styles.blocks}>
              {houseNoInfo && <FootprintHouseCard showState houseNo={houseNo} house={houseNoInfo} />}
              {Boolean(place && customerNo) && (
                <MapBanner height={32} onPress={() => navigation.push('TrackMap', { id: customerNo })}>
                  <Txt size={12} numberOfLines={1} style={styles.place}>
                    定位：{place}
                  </Txt>
                </MapBanner>
              )}
              <View style={styles.line}>
                <Txt size={12} color="c9" style={styles.network}>
                  {info.netType || '—'}
                </Txt>
                <Txt size={12} color="c9" style={styles.place}>
                  IP所属城市：{ipPlaces(info.ipAddress).join('-') || '—'}
                </Txt>
              </View>
            </View>
          </ShadowBox>
        </Touch>
      </TimelineRow>
    </View>
  );
}

// Leaves room for the longest name of a site.
const left = '46%';
/**
 * Together with left this makes 100%, so that an entry of each width can share a line. A change to
 * one of them must be made to the other.
 */
const right = '54%';

/**
 * The order matters, as the entries of width left and right stand in pairs: the link with the
 * platform, then the content with the duration. A duration of 35 reads '35s', while 0 or a missing
 * one is passed on as undefined rather than as '0s'.
 */
const rowsOf = (info: FootprintRecord): InfoRow[] => [
  { key: 'word', label: '搜索词', value: info.searchKeyword },
  { key: 'search', label: '搜索入口', renderValue: <Search size={14} color={colors.primary} style={styles.icon} /> },
  { key: 'filter', label: '筛选条件' },
  { key: 'url', label: '进入入口', width: left, renderValue: <PageLink url={info.url} /> },
  { key: 'entry', label: '进入端口', width: right, value: platformName(info.application) },
  { key: 'content', label: '浏览内容', width: left, value: info.browseContent, numberOfLines: 1 },
  {
    key: 'duration',
    label: '浏览时长',
    width: right,
    value: info.browseDuration ? `${info.browseDuration}s` : undefined,
  },
  { key: 'ip', label: '当前IP', value: info.ip },
];

/** The visitor, and how many houses and pages they have looked at. */
function Customer({ info: { myCustomerNo, myCustomerNoInfo: visitor, houses, views } }: { info: FootprintRecord }) {
  // The visitor and the counts appear independently of each other: a record without a customer
  // number can still show its houses and views. With 3 houses and no views the line reads 3 and 0;
  // with neither it is left out.
  const navigation = useNavigation<Navigation>();
  // Any of these may be undefined, for instance when the record carries no visitor, so Visitor has
  // to cope with gaps in the list.
  const tags = [visitor?.intentionKvName, callsTag(visitor), visitor?.statusName, visitor?.levelIdName];
  // Boolean keeps a count of 0 from being rendered as a bare number outside a text. The fallback
  // to '' in the route is there for the type only, since the press exists only with a number. The
  // avatar is read straight off the result of readJson, which must therefore be an object even
  // without contacts.
  return (
    <View style={styles.customer}>
      {Boolean(myCustomerNo) && (
        <Touch onPress={() => navigation.push('CustomerDetail', { id: myCustomerNo ?? '' })}>
          <Visitor
            visitor={visitor}
            photo={readJson<ContactBase>(visitor?.contactsBase).avatar}
            size={20}
            tags={tags}
            noTags="无标签"
          />
        </Touch>
      )}
      {Boolean(houses || views) && (
        <View style={styles.line}>
          <House size={12} color={colors.c9} />
          <Txt size={12} color="c6">
            {houses || 0}
          </Txt>
          <Eye size={12} color={colors.c9} />
          <Txt size={12} color="c6">
            {views || 0}
          </Txt>
        </View>
      )}
    </View>
  );
}

/**
 * The dot is taken out of the flow and set 15 to the left of its line, so it doesn't shift the
 * time. In the network line, the type of network takes the spare width and the city may shrink,
 * which keeps both on one line.
 */
const styles = StyleSheet.create({
  item: { paddingHorizontal: spacings.page },
  visit: { paddingBottom: 16, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { position: 'absolute', left: -15, width: 5, height: 5, borderRadius: 3, backgroundColor: colors.primary },
  time: { flex: 1 },
  network: { flexGrow: 1 },
  place: { flexShrink: 1 },
  look: { paddingHorizontal: 6, paddingVertical: 3, borderRadius: 4, backgroundColor: colors.bg4, overflow: 'hidden' },
  card: { paddingTop: 10, paddingBottom: 10, backgroundColor: colors.cf },
  icon: { alignSelf: 'center' },
  customer: { gap: 8, paddingHorizontal: 10, paddingBottom: 10 },
  blocks: { gap: 8, paddingHorizontal: 10 },
});
