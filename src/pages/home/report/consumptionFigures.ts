import type { Consumption } from '@/api/record/home/report';
import { toMoney } from '@/api/value/format';

/** What the spending on leads comes to; a missing figure counts as 0. */
export function consumptionFigures(answer: Consumption) {
  const count = (key: keyof Consumption) => Number(answer[key]) || 0;
  const appointments = count('nhAppointment') + count('shAppointment') + count('rdAppointment');
  const resources = count('nhResource') + count('shResource') + count('rdResource');
  const repeatedAppointments = count('repeatAppointment');
  const repeatedResources = count('repeatResource');
  const customers = appointments + resources;
  const repeated = repeatedAppointments + repeatedResources;
  const spent = count('totalConsumption');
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
  };
}

export type ConsumptionFigures = ReturnType<typeof consumptionFigures>;

/** To the cent, halves up; a half such as 1.005 lies a hair below itself. */
const perGroup = (spent: number, groups: number) =>
  groups ? Math.round((spent / groups) * 100 * (1 + Number.EPSILON)) / 100 : 0;
