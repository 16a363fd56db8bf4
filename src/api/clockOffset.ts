import axios from 'axios';
import { setting } from '@/platform/settings';

/** By how many milliseconds the phone's clock is behind the network's; nothing when the network doesn't tell. */
export async function clockOffset(): Promise<number | undefined> {
  const address = setting('TIME_SERVICE');
  if (!address) return;
  const asked = Date.now();
  const answer = await axios
    .get<{ data?: { t?: number | string } }>(address, { timeout: 30_000 })
    .catch(() => undefined);
  const time = Number(answer?.data?.data?.t);
  const answered = Date.now();
  // Taken as read halfway between the request and its answer.
  return time ? time + (answered - asked) / 2 - answered : undefined;
}
