/*
 * Draws one plan as a list card: name, marks and running toggle, then state, regions, figures and
 * schedule. It keeps no state of its own: the toggle's value is worked out from the plan, and a
 * press only calls `toggleRunning`, so the caller has to change the plan and pass it in again.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import Monitor from 'lucide-react-native/icons/monitor';
import Smartphone from 'lucide-react-native/icons/smartphone';
import { StyleSheet, View } from 'react-native';
import type { MarketingPlan } from '@/api/record/marketing/plan';
import { Toggle } from '@/components/form/choice/Toggle';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors } from '@/components/ui/theme';
import { regionNames } from '../../region/regionNames';
import { scheduleText } from '../../schedule/promotionTime';
import { CardFact, CreatedFact } from '../card/CardFact';
import { customerTiles, figureTiles, MetricTileRow } from '../card/MetricTileRow';
import { SharedMark } from '../card/SharedMark';
import { CardLine, type RowProps, TickedCard } from '../card/TickedCard';
import { isRunning, planStateNames } from '../states';

/**
 * `toggleRunning` takes no argument, so the caller binds it to this card's plan.
 */
interface PlanCardProps extends RowProps<MarketingPlan> {
  toggleRunning(): void;
}

/**
 * The look of states without an entry below, such as 4, 5 or a missing one.
 */
const grey = { color: colors.c9, bgColor: colors.cf6 };
/**
 * Object keys are text, so a `validStatus` of 2 or "2" finds the same entry.
 */
const looks: Readonly<Record<string, typeof grey | { color: string; bgColor: string } | undefined>> = {
  0: { color: '#00AF12', bgColor: '#D5FFD9' },
  1: { color: colors.red, bgColor: '#FFD5D5' },
  2: { color: '#FF6F00', bgColor: '#FFE7D5' },
  3: { color: colors.primary, bgColor: colors.bg3 },
};

/**
 * The conversions settle the edge cases. A budget of 0, an empty one and a missing one all read
 * 不限, while "50" is shown as 50. A `bidPrefer` of 1 or "1" gets the phone, anything else the
 * monitor.
 */
export const PlanCard = ({ info, toggleRunning, ...row }: PlanCardProps) => (
  <TickedCard
    {...row}
    name={info.campaignName}
    marks={
      <>
        <SharedMark isShare={info.isShare} />
        {Number(info.bidPrefer) === 1 ? (
          <Smartphone size={14} color={colors.c9} accessibilityLabel="移动优先" />
        ) : (
          <Monitor size={14} color={colors.c9} accessibilityLabel="计算机优先" />
        )}
      </>
    }
    right={<Toggle label={`推广${info.campaignName ?? ''}`} value={isRunning(info)} onChange={toggleRunning} />}
  >
    <View style={styles.line}>
      <TagChip {...(looks[String(info.validStatus)] ?? grey)}>
        {planStateNames[String(info.validStatus)] ?? '未知'}
      </TagChip>
      <CardFact icon={MapPin} text={regionNames(info.regionTarget)} />
      <CreatedFact createTime={info.createTime} />
    </View>
    <MetricTileRow
      owner={info.id}
      tiles={[{ label: '预算(元)', value: Number(info.budget) || '不限' }, ...figureTiles(info), ...customerTiles()]}
    />
    <CardLine>{scheduleText(info.schedule)}</CardLine>
  </TickedCard>
);

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: 10 } });
