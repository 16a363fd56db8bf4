/*
 * Shows the promoted hours of a week by day and, unless the route is read-only, lets them be
 * changed. The route's parameters decide among three uses: viewing, changing stored plans, and
 * answering the screen that opened this one. A tap on a day opens one shared sheet, whose result
 * goes into the form's values under that weekday. The header's save action then either hands the
 * whole map back or writes it to the plans.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Save from 'lucide-react-native/icons/save';
import { StyleSheet, View } from 'react-native';
import { type PauseHourMap, type Weekday, weekdays } from '@/api/record/marketing/schedule';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { Card } from '@/components/ui/Card';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { planEntries } from '../promotion/plan/planEntries';
import { useHandBack } from '../useHandBack';
import { HourPickerSheet } from './HourPickerSheet';
import { PromotedRanges } from './PromotedRanges';
import { pausedHours, promotedRanges, scheduleChange, weekdayName } from './promotionTime';

/** The hours of the week in which plans are shown, or in which a new campaign will be. */
export function MarketingSchedule({ route, navigation }: ScreenProps<'MarketingSchedule'>) {
  const { params } = route;
  const readOnly = 'readOnly' in params;
  // Empty both for viewing and for a new campaign, so `save` has to deal with `opener` before it
  // writes to plans.
  const planIds = 'planIds' in params ? params.planIds : [];
  // Holds the weekday that the sheet edits; as long as there is none, the sheet is given 1,
  // Monday.
  const picker = useSheet<Weekday>();
  const handBack = useHandBack();
  const {
    page,
    values: paused = {},
    change,
  } = useFormEditor<PauseHourMap>({
    route,
    navigation,
    // Without changes there is no draft to keep.
    about: readOnly ? undefined : planIds,
    opened: params.value ?? {},
    save(value, write, onto) {
      // The answer is the map of paused hours itself, not the text that plans store.
      if ('opener' in params) return handBack('schedule', { opener: params.opener, value });
      // Where the current plan is at hand, its stored slots are read into hours and passed through
      // `onto`; otherwise the edited map is used as it is. With { 1: [0, 1, 2, 23] } the text
      // holds two slots for Monday, 0 to 3 and 23 to 24.
      write(
        planEntries(planIds, (now) => ({ schedule: scheduleChange(now ? onto(pausedHours(now.schedule)) : value) })),
      );
    },
  });

  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title={readOnly ? '推广时间' : '设置投放时间段'}
        goBack={navigation.goBack}
        right={!readOnly && <HeaderAction icon={Save} label="保存" busy={page.saving} onPress={page.save} />}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <Card apart style={[styles.card, page.saving && styles.saving]}>
          <Txt bold={!readOnly} color={readOnly ? 'c9' : 'c3'} style={styles.head}>
            {readOnly ? '*无法修改，仅查看' : '批量投放'}
          </Txt>
          {weekdays.map((day) => (
            <ScheduleDayRow
              key={day}
              day={day}
              paused={paused[day]}
              onPress={readOnly ? undefined : () => picker.open(day)}
            />
          ))}
        </Card>
      </ScrollView>
      <HourPickerSheet
        {...picker.state}
        planIds={planIds}
        day={picker.about ?? 1}
        paused={paused[picker.about ?? 1]}
        onChange={(day, hours) => change({ [day]: hours })}
      />
    </Page>
  );
}

interface ScheduleDayRowProps {
  day: Weekday;
  /**
   * Missing for a day without paused hours, which then shows as one range from 00:00 to 24:00.
   */
  paused?: readonly number[];
  /** Missing where the hours can't be changed. */
  onPress?(): void;
}

function ScheduleDayRow({ day, paused, onPress }: ScheduleDayRowProps) {
  // Pausing hour 12 alone splits the day into two ranges; pausing all 24 hours leaves none, and
  // the row then says 不推广 in place of a count.
  const count = promotedRanges(paused).length;
  return (
    <Touch disabled={!onPress} onPress={onPress} style={styles.row}>
      <View style={styles.line}>
        <Txt style={styles.day}>{weekdayName(day).replace('周', '星期')}</Txt>
        <Txt color="c6">{count ? `${count}个时间段` : '不推广'}</Txt>
        {onPress && <ChevronRight size={16} color={colors.cc} />}
      </View>
      <PromotedRanges paused={paused} />
    </Touch>
  );
}

/**
 * `saving` makes the card ignore taps, so that no day can be opened during a save.
 */
const styles = StyleSheet.create({
  page: { paddingVertical: spacings.card },
  card: { paddingVertical: 4, paddingHorizontal: 14 },
  saving: { pointerEvents: 'none' },
  head: { paddingVertical: 12 },
  row: { gap: 6, paddingVertical: 12, borderTopWidth: 1, borderColor: colors.cf6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  day: { flex: 1 },
});
