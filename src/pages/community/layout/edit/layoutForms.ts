/*
 * Describes the form in which a layout is entered, as rows of data in the order of the array. Each
 * value's key is a field of LayoutValues, which valuesOf fills from a stored layout and sentLayout
 * turns into the record to send. The number fields share one builder, and its key type admits just
 * the fields that valuesOf passes through typedAmount.
 */
import type { FieldRow, FormFieldSchema } from '@/components/form/schema';
import { dictionary } from '@/components/record/dictionary';
import type { LayoutValues } from './layoutDraft';

/** A number field with at most two decimals. */
const amount = (
  key: 'area' | 'totalPrice' | 'decoratePrice' | 'floorHeight' | 'giveArea',
  label: string,
  required = false,
): FieldRow<LayoutValues> => ({
  type: 'cardTextInput',
  key,
  label,
  required,
  keyboardType: 'numeric',
  isDouble: true,
  valueType: 'number',
});

/**
 * The keys "size" and "facts" name groups, not values. The row houseType holds one text such as
 * "3|2|1", which sentLayout splits into room, board and toilet.
 */
export const layoutForms: FormFieldSchema<LayoutValues>[] = [
  { type: 'cardUpLoad', key: 'picInfo', label: '户型图', mode: 'list' },
  {
    type: 'cardGroup',
    key: 'size',
    items: [
      { type: 'cardHouseType', key: 'houseType', label: '房屋布局', required: true },
      amount('area', '户型面积(㎡)', true),
      amount('totalPrice', '预计总价(万/套)'),
    ],
  },
  { type: 'multipleText', key: 'tags', label: '户型标签' },
  {
    type: 'cardGroup',
    key: 'facts',
    items: [
      { type: 'cardSelect', key: 'orientation', label: '朝向', kvKey: dictionary.orientation },
      {
        type: 'cardSelect',
        key: 'decorateType',
        label: '装修',
        required: true,
        kvKey: dictionary.decorateType,
      },
      amount('decoratePrice', '装修标准(元/㎡)'),
      amount('floorHeight', '层高(米)'),
      { type: 'cardSelect', key: 'structure', label: '平层/复式', kvKey: 'KV602545754434699264405' },
      amount('giveArea', '赠送面积(㎡)'),
      { type: 'cardSelect', key: 'givePosition', label: '赠送区域', kvKey: 'KV1571699494795534337' },
    ],
  },
  { type: 'cardTextArea', key: 'remark', label: '户型解读', multiline: true },
];
