import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Save from 'lucide-react-native/icons/save';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type PauseHourMap, type Weekday, weekdays } from '@/api/record/marketing/schedule';
import { Card } from '@/components/ui/Card';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useHandBack } from '../useHandBack';
import { HourPickerSheet } from './HourPickerSheet';
import { PromotedRanges } from './PromotedRanges';
import { promotedRanges, weekdayName } from './promotionTime';

/** The hours of the week in which a campaign is shown. Its opener stores what was changed. */
export function MarketingSchedule({ route: { params }, navigation }: ScreenProps<'MarketingSchedule'>) {
  const readOnly = 'readOnly' in params;
  const [paused, setPaused] = useState<PauseHourMap>({ ...params.value });
  const picker = useSheet<Weekday>();
  const handBack = useHandBack();

  const save = () => {
    if ('readOnly' in params) return;
    handBack(params.planList ? 'scheduleByPlanList' : 'schedule', { opener: params.opener, value: paused });
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title={readOnly ? '推广时间' : '设置投放时间段'}
        goBack={navigation.goBack}
        right={!readOnly && <HeaderAction icon={Save} label="保存" onPress={save} />}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <Card apart style={styles.card}>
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
        day={picker.about ?? 1}
        paused={paused[picker.about ?? 1]}
        onChange={(day, hours) => setPaused({ ...paused, [day]: hours })}
      />
    </Page>
  );
}

interface ScheduleDayRowProps {
  day: Weekday;
  paused?: readonly number[];
  /** Missing where the time is only looked at. */
  onPress?(): void;
}

function ScheduleDayRow({ day, paused, onPress }: ScheduleDayRowProps) {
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

const styles = StyleSheet.create({
  page: { paddingVertical: spacings.card },
  card: { paddingVertical: 4, paddingHorizontal: 14 },
  head: { paddingVertical: 12 },
  row: { gap: 6, paddingVertical: 12, borderTopWidth: 1, borderColor: colors.cf6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  day: { flex: 1 },
});
