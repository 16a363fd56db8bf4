import { useState } from 'react';
import { useNewDay } from '@/components/ui/time/useNewDay';
import { dateTypes, type PeriodParams, periodAt } from './period';

const today = () => ({ period: periodAt(dateTypes.day), isChosen: false });

/** The days that a screen shows: today, also after midnight, until the user chooses others. */
export function usePeriod(onChange?: (period: PeriodParams) => void) {
  const [{ period, isChosen }, setState] = useState(today);
  const show = (next: ReturnType<typeof today>) => {
    setState(next);
    onChange?.(next.period);
  };
  useNewDay(() => {
    if (!isChosen) show(today());
  });
  return { period, choose: (chosen: PeriodParams) => show({ period: chosen, isChosen: true }) };
}
