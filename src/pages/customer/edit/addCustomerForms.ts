/*
 * Describes the form for a new customer, the values it opens with and the conversion of its values
 * into the parameters of the write. The rows' keys match the fields of `NewCustomerValues`, which
 * `newCustomer` reads by name. The main contact's details lie on one level with the rest while
 * they are in the form and move into `mcContactsSave` only on conversion.
 */
import { bareDecoration } from '@/api/record/community/communityDetail';
import { customerAttributes } from '@/api/record/customer/customer';
import { customerIntentions } from '@/api/record/customer/customerDetail';
import type { NewCustomer } from '@/api/record/customer/customerEdit';
import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';
import type { FormFieldSchema } from '@/components/form/schema';
import { phoneRow } from '@/components/form/text/phoneRow';
import { defaultStatus } from '@/components/record/customer/list/customerFilters';
import { dictionary } from '@/components/record/dictionary';
import { sexRow } from './customerContactForms';
import { counts, type Demands, demandRows, limits } from './demandRows';

/**
 * Each field is optional because rows can be left unfilled; `newCustomer` supplies the defaults.
 */
export interface NewCustomerValues extends Demands {
  customerAvatar?: string;
  attributeId?: string;
  levelId?: string;
  statusId?: string;
  name?: string;
  sex?: string;
  hy?: string;
  phone?: string;
  standbyTelephone?: string;
  wechatNumber?: string;
  licensePlate?: string;
  /**
   * Whole records while in the form; only their `newHouseNo` is sent.
   */
  intentionHouseNo?: readonly NewHouseRecord[];
}

/**
 * The phone rows set `key` and `label` after the spread of `phoneRow`, so each number lands in its
 * own field. The last card takes the demand rows in the order in which `demandRows` declares them,
 * so reordering that object reorders the card.
 */
export const addCustomerForms: FormFieldSchema<NewCustomerValues>[] = [
  {
    type: 'cardGroup',
    key: 'a',
    items: [
      { type: 'cardAvatar', key: 'customerAvatar', label: '客户头像' },
      {
        type: 'cardSelect',
        key: 'attributeId',
        label: '客户属性',
        required: true,
        options: [
          { id: String(customerAttributes.private), name: '私客' },
          { id: String(customerAttributes.public), name: '公客' },
        ],
      },
      { type: 'cardSelect', key: 'levelId', label: '等级', kvKey: dictionary.customerLevel },
      { type: 'cardSelect', key: 'statusId', label: '状态', required: true, kvKey: dictionary.customerStatus },
    ],
  },
  {
    type: 'cardGroup',
    key: 'b',
    items: [
      { type: 'cardTextInput', key: 'name', label: '姓名', required: true },
      sexRow,
      { type: 'cardTextInput', key: 'hy', label: '行业', required: true, disabled: true },
      { ...phoneRow, key: 'phone', label: '电话1', required: true },
      { ...phoneRow, key: 'standbyTelephone', label: '电话2' },
      { type: 'cardTextInput', key: 'wechatNumber', label: '微信号' },
      { type: 'cardTextInput', key: 'licensePlate', label: '车牌号' },
    ],
  },
  { type: 'cardHouse', key: 'intentionHouseNo', label: '意向地址', required: true, maxLength: 3 },
  { type: 'cardGroup', key: 'c', items: Object.values(demandRows) },
];

/**
 * The layout '3|2|2' is sent as `roomNum` 3, `hallNum` 2 and `toiletNum` 2. `hy` has to be filled
 * here because its row is required but disabled, so the user can't supply it; `newCustomer` leaves
 * it out. With purchase as the first intention, the form opens with the rent row hidden.
 */
export const startValues: NewCustomerValues = {
  attributeId: String(customerAttributes.private),
  statusId: defaultStatus,
  hy: '房地产',
  intentionKv: customerIntentions.purchase,
  room: '3|2|2',
  decorateType: bareDecoration,
};

/** The parameters for a new customer. The backend wants every field: empty ones are sent as empty texts. */
export function newCustomer(values: NewCustomerValues, topEmployeeId: string): NewCustomer {
  // The defaults replace `undefined` only. The empty array lets the join below give an empty text
  // when no house was picked.
  const { attributeId = '', levelId = '', statusId = '', customerAvatar = '', intentionHouseNo = [] } = values;
  const { intentionKv = '', decorateType = '', sourceKv = '', promotionSource = '' } = values;
  const { name = '', sex = '', phone = '', standbyTelephone = '', wechatNumber = '', licensePlate = '' } = values;
  // A budget of ['90', '120'] becomes `budgetMin` '90' and `budgetMax` '120', while a missing rent
  // gives two empty texts. Houses keep their order when joined, as in 'BNH1|BNH2'.
  return {
    attributeId,
    levelId,
    statusId,
    customerAvatar,
    topEmployeeId,
    intentionKv,
    decorateType,
    sourceKv,
    promotionSource,
    ...limits('budget', values.budget),
    ...limits('rent', values.rent),
    ...limits('size', values.size),
    ...counts(values.room),
    intentionHouseNo: intentionHouseNo.map(({ newHouseNo }) => newHouseNo).join('|'),
    mcContactsSave: { name, sex, phone, standbyTelephone, wechatNumber, licensePlate },
  };
}
