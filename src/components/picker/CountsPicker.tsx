import { View } from 'react-native';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Wheel } from './Wheel';
import { WheelRow } from './WheelRow';

/** One of the numbers that make up a value: how it reads, and how far it goes from 1. */
export interface Count {
  unit: string;
  most: number;
}

interface ChoiceProps {
  counts: readonly Count[];
  /** The numbers joined by "|". */
  value?: string;
  onChange(value: string): void;
  onClose(): void;
}

interface CountsPickerProps extends ChoiceProps {
  visible: boolean;
  title?: string;
}

/** A few small numbers that belong together, such as rooms, halls and bathrooms. */
export function CountsPicker({ visible, title, ...choice }: CountsPickerProps) {
  return (
    <Popup visible={visible} title={title} onClose={choice.onClose}>
      <Choice key={choice.value} {...choice} />
    </Popup>
  );
}

function Choice({ counts, value = '', onChange, onClose }: ChoiceProps) {
  const [numbers, setNumbers] = useKeptState('numbers', () => {
    const given = value.split('|');
    return counts.map(({ most }, i) => Math.min(Number(given[i]) || 1, most));
  });
  return (
    <View>
      <WheelRow>
        {counts.map(({ unit, most }, i) => (
          <Wheel
            key={unit}
            items={Array.from({ length: most }, (_, at) => `${at + 1}${unit}`)}
            at={(numbers[i] ?? 1) - 1}
            onChange={(at) => setNumbers((newest) => newest.map((number, one) => (one === i ? at + 1 : number)))}
          />
        ))}
      </WheelRow>
      <BottomActions onLeft={onClose} onRight={() => onChange(numbers.join('|'))} />
    </View>
  );
}
