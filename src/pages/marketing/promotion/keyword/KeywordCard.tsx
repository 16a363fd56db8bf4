/*
 * Draws one keyword as a tickable list card with its state, a running switch, plan and unit names,
 * figures, match mode, quality and schedule. The card changes nothing itself: the switch and the
 * bid tile call back to the owner, which asks and saves. Ticking and opening are left to
 * `TickedCard`.
 */
import { StyleSheet, View } from 'react-native';
import type { MarketingKeyword } from '@/api/record/marketing/keyword';
import { knownAmount } from '@/api/value/knownAmount';
import { RateStars } from '@/components/form/choice/RateStars';
import { Toggle } from '@/components/form/choice/Toggle';
import { Txt } from '@/components/ui/Txt';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors } from '@/components/ui/theme';
import { scheduleText } from '../../schedule/promotionTime';
import { customerTiles, figureTiles, MetricTileRow } from '../card/MetricTileRow';
import { CardLine, type RowProps, TickedCard } from '../card/TickedCard';
import { isRunning, matchModeNames, matchModeOf, stateNames } from '../states';

/**
 * The inherited row props cover the record itself and the ticking and opening; only the two
 * changes special to keywords are added here.
 */
interface KeywordCardProps extends RowProps<MarketingKeyword> {
  toggleRunning(): void;
  editBid(): void;
}

/**
 * Whatever isn't named here goes on to `TickedCard` unchanged through `row`, so a new row prop
 * needs no change in this component.
 */
export function KeywordCard({ info, toggleRunning, editBid, ...row }: KeywordCardProps) {
  const mode = matchModeOf(info);
  // Quality is halved for the stars: 7 becomes 3.5, and a missing quality counts as 0. The bid
  // falls back to a dash through `??`, which replaces only null and undefined, so a bid of 0 that
  // `knownAmount` returns would still be shown.
  return (
    <TickedCard
      {...row}
      name={info.keyword}
      marks={
        <TagChip size={10} color="#00AF12" bgColor={colors.successBg}>
          {stateNames[String(info.validStatus)] ?? '未知'}
        </TagChip>
      }
      right={<Toggle label={`推广${info.keyword ?? ''}`} value={isRunning(info)} onChange={toggleRunning} />}
    >
      <View style={styles.line}>
        <Txt size={12} color="c6" numberOfLines={3} style={styles.half}>
          计划名：{info.campaignName || '—'}
        </Txt>
        <Txt size={12} color="c6" numberOfLines={3} style={styles.half}>
          单元：{info.adgroupName || '—'}
        </Txt>
      </View>
      <MetricTileRow
        owner={info.id}
        tiles={[
          { label: '出价(元)', value: knownAmount(info.price) ?? '—', edit: editBid },
          ...figureTiles(info),
          ...customerTiles(info),
        ]}
      />
      <View style={styles.line}>
        <Txt size={12} color="c6" style={styles.half}>
          匹配模式：{mode ? matchModeNames[mode] : '—'}
        </Txt>
        <Txt size={12} color="c6">
          质量度
        </Txt>
        <RateStars value={Number(info.quality || 0) / 2} />
      </View>
      <CardLine>{scheduleText(info.schedule)}</CardLine>
    </TickedCard>
  );
}

/**
 * Two `half` texts in a line share its width equally; a single one pushes the quality stars to the
 * right edge.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  half: { flex: 1 },
});
