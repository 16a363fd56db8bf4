/*
 * Makes up the device and network of an employee's action, and takes the place from their latest
 * track where it can.
 */
import type { WriterTrace } from '@/api/record/follow/followUp';
import type { Employee, Firm } from '../../firm';
import { places } from '../../map/places';
import { pick, randomBy } from '../../pictures/randomBy';
import { tracks } from '../app/self';

/** From which device and where an employee does something; `moment` makes that up for an entry of the start data. */
export function traceOf({ employeeId }: Pick<Employee, 'employeeId'>, firm: Firm, moment?: number): WriterTrace {
  const random = randomBy(`trace ${employeeId} ${moment}`);
  // Picked by the employee's id alone, so the phone doesn't change with `moment`.
  const equipment = pick(['HUAWEI Mate 60', 'iPhone 15 Pro', 'Xiaomi 14'], randomBy(employeeId));
  const netType = pick(['wifi', '5g', '4g'], random);
  // Tracks count only for live actions; with a `moment`, or without tracks, a place is picked
  // below.
  const last = moment === undefined ? tracks(firm).get(employeeId)?.at(-1) : undefined;
  if (last) {
    const { longitude, latitude, address } = last;
    return { equipment, netType, longitude, latitude, addressName: address };
  }
  const { name, district, longitude, latitude } = pick(places, random) ?? {};
  return { equipment, netType, longitude, latitude, addressName: name && `苏州市${district}${name}` };
}
