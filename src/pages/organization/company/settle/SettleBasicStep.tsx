/*
 * Lays out the settling step that collects a company's names, licence, legal person, cities,
 * contacts and address. useSettleStep supplies the frame's props, the form and its current values,
 * with enteredFacts for reading and factsToSave for sending. The chosen cityCode feeds back into
 * the form: useInitCity derives a city from it, and forms passes that on to the map field.
 */
import { Form } from '@/components/form/Form';
import { useInitCity } from '@/components/form/place/useInitCity';
import type { FieldRow, FormFieldSchema } from '@/components/form/schema';
import { officePhoneRow } from '@/components/form/text/phoneRow';
import { type EnteredFacts, enteredFacts, factsToSave } from './companyFacts';
import { SettleFrame } from './SettleFrame';
import { type StepProps, useSettleStep } from './useSettleStep';

/**
 * The prefix makes the keys, so 'first' gives firstContactName and 'second' gives
 * secondContactName, and both must exist in EnteredFacts. The four fields are required for the
 * first contact only.
 */
const contactRows = (contact: 'first' | 'second'): FieldRow<EnteredFacts>[] => {
  const required = contact === 'first';
  return [
    { type: 'cardAvatar', key: `${contact}ContactAvatar`, label: '头像', required },
    { type: 'cardTextInput', key: `${contact}ContactName`, label: '姓名', required, maxLength: 11 },
    { type: 'cardTextInput', key: `${contact}ContactPosition`, label: '职位', required, maxLength: 11 },
    { ...officePhoneRow, key: `${contact}ContactPhone`, label: '手机号码', required },
  ];
};

/**
 * A function because the map field at the end needs initCity. The three city fields differ in
 * depth: level 3 for the address, 1 for the main city, and 2 for the secondary ones, which are
 * stored as a city and an area. The keys front and backend under legalPersonIdImg are also what
 * the licence card reads, so they have to change together.
 */
const forms = (initCity: string): FormFieldSchema<EnteredFacts>[] => [
  { type: 'cardTextArea', key: 'name', label: '公司名称', required: true, multiline: true },
  { type: 'cardTextInput', key: 'companyAlias', label: '公司别名', required: true },
  { type: 'cardTextInput', key: 'companyPromotionAlias', label: '推广简称', required: true, maxLength: 4 },
  { type: 'cardSelect', key: 'sourceKv', label: '来源', required: true, kvKey: 'KV623200617799614464456' },
  {
    type: 'cardTextInput',
    key: 'businessLicenceNo',
    label: '营业执照号码',
    required: true,
    isCode: true,
    maxLength: 18,
  },
  {
    type: 'cardUpLoad',
    key: 'licenceScan',
    label: '营业执照扫描件',
    required: true,
    items: [{ key: 'front', tips: '请上传营业执照扫描件' }],
  },
  {
    type: 'cardGroup',
    key: 'legalPerson',
    items: [
      { type: 'cardTextInput', key: 'legalPersonName', label: '法人姓名', required: true, maxLength: 8 },
      { ...officePhoneRow, key: 'legalPersonPhone', label: '法人电话', required: true },
      { type: 'cardTextInput', key: 'legalPersonId', label: '法人身份证', required: true, isCode: true, maxLength: 18 },
    ],
  },
  {
    type: 'cardUpLoad',
    key: 'legalPersonIdImg',
    label: '法人身份证扫描件',
    required: true,
    items: [
      { key: 'front', tips: '上传身份证正面' },
      { key: 'backend', tips: '上传身份证反面' },
    ],
  },
  { type: 'cardUpLoad', key: 'other', label: '其他附件', uploadBtn: true },
  { type: 'cardCity', key: 'cityCode', label: '所在地址', required: true, level: 3 },
  { type: 'cardCity', key: 'mainCityCode', label: '主营城市', required: true, level: 1 },
  {
    type: 'cardCity',
    key: 'secondaryCityCodes',
    label: '次营城市',
    multiple: true,
    level: 2,
    changeOnSelected: true,
  },
  { type: 'cardGroup', key: 'firstContact', label: '负责人信息', required: true, items: contactRows('first') },
  { type: 'cardGroup', key: 'secondContact', label: '第二联系人信息', items: contactRows('second') },
  { type: 'cardMap', key: 'addressInfo', label: '公司详细地址', required: true, initCity },
];

/** The step for the company's name, papers and cities. */
export function SettleBasicStep(props: StepProps) {
  const { page, form, values } = useSettleStep<EnteredFacts>(props, { read: enteredFacts, send: factsToSave });
  // There may be no values yet, and then the hook is called with undefined; it can't be skipped,
  // since hooks must run on each render.
  const initCity = useInitCity(values?.cityCode);
  // The frame is drawn at once and the form inside it only when there is one. page is spread after
  // props, so it wins where both have the same name.
  return (
    <SettleFrame {...props} {...page}>
      {form && <Form {...form} forms={forms(initCity)} />}
    </SettleFrame>
  );
}
