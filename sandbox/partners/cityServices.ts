/*
 * Simulates two services that work through a city's houses, one fetching and one importing them.
 * Both get their start route and progress counter from `jobs`, with separate state for each call
 * of it. The work advances when progress is asked for, not with time.
 */
import { Hono } from 'hono';
import { type CityJob, doneBefore } from '@/api/cityServices';
import type { Partner } from './partner';

const cities = ['苏州', '无锡', '常州', '南通', '南京', '上海', '杭州', '嘉兴', '宁波', '合肥', '扬州', '镇江', '舟山'];
/** A city whose houses no source has. */
const unreachable = '舟山';
const records = 1280;

/** Works on one city at a time, and is further on each time it is asked. Repeats those in `finished` only if forced. */
function jobs(start: string, finished?: string[]) {
  const routes = new Hono();
  let job: CityJob = { city_name: '苏州', cur_num: 0, task_length: records };
  const done = finished && new Set(finished);
  const progress = () => {
    // The state before the step is told, so successive answers are 0, 320, 640, 960 and 1280. The
    // city already counts as finished when 960 is told.
    const told = { ...job };
    const next = Math.min((job.cur_num ?? 0) + 320, records);
    if (job.city_name && next === records) done?.add(job.city_name);
    job = { ...job, cur_num: next };
    return { data: told };
  };
  routes.post(start, async (c) => {
    const { city_name = '', force_re_do_job } = await c.req.json<{ city_name?: string; force_re_do_job?: boolean }>();
    if (city_name === unreachable) return c.json({ data: '该城市没有可用的数据源' }, 500);
    // Without a `finished` list there is no set, so crawling accepts a city again at any time.
    if (done?.has(city_name) && !force_re_do_job)
      return c.json({ data: `该城市已完成，重新执行请传${doneBefore}` }, 500);
    job = { city_name, cur_num: 0, task_length: records };
    return c.json({ data: 'ok' });
  });
  return { routes, progress };
}

export const crawling: Partner = () => {
  const { routes, progress } = jobs('/add_sub_city_crw');
  routes.get('/get_all_city', (c) => c.json({ data: cities.map((city_name) => ({ city_name })) }));
  routes.get('/get_cur_crw_city', (c) => c.json(progress()));
  return { routes };
};

export const importing: Partner = () => {
  // 无锡 counts as imported from the start, so it is refused unless forced.
  const { routes, progress } = jobs('/add_sub_city_par', ['无锡']);
  routes.get('/sub_city_surplus', (c) => c.json(progress()));
  return { routes };
};
