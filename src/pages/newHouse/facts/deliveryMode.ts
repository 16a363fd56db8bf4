import dayjs from 'dayjs';

/** How far a project is by its delivery date: ready, ready within six months, or under construction. */
export function deliveryMode(deliveryTime: string | undefined, now = dayjs()): string {
  const delivery = dayjs(deliveryTime ?? '');
  if (!delivery.isValid()) return '—';
  if (now.isAfter(delivery)) return '现房';
  return delivery.diff(now, 'month') <= 6 ? '准现房' : '期房';
}
