/*
 * Runs `consumptionFigures` on a table of answers, from a missing one to several leads with costs,
 * and compares the figures that come back.
 */
import { consumptionFigures } from './consumptionFigures';

// For 'both kinds of lead', 5 appointments and 5 resources make 10 customers; less 2 repeated
// ones, 100 is spread over 8, which is 12.5. For 'half a cent', 2.01 / 2 = 1.005 has to become
// 1.01.
test.each([
  ['nothing', {}, { money: '0', customers: 0, repeated: 0, cost: 0, appointmentCost: 0, resourceCost: 0 }],
  [
    'both kinds of lead',
    {
      nhAppointment: 3,
      shAppointment: 2,
      rdResource: 5,
      repeatAppointment: 1,
      repeatResource: 1,
      totalConsumption: 100,
    },
    { money: '100.00', customers: 10, repeated: 2, cost: 12.5, appointmentCost: 25, resourceCost: 25 },
  ],
  [
    'only repeated customers',
    { nhResource: 2, repeatResource: 2, totalConsumption: 12345 },
    { money: '12,345.00', cost: 0 },
  ],
  ['money is raised, costs are rounded', { nhResource: 2, totalConsumption: 2.011 }, { money: '2.02', cost: 1.01 }],
  [
    'shares',
    { nhResource: 5, shResource: 5, rdAppointment: 10, resourceObtainedNumber: 3, notDialed: 2, notConnected: 1 },
    {
      numberRate: 30,
      notConnected: 3,
      resourceSlices: [
        { name: '新房：5(25%)', value: 5 },
        { name: '二手房：5(25%)', value: 5 },
        { name: '小区：0(0%)', value: 0 },
      ],
    },
  ],
  ['half a cent', { nhResource: 2, totalConsumption: 2.01 }, { cost: 1.01 }],
  [
    'no answer yet',
    undefined,
    { appointmentSlices: ['新房：0', '二手房：0', '小区：0'].map((name) => ({ name, value: 0 })) },
  ],
])('%s', (_case, answer, figures) => {
  // Only the listed keys are compared, so a row names just the figures it is about.
  expect(consumptionFigures(answer)).toMatchObject(figures);
});
