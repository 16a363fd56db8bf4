/*
 * Describes the building form as data: one card of fields, followed by the sale status. The same
 * list serves both modes, and `hidden` decides which fields show for one building or for several.
 * Checks return an error text, or an empty text when the value may stay. Some checks and `hidden`
 * functions also read the other values of the draft, so `nameRule` affects both the unit of the
 * name and the name itself.
 */
import type { FormFieldSchema } from '@/components/form/schema';
import type { BuildingDraft } from './buildingDraft';

/**
 * Whole numbers from 1 on without leading zeros: "12" passes, while "0", "05", "1.5" and an empty
 * text don't.
 */
const isCount = (text: string) => /^[1-9]\d*$/.test(text);
const countCheck = (text: string) => (isCount(text) ? '' : '不合法');
/** Names of numbered buildings have three digits. */
const highest = 999;

/**
 * Object keys are texts, so the ids are "1", "2" and so on, and rules must be compared with '1'
 * rather than 1.
 */
const options = (names: Record<string, string>) => Object.entries(names).map(([id, name]) => ({ id, name }));
/**
 * The shown text is also the id, so the draft holds the text itself.
 */
const same = (names: string[]) => names.map((name) => ({ id: name, name }));

/** The fields of one building, or of many new ones. */
export function buildingFormSchema(mode: BuildingDraft['mode']): FormFieldSchema<BuildingDraft>[] {
  const isSingle = mode === 'single';
  return [
    {
      type: 'cardGroup',
      key: 'building',
      items: [
        {
          type: 'cardTextInput',
          key: 'startBuilding',
          label: '楼栋开始位置',
          required: true,
          keyboardType: 'numeric',
          hidden: () => isSingle,
          validate: countCheck,
        },
        {
          type: 'cardTextInput',
          key: 'buildingCount',
          label: '楼栋个数',
          required: true,
          keyboardType: 'numeric',
          hidden: () => isSingle,
          // Checks the last number, not just the count: from 998 on, 2 buildings end at 999 and
          // pass, 3 would end at 1000. An empty start counts as 1. A count that isn't a number
          // gives NaN, which is never higher, so `countCheck` still refuses it.
          validate: (count, { startBuilding }) =>
            Number(startBuilding || 1) + Number(count) - 1 > highest ? '不合法' : countCheck(count),
        },
        {
          type: 'cardSelect',
          key: 'nameRule',
          label: '楼栋名称规则',
          required: true,
          options: options({ 1: '数字', 2: '文字' }),
          hidden: () => !isSingle,
        },
        {
          type: 'cardSelect',
          key: 'buildingUnit',
          label: '单位',
          required: true,
          options: same(['幢', '栋', '弄']),
          // Only names that are numbers are followed by a unit.
          hidden: ({ nameRule }) => nameRule !== '1',
        },
        {
          type: 'cardTextInput',
          key: 'buildingName',
          label: '楼栋名称',
          required: true,
          tips: '数字必须三个字符，例如1栋必须写成001 也可以写成文字，开封府',
          hidden: () => !isSingle,
          // With `nameRule` "1", "001" passes and "1" doesn't; other rules leave the name
          // unchecked here.
          validate: (name, { nameRule }) => (nameRule === '1' && !/^\d{3}$/.test(name) ? '请输入合法的名称' : ''),
        },
        {
          type: 'cardSelect',
          key: 'unitRule',
          label: '单元规则',
          required: true,
          options: options({ 1: '数字', 2: 'ABC', 3: '一二三', 4: '甲乙丙' }),
        },
        {
          type: 'cardSelect',
          key: 'unitNum',
          label: '单元数量（个/单元）',
          required: true,
          options: Array.from({ length: 9 }, (_, i) => ({ id: String(i + 1), name: `${i + 1}个` })),
        },
        {
          type: 'cardTextInput',
          key: 'floorTotal',
          label: '总层数',
          required: true,
          keyboardType: 'numeric',
          validate: countCheck,
        },
        { type: 'cardSwitch', key: 'liftFlag', label: '有电梯' },
        { type: 'cardBuildingType', key: 'liftsAndHomes', label: '梯数/户数', required: true },
        {
          type: 'cardSelect',
          key: 'roomRule',
          label: '房号规则',
          required: true,
          options: options({ 1: '例:601', 2: '例:0601', 3: '例:1-01', 4: '例:18-A', 5: '例:8A', 6: '例:08A' }),
        },
      ],
    },
    { type: 'cardSelect', key: 'saleStatus', label: '销售状态', kvKey: 'KV602524248539398144876' },
  ];
}
