import axios from 'axios';

/** In a module of its own, so that screens that call nothing start without loading axios. */
export const client = axios.create({
  timeout: 30_000,
  headers: { 'Content-Type': 'application/json;charset=UTF-8' },
  paramsSerializer: { serialize: (params) => query(params) },
});

/** Lists repeat their key; the records of `orders` become keys such as orders[0].column. */
function query({ orders, ...params }: Record<string, unknown>): string {
  const pairs = Object.entries(params).flatMap(([key, value]) =>
    (Array.isArray(value) ? value : [value]).map((item) => [key, item] as const),
  );
  if (Array.isArray(orders))
    orders.forEach((order: object, i) => {
      for (const [field, value] of Object.entries(order)) pairs.push([`orders[${i}].${field}`, value]);
    });
  return pairs
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value ?? ''))}`)
    .join('&');
}
