/*
 * Shows one day of a customer's visits on the map. The walk puts four visits into the sandbox,
 * leaves the first request for the map without an answer, then opens the map again and checks the
 * list of stops, their markers and the choice of one stop.
 */
import { footprints } from '../sandbox/areas/follow/footprints';
import { timeText } from '../sandbox/timeText';
import { addCustomer, openCustomer } from './customers';
import { enter } from './steps';
import { expect, goBack, labelled, noAnswer, shown, tap, test } from './walk';

test('a day of a customer’s visits on the map', async ({ page, sandbox }) => {
  const { firm } = sandbox;
  const name = '沈清和';
  const { myCustomerNo, companyId } = addCustomer(firm, name);
  const today = timeText().slice(0, 10);
  const [museum, station] = [
    { latitude: 31.3237, longitude: 120.6287, addressName: '姑苏区东北街苏州博物馆' },
    { latitude: 31.3329, longitude: 120.6103, addressName: '姑苏区苏站路苏州站' },
  ];
  // Four visits, newest first, make two stops. Those at 09:10 and 09:40 have the same place and
  // join into one span, the one at 18:05 stands alone, and the one at 12:00 has no coordinates and
  // can't be put on the map, so it is left out of the list as well.
  footprints(firm).push(
    ...[
      { time: '18:05:00', ...station },
      { time: '12:00:00', addressName: '不知何处' },
      { time: '09:40:00', ...museum },
      { time: '09:10:00', ...museum },
    ].map(({ time, ...place }, i) => {
      const createTime = `${today}T${time}`;
      return { id: `FP${i}`, companyId, myCustomerNo, createTime, updateTime: createTime, ...place };
    }),
  );
  await enter(page);
  await openCustomer(page, name);
  await tap(page, '足迹');
  sandbox.order('trackMapList', { missing: true });
  await tap(page, '轨迹地图');
  await expect(shown(page, noAnswer)).toBeVisible();
  await goBack(page);

  await tap(page, '轨迹地图');
  await labelled(page, '展开').click();
  await expect(shown(page, today)).toBeVisible();
  await expect(shown(page, '18:05:00')).toBeVisible();
  await expect(shown(page, '09:10:00 至 09:40:00')).toBeVisible();
  await expect(shown(page, '不知何处')).toBeHidden();
  // A pin and a dot: only the stops in view have markers, and the map moves to the chosen stop.
  const markers = page.locator('.leaflet-marker-icon');
  await expect(markers).toHaveCount(2);
  const stop = page.getByRole('button', { name: museum.addressName });
  await stop.click();
  await expect(stop).toBeDisabled();
  await expect(markers).toHaveCount(2);
  await expect(markers.first()).toBeInViewport();
});
