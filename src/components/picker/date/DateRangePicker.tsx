/*
 * Lets someone tap a day, or the two ends of a range, on a calendar in a popup. Taps change just
 * the pair held in Choice; the caller hears of it when the confirm button is pressed, or gets a
 * call without a value from the clear button. A single day is held as a pair without an end, so
 * both modes share state and drawing.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { Calendar } from './Calendar';
import type { Day } from './Month';
import { RangeDay } from './RangeDay';

/** First and last day. */
export type DateRange = [start: string, end: string];

interface CommonProps {
  /** Something must be chosen: the choice can't be cleared. */
  required?: boolean;
  cancelText?: string;
  onClose(): void;
}

type SingleChoice = { mode?: 'single'; initValue?: string; changeValue(date?: string): void };
type RangeChoice = { mode: 'range'; initValue?: DateRange; changeValue(range?: DateRange): void };
type ChoiceProps = CommonProps & (SingleChoice | RangeChoice);

/** A day or a range of days on a calendar; days are texts such as 2026-03-01. The caller hides it after a choice. */
export function DateRangePicker({ visible, title, ...choice }: ChoiceProps & { visible: boolean; title?: string }) {
  // The key is the text of the value, so a new array with the same two days keeps the running
  // choice, while other days mount Choice anew.
  return (
    <Popup visible={visible} title={title} onClose={choice.onClose}>
      <Choice key={String(choice.initValue)} {...choice} />
    </Popup>
  );
}

function Choice(props: ChoiceProps) {
  const { required, cancelText = '清除', onClose } = props;
  const [today] = useState(() => dayjs().format('YYYY-MM-DD'));
  const [[start, end], setRange] = useKeptState<[start?: string, end?: string]>(
    'range',
    props.mode === 'range' ? (props.initValue ?? []) : [props.initValue],
  );

  // A full range or an empty choice starts anew with the tapped day. Texts in this form sort like
  // the days themselves: after 2026-03-10 a tap on 2026-03-05 gives 03-05 to 03-10, and a second
  // tap on the same day a range of one day.
  const tap = (date: string) => {
    if (props.mode !== 'range' || !start || end) setRange([date]);
    else setRange(date > start ? [start, date] : [date, start]);
  };
  const clear = () => {
    props.changeValue();
    onClose();
  };
  const confirm = () => {
    if (props.mode !== 'range') props.changeValue(start);
    else if (start && end) props.changeValue([start, end]);
  };

  // A lone start is drawn as its own end, so the first tap shows at once, though a range can't be
  // confirmed before its second.
  return (
    <>
      <Calendar
        startAt={start ?? today}
        renderDay={(day: Day) => (
          <RangeDay day={day} start={start} end={end || start} isToday={day.date === today} onPress={tap} />
        )}
      />
      {props.mode === 'range' && (
        <Txt size={12} color="c6" style={styles.chosen}>
          已选时间：{start ?? '开始时间'} 至 {end ?? '结束时间'}
        </Txt>
      )}
      <View style={styles.buttons}>
        {!required && <Button kind="link" label={cancelText} onPress={clear} style={styles.clear} />}
        <Button
          square
          label="确定"
          disabled={!start || (props.mode === 'range' && !end)}
          onPress={confirm}
          style={styles.confirm}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  chosen: { paddingHorizontal: spacings.page, paddingTop: 8 },
  buttons: { flexDirection: 'row', padding: spacings.page, borderTopWidth: 1, borderColor: colors.cf6, marginTop: 8 },
  clear: { width: 80 },
  confirm: { flex: 1 },
});
