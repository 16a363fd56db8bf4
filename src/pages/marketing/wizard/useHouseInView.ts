import { useState } from 'react';
import type { PromoHouse, StepProps } from './marketingForm';

/** The house whose keywords or creatives are shown, at first the first one, and which of these are ticked. */
export function useHouseInView<Id>({ form: { houses = [] }, handleUpdate }: StepProps) {
  const [current, setCurrent] = useState(houses[0]?.houseNo);
  const [selected, setSelected] = useState<Id[]>([]);
  return {
    house: houses.find(({ houseNo }) => houseNo === current),
    selected,
    setSelected,
    toggle: (id: Id) => setSelected(selected.includes(id) ? selected.filter((one) => one !== id) : [...selected, id]),
    update: (part: Partial<PromoHouse>) =>
      handleUpdate(
        'houses',
        houses.map((one) => (one.houseNo === current ? { ...one, ...part } : one)),
      ),
    switcher: {
      houses,
      current,
      onChange(houseNo: string) {
        setCurrent(houseNo);
        setSelected([]);
      },
    },
  };
}
