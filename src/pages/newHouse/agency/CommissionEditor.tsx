import type { NewHouseDetail } from '@/api/record/newHouse/newHouseDetail';
import type { OptionItem } from '@/api/record/option';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { FormFieldSchema } from '@/components/form/schema';
import { readFirst } from '@/store/readFirst';
import { type EditedTerms, rangeOfRate, sentTerms, termsQuery } from './commissionTerms';

/** Title and fields of the editor, which edits only some of the terms at a time, and what these start with. */
export interface TermsSheet {
  title: string;
  forms: readonly FormFieldSchema<EditedTerms>[];
  opened: EditedTerms;
}

interface CommissionEditorProps extends TermsSheet {
  newHouseNo: string;
  /** Holds the terms, and the areas and the price to work out a commission in per cent. */
  house: NewHouseDetail;
  visible: boolean;
  onClose(visible: false): void;
}

/** Edits some of the terms on which a project is sold. */
export const CommissionEditor = ({ newHouseNo, house, ...sheet }: CommissionEditorProps) => (
  <FormSheet<EditedTerms>
    {...sheet}
    about={newHouseNo}
    follow={(changed, { commissionRateMin }) =>
      changed === 'commissionRateMin' ? rangeOfRate(commissionRateMin, house) : undefined
    }
    save={(edited, write, onto) =>
      write({
        fetchName: 'editCommissionInfo',
        params: { newHouseNo },
        readFirst: readFirst('newHouseDetail', termsQuery(newHouseNo), (now) => sentTerms(now, edited, onto)),
      })
    }
  />
);

/** By which way an agency wants to be told of a customer. */
export const reportTypes: OptionItem[] = [
  { id: '0', name: 'APP' },
  { id: '1', name: '短信' },
  { id: '2', name: '微信' },
  { id: '3', name: '邮件' },
  { id: '4', name: '房江湖' },
];

const isAmount = ({ calcType }: EditedTerms) => calcType === '1';
const isRate = ({ calcType }: EditedTerms) => calcType === '0';
const number = { type: 'cardTextInput', keyboardType: 'numeric' } as const;

export const commissionForms: FormFieldSchema<EditedTerms>[] = [
  {
    type: 'cardGroup',
    key: 'fees',
    items: [
      { ...number, key: 'commission', label: '转发佣金(元)', isInt: true },
      { ...number, key: 'groupPurchasePrice', label: '团购费(元)', isInt: true },
      { type: 'cardSwitch', key: 'isFullPayment', label: '是否全款' },
      { type: 'cardSwitch', key: 'isSignContract', label: '是否签合同' },
    ],
  },
  {
    type: 'cardGroup',
    key: 'earnings',
    items: [
      {
        type: 'cardSelect',
        key: 'calcType',
        label: '佣金计算方式',
        hiddenNone: true,
        options: [
          { id: '0', name: '按比例' },
          { id: '1', name: '按金额' },
        ],
      },
      { ...number, key: 'commissionRateMin', label: '最小佣金比例（%）', isDouble: true, hidden: isAmount },
      { ...number, key: 'commissionMin', label: '最小佣金（万）', isDouble: true, hidden: isRate },
      { ...number, key: 'commissionMax', label: '最大佣金（万）', isDouble: true, hidden: isRate },
    ],
  },
  { type: 'cardSwitch', key: 'isHelpPay', label: '是否垫佣' },
  { type: 'cardSelect', key: 'reportType', label: '报备方式', options: reportTypes },
  { type: 'cardTextArea', key: 'commissionDescribe', label: '佣金表述', multiline: true },
];

export const noticeForms: FormFieldSchema<EditedTerms>[] = [
  { type: 'cardTextArea', key: 'takeNotice', label: '注意事项', multiline: true },
];
