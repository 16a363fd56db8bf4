/*
 * Draws one promoted unit as a tickable card for a list. What is shown comes from the record, and
 * each change is handed back to the caller, so the card neither writes nor keeps state. Missing
 * names and a missing bid turn into a dash, which keeps the layout the same for incomplete
 * records.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import type { MarketingUnit } from '@/api/record/marketing/unit';
import { knownAmount } from '@/api/value/knownAmount';
import { Toggle } from '@/components/form/choice/Toggle';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { Txt } from '@/components/ui/Txt';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors } from '@/components/ui/theme';
import { regionNames } from '../../region/regionNames';
import { scheduleText } from '../../schedule/promotionTime';
import { CardFact, CreatedFact } from '../card/CardFact';
import { customerTiles, figureTiles, MetricTileRow } from '../card/MetricTileRow';
import { SharedMark } from '../card/SharedMark';
import { CardLine, type RowProps, TickedCard } from '../card/TickedCard';
import { isRunning, unitHouseType } from '../states';

/**
 * RowProps brings the record and what the list needs for ticking and opening; the two callbacks
 * added here belong to controls inside the card.
 */
interface UnitCardProps extends RowProps<MarketingUnit> {
  /**
   * Called without a value. The switch shows isRunning(info), so it is the record that has to
   * change for the switch to follow.
   */
  toggleRunning(): void;
  /**
   * Attached to the bid tile, which stands before the figures and the customer counts.
   */
  editBid(): void;
}

/**
 * The rest of the props goes to TickedCard untouched, and the name, marks and switch are set after
 * that spread, so they win over props of the same name. A unit with an area but no business
 * district reads "area-—".
 */
export const UnitCard = ({ info, toggleRunning, editBid, ...row }: UnitCardProps) => (
  <TickedCard
    {...row}
    name={info.adgroupName}
    marks={<SharedMark isShare={info.isShare} />}
    right={<Toggle label={`推广${info.adgroupName ?? ''}`} value={isRunning(info)} onChange={toggleRunning} />}
  >
    <View style={styles.line}>
      <HouseThumb url={info.houseIdInfo?.homePage} label={unitHouseType(info.houseType)} />
      <View style={styles.facts}>
        <View style={[styles.line, styles.tags]}>
          <Txt size={12} color="c6">
            {info.areaCodeName || '—'}-{info.businessCodeName || '—'}
          </Txt>
          {/* This tag and the counts below are examples: no list tells them yet. */}
          <TagChip size={10} color={colors.c9} bgColor={colors.cf6}>
            示例：到达日预算上限，自动暂停
          </TagChip>
        </View>
        <View style={[styles.line, styles.tags]}>
          {info.adgroupAutoTargetingStatus && (
            <TagChip size={10} color={colors.primary} bgColor={colors.bg3}>
              自动定向
            </TagChip>
          )}
          <TagChip size={10} color={colors.c9} bgColor={colors.cf6}>
            示例：图(10),视(0)
          </TagChip>
          <CardFact icon={MapPin} text={regionNames(info.regionTarget)} />
          <CreatedFact createTime={info.createTime} />
        </View>
      </View>
    </View>
    <MetricTileRow
      owner={info.id}
      tiles={[
        { label: '出价(元)', value: knownAmount(info.maxPrice) ?? '—', edit: editBid },
        ...figureTiles(info),
        ...customerTiles(info),
      ]}
    />
    <CardLine>所属计划：{info.campaignName || '—'}</CardLine>
    <CardLine>{scheduleText(info.schedule)}</CardLine>
  </TickedCard>
);

/**
 * With flex 1 and a minimum width of 0, the facts take the width left by the thumbnail and may
 * shrink below their content, which lets the tags wrap instead of pushing past the card.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // Tags that don't fit go into a second line.
  tags: { flexWrap: 'wrap', rowGap: 6 },
  facts: { flex: 1, minWidth: 0, gap: 6 },
});
