/*
 * Checks how a service's status and body become a `CityAnswer`, and what a job sends, with
 * `axios.request` spied on.
 */
import axios from 'axios';
import { crawling, gatheredCities, importing } from './cityServices';

/**
 * Each call needs an answer queued first: with none left, the spy passes the call on to the real
 * request.
 */
const asked = jest.spyOn(axios, 'request');
const answer = (status: number, data?: unknown) => asked.mockResolvedValueOnce({ status, data });

// Only a 200 hands on its data and only a 500 its reason, so the texts of the 202 and the 404 are
// dropped.
test.each([
  [200, { data: { city_name: '苏州', cur_num: 0 } }, { ok: true, data: { city_name: '苏州', cur_num: 0 } }],
  [202, { data: 'later' }, { ok: true }],
  [200, null, { ok: true }],
  [500, { data: '没有数据源' }, { ok: false, refused: true, reason: '没有数据源' }],
  [500, {}, { ok: false, refused: true }],
  [404, { data: 'nothing here' }, { ok: false, refused: false }],
])('a service answers %i with %j', async (status, data, expected) => {
  answer(status, data);
  expect(await crawling.progress()).toEqual(expected);
});

test('no connection is no answer', async () => {
  asked.mockRejectedValueOnce(new Error('Network Error'));
  expect(await importing.progress()).toBeUndefined();
  asked.mockRejectedValueOnce(new Error('Network Error'));
  expect(await gatheredCities()).toEqual([]);
});

test('a city is named, and forced only when asked', async () => {
  answer(200);
  await importing.start('苏州');
  answer(200);
  await importing.start('苏州', true);
  // The spy may still hold calls of earlier tests, so only the last two are read.
  expect(asked.mock.calls.slice(-2).map(([config]) => config.data)).toEqual([
    { city_name: '苏州' },
    { city_name: '苏州', force_re_do_job: true },
  ]);
});
