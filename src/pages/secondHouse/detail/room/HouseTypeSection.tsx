/*
 * Shows the basic facts of a home as a card of labelled rows, with a link to the form that edits
 * them. The room number and the address hand a component to their rows through `renderValue`,
 * because both react to presses; the other rows hold plain text. The room number has rules of its
 * own about who sees what, so `isSelf` passes through here untouched. The address joins the region
 * with the community's name and leads to the community's page.
 */
import { useNavigation } from '@react-navigation/native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet } from 'react-native';
import { measured } from '@/api/value/knownAmount';
import { half, whole } from '@/components/list/infoRows';
import { DetailCard, SectionGuide } from '@/components/record/detail/DetailCard';
import { allRoomsText, isSet } from '@/components/record/secondHouse/listingTexts';
import { EditLink } from '@/components/ui/button/EditLink';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { FactList } from '../FactList';
import type { ToldListing } from '../toldListing';
import { RoomNumber } from './RoomNumber';

/**
 * `isSelf` matters to the room number row alone; the edit link shows whatever its value.
 */
interface HouseTypeSectionProps {
  listing: ToldListing;
  /** The listing is kept by the user's company. */
  isSelf: boolean;
}

/** What kind of home it is, and where. */
export function HouseTypeSection({ listing, isSelf }: HouseTypeSectionProps) {
  const { secondHouseNo, floorDescribe, floorTotal, liftFlag } = listing;
  const navigation = useNavigation<Navigation>();
  // The total decides whether the floor row has a value at all: without it, even a known
  // `floorDescribe` stays out. If this gives 18层 and the floor is 中楼层, the row reads 中楼层/共18层;
  // with no floor it reads —/共18层.
  const floors = measured(floorTotal, '层');
  return (
    <DetailCard
      title="房型信息"
      beside={<SectionGuide type="secondHouseType" />}
      right={<EditLink onPress={() => navigation.push('HouseOfSecondHouse', { id: secondHouseNo })} />}
    >
      <FactList
        facts={[
          half('户型', allRoomsText(listing)),
          half('面积', measured(listing.houseArea, '㎡')),
          half('房屋用途', listing.houseUseName),
          half('权属', listing.ownershipCodeName),
          half('朝向', listing.houseSunriseIdName),
          half('来源', listing.sourceIdName),
          half('有无电梯', isSet(liftFlag) ? '有' : '无'),
          // The backend doesn't have this yet.
          half('梯户', undefined),
          whole('所在楼层/总楼层', floors && `${floorDescribe || '—'}/共${floors}`),
          { ...whole('楼栋房号', undefined), renderValue: <RoomNumber listing={listing} isSelf={isSelf} /> },
          { ...whole('地址', undefined), renderValue: <Address listing={listing} /> },
        ]}
      />
    </DetailCard>
  );
}

/** Leads to the community. */
function Address({ listing }: { listing: ToldListing }) {
  // Without a community number the link is disabled, so `CommunityDetail` is not opened with an
  // empty id. The names still show.
  const { cityCodeName, areaCodeName, businessCodeName, residentialQuarterNo = '', residentialQuartersName } = listing;
  const navigation = useNavigation<Navigation>();
  // Absent parts drop out before the joining, so a missing district leaves no doubled bar: 苏州 and
  // 湖东 alone give 苏州|湖东. The bar before the community's name is added separately below.
  const region = [cityCodeName, areaCodeName, businessCodeName].filter(Boolean).join('|');
  return (
    <Touch
      hitSlop={8}
      accessibilityRole="link"
      disabled={!residentialQuarterNo}
      style={styles.address}
      onPress={() => navigation.push('CommunityDetail', { id: residentialQuarterNo })}
    >
      <Txt style={styles.text}>
        {region || '—'}|
        <Txt color="primary" style={styles.community}>
          {residentialQuartersName || '—'}
        </Txt>
      </Txt>
      <ChevronRight size={14} color={colors.primary} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  address: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
  community: { textDecorationLine: 'underline' },
});
