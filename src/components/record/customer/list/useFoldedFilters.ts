import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';

const shownFor = 3000;

/** The rows of filters above the customers: shown for a moment on the first visit of a day, else when asked for. */
export function useFoldedFilters() {
  const [today] = useState(() => dayjs().format('YYYY-MM-DD'));
  const [isFirstVisit] = useState(() => store.getState().commonInfo.expandTime !== today);
  const [expanded, setExpanded] = useState(isFirstVisit);
  useEffect(() => {
    if (!isFirstVisit) return;
    const timer = setTimeout(() => {
      store.dispatch(updateInfo({ expandTime: today }));
      setExpanded(false);
    }, shownFor);
    return () => clearTimeout(timer);
  }, [isFirstVisit, today]);
  return { expanded, setExpanded };
}
