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
  const given = value.split('|');
  const start = counts.map((_, i) => (given[i] && Number(given[i]) >= 0 ? Number(given[i]) : 1));
  const [numbers, setNumbers] = useKeptState('numbers', start);
  return (
    <View>
      <WheelRow>
        {counts.map(({ unit, most }, i) => {
          const offered = offeredWith(start[i] ?? 1, most);
          return (
            <Wheel
              key={unit}
              items={offered.map((number) => `${number}${unit}`)}
              at={offered.indexOf(numbers[i] ?? 1)}
              onChange={(at) =>
                setNumbers((newest) => newest.map((number, one) => (one === i ? (offered[at] ?? number) : number)))
              }
            />
          );
        })}
      </WheelRow>
      <BottomActions onLeft={onClose} onRight={() => onChange(numbers.join('|'))} />
    </View>
  );
}

/** From 1 to the most. A stored number outside of them stays a choice, like that of a home without a hall. */
function offeredWith(stored: number, most: number): number[] {
  const usual = Array.from({ length: most }, (_, at) => at + 1);
  if (usual.includes(stored)) return usual;
  return stored > most ? [...usual, stored] : [stored, ...usual];
}
