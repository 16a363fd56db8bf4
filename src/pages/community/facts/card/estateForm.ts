/*
 * Describes the estate form and converts between the community's record and the form's flat
 * values. `estateValues` unpacks the JSON text of decoration details into one field for each brand
 * and extra; `editedEstate` gathers those fields into the text again. The lists in `decoration`
 * drive the types, the fields and the unpacking, so an entry added there reaches all three.
 */
import type { CommunityDetail, CommunityEstate, DecorateDetails } from '@/api/record/community/communityDetail';
import { typedAmount } from '@/api/value/knownAmount';
import { readJson } from '@/api/value/readJson';
import type { FieldRow, FormFieldSchema } from '@/components/form/schema';
import { dictionary } from '@/components/record/dictionary';
import { amount } from '../headRows';
import { decorationBrands, decorationExtras, decorationText, isDecorated } from './decoration';

type Brand = (typeof decorationBrands)[number]['key'];
type Extra = (typeof decorationExtras)[number]['key'];

/**
 * The JSON text is replaced by its single entries, because each form field reads and writes a key
 * of its own.
 */
type EstateValues = Omit<CommunityEstate, 'decorateDetailInfo'> & { [Key in Brand]?: string } & {
  [Key in Extra]?: boolean;
};

const phone = { type: 'cardTextInput', keyboardType: 'numeric', isNumber: true, maxLength: 15 } as const;

export const estateForm: FormFieldSchema<EstateValues>[] = [
  {
    type: 'cardGroup',
    key: 'a',
    items: [
      { type: 'cardTextInput', key: 'developers', label: '开发商' },
      { type: 'cardTextInput', key: 'propertyCompany', label: '物业公司' },
      { ...phone, key: 'developersPhone', label: '开发商电话' },
      { ...phone, key: 'propertyPhone', label: '物业电话' },
      { ...amount, key: 'propertyFee', label: '物业费用(元/月/㎡)', isDouble: true },
    ],
  },
  { type: 'cardTextArea', key: 'briefDescription', label: '楼盘简介', multiline: true },
  { type: 'cardSelect', key: 'decorateType', label: '装修情况', multiple: true, kvKey: dictionary.decorateType },
  {
    type: 'cardGroup',
    key: 'b',
    unLimited: true,
    // Follows the choice of `decorateType` in the form: hidden while nothing or only bare is
    // chosen, shown as soon as another type is among them.
    hidden: ({ decorateType }) => !isDecorated(decorateType),
    items: [
      ...decorationBrands.map((brand): FieldRow<EstateValues> => ({ type: 'cardSelect', ...brand })),
      ...decorationExtras.map(
        ({ key, label }): FieldRow<EstateValues> => ({ type: 'cardSwitch', key, label: `是否有${label}` }),
      ),
    ],
  },
];

export function estateValues(estate: CommunityDetail): EstateValues {
  const details = readJson<DecorateDetails>(estate.decorateDetailInfo);
  // Phone numbers are turned into text for their text fields, with `?? ''` first so that a missing
  // one doesn't read "undefined". Switches need real booleans: a stored empty text becomes false.
  return {
    developers: estate.developers ?? '',
    propertyCompany: estate.propertyCompany ?? '',
    developersPhone: String(estate.developersPhone ?? ''),
    propertyPhone: String(estate.propertyPhone ?? ''),
    propertyFee: typedAmount(estate.propertyFee),
    briefDescription: estate.briefDescription ?? '',
    decorateType: estate.decorateType ?? '',
    ...Object.fromEntries(decorationBrands.map(({ key }) => [key, details[key] ?? ''])),
    ...Object.fromEntries(decorationExtras.map(({ key }) => [key, Boolean(details[key])])),
  };
}

export function editedEstate(values: EstateValues): CommunityEstate {
  const { developers, propertyCompany, developersPhone, propertyPhone, propertyFee, ...rest } = values;
  // Whatever isn't named in these two steps counts as a decoration detail. A new ordinary field of
  // the form must be named here, or it would end up inside the JSON text.
  const { briefDescription, decorateType, ...details } = rest;
  // With only bare homes chosen, `decorateDetailInfo` becomes "{}", even if brands are still
  // filled in among the values.
  return {
    developers,
    propertyCompany,
    developersPhone,
    propertyPhone,
    propertyFee,
    briefDescription,
    decorateType,
    decorateDetailInfo: decorationText(decorateType, details),
  };
}
