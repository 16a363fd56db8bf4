/*
 * Draws one second-hand listing as a row: a picture with its badges, then title, tags, facts,
 * place and price. `SecondHouseItem` arranges the parts and hands the record to `Picture` and
 * `Price`, which each work out for themselves whether it is a rental. In a picker the card gains a
 * selection mark and leaves taps to the list around it. Nothing is kept in state, so the row
 * simply follows its props.
 */
import Contact from 'lucide-react-native/icons/contact';
import Images from 'lucide-react-native/icons/images';
import Key from 'lucide-react-native/icons/key-round';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { StyleSheet, View } from 'react-native';
import { type SecondHouseRecord, transactionTypes } from '@/api/record/secondHouse/secondHouse';
import { knownAmount } from '@/api/value/knownAmount';
import type { SelectMode } from '@/components/list/useSelection';
import { FitTxt } from '@/components/ui/FitTxt';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { GradientTag } from '@/components/ui/tag/GradientTag';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { TagList } from '@/components/ui/tag/TagList';
import { colors, radii, spacings } from '@/components/ui/theme';
import { HouseCover } from '../house/HouseCover';
import { placeLine } from '../house/houseFacts';
import { PlaceLine } from '../house/PlaceLine';
import { RowStrip } from '../RowStrip';
import { factsOf, isSet, tagsOf, transactionName } from './listingTexts';

interface SecondHouseItemProps {
  info: SecondHouseRecord;
  /** Shows the layout in place of the cover, where there is one. */
  showRoomLayout?: boolean;
  /** Set in a picker, whose list takes the taps. */
  selectMode?: SelectMode;
  /**
   * Shown only by the mark, so it has no effect without `selectMode`.
   */
  isActive?: boolean;
  /**
   * For a tap outside a picker; if it is left out, the tap does nothing.
   */
  handleClick?(): void;
}

/** One listing, wherever second-hand houses are listed. */
export function SecondHouseItem({ info, showRoomLayout, selectMode, isActive, handleClick }: SecondHouseItemProps) {
  // A plain `View` lets the tap through to the picker's list, which a `Touch` would take for
  // itself. `onPress` is spread in under the opposite condition, so it goes only to `Touch`.
  const Frame = selectMode ? View : Touch;
  // `ownerTitle` wins over `houseTitle`, and `||` passes over empty strings as well as missing
  // values until it reaches the dash. Community and place fall back the same way, so their lines
  // keep their place in the card.
  return (
    <Frame style={styles.card} {...(!selectMode && { onPress: () => handleClick?.() })}>
      {selectMode && <SelectMark isActive={isActive} color={colors.bg1} />}
      <Picture info={info} showRoomLayout={showRoomLayout} />
      <View style={styles.text}>
        <Txt size={16} bold numberOfLines={1}>
          {info.ownerTitle || info.houseTitle || '—'}
        </Txt>
        <RowStrip owner={info.id} contentContainerStyle={styles.tags}>
          {isSet(info.payLessFlag) && (
            <GradientTag small text="捡漏房" colors={['#B4AF92', '#61533D']} marginRight={6} />
          )}
          {isSet(info.keyFlag) && (
            <View style={styles.key} accessibilityLabel="有钥匙">
              <Key size={10} color={colors.warning} />
            </View>
          )}
          <TagList tint small bgColor={colors.bg3} color={colors.c9} tags={tagsOf(info)} text="暂无标签" />
        </RowStrip>
        <FitTxt size={12} color="c6">
          {factsOf(info)}
        </FitTxt>
        <View style={styles.line}>
          <Txt size={12} color="c6" numberOfLines={2} style={styles.community}>
            {info.residentialQuartersName || '—'}
          </Txt>
          <Txt size={12} color="cc">
            |
          </Txt>
          <View style={styles.place}>
            <PlaceLine text={placeLine(info) || '—'} />
          </View>
        </View>
        <Price info={info} />
      </View>
    </Frame>
  );
}

/**
 * The badges inside `HouseCover` belong on the picture, while 已验真 stands below it as a second item
 * of the column.
 */
