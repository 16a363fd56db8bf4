import type { ResourcePersonalConfig, SoloPriceRule } from '@/api/record/resource/soloPrices';
import type { Operations } from '../../backend/operation';
import { records } from '../../backend/records';
import { refuseUnlessPlatform } from './billOperations';

const rule = (newHouse: number, secondHouse: number, rent: number, delayTime: number) => {
  const prices: SoloPriceRule = {
    nhDiscountPrice: newHouse,
    nhPrice: newHouse * 2,
    shDiscountPrice: secondHouse,
    shPrice: 10,
    rentDiscountPrice: rent,
    rentPrice: 5,
    transferCustomerNumber: 3,
    delayTime,
  };
  return JSON.stringify(prices);
};

/** By city code; "0" holds where a city has none. */
const soloPrices = records(
  () =>
    new Map<string, ResourcePersonalConfig>([
      [
        '0',
        {
          cityCode: '0',
          resourceConfig: rule(15, 8, 3, 30),
          appointmentConfig: rule(20, 10, 4, 0),
          websiteUserConfig: rule(12, 6.5, 2.5, 10),
          proportional: 0.155,
          searchConditions: 2,
        },
      ],
      ['320500', { cityCode: '320500', resourceConfig: rule(18, 9, 3, 20), proportional: 0.2 }],
    ]),
);

export const soloPriceOperations: Operations = {
  getResourceConfig: ({ params: { cityCode }, user, firm }) => {
    refuseUnlessPlatform(user);
    return soloPrices(firm).get(cityCode) ?? null;
  },
  setResourceConfig: ({ params, user, firm }) => {
    refuseUnlessPlatform(user);
    const { cityCode } = params;
    const texts = Object.fromEntries(
      Object.entries(params).map(([key, value]) => [key, typeof value === 'object' ? JSON.stringify(value) : value]),
    );
    soloPrices(firm).set(cityCode, { ...soloPrices(firm).get(cityCode), ...texts, cityCode });
  },
};
