import dayjs from 'dayjs';

/** As the backend writes times. */
export const timeText = (time: number | Date = Date.now()) => dayjs(time).format('YYYY-MM-DD HH:mm:ss');
