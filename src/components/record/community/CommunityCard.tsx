/*
 * Draws a community as a card that can be swiped to pin it: cover, name, place, facts, prices and
 * a foot with score and sharing. All data come from `info`, with a fallback for what is missing,
 * and every tap is handed back to the caller, so the card stores nothing. Selection props pass
 * untouched to HouseCardBody.
 */
import { StyleSheet, View } from 'react-native';
import type { CommunityRecord } from '@/api/record/community/community';
import { knownAmount } from '@/api/value/knownAmount';
import { FitTxt } from '@/components/ui/FitTxt';
import { SwipeAction } from '@/components/ui/SwipeAction';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { HouseCardBody, type HouseCardTaps } from '../house/HouseCardBody';
import { HouseCardFoot, type HouseShareChannel } from '../house/HouseCardFoot';
import { CoverBadges } from '../house/HouseCover';
import { aliasLine, placeLine, sizeFacts } from '../house/houseFacts';
import { PlaceLine } from '../house/PlaceLine';
import { isTop } from '../house/usePin';

interface CommunityCardProps extends HouseCardTaps {
  /**
   * May be left out or incomplete: the card then shows dashes, zero counts and "暂无地址" in place of
   * the values.
   */
  info?: Partial<CommunityRecord>;
  /** Its position in a ranking, from 1. */
  rank?: number;
  bordered?: boolean;
  /** Without it the card can't be swiped. */
  toggleTop?(): void;
  handleShare?(channel: HouseShareChannel): void;
}

/** One community, wherever communities are listed. */
export function CommunityCard({ info = {}, rank, bordered, ...props }: CommunityCardProps) {
  // These defaults replace undefined but not null. The id tells SwipeAction whose card it wraps.
  const { id = '', saleNum = 0, rentNum = 0 } = info;
  // The sale average goes first; the general average is used only if knownAmount gives null or
  // undefined for it. With neither, the price reads "—" and its unit is left out.
  const price = knownAmount(info.saleAveragePrice) ?? knownAmount(info.averagePrice);
  // Takes the first entry; a missing or empty list leaves the year undefined, and the facts then
  // skip it.
  const [year] = info.constructionYear ?? [];
  // Sizes come first, then year and decoration. A year of 2008 without a decoration adds only
  // "2008年": the filter drops the gap, so the joined line has no stray " | " at its end.
  const facts = [...sizeFacts(info), ...(year ? [`${year}年`] : []), info.decorateTypeName].filter(Boolean);
  const pinned = isTop(info);

  // A ranked card passes no `onPress` even if the caller gives `toggleTop`, so it can't be pinned
  // by a swipe. Ranks must start at 1 for this, since 0 would count as unranked.
  return (
    <SwipeAction
      owner={id}
      label={pinned ? '取消\n置顶' : '置顶'}
      onPress={rank ? undefined : props.toggleTop}
      style={[styles.frame, bordered && styles.bordered]}
    >
      <HouseCardBody
        url={info.homePage}
        badges={<CoverBadges rank={rank} isTop={pinned} levelName={info.levelName} />}
        handleClick={props.handleClick}
        selectMode={props.selectMode}
        isActive={props.isActive}
        choose={props.choose}
        text={
          <>
            <Txt size={16} bold numberOfLines={2}>
              {info.residentialQuartersName || '—'}
            </Txt>
            <PlaceLine text={placeLine(info) || '暂无地址'} />
            <FitTxt size={12} color="c6">
              {facts.join(' | ') || '—'}
            </FitTxt>
            <Txt size={12} color="c9" numberOfLines={1}>
              {aliasLine(info.alias)}
            </Txt>
          </>
        }
      >
        <View style={styles.prices}>
          <FitTxt size={12} color="c6" style={styles.price}>
            均价：
            <Txt size={12} bold color="primary">
              {price || '—'}
            </Txt>
            {price ? '元/㎡' : ''}
          </FitTxt>
          <Txt size={12} color="c6">
            在租{rentNum}套
          </Txt>
          <Txt size={12} color="c6">
            在售{saleNum}套
          </Txt>
        </View>
        <HouseCardFoot score={Number(info.perfectPoint) || 0} handleShare={props.handleShare} />
      </HouseCardBody>
    </SwipeAction>
  );
}

const styles = StyleSheet.create({
  frame: { marginTop: spacings.card, marginHorizontal: spacings.page, borderRadius: 16, backgroundColor: colors.cf },
  bordered: { borderWidth: 1, borderColor: colors.cf6 },
  prices: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 28,
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: colors.cf9,
  },
  price: { flex: 1 },
});
