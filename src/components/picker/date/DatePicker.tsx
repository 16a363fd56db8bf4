import dayjs, { type Dayjs } from 'dayjs';
import { View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Wheel } from '../Wheel';
import { WheelRow } from '../WheelRow';

interface ChoiceProps {
  /** Where the wheels start; without it the current time. */
  initDate?: string;
  /** "date" answers 2026-03-01, "datetime" 2026-03-01 09:30:00. */
  mode?: 'date' | 'datetime';
  /** The last year to choose from, unless `maxDate` names the last day (2026-03-01) or moment (2026-03-01 09:30:00). */
  maxYear?: number;
  maxDate?: string;
  changeData(date: string): void;
  /** Clears the date; missing or false where there is none, or one is required. */
  clear?: (() => void) | false;
  onClose(visible: false): void;
}

interface DatePickerProps extends ChoiceProps {
  visible: boolean;
  title?: string;
}

const dateFormats = { date: 'YYYY-MM-DD', datetime: 'YYYY-MM-DD HH:mm:ss' };

const firstYear = 1970;

/** A date, or a date and time, on wheels. */
export function DatePicker({ visible, title, ...choice }: DatePickerProps) {
  return (
    <Popup visible={visible} title={title} onClose={choice.onClose}>
      <Choice key={choice.initDate} {...choice} />
    </Popup>
  );
}

function Choice({ initDate, mode = 'date', maxYear, maxDate, changeData, clear, onClose }: ChoiceProps) {
  const end = maxDate || `${maxYear ?? dayjs().year()}-12-31`;
  const last = end.includes(' ') ? dayjs(end) : dayjs(end).endOf('day');
  // Each wheel keeps what was chosen on it, also while another one leaves no room for it: the 31st is back after
  // passing February.
  const [parts, setParts] = useKeptState('parts', () => {
    const start = dayjs(initDate ?? '');
    return partsOf(start.isValid() ? start : dayjs().startOf('minute'));
  });
  const date = dateOf(parts, last);

  return (
    <View>
      <WheelRow>
        {columnsOf(date, last, mode).map((column) => (
          <PartWheel key={column.unit} {...column} value={date.get(column.unit)} change={setParts} />
        ))}
      </WheelRow>
      <BottomActions
        secondLeft={clear && <Button kind="link" size="small" label="清除" onPress={clear} />}
        onLeft={() => onClose(false)}
        onRight={() => changeData(date.format(dateFormats[mode]))}
      />
    </View>
  );
}

interface PartWheelProps {
  unit: 'year' | 'month' | 'date' | 'hour' | 'minute';
  /** Written after the number, like 年. */
  name: string;
  from: number;
  to: number;
  value: number;
  change(by: (newest: Parts) => Parts): void;
}

/** A component of its own, so that it isn't drawn again while other wheels turn. */
function PartWheel({ unit, name, from, to, value, change }: PartWheelProps) {
  const shift = unit === 'month' ? 1 : 0;
  return (
    <Wheel
      items={Array.from({ length: to - from + 1 }, (_, i) => `${from + i + shift}${name}`)}
      at={value - from}
      onChange={(at) => change((newest) => ({ ...newest, second: 0, [unit]: from + at }))}
    />
  );
}

type Parts = ReturnType<typeof partsOf>;

const partsOf = (date: Dayjs) => ({
  year: date.year(),
  month: date.month(),
  date: date.date(),
  hour: date.hour(),
  minute: date.minute(),
  second: date.second(),
});

/** The parts as one date that exists and isn't after the last. */
function dateOf(parts: Parts, last: Dayjs): Dayjs {
  const year = Math.max(firstYear, Math.min(parts.year, last.year()));
  const month = Math.min(parts.month, year === last.year() ? last.month() : 11);
  const first = dayjs(new Date(year, month));
  const day = first.date(Math.min(parts.date, first.isSame(last, 'month') ? last.date() : first.daysInMonth()));
  const date = day.hour(parts.hour).minute(parts.minute).second(parts.second);
  return date.isAfter(last) ? last.startOf('minute') : date;
}

function columnsOf(date: Dayjs, last: Dayjs, mode: 'date' | 'datetime') {
  const inLastYear = date.year() === last.year();
  const inLastMonth = inLastYear && date.month() === last.month();
  const isLastDay = date.isSame(last, 'day');
  const isLastHour = date.isSame(last, 'hour');
  const days = [
    { unit: 'year', name: '年', from: firstYear, to: last.year() },
    { unit: 'month', name: '月', from: 0, to: inLastYear ? last.month() : 11 },
    { unit: 'date', name: '日', from: 1, to: inLastMonth ? last.date() : date.daysInMonth() },
  ] as const;
  const times = [
    { unit: 'hour', name: '时', from: 0, to: isLastDay ? last.hour() : 23 },
    { unit: 'minute', name: '分', from: 0, to: isLastHour ? last.minute() : 59 },
  ] as const;
  return mode === 'date' ? days : [...days, ...times];
}
