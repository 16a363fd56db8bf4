/*
 * Lets someone set hours and minutes on two wheels in a popup. The choice is kept as the rows of
 * the wheels and put together as a text again on each render, which the right button hands to the
 * caller.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { View } from 'react-native';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Wheel } from '../Wheel';
import { WheelRow } from '../WheelRow';

interface ChoiceProps {
  /** HH:mm:ss; without it the current time. */
  initValue?: string;
  changeValue(time: string): void;
  onClose(): void;
}

interface TimePickerProps extends ChoiceProps {
  visible: boolean;
  title?: string;
}

const step = 5;
const twoDigits = (value: number) => String(value).padStart(2, '0');
const hours = Array.from({ length: 24 }, (_, i) => twoDigits(i));
const minutes = Array.from({ length: 60 / step }, (_, i) => twoDigits(i * step));

/** A time of day on wheels, to five minutes. */
export function TimePicker({ visible, title, ...choice }: TimePickerProps) {
  // Another value from the caller mounts Choice anew, so its wheels start there.
  return (
    <Popup visible={visible} title={title} onClose={choice.onClose}>
      <Choice key={choice.initValue} {...choice} />
    </Popup>
  );
}

function Choice({ initValue, changeValue, onClose }: ChoiceProps) {
  // An empty value counts as missing too. The current time is taken once, with its seconds set to
  // zero.
  const [start] = useState(() => (initValue || dayjs().format('HH:mm:00')).split(':').map(Number));
  const [hour, setHour] = useKeptState('hour', start[0] || 0);
  // Rounds down to a row: 43 minutes give row 8, which shows 40. Seconds have no wheel and are
  // handed back as they came.
  const [minute, setMinute] = useKeptState('minute', Math.floor((start[1] || 0) / step));
  const time = [hours[hour], minutes[minute], twoDigits(start[2] || 0)].join(':');
  return (
    <View>
      <WheelRow>
        <Wheel items={hours} at={hour} onChange={setHour} />
        <Wheel items={minutes} at={minute} onChange={setMinute} />
      </WheelRow>
      <BottomActions onLeft={onClose} onRight={() => changeValue(time)} />
    </View>
  );
}
