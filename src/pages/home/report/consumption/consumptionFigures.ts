import type { Consumption } from '@/api/record/home/report';
import { toMoney } from '@/api/value/format';
import { percentOf } from '../figure/rate';

const houseKinds = [
  ['nh', '新房'],
  ['sh', '二手房'],
  ['rd', '小区'],
] as const;

/** Works out the figures of the spending on leads; a missing one counts as 0. */
export function consumptionFigures(answer?: Consumption | null) {
  const count = (key: keyof Consumption) => Number(answer?.[key]) || 0;
  const appointments = count('nhAppointment') + count('shAppointment') + count('rdAppointment');
  const resources = count('nhResource') + count('shResource') + count('rdResource');
  const repeatedAppointments = count('repeatAppointment');
  const repeatedResources = count('repeatResource');
  const customers = appointments + resources;
  const repeated = repeatedAppointments + repeatedResources;
  const spent = count('totalConsumption');
  /** The slices of a pie chart: leads by kind of house. Shares come with the answer. */
  const slices = (kind: 'Appointment' | 'Resource', whole: number) =>
    houseKinds.map(([key, label]) => {
      const value = count(`${key}${kind}`);
      const share = answer ? `(${percentOf(value, whole)}%)` : '';
      return { name: `${label}：${value}${share}`, value };
    });
  const notDialled = count('notDialed');
  return {
    appointments,
    resources,
    repeatedAppointments,
    repeatedResources,
    customers,
    repeated,
    money: spent ? toMoney(spent) : '0',
    cost: perGroup(spent, customers - repeated),
    appointmentCost: perGroup(spent, appointments - repeatedAppointments),
    resourceCost: perGroup(spent, resources - repeatedResources),
    obtainedNumbers: count('resourceObtainedNumber'),
    numberRate: percentOf(count('resourceObtainedNumber'), resources),
    notTransferred: count('notTransferredCustomer'),
    transferred: count('transferredCustomer'),
    notDialled,
    notConnected: count('notConnected') + notDialled,
    resourceSlices: slices('Resource', customers),
    appointmentSlices: slices('Appointment', appointments),
  };
}

export type ConsumptionFigures = ReturnType<typeof consumptionFigures>;

/** The cost per customer, to the cent. The factor rounds halves up, as 1.005 is stored a little too small. */
const perGroup = (spent: number, groups: number) =>
  groups ? Math.round((spent / groups) * 100 * (1 + Number.EPSILON)) / 100 : 0;
