import type { NewHouseQuery } from '@/api/record/newHouse/newHouse';

/** Asks for the projects whose extensions reach a seat; `companyId` is the firm that has it. */
export const boundTo = (bindSeatNo: string, companyId: string): NewHouseQuery => ({
  bindSeatNo,
  companyId,
  seatNoFlag: true,
});

export const placeKeys = ['cityCode', 'areaCode', 'businessCode'];

/** The search index learns of a change a moment later. */
export const indexedAfter = 1000;
