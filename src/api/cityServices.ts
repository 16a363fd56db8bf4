import axios from 'axios';
import { setting } from '@/platform/settings';

/** A job of one of the two services that gather the houses of a city. */
export interface CityJob {
  city_name?: string;
  /** Records done, and all there are. */
  cur_num?: number;
  task_length?: number;
}

/** A service's response: its data, or a refusal, with the reason where it gives one. Undefined where none came. */
export type CityAnswer<Data> = { ok: true; data?: Data } | { ok: false; reason?: string; refused: boolean } | undefined;

const refusedStatus = 500;

async function ask<Data>(address: string, job?: object): Promise<CityAnswer<Data>> {
  try {
    const { status, data: body } = await axios.request<{ data?: unknown } | null>({
      url: address,
      method: job ? 'post' : 'get',
      data: job,
      // Error statuses are read below and not thrown.
      validateStatus: () => true,
    });
    if (status >= 200 && status < 300)
      return { ok: true, data: status === 200 ? ((body?.data ?? undefined) as Data | undefined) : undefined };
    const refused = status === refusedStatus;
    return { ok: false, refused, reason: (refused && textOf(body?.data)) || undefined };
  } catch {
    return undefined;
  }
}

const textOf = (reason: unknown) => (typeof reason === 'string' ? reason : JSON.stringify(reason));

/** Both services take a city by its name; `again` repeats one that they have already finished. */
const jobsOf = (base: 'CRAWL_SERVICE_URL' | 'IMPORT_SERVICE_URL', progress: string, start: string) => ({
  progress: () => ask<CityJob>(`${setting(base)}${progress}`),
  start: (city: string, again = false) =>
    ask<unknown>(`${setting(base)}${start}`, { city_name: city, ...(again && { force_re_do_job: true }) }),
});

/** Gathers a city's houses from other sites. */
export const crawling = jobsOf('CRAWL_SERVICE_URL', '/get_cur_crw_city', '/add_sub_city_crw');
/** Takes over what was gathered. */
export const importing = jobsOf('IMPORT_SERVICE_URL', '/sub_city_surplus', '/add_sub_city_par');

/** A refusal with this in its reason says that the city is already finished: only `again` starts it once more. */
export const doneBefore = 'force_re_do_job';

/** The cities that can be gathered; none when they can't be read. */
export async function gatheredCities(): Promise<string[]> {
  const answer = await ask<{ city_name?: string }[]>(`${setting('CRAWL_SERVICE_URL')}/get_all_city`);
  const cities = answer?.ok && Array.isArray(answer.data) ? answer.data : [];
  return cities.flatMap(({ city_name }) => city_name ?? []);
}
