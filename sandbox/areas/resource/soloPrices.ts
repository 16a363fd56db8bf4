/*
 * Sets and looks up what single agents pay, by city and by kind of lead. Each city can have
 * settings of its own, and the entry "0" fills in for those it lacks. The price lists inside the
 * settings are kept as JSON text: setting them turns objects into text, and soloFee parses the
 * text again to pick one price by the lead's house.
 */
import type { CornucopiaItem } from '@/api/record/resource/lead';
import type { ResourcePersonalConfig, SoloColumn, SoloPriceRule } from '@/api/record/resource/soloPrices';
import { transactionTypes } from '@/api/record/secondHouse/secondHouse';
import type { Operations } from '../../backend/operation';
import { records } from '../../backend/records';
import type { Firm } from '../../firm';
import { listings } from '../secondHouse/listings';
import { refuseUnlessPlatform } from './billOperations';

/**
 * The full price of a new house is twice the discounted one, while 10 and 5 are fixed for
 * second-hand and rent: rule(15, 8, 3, 30) gives 15 and 30 for new houses.
 */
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

/** The prices by city code; "0" holds for cities without their own. */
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

/**
 * Falls back one setting at a time: 320500 has its own resourceConfig, but gets the
 * appointmentConfig of "0". A price missing inside a setting isn't filled in from there.
 */
function soloSetting<Key extends keyof ResourcePersonalConfig>(key: Key, cityCode: string | undefined, firm: Firm) {
  const prices = soloPrices(firm);
  return prices.get(cityCode ?? '0')?.[key] ?? prices.get('0')?.[key];
}

/** The kinds of leads that single agents pay for. */
const columns: Readonly<Record<string, SoloColumn | undefined>> = {
  '4-0': 'resourceConfig',
  '2-0': 'appointmentConfig',
  '1-2': 'websiteUserConfig',
  '3-0': 'websiteUserConfig',
};

/** What a single agent pays to take a lead over: it depends on the house that the lead is about. */
export function soloFee({ keyType = '', cityCode, detail }: CornucopiaItem, firm: Firm): number {
  const column = columns[keyType];
  // Kinds without a column get an empty rule, so they cost 0.
  const rule: SoloPriceRule = JSON.parse((column && soloSetting(column, cityCode, firm)) ?? '{}');
  const houseNo = detail?.houseNo;
  if (houseNo?.startsWith('BNH')) return Number(rule.nhDiscountPrice ?? 0);
  // A house without a listing is priced like one for sale. For a 4-0 lead in 320500 the starting
  // prices are 18 for a new house, 3 for one to let and 9 otherwise.
  const listing = listings(firm).find((one) => one.secondHouseNo === houseNo);
  const isToLet = listing?.transactionType === transactionTypes.rent;
  return Number((isToLet ? rule.rentDiscountPrice : rule.shDiscountPrice) ?? 0);
}

/** What a single agent pays to look up a number without meeting the conditions. */
export const soloLookUpFee = (cityCode: string | undefined, firm: Firm) =>
  Number(soloSetting('searchConditions', cityCode, firm) ?? 0);

export const soloPriceOperations: Operations = {
  getResourceConfig: ({ params: { cityCode }, user, firm }) => {
    refuseUnlessPlatform(user);
    // Gives only what the city has of its own, without falling back to "0".
    return soloPrices(firm).get(cityCode) ?? null;
  },
  setResourceConfig: ({ params, user, firm }) => {
    refuseUnlessPlatform(user);
    const { cityCode } = params;
    const texts = Object.fromEntries(
      Object.entries(params).map(([key, value]) => [key, typeof value === 'object' ? JSON.stringify(value) : value]),
    );
    // Settings that aren't sent stay, but one that is sent replaces the old one whole: a
    // resourceConfig with just nhDiscountPrice makes soloFee return 0 for second-hand houses and
    // rent.
    soloPrices(firm).set(cityCode, { ...soloPrices(firm).get(cityCode), ...texts, cityCode });
  },
};
