/*
 * Form fields that set a start and an end time of day on wheels in a popup. The row shows the
 * stored range and opens `Choice`, which turns a range of its own; only the right-hand bottom
 * action hands that range to `changeValue`, and closing leaves the form as it was. Times stay
 * strings throughout, and each wheel rewrites its own part of one.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import type { FieldProps } from '@/components/form/FieldProps';
import { Wheel } from '@/components/picker/Wheel';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Txt } from '@/components/ui/Txt';
import { spacings } from '@/components/ui/theme';
import type { TimeRange } from '../groupDraft';

interface HoursFieldProps extends FieldProps<TimeRange> {
  /** Where the wheels stand as long as nothing is set. */
  start: TimeRange;
  /** The headings over the wheels. */
  names: [start: string, end: string];
}

export const WorkTimeField = (props: FieldProps<TimeRange>) => (
  <HoursField {...props} start={{ start: '09:00:00', end: '18:30:00' }} names={['上班', '下班']} />
);

export const LunchTimeField = (props: FieldProps<TimeRange>) => (
  <HoursField {...props} start={{ start: '11:30:00', end: '13:00:00' }} names={['开始', '结束']} />
);

/**
 * An unset value stays unset until a choice is confirmed, although the wheels already stand at
 * `start`; until then the row shows its placeholder.
 */
function HoursField({ value, changeValue, start, names, ...look }: HoursFieldProps) {
  const [open, setOpen] = useState(false);
  // Cuts off the seconds: "09:00:00" and "18:30:00" become "09:00 - 18:30".
  const text = value ? `${value.start.slice(0, 5)} - ${value.end.slice(0, 5)}` : undefined;
  return (
    <>
      <ChoiceRow {...look} text={text} placeholder="未设置" onPress={() => setOpen(true)} />
      <Popup visible={open} title={look.label} onClose={setOpen}>
        <Choice
          value={value ?? start}
          names={names}
          onChange={(chosen) => {
            setOpen(false);
            changeValue(chosen);
          }}
          onClose={() => setOpen(false)}
        />
      </Popup>
    </>
  );
}

interface ChoiceProps extends Pick<HoursFieldProps, 'names'> {
  value: TimeRange;
  onChange(value: TimeRange): void;
  onClose(): void;
}

function Choice({ value, names, onChange, onClose }: ChoiceProps) {
  const [range, setRange] = useKeptState('range', value);
  // Bound first to a side, then called with a change. The change is applied to the newest range,
  // not to the one of the last render, so hour and minute turned in quick succession don't undo
  // each other.
  const turn = (side: keyof TimeRange) => (change: (time: string) => string) =>
    setRange((newest) => ({ ...newest, [side]: change(newest[side]) }));
  return (
    <>
      <View style={styles.row}>
        <TimeWheels name={names[0]} time={range.start} turn={turn('start')} />
        <TimeWheels name={names[1]} time={range.end} turn={turn('end')} />
      </View>
      <BottomActions onLeft={onClose} onRight={() => onChange(range)} />
    </>
  );
}

interface TimeWheelsProps {
  name: string;
  time: string;
  turn(change: (time: string) => string): void;
}

/**
 * The position in the list is the hour itself, so the wheel's index only needs padding: 8 turns
 * "09:30:00" into "08:30:00", with the rest of the string kept.
 */
const hours = Array.from({ length: 24 }, (_, hour) => `${hour}时`);
/**
 * A minute between these stands at the half hour before it: 15 at "00", 45 at "30". Turning this
 * wheel writes one of the two and sets the seconds to "00".
 */
const minutes = ['00', '30'];

const TimeWheels = ({ name, time, turn }: TimeWheelsProps) => (
  <View style={styles.side}>
    <Txt color="c9" style={styles.name}>
      {name}
    </Txt>
    <View style={styles.wheels}>
      <Wheel
        items={hours}
        at={Number(time.slice(0, 2))}
        onChange={(hour) => turn((newest) => `${String(hour).padStart(2, '0')}${newest.slice(2)}`)}
      />
      <Wheel
        items={minutes}
        at={Number(time.slice(3, 5)) < 30 ? 0 : 1}
        onChange={(half) => turn((newest) => `${newest.slice(0, 3)}${minutes[half]}:00`)}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: spacings.page, paddingBottom: 12 },
  side: { flex: 1, gap: 8 },
  name: { textAlign: 'center' },
  wheels: { flexDirection: 'row' },
});
