/*
 * Makes up a past track for an employee, joins the app's reports to it and cuts out the span a
 * query asks for. `trackOf` goes through `positionsOf`, which builds the made-up part on the first
 * request and keeps it per firm in `before`. Times are texts here, and both the filter and the
 * sorting compare them as texts.
 */
import type { TracePoint, TraceQuery } from '@/api/record/viewing/trace';
import { records } from '../../backend/records';
import { day, hour, minute } from '../../durations';
import type { Firm } from '../../firm';
import { type Place, places } from '../../map/places';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { type Position, tracks } from '../app/self';

const before = records(() => new Map<string, Position[]>());
const days = 14;
const reportedEvery = 5 * minute;
/** How many reports in a row come from one place, and how many from the way to the next. */
const stay = 20;
const walk = 4;

/** Where an employee was: from eight to eight on the days before the firm was opened, and what the app has reported. */
function positionsOf(employeeId: string, firm: Firm): Position[] {
  const isNew = firm.employees.some((one) => one.employeeId === employeeId && one.joinedAt);
  // Someone with a `joinedAt` gets an empty past; that empty list is kept too, and `??` accepts it
  // on the next call.
  const known = before(firm).get(employeeId) ?? (isNew ? [] : firstPositions(employeeId, firm.openedAt));
  // Keep the made-up part alone: the reports are joined on each call, and storing them here would
  // double them.
  before(firm).set(employeeId, known);
  return [...known, ...(tracks(firm).get(employeeId) ?? [])];
}

function firstPositions(employeeId: string, until: number): Position[] {
  const random = randomBy(`positions ${employeeId}`);
  const midnight = new Date(until).setHours(0, 0, 0, 0);
  const home = pick(places as [Place, ...Place[]], random);
  const far = (place: Place) => Math.hypot(place.latitude - home.latitude, place.longitude - home.longitude);
  const known = places.toSorted((a, b) => far(a) - far(b)).slice(0, 4);
  const somewhere = () => pick(known, random) ?? home;
  let from = somewhere();
  let to = somewhere();
  return Array.from({ length: days + 1 }, (_, n) => midnight + (n - days) * day + 8 * hour).flatMap((morning) =>
    Array.from({ length: (12 * hour) / reportedEvery }, (_, i) => {
      // A day has 144 reports, six rounds of 24. Steps 0 to 20 are at `from`; 21, 22 and 23 lie
      // 0.25, 0.5 and 0.75 of the way to `to`.
      const step = i % (stay + walk);
      // The last destination becomes the next start, also overnight, because both variables live
      // outside the loops.
      if (!step) [from, to] = [to, somewhere()];
      const way = Math.max(0, step - stay) / walk;
      // Scatters each coordinate by up to 0.0002 degrees, so that a stay isn't one repeated point.
      const between = (a: number, b: number) => Number((a + (b - a) * way + (random() - 0.5) * 0.0004).toFixed(6));
      return {
        time: timeText(morning + i * reportedEvery),
        latitude: between(from.latitude, to.latitude),
        longitude: between(from.longitude, to.longitude),
        address: `江苏省苏州市${from.district}${from.address}${from.name}${way ? '附近' : ''}`,
      };
    }).filter(({ time }) => time <= timeText(until)),
  );
}

/** The positions of these employees in order of time. */
export const trackOf = ({ employeeIds, startTime, endTime }: TraceQuery, firm: Firm): TracePoint[] =>
  employeeIds
    .flatMap((employeeId) =>
      positionsOf(employeeId, firm)
        .filter(({ time }) => time >= startTime && time <= endTime)
        .map(({ time, latitude, longitude, ...position }, i) => ({
          id: `${employeeId}-${startTime}-${i}`,
          employeeId,
          startTime: time,
          position: JSON.stringify(position),
          latitude,
          longitude,
        })),
    )
    .toSorted((a, b) => a.startTime.localeCompare(b.startTime));