function Picture({ info, showRoomLayout }: Pick<SecondHouseItemProps, 'info' | 'showRoomLayout'>) {
  // `Number` lets a type that comes as text match as well. A missing type becomes NaN, which
  // equals nothing, so the listing is treated as a sale.
  const isRent = Number(info.transactionType) === transactionTypes.rent;
  // `||` turns a switch that is off, or an empty `roomLayoutOne`, into undefined. That matters
  // below, where `??` falls back to `homePage` only for null or undefined and would keep an empty
  // string. `whole` is thus true only when a layout is really shown.
  const layout = (showRoomLayout && info.roomLayoutOne) || undefined;
  // The contact marker needs both `buildingNo` and `contactsJson`. The photo count appears only
  // above 0: null and '0' turn into 0 and a missing count into NaN, and neither is greater than 0.
  // The comparison also yields a boolean, where a bare 0 before `&&` would be rendered as text
  // outside a `Txt`.
  return (
    <View style={styles.picture}>
      <HouseCover url={layout ?? info.homePage} whole={Boolean(layout)}>
        {isSet(info.saleDirectFlag) && (
          <GradientTag text={isRent ? '房东直租' : '业主直卖'} colors={['#838EB0', '#243282']} />
        )}
        {info.buildingNo && info.contactsJson && (
          <View style={styles.marker} accessibilityLabel="房号和业主已录入">
            <Contact size={20} color="#004CFF" />
          </View>
        )}
        {Number(info.photoNum) > 0 && (
          <View style={styles.photos}>
            <Images size={12} color={colors.cf} />
            <Txt size={12} bold color="cf">
              {info.photoNum}
            </Txt>
          </View>
        )}
      </HouseCover>
      {isSet(info.verifyFlag) && (
        <View style={styles.verified}>
          <ShieldCheck size={10} color={colors.primary} />
          <Txt size={10} color="primary">
            已验真
          </Txt>
        </View>
      )}
    </View>
  );
}

/**
 * The bottom line of the card: total, average, kind of transaction and, where the record names
 * one, the state.
 */
function Price({ info }: { info: SecondHouseRecord }) {
  const isRent = Number(info.transactionType) === transactionTypes.rent;
  // Amount and unit are picked as a pair, so they can't get mixed up: a rent of 5200 goes with
  // 元/月, a sale price of 350 with 万.
  const [price, unit] = isRent ? [info.rentPriceSum, '元/月'] : [info.salePriceSum, '万'];
  const [average, averageUnit] = isRent ? [info.rentPriceAvg, '元/月/㎡'] : [info.salePriceAvg, '元/㎡'];
  // Where `knownAmount` gives null or undefined, a dash replaces the figure but the unit stays, as
  // in —万. With `??` a returned 0 would still be shown as a figure.
  return (
    <View style={styles.line}>
      <FitTxt size={12} color="primary" style={styles.price}>
        <Txt size={16} bold color="primary">
          {knownAmount(price) ?? '—'}
        </Txt>
        {`${unit} `}
        <Txt size={10} color="c9">
          {knownAmount(average) ?? '—'}
          {averageUnit}
        </Txt>
      </FitTxt>
      <Txt size={10} color="c6" style={styles.tag}>
        {transactionName(info) ?? '—'}
      </Txt>
      {info.houseStatusIdName && (
        <Txt size={10} numberOfLines={1} style={[styles.tag, styles.state]}>
          {info.houseStatusIdName}
        </Txt>
      )}
    </View>
  );
}

/**
 * `SecondHouseList` gives its list a `rowHeight` of 140, so that number has to be checked when
 * `minHeight` or the margin changes here. The text column takes back 5 of the card's padding of 10
 * above and below. The community may fill up to 60% of its line and doesn't shrink; the place gets
 * what is left.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 130,
    marginTop: spacings.card,
    marginHorizontal: spacings.page,
    padding: 10,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
  },
  // At the same height in every card, whatever stands below it.
  picture: { alignSelf: 'flex-start', alignItems: 'center', gap: 4 },
  marker: { position: 'absolute', left: 4, bottom: 4, borderRadius: 4, backgroundColor: 'rgba(255, 255, 255, 0.8)' },
  photos: {
    position: 'absolute',
    right: 4,
    bottom: 4,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
  verified: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    height: 16,
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: colors.bg3,
  },
  // Its five lines reach into the card's padding.
  text: { flex: 1, gap: 4, marginVertical: -5 },
  tags: { alignItems: 'center' },
  key: {
    width: 18,
    height: 18,
    marginRight: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: colors.warningBg,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  community: { maxWidth: '60%', flexShrink: 0 },
  place: { flex: 1 },
  price: { flex: 1 },
  tag: {
    flexShrink: 0,
    paddingHorizontal: 4,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: colors.cf6,
    overflow: 'hidden',
  },
  // The price comes first, whatever a state is called.
  state: { maxWidth: '30%', color: '#2C923A', backgroundColor: '#C6EDC5' },
});
