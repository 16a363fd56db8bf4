import type { CommunityHead } from '@/api/record/community/communityDetail';
import type { FieldRow } from '@/components/form/schema';
import { dictionary } from '@/components/record/dictionary';

/** A number field. With `valueType`, "1.0" counts as the "1" that the user's company entered, and stays editable. */
export const amount = { type: 'cardTextInput', keyboardType: 'numeric', valueType: 'number' } as const;

/** The rows that the forms of a community have in common. */
export const headRows = {
  residentialQuartersName: {
    type: 'cardTextInput',
    key: 'residentialQuartersName',
    label: '小区名称',
    required: true,
  },
  customerTag: {
    type: 'cardSelect',
    key: 'customerTag',
    label: '标签',
    multiple: true,
    kvKey: dictionary.houseTag,
  },
  alias: { type: 'multipleText', key: 'alias', label: '小区别名', maxLength: 10 },
  level: { type: 'cardSelect', key: 'level', label: '小区等级', kvKey: 'KV1559813511441006594' },
  averagePrice: { ...amount, key: 'averagePrice', label: '参考均价(元/㎡)', isDouble: true },
  buildNum: { ...amount, key: 'buildNum', label: '楼栋总数', isInt: true },
  houseNum: { ...amount, key: 'houseNum', label: '房屋总数', isInt: true },
  propertyType: {
    type: 'cardSelect',
    key: 'propertyType',
    label: '物业类型',
    multiple: true,
    required: true,
    kvKey: dictionary.propertyType,
  },
  ownershipCode: {
    type: 'cardSelect',
    key: 'ownershipCode',
    label: '小区权属',
    multiple: true,
    required: true,
    kvKey: 'KV602186689808433152664',
  },
} satisfies { [Key in keyof CommunityHead]: FieldRow<CommunityHead> };
