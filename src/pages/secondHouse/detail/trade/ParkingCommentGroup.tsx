/*
 * Shows the parking facts at all times and keeps the agent's comment and the owner's words behind
 * a fold. Each section reads its own JSON text from the listing and has its own edit page, opened
 * with the listing's number. Parking is a list of facts whose codes are looked up in `ts`, while
 * the other two are free text with a line for when nothing has been written.
 */
import { useNavigation } from '@react-navigation/native';
import Quote from 'lucide-react-native/icons/quote';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ListingReview, OwnerRecommendation, Parking } from '@/api/record/secondHouse/listingParts';
import { readJson } from '@/api/value/readJson';
import { EmptyLine } from '@/components/list/EmptyLine';
import { half, whole } from '@/components/list/infoRows';
import { SectionGuide } from '@/components/record/detail/DetailCard';
import { FoldToggle } from '@/components/ui/button/FoldToggle';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { FactList } from '../FactList';
import { namesIn, type ToldListing } from '../toldListing';
import { TradeSection } from './TradeSection';

/** Three sections: parking, the agent's comment and the owner's. */
export function ParkingCommentGroup({ listing }: { listing: ToldListing }) {
  // Starts folded. While it is, the two comment sections are not mounted at all, so any state
  // added to them would be lost on folding.
  const [expanded, setExpanded] = useState(false);
  return (
    <>
      <ParkingSection listing={listing} />
      {expanded && (
        <>
          <BrokerReviewSection listing={listing} />
          <OwnerRecommendSection listing={listing} />
        </>
      )}
      <FoldToggle open={expanded} setOpen={setExpanded} />
    </>
  );
}

/**
 * `parkJson` may be missing and is still passed to `readJson`, so this counts on getting an object
 * back in that case: `namesIn` and `parking.remark` would both throw on undefined. The stall and
 * the garage are codes shown by name, the remark is shown as written.
 */
function ParkingSection({ listing: { secondHouseNo, parkJson, ts } }: { listing: ToldListing }) {
  const navigation = useNavigation<Navigation>();
  const parking = readJson<Parking>(parkJson);
  const names = namesIn(parking, ts);
  return (
    <TradeSection
      title="车位信息"
      beside={<SectionGuide type="parkingInfo" />}
      edit={() => navigation.push('ParkInfoSecondHouse', { id: secondHouseNo })}
    >
      <FactList
        facts={[
          half('车位', names.stallTypeName),
          half('车库', names.garageTypeName),
          whole('车位说明', parking.remark),
        ]}
      />
    </TradeSection>
  );
}

/**
 * The destructuring runs before `reviewJson` is tested, so it too needs `readJson` to return an
 * object for a missing text. The raw text, not the title or the description, decides between the
 * comment and the empty line.
 */
function BrokerReviewSection({ listing: { secondHouseNo, reviewJson } }: { listing: ToldListing }) {
  const navigation = useNavigation<Navigation>();
  const { title, desc } = readJson<ListingReview>(reviewJson);
  return (
    <TradeSection title="经纪人点评" edit={() => navigation.push('CommentInfoOfSecondHouse', { id: secondHouseNo })}>
      {reviewJson ? (
        <View style={styles.review}>
          <Quote size={14} color={colors.primary} />
          <View style={styles.texts}>
            <Txt bold>{title}</Txt>
            <Txt color="c6" style={styles.text}>
              {desc}
            </Txt>
          </View>
        </View>
      ) : (
        <EmptyLine text="暂无点评" />
      )}
    </TradeSection>
  );
}

/**
 * Unlike the sections above, this one reads the JSON only in the branch where the text exists.
 */
function OwnerRecommendSection({ listing: { secondHouseNo, ownerRecommendJson } }: { listing: ToldListing }) {
  const navigation = useNavigation<Navigation>();
  return (
    <TradeSection title="房主自荐" edit={() => navigation.push('OwnerInfoOfSecondHouse', { id: secondHouseNo })}>
      {ownerRecommendJson ? (
        <Txt color="c6" style={styles.text}>
          {readJson<OwnerRecommendation>(ownerRecommendJson).info}
        </Txt>
      ) : (
        <EmptyLine text="暂未填写" />
      )}
    </TradeSection>
  );
}

/**
 * `texts` takes the width that the quote mark leaves, so that a long comment wraps beside the
 * mark.
 */
const styles = StyleSheet.create({
  review: { flexDirection: 'row', gap: 8 },
  texts: { flex: 1, gap: 6 },
  text: { lineHeight: 20 },
});
