/*
 * Builds the list of sections for a listing's page, each a key with a ready element; the order of
 * the array is the order on the page. The listing is handed on whole to the sections that read
 * several of its fields, while viewings and the informant get just the values they need. The rank,
 * price trend, similar homes and entrust sections get no data from it. `isSelf` reaches the room
 * section unchanged and is combined with the building for the belongers. Keys have to stay
 * distinct so that a section can be told from the others.
 */
import { StyleSheet } from 'react-native';
import { EmptyLine } from '@/components/list/EmptyLine';
import type { DetailSection } from '@/components/record/house/detail/HouseDetailPage';
import { Card } from '@/components/ui/Card';
import { spacings } from '@/components/ui/theme';
import { SecondHouseHeaderCard } from './head/SecondHouseHeaderCard';
import { BelongerSection } from './people/BelongerSection';
import { InformationPartyCard } from './people/InformationPartyCard';
import { SecondEntrustSection } from './people/SecondEntrustSection';
import { HouseTypeSection } from './room/HouseTypeSection';
import { SettingsKeySection } from './SettingsKeySection';
import { SecondHousePriceTrendCard } from './sample/SecondHousePriceTrendCard';
import { SimilarHousesCard } from './sample/SimilarHousesCard';
import { TradeAreaRankBanner } from './sample/TradeAreaRankBanner';
import type { ToldListing } from './toldListing';
import { SecondHouseTradeCard } from './trade/SecondHouseTradeCard';
import { ViewingRecordsSection } from './ViewingRecordsSection';

/** All that a listing's page tells, from top to bottom. `isSelf`: the user's company keeps it. */
export const secondHouseSections = (listing: ToldListing, isSelf: boolean): DetailSection[] => [
  { key: 'head', element: <SecondHouseHeaderCard listing={listing} /> },
  { key: 'settings', element: <SettingsKeySection listing={listing} /> },
  { key: 'viewings', element: <ViewingRecordsSection houseNo={listing.secondHouseNo} /> },
  { key: 'navigation', element: <NavBarPlaceholder /> },
  { key: 'houseType', element: <HouseTypeSection listing={listing} isSelf={isSelf} /> },
  { key: 'trade', element: <SecondHouseTradeCard listing={listing} /> },
  { key: 'rank', element: <TradeAreaRankBanner /> },
  { key: 'priceTrend', element: <SecondHousePriceTrendCard /> },
  { key: 'similar', element: <SimilarHousesCard /> },
  { key: 'entrust', element: <SecondEntrustSection /> },
  { key: 'informant', element: <InformationPartyCard info={listing.entryIdInfo} time={listing.entryTime} /> },
  // Other companies may edit this too, as long as the listing has no building.
  { key: 'belongers', element: <BelongerSection listing={listing} editable={isSelf || !listing.buildingNo} /> },
];

/** A placeholder: nothing is built here yet. */
const NavBarPlaceholder = () => (
  <Card style={styles.navigation}>
    <EmptyLine room={0} text="导航栏" />
  </Card>
);

/**
 * This and `NavBarPlaceholder` are constants declared below the function that leads to them. That
 * works because they are read only once `secondHouseSections` is called, after the module has
 * loaded; a call while it loads would throw.
 */
const styles = StyleSheet.create({ navigation: { marginHorizontal: spacings.page, marginTop: spacings.card } });
