/*
 * Assembles the head of the listing's page: tags, name, channels, states, prices and dates. The
 * listing comes in as a prop, while the last price change is loaded here and handed to both the
 * price row and the date block, so that the arrow and the wording agree. The kind of trade is
 * settled once at the top and decides the owner's tag and which price log is read.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Crown from 'lucide-react-native/icons/crown';
import { StyleSheet, View } from 'react-native';
import { transactionTypes } from '@/api/record/secondHouse/secondHouse';
import { isSet, tagsOf } from '@/components/record/secondHouse/listingTexts';
import { useRecord } from '@/components/record/useRecord';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { notYet } from '@/components/ui/notYet';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { GradientTag } from '@/components/ui/tag/GradientTag';
import { TagList } from '@/components/ui/tag/TagList';
import { colors, radii, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import type { ToldListing } from '../toldListing';
import { ChannelIconRow } from './ChannelIconRow';
import { ClickStatsRow } from './ClickStatsRow';
import { EntrustDateBlock } from './EntrustDateBlock';
import { PriceSummaryRow } from './PriceSummaryRow';
import { priceChange } from './priceChange';

/** How much of the card lies over the photos. */
export const headOverlap = 28;

/** Which home it is, what it costs, and since when it is on offer. */
export function SecondHouseHeaderCard({ listing }: { listing: ToldListing }) {
  const isRent = Number(listing.transactionType) === transactionTypes.rent;
  // Stays 0 while the log is loading or has no entry, and 0 hides both the arrow and the line
  // about the change.
  const change = usePriceChange(listing.secondHouseNo, isRent);
  // The key's tag goes in front of those from tagsOf, so it comes first in the list.
  const tags = [...(isSet(listing.keyFlag) ? ['有钥匙'] : []), ...tagsOf(listing)];
  return (
    <ShadowBox distance={16} radius={radii.sheet} startColor="rgba(0, 130, 255, 0.1)" style={styles.card}>
      <View style={styles.tags}>
        {isSet(listing.saleDirectFlag) && <GradientTag text={isRent ? '房东直租' : '业主直卖'} />}
        {isSet(listing.payLessFlag) && <GradientTag text="捡漏房" colors={['#B4AF92', '#61533D']} />}
        <TagList tint tags={tags} text="暂无标签" />
      </View>
      <View style={styles.title}>
        <Txt size={18} bold accessibilityRole="header" style={styles.name}>
          {listing.name || '—'}
        </Txt>
        <LearnGuideButton type="secondHouseName" size={14} color={colors.c9} height={30} />
      </View>
      <ChannelIconRow thirdUrl={listing.thirdUrl} />
      <ClickStatsRow listing={listing} />
      <PriceSummaryRow listing={listing} change={change} />
      <EntrustDateBlock listing={listing} change={change} />
      <ExclusiveListingBanner />
    </ShadowBox>
  );
}

/** By how much the price or the rent has last changed. */
function usePriceChange(secondHouseNo: string, isRent: boolean) {
  // Sorted by update time, newest first, and limited to one entry, so records[0] is the latest
  // change; without that order it could be any. An entry from 300 to 280.5 gives -19.5. A listing
  // for both sale and rent follows its sale price.
  const { data, refresh } = useRecord({
    fetchName: 'SHEditLog',
    params: {
      secondHouseNo,
      fieldName: isRent ? 'rentPriceSum' : 'salePriceSum',
      size: 1,
      orders: [{ asc: false, column: '`update_time`' }],
    },
  });
  // The log is a record of its own and doesn't change with the listing prop, so it has to be
  // fetched again when a listing is reported as changed.
  useRefreshListener('secondHouse', refresh);
  return priceChange(data?.records?.[0]);
}

/**
 * Takes no listing and is drawn on every card.
 */
const ExclusiveListingBanner = () => (
  <Touch onPress={notYet}>
    <LinearGradient
      colors={['#F8E4D0', '#FAF0E1', '#F0D1B6']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.banner}
    >
      <Crown size={16} color={bronze} />
      <Txt style={styles.exclusive}>设为专享房源</Txt>
    </LinearGradient>
  </Touch>
);

/**
 * Has to stay above the styles, which read it as soon as the module loads. The banner may stand
 * before it because it reads the colour only when it is rendered.
 */
const bronze = '#AC7044';

/**
 * The negative margin pulls the card up by headOverlap, so change the overlap there and not here.
 * The lower corners are square, which leaves only the upper ones rounded.
 */
const styles = StyleSheet.create({
  card: {
    gap: 10,
    marginTop: -headOverlap,
    padding: spacings.page,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
    backgroundColor: colors.cf,
  },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  title: { flexDirection: 'row', alignItems: 'flex-start' },
  name: { flexShrink: 1, lineHeight: 26 },
  banner: { height: 40, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, borderRadius: 10 },
  exclusive: { color: bronze },
});
