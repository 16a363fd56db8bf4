/*
 * Draws a new house record as a card: a swipe frame around the shared house body, with a cover,
 * four lines of text, a promotion row and a foot with the completeness score. It holds no state;
 * the record comes in as `info`, the figures are worked out by the helpers in newHouseNumbers, and
 * taps, swipes and shares go back to the caller through its handlers. Ranked and selectable cards
 * get no swipe handler.
 */
import Coins from 'lucide-react-native/icons/coins';
import { StyleSheet, View } from 'react-native';
import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';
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
import { commissionOf, completeness, promotionOf } from './newHouseNumbers';
import { PushStrip } from './PushStrip';

interface NewHouseCardProps extends HouseCardTaps {
  /**
   * Any field may be missing: the name, price, facts and place then show a dash, and a missing
   * commission counts as 0.
   */
  info: Partial<NewHouseRecord>;
  /** Its position in a ranking, from 1. */
  rank?: number;
  bordered?: boolean;
  /**
   * Drops the gap above and the page margins at the sides together, for a caller that spaces its
   * cards itself.
   */
  avoidMargin?: boolean;
  /** Leaves out what it earns and how it is promoted. */
  hiddenPushLine?: boolean;
  /** Can't be swiped. */
  hiddenSlid?: boolean;
  /** Swiping offers to remove the card in place of pinning it. */
  slidToDelete?: boolean;
  /**
   * Used only with `slidToDelete`; otherwise the swipe calls `toggleTop`, so a caller needs just
   * the one that fits.
   */
  handleRemove?(): void;
  toggleTop?(): void;
  handleShare?(channel: HouseShareChannel): void;
}

/** One new house, wherever new houses are listed. */
export function NewHouseCard({ info, rank, slidToDelete, ...props }: NewHouseCardProps) {
  // `rank` and `slidToDelete` are taken out by name, while the other options are read from
  // `props`.
  const { selectMode } = props;
  const { id = '' } = info;
  const pinned = isTop(info);
  // Empty and missing facts are dropped before joining, so no separator is left hanging; with none
  // left, the joined text is empty and the card shows a dash.
  const facts = [...sizeFacts(info), info.decorateTypeName].filter(Boolean);
  // One of the three is enough to withhold the swipe handler. Ranks start from 1, so a plain truth
  // test finds each of them.
  const fixed = Boolean(selectMode || rank || props.hiddenSlid);
  // The whole action is spread onto SwipeAction, and `onPress` is set again after the spread; in
  // the other order a fixed card would get its handler back. `as const` keeps the colour name a
  // literal type instead of a plain string.
  const action = slidToDelete
    ? ({ label: '移除', color: 'cf', backgroundColor: colors.red, onPress: props.handleRemove } as const)
    : { label: pinned ? '取消\n置顶' : '置顶', onPress: props.toggleTop };

  return (
    <SwipeAction
      owner={id}
      {...action}
      onPress={fixed ? undefined : action.onPress}
      style={[styles.frame, !props.avoidMargin && styles.apart, props.bordered && styles.bordered]}
    >
      <HouseCardBody
        url={info.homePage}
        badges={<CoverBadges rank={rank} isTop={pinned} />}
        handleClick={props.handleClick}
        selectMode={selectMode}
        isActive={props.isActive}
        text={
          <>
            <View style={styles.line}>
              <Txt size={16} bold numberOfLines={2} style={styles.name}>
                {info.residentialQuartersName || '—'}
              </Txt>
              <Txt size={10} numberOfLines={1} style={styles.state}>
                {info.sellStatusName}
              </Txt>
              <Txt size={12} color="c6" style={styles.price}>
                <Txt bold color="warning">
                  {knownAmount(info.averagePrice) ?? '—'}
                </Txt>
                元/㎡
              </Txt>
            </View>
            <Txt size={12} color="c9" numberOfLines={1}>
              {aliasLine(info.alias)}
            </Txt>
            <FitTxt size={12} color="c6">
              {facts.join(' | ') || '—'}
            </FitTxt>
            <PlaceLine text={placeLine(info) || '—'} />
          </>
        }
      >
        {!props.hiddenPushLine && <Promotion info={info} />}
        <HouseCardFoot score={completeness(info)} handleShare={props.handleShare} />
      </HouseCardBody>
    </SwipeAction>
  );
}

/** The most that a deal earns, the channels on which the project is promoted, and what is agreed with its seller. */
function Promotion({ info }: { info: Partial<NewHouseRecord> }) {
  // In units of ten thousand yuan: a commission of 15,000 shows as 1.5. At 0 the badge is made
  // transparent, not left out, so the strip beside it starts at the same place on each card.
  const earned = commissionOf(info);
  // An empty string when no status is known. The Boolean around it below keeps that string from
  // becoming a bare child of a View, where text doesn't belong.
  const promotion = promotionOf(info);
  return (
    <View style={styles.promotions}>
      <View style={[styles.earned, !earned && styles.unseen]}>
        <Coins size={12} color={colors.warning} />
        <FitTxt size={10} color="warning">
          最高赚{earned}万
        </FitTxt>
      </View>
      <PushStrip />
      {Boolean(promotion) && (
        <View style={styles.promotion}>
          <View style={styles.dot} />
          <Txt size={10} color="c6" numberOfLines={1} style={styles.shrink}>
            {promotion}
          </Txt>
        </View>
      )}
    </View>
  );
}

/**
 * The price's automatic left margin pushes it to the far end of its line, also after the line has
 * wrapped. The earned badge has a fixed width, so its amount doesn't move what follows.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: 16, backgroundColor: colors.cf },
  apart: { marginTop: 10, marginHorizontal: spacings.page },
  bordered: { borderWidth: 1, borderColor: colors.ce },
  // A long name has the line to itself.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  promotions: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { maxWidth: '100%' },
  price: { marginLeft: 'auto' },
  shrink: { flexShrink: 1 },
  // Most are short and whole; a long one leaves the name its half.
  state: { flexShrink: 0, maxWidth: '50%', color: '#2C923A' },
  earned: {
    width: 98,
    minHeight: 18,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 9,
    backgroundColor: colors.warningBg,
  },
  unseen: { opacity: 0 },
  promotion: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: colors.success },
});
