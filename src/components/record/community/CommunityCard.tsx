import { StyleSheet, View } from 'react-native';
import type { CommunityRecord } from '../../../api/record/house/community';
import type { SelectMode } from '../../list/useSelection';
import { SwipeAction } from '../../ui/SwipeAction';
import { Touch } from '../../ui/Touch';
import { Txt } from '../../ui/Txt';
import { SelectMark } from '../../ui/tag/SelectMark';
import { colors, spacings } from '../../ui/theme';
import { HouseCardFoot, type HouseShareChannel } from '../house/HouseCardFoot';
import { CoverBadges, HouseCover } from '../house/HouseCover';
import { aliasLine, placeLine, sizeFacts } from '../house/houseFacts';
import { PlaceLine } from '../house/PlaceLine';
import { isTop } from '../house/usePinDialog';

interface CommunityCardProps {
  info?: Partial<CommunityRecord>;
  /** Its position in a ranking, from 1. */
  rank?: number;
  bordered?: boolean;
  handleClick?(): void;
  /** Without it the card can't be swiped. */
  toggleTop?(): void;
  handleShare?(channel: HouseShareChannel): void;
  /** Set in a picker, whose list takes the taps. */
  selectMode?: SelectMode;
  isActive?: boolean;
}

/** One community, wherever communities are listed. */
export function CommunityCard({ info = {}, rank, bordered, selectMode, isActive, ...props }: CommunityCardProps) {
  const { id = '', saleNum = 0, rentNum = 0 } = info;
  const price = info.saleAveragePrice || info.averagePrice;
  const [year] = info.constructionYear ?? [];
  const facts = [...sizeFacts(info), ...(year ? [`${year}年`] : []), info.decorateTypeName].filter(Boolean);
  const pinned = isTop(info);

  return (
    <SwipeAction
      owner={id}
      label={pinned ? '取消\n置顶' : '置顶'}
      onPress={rank ? undefined : props.toggleTop}
      style={[styles.frame, bordered && styles.bordered]}
    >
      <Touch
        // It holds buttons itself.
        accessibilityRole={undefined}
        disabled={Boolean(selectMode) || !props.handleClick}
        style={styles.card}
        onPress={props.handleClick}
      >
        {selectMode && <SelectMark isActive={isActive} />}
        <View style={styles.content}>
          <View style={styles.head}>
            <HouseCover owner={id} url={info.homePage}>
              <CoverBadges rank={rank} isTop={pinned} levelName={info.levelName} />
            </HouseCover>
            <View style={styles.text}>
              <Txt size={16} bold numberOfLines={1}>
                {info.residentialQuartersName || '—'}
              </Txt>
              <PlaceLine text={placeLine(info) || '暂无地址'} />
              <Txt size={12} color="c6" numberOfLines={1}>
                {facts.join(' | ') || '—'}
              </Txt>
              <Txt size={12} color="c9" numberOfLines={1}>
                {aliasLine(info.alias)}
              </Txt>
            </View>
          </View>
          <View style={styles.prices}>
            <Txt size={12} color="c6" numberOfLines={1} style={styles.price}>
              均价：
              <Txt size={12} bold color="primary">
                {price || '—'}
              </Txt>
              {price ? '元/㎡' : ''}
            </Txt>
            <Txt size={12} color="c6">
              在租{rentNum}套
            </Txt>
            <Txt size={12} color="c6">
              在售{saleNum}套
            </Txt>
          </View>
          <HouseCardFoot score={Number(info.perfectPoint) || 0} handleShare={props.handleShare} />
        </View>
      </Touch>
    </SwipeAction>
  );
}

const styles = StyleSheet.create({
  frame: { marginTop: spacings.card, marginHorizontal: spacings.page, borderRadius: 16, backgroundColor: colors.cf },
  bordered: { borderWidth: 1, borderColor: colors.cf6 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12, backgroundColor: colors.cf },
  content: { flex: 1, gap: 8 },
  head: { flexDirection: 'row', gap: 10 },
  text: { flex: 1, justifyContent: 'space-between' },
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
