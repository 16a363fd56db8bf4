/*
 * Heads a company's page with its logo, name, main city, period of use and account. In the
 * onboarding the account is left out. The period is also an editor: for the platform's staff a tap
 * opens a date picker, and the days chosen are written to the company at once. What is shown comes
 * from `company`, so a new period appears when the parent passes a renewed record.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Names } from '@/api/record/names';
import type { CompanyDetail } from '@/api/record/organization/companyDetail';
import { type DateRange, DateRangePicker } from '@/components/picker/date/DateRangePicker';
import { PlaceLine } from '@/components/record/house/PlaceLine';
import { CompanyLogo } from '@/components/record/organization/CompanyLogo';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { spacings } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';
import { dayRange } from '../dayRange';
import { CompanyAccount } from './CompanyAccount';
import { CompanyResourcePanel } from './CompanyResourcePanel';

interface CompanyHeaderProps {
  company: CompanyDetail;
  settle: boolean;
  isPlatform: boolean;
  /**
   * Looked up by the parent. It may lack the main city; the place line then gets an empty text.
   */
  names: Names;
}

/** Who the company is, how long it may use the system, and what it has left to spend. */
export const CompanyHeader = ({ company, settle, isPlatform, names }: CompanyHeaderProps) => (
  <Card style={[styles.card, !settle && styles.apart]}>
    <View style={styles.head}>
      <CompanyLogo logo={company.logo} size={52} />
      <View style={styles.texts}>
        <Txt size={16} bold numberOfLines={2}>
          {company.name || '—'}
        </Txt>
        <View style={styles.line}>
          <View style={styles.city}>
            <PlaceLine text={names[company.mainCityCode ?? '']?.name ?? ''} />
          </View>
          <OpeningPeriod company={company} isPlatform={isPlatform} />
        </View>
      </View>
    </View>
    {!settle && (
      <CompanyAccount company={company} isPlatform={isPlatform}>
        <CompanyResourcePanel company={company} isPlatform={isPlatform} />
      </CompanyAccount>
    )}
  </Card>
);

/**
 * Two-digit year, then month and day without leading zeros, which keeps both ends short enough to
 * stand beside the city.
 */
const short = (time: string) => dayjs(time).format('YY/M/D');

/** When the company may use the system; the platform's staff change it. */
function OpeningPeriod({ company, isPlatform }: { company: CompanyDetail; isPlatform: boolean }) {
  const { id, companyId, startTime, endTime } = company;
  const [choosing, setChoosing] = useState(false);
  // While a write is under way the period can't be tapped, so a second change can't overtake the
  // first.
  const { write, writing } = useWrite();
  const change = (period?: DateRange) => {
    // Closes the picker in either case; without a period nothing is written.
    setChoosing(false);
    if (!period) return;
    const [first, last] = period;
    // The picker gives whole days, so the times are added here: the first day counts from its
    // start and the last to its final second. A period of a single day thus lasts from 00:00:00 to
    // 23:59:59 instead of being empty.
    write({
      fetchName: 'companyUpdate',
      params: { id, companyId, startTime: `${first} 00:00:00`, endTime: `${last} 23:59:59` },
    });
  };

  // Both ends are needed. With just one the text says 未设置, and `dayRange` likewise gives the
  // picker no initial value.
  const text = startTime && endTime ? `${short(startTime)}至${short(endTime)}` : '未设置';
  return (
    <>
      <Touch
        accessibilityRole={isPlatform ? 'button' : 'text'}
        accessibilityLabel={`开通时间：${text}`}
        disabled={!isPlatform || writing}
        hitSlop={8}
        style={styles.period}
        onPress={() => setChoosing(true)}
      >
        <Txt size={10} color="c9">
          开通时间：
        </Txt>
        <Txt size={10} color={isPlatform ? 'primary' : 'c9'} style={isPlatform && styles.link}>
          {text}
        </Txt>
      </Touch>
      <DateRangePicker
        required
        mode="range"
        visible={choosing}
        title="开通日期"
        initValue={dayRange(startTime, endTime)}
        changeValue={change}
        onClose={() => setChoosing(false)}
      />
    </>
  );
}

/**
 * `apart` is for the full page, where the tab bar comes next; in the onboarding the first section
 * follows and brings its own margin.
 */
const styles = StyleSheet.create({
  card: { gap: 12, marginHorizontal: spacings.page, marginTop: spacings.card },
  apart: { marginBottom: spacings.card },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  city: { flex: 1 },
  period: { flexDirection: 'row' },
  link: { textDecorationLine: 'underline' },
});
