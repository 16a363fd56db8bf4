import type { NewHouseQuery } from '@/api/record/newHouse/newHouse';

/** Asks for the projects whose extensions reach a seat; `companyId` is the firm that has it. */
export const boundTo = (bindSeatNo: string, companyId: string): NewHouseQuery => ({
  bindSeatNo,
  companyId,
  seatNoFlag: true,
});

export const placeKeys = ['cityCode', 'areaCode', 'businessCode'];

/** Milliseconds after which the search index knows of a change. */
export const indexedAfter = 1000;
