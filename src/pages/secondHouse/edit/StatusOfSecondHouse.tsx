/*
 * Edits the condition of a home, its visiting period, debts, school place and handover. The form
 * is flat, but its values are stored in three ways: `state` inside the text `saleJson`, `columns`
 * as columns of the same name, and `viewing` as two columns that the form shows as the single
 * range `lookTime`. `read` gathers them and `send` splits them again, comparing the visiting
 * period with the stored listing to decide whether it is sent at all.
 */
import type { SaleState } from '@/api/record/secondHouse/listingParts';
import { readJson } from '@/api/value/readJson';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { Form } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import { useDictionaries } from '@/components/form/useDictionaries';
import type { DateRange } from '@/components/picker/date/DateRangePicker';
import { dictionary } from '@/components/record/dictionary';
import type { ScreenProps } from '@/components/ui/screen/route';
import { type FormValuesOf, sentOf, typedOf } from './fieldValues';
import { amountRow, comingDayRow } from './rows';
import { useListingEditor } from './useListingEditor';

/** The fields of the JSON text `saleJson`, which is sent whole. */
const state = {
  houseSituation: 'text',
  watchSituation: 'text',
  furniture: 'text',
  remark: 'text',
  isPublic: 'flag',
  pattern: 'text',
  loans: 'text',
  leftPrice: 'text',
  isMortgage: 'text',
  isAdvanceFund: 'text',
  commission: 'text',
  hasSchool: 'text',
  schoolTime: 'text',
  handInTime: 'text',
  accountInfo: 'text',
  isSign: 'choice',
  saleCycle: 'text',
} as const;
/**
 * Names here must differ from those in `state`, because `read` spreads both into one object.
 * `rentExpireTime` is the same column that the rent price page edits.
 */
const columns = {
  decoratePrice: 'amount',
  decorateType: 'text',
  decorateTime: 'date',
  rentExpireTime: 'date',
  saleReason: 'text',
} as const;
/**
 * Kept apart from `columns` as no row edits these two by themselves; they are converted to and
 * from `lookTime`.
 */
const viewing = { lookStartTime: 'date', lookEndTime: 'date' } as const;

/**
 * `lookTime` is a pair of days, or '' where no whole period is stored or chosen.
 */
type Values = FormValuesOf<typeof state & typeof columns> & { lookTime: DateRange | '' };

/**
 * The options of `isSign` have numbers as keys since the kind `choice` reads and writes 1 and 0,
 * not texts. A missing value is read as 0, the key of 否.
 */
const forms: FormFieldSchema<Values>[] = [
  {
    type: 'cardGroup',
    key: 'visits',
    items: [
      { type: 'cardSelect', key: 'houseSituation', label: '房屋现状', kvKey: 'KV620981479056343040492' },
      { type: 'cardSelect', key: 'watchSituation', label: '看房情况', kvKey: 'KV601782374501449728838' },
      { type: 'cardSelect', key: 'furniture', label: '家具家电', kvKey: 'KV62097591123941785650' },
      { type: 'cardDate', key: 'lookTime', label: '可看时间', mode: 'range' },
    ],
  },
  {
    type: 'cardGroup',
    key: 'finish',
    items: [
      {
        type: 'cardSelect',
        key: 'decorateType',
        label: '装修情况',
        required: true,
        kvKey: dictionary.decorateType,
      },
      { type: 'cardSingleDate', key: 'decorateTime', label: '装修时间' },
      { ...amountRow, key: 'decoratePrice', label: '装修成本(万元)' },
    ],
  },
  { type: 'cardTextArea', key: 'remark', label: '备注', multiline: true },
  { type: 'cardSwitch', key: 'isPublic', label: '是否共有' },
  { type: 'cardSelect', key: 'pattern', label: '房屋格局', kvKey: 'KV6209744864301547522' },
  {
    type: 'cardGroup',
    key: 'debts',
    items: [
      { type: 'cardSelect', key: 'loans', label: '贷款信息', kvKey: 'KV601786478929903616169' },
      { ...amountRow, key: 'leftPrice', label: '剩余金额(万元)' },
      { type: 'cardSelect', key: 'isMortgage', label: '是否抵押', kvKey: 'KV620936560308649984431' },
      { type: 'cardSelect', key: 'isAdvanceFund', label: '是否垫资', kvKey: 'KV620937792960069632168' },
      { type: 'cardSelect', key: 'commission', label: '佣金', kvKey: dictionary.payer },
    ],
  },
  {
    type: 'cardGroup',
    key: 'school',
    items: [
      { type: 'cardSelect', key: 'hasSchool', label: '学区名额', kvKey: 'KV620974660552491008292' },
      { ...comingDayRow, key: 'schoolTime', label: '名额可用时间' },
    ],
  },
  {
    type: 'cardGroup',
    key: 'handover',
    items: [
      { ...comingDayRow, key: 'rentExpireTime', label: '租约到期' },
      { type: 'cardSelect', key: 'handInTime', label: '交房时间', kvKey: 'KV641288119231971328322' },
      { type: 'cardSelect', key: 'accountInfo', label: '户口情况', kvKey: 'KV620975232454230016984' },
      {
        type: 'cardRadio',
        key: 'isSign',
        label: '随时可签',
        options: [
          { key: 1, label: '是' },
          { key: 0, label: '否' },
        ],
      },
      { type: 'cardSelect', key: 'saleCycle', label: '期望出售周期', kvKey: 'KV620975498578624512721' },
      { type: 'cardSelect', key: 'saleReason', label: '售房原因', kvKey: 'KV1650691997331099650' },
    ],
  },
];

/** Edits in what state a home is sold; opened from the page of a listing. */
export function StatusOfSecondHouse(props: ScreenProps<'StatusOfSecondHouse'>) {
  const { page, form } = useListingEditor<Values>(props, {
    columns: [
      'secondHouseNo',
      'saleJson',
      'lookStartTime',
      'lookEndTime',
      'decoratePrice',
      'decorateType',
      'decorateTime',
      'rentExpireTime',
      'saleReason',
    ],
    read(listing) {
      const { lookStartTime, lookEndTime } = typedOf(listing, viewing);
      // A range needs both days; a lone start or end gives ''.
      return {
        ...typedOf(readJson<SaleState>(listing.saleJson), state),
        ...typedOf(listing, columns),
        lookTime: lookStartTime && lookEndTime ? [lookStartTime, lookEndTime] : '',
      };
    },
    send(values, stored) {
      // An empty `lookTime` falls back to an empty array, which leaves both days undefined.
      const [lookStartTime, lookEndTime] = values.lookTime || [];
      // Of a period that is stored by half the form shows nothing, so that half stays.
      const isShown = lookStartTime || (stored.lookStartTime && stored.lookEndTime);
      // A chosen range is sent, with '2026-10-01' as '2026-10-01 00:00:00'. A cleared one that was
      // stored whole is sent as two empty texts. With only a start stored and nothing chosen,
      // `isShown` is falsy, its spread adds nothing, and both columns are left out.
      return {
        ...sentOf(values, columns),
        ...(isShown && sentOf({ lookStartTime, lookEndTime }, viewing)),
        saleJson: JSON.stringify(sentOf(values, state)),
      };
    },
  });
  // Called outside the condition below, since a hook has to run on each render, also while there
  // is no form yet.
  useDictionaries(forms);
  return <EditorPage {...page}>{form && <Form {...form} forms={forms} />}</EditorPage>;
}
