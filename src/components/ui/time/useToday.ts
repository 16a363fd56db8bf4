import dayjs from 'dayjs';
import { useTimed } from './useTimed';

const today = () => dayjs().format('YYYY-MM-DD');

/** Today's date, YYYY-MM-DD, also once the day has changed. */
export const useToday = (): string => useTimed(today);
