import { bareDecoration, type DecorateDetails } from '@/api/record/community/communityDetail';

export const decorationBrands = [
  { key: 'airConditioningBrand', label: '空调', kvKey: 'KV623457467308703744667' },
  { key: 'sanitaryWare', label: '洁具', kvKey: 'KV623459585063124992394' },
  { key: 'freshAirSystem', label: '新风系统', kvKey: 'KV623458278650675200441' },
  { key: 'door', label: '门', kvKey: 'KV623458758864928768259' },
  { key: 'cupboard', label: '橱柜', kvKey: 'KV62345918501040947280' },
  { key: 'bedroomFloorMaterials', label: '卧室地面铺装', kvKey: 'KV623461218899722240855' },
  { key: 'lampblackMachine', label: '油烟机', kvKey: 'KV623460100517920768511' },
  { key: 'sterilizer', label: '消毒柜', kvKey: 'KV623460632519245824442' },
  { key: 'floorHeating', label: '地暖', kvKey: 'KV623457859698425856697' },
  { key: 'roomFloorMaterials', label: '客厅地面铺装', kvKey: 'KV623461218899722240855' },
] as const;

export const decorationExtras = [
  { key: 'wallpaper', label: '墙纸' },
  { key: 'swimmingPool', label: '游泳池' },
  { key: 'gym', label: '健身房' },
  { key: 'yogaHall', label: '瑜伽房' },
] as const;

/** Whether any homes are handed over decorated; only then are there details to enter. */
export const isDecorated = (decorateType?: string) =>
  (decorateType ?? '').split('|').some((id) => id && id !== bareDecoration);

/** The details of the decoration as JSON text: a missing value is an empty text, and bare homes have no details. */
export function decorationText(decorateType: string | undefined, details: { [Key in keyof DecorateDetails]: unknown }) {
  if (!isDecorated(decorateType)) return '{}';
  return JSON.stringify(Object.fromEntries(Object.entries(details).map(([key, value]) => [key, value || ''])));
}
