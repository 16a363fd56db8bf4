/*
 * Chooses between the sale and the rent sections by the listing's transaction type and puts the
 * parking and comment group below either. A listing for both gets tabs, and the user's choice of
 * tab decides the side; any other type gets a plain card with no way to switch.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { transactionTypes } from '@/api/record/secondHouse/secondHouse';
import { Card } from '@/components/ui/Card';
import { Sections } from '@/components/ui/screen/Sections';
import { TabCard } from '@/components/ui/tab/TabCard';
import { spacings } from '@/components/ui/theme';
import type { ToldListing } from '../toldListing';
import { HouseStatusSection } from './HouseStatusSection';
import { ParkingCommentGroup } from './ParkingCommentGroup';
import { RentFacilitySection } from './RentFacilitySection';
import { RentInfoSection } from './RentInfoSection';
import { RentPriceSection } from './RentPriceSection';
import { SalePriceSection } from './SalePriceSection';

const tabs = [
  { key: 'sale', label: '出售' },
  { key: 'rent', label: '出租' },
] as const;

type Side = (typeof tabs)[number]['key'];

/** On which terms the home is sold or let; behind tabs where it is both. */
export function SecondHouseTradeCard({ listing }: { listing: ToldListing }) {
  // A missing type becomes NaN, which equals nothing, so such a listing ends up as a plain card
  // with the sale sections.
  const type = Number(listing.transactionType);
  // The choice is stored with the type it was made under and counts only while that type lasts. If
  // the user picks 出售 and the listing then changes from both to rent only, the choice is ignored
  // and the rent side shows.
  const [chosen, setChosen] = useState<{ type: number; side: Side }>();
  const usual = type === transactionTypes.rent ? 'rent' : 'sale';
  const side = chosen?.type === type ? chosen.side : usual;
  const content = (
    <>
      {side === 'rent' ? <RentInfoGroup listing={listing} /> : <SaleInfoGroup listing={listing} />}
      <ParkingCommentGroup listing={listing} />
    </>
  );

  if (type !== transactionTypes.both) return <Card style={styles.card}>{content}</Card>;
  return (
    <TabCard tabs={tabs} activeKey={side} setActiveKey={(next) => setChosen({ type, side: next })}>
      {content}
    </TabCard>
  );
}

/**
 * Mounted only while its side is shown, as is the rent group, so switching tabs discards the state
 * inside, such as an open facility sheet.
 */
const SaleInfoGroup = ({ listing }: { listing: ToldListing }) => (
  <Sections>
    <SalePriceSection listing={listing} />
    <HouseStatusSection listing={listing} />
  </Sections>
);

const RentInfoGroup = ({ listing }: { listing: ToldListing }) => (
  <Sections>
    <RentPriceSection listing={listing} />
    <RentInfoSection listing={listing} />
    <RentFacilitySection listing={listing} />
  </Sections>
);

/**
 * Applies to the plain card alone; `TabCard` is given no style here.
 */
const styles = StyleSheet.create({ card: { marginHorizontal: spacings.page, marginTop: spacings.card } });
