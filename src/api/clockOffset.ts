import axios from 'axios';
import { setting } from '@/platform/settings';

/** By how many milliseconds the phone's clock is behind the time service's; undefined when that can't be reached. */
export async function clockOffset(): Promise<number | undefined> {
  const address = setting('TIME_SERVICE');
  if (!address) return;
  const asked = Date.now();
  const answer = await axios
    .get<{ data?: { t?: number | string } }>(address, { timeout: 30_000 })
    .catch(() => undefined);
  const time = Number(answer?.data?.data?.t);
  const answered = Date.now();
  // The service is taken to have read its clock halfway between the request and the response.
  return time ? time + (answered - asked) / 2 - answered : undefined;
}
