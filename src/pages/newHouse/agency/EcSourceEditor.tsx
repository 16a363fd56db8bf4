/*
 * Adds or edits an agency in a form sheet; whether `source` is given decides the fields, the
 * opening values and the request. `valuesOf` turns a stored record into form values and `sentOf`
 * turns such values back into what is sent, so a new field has to pass through both. Choosing
 * another company fills the registry fields through `registered`. An edit is laid over the row as
 * it is read again at saving, not over the one that was opened.
 */
import { type EcCompanyOption, type EcSourceRecord, ecOrder } from '@/api/record/newHouse/ecSource';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { FormFieldSchema } from '@/components/form/schema';
import { phoneRow } from '@/components/form/text/phoneRow';
import { rowFirst } from '@/store/readFirst';
import { capitalOf } from './capital';
import { EcCompanyField, KeptCompany } from './EcCompanyField';

/**
 * The fields that have the same name in the record and in the form. They are required in the
 * form's values, so `valuesOf` gives each a text, empty where the record has none.
 */
type Fact =
  | 'legalName'
  | 'legalPhone'
  | 'establishTime'
  | 'registerCapital'
  | 'coordinatorAvatar'
  | 'coordinatorPosition'
  | 'coordinatorName'
  | 'coordinatorPhone';

/**
 * The company is held as an option and not as a plain name, because a chosen one also brings its
 * number and registry facts. For a stored agency only `companyName` is set in it.
 */
interface EcSourceValues extends Required<Pick<EcSourceRecord, Fact>> {
  company?: Partial<EcCompanyOption>;
}

interface EcSourceEditorProps {
  newHouseNo: string;
  /** The agency to edit; missing for a new one. */
  source?: EcSourceRecord;
  visible: boolean;
  onClose(visible: false): void;
}

/** An agency through which a project is sold, and its person for brokers. */
export const EcSourceEditor = ({ newHouseNo, source, visible, onClose }: EcSourceEditorProps) => (
  <FormSheet<EcSourceValues>
    visible={visible}
    title="电商信息"
    about={[newHouseNo, source?.ecSourceNo]}
    forms={sourceForms(!source)}
    opened={source && valuesOf(source)}
    follow={(changed, { company }) => (changed === 'company' && company ? registered(company) : undefined)}
    onClose={onClose}
    save={(values, write, onto) => {
      // Nothing is stored yet for a new agency, so the values go out as typed, without a read
      // before. The number of the chosen company goes along as `selectEcSourceNo`.
      if (!source) {
        const params = { ...sentOf(values), newHouseNo, selectEcSourceNo: values.company?.ecSourceNo };
        return write({ fetchName: 'addECompany', params });
      }
      // Both numbers come from the opened record, and `ecSourceNo` also finds the row again in the
      // list that is read before the edit is sent.
      const { ecSourceNo, ecCompanyNo } = source;
      write({
        fetchName: 'editECompany',
        params: { newHouseNo, ecSourceNo, ecCompanyNo },
        // An agency is sent whole, and a colleague may have changed other fields of it.
        readFirst: rowFirst(
          'eCompanyList',
          { newHouseNo, orders: ecOrder },
          (one) => one.ecSourceNo === ecSourceNo,
          (now) => sentOf(onto(valuesOf(now))),
        ),
      });
    }}
  />
);

/**
 * Unpacks the company to its name and adds midnight to the date: "2020-05-01" becomes "2020-05-01
 * 00:00:00". An empty or missing date stays as it is, since a time alone would be no date.
 */
const sentOf = ({ company, establishTime, ...facts }: Partial<EcSourceValues>) => ({
  ...facts,
  companyName: company?.companyName,
  establishTime: establishTime && `${establishTime} 00:00:00`,
});

/** The fields that a chosen company fills in, over what was typed for another one. */
const registered = (company: Partial<EcCompanyOption>) => ({
  legalName: company.legalName ?? '',
  legalPhone: company.legalPhone ?? '',
  establishTime: company.establishTime?.split(' ')[0] ?? '',
  registerCapital: capitalOf(company),
});

/**
 * Runs on the opened record and again on the row read at saving, so both have the same form when
 * the edits are laid over. A stored "2020-05-01 00:00:00" becomes "2020-05-01", and "5000万人民币"
 * becomes "5000".
 */
const valuesOf = ({ companyName, ...source }: EcSourceRecord): EcSourceValues => ({
  company: { companyName },
  ...registered(source),
  coordinatorAvatar: source.coordinatorAvatar ?? '',
  coordinatorPosition: source.coordinatorPosition ?? '',
  coordinatorName: source.coordinatorName ?? '',
  coordinatorPhone: source.coordinatorPhone ?? '',
});

/** Only a new agency chooses its company. Its phone number is checked too; stored ones may have another form. */
const sourceForms = (isNew: boolean): FormFieldSchema<EcSourceValues>[] => [
  { type: isNew ? EcCompanyField : KeptCompany, key: 'company', label: '公司名称', required: true },
  {
    type: 'cardGroup',
    key: 'registry',
    items: [
      { type: 'cardTextInput', key: 'legalName', label: '法人姓名' },
      { type: 'cardTextInput', key: 'legalPhone', label: '法人电话', keyboardType: 'numeric' },
      { type: 'cardSingleDate', key: 'establishTime', label: '成立时间' },
      {
        type: 'cardTextInput',
        key: 'registerCapital',
        label: '注册资金(万元)',
        isDouble: true,
        keyboardType: 'numeric',
      },
    ],
  },
  {
    type: 'cardGroup',
    key: 'coordinator',
    items: [
      { type: 'cardAvatar', key: 'coordinatorAvatar', label: '专员头像' },
      {
        type: 'cardSelect',
        key: 'coordinatorPosition',
        label: '职务',
        required: true,
        kvKey: 'KV1703707186343297024',
      },
      { type: 'cardTextInput', key: 'coordinatorName', label: '姓名', required: true },
      { ...phoneRow, key: 'coordinatorPhone', label: '联系电话', required: true, isPhone: isNew },
    ],
  },
];
