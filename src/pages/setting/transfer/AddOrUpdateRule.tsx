/*
 * Edits one transfer rule through a form described as data. The rule comes from the route, or from
 * `newRule` where the route has none. `useFormEditor` holds the values, `forms` says which fields
 * to draw, and `saveRule` turns the values into what is written.
 */
import { dateTypes, transferKinds } from '@/api/record/setting/transferRule';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { Form } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import { dictionary } from '@/components/record/dictionary';
import type { ScreenProps } from '@/components/ui/screen/route';
import { type KindedRule, kindNames, saveRule } from './transferRules';

/**
 * A new rule starts with good customers taking part ('1' is 是) and 公客 as the attribute ('2'). The
 * department and the number of days have no start value, though the form requires both.
 */
const newRule: KindedRule = { type: transferKinds.toPublic, dateType: '1', isGood: '1', attributeId: '2' };

/**
 * Hides the two fields that are asked for `changeStatus` alone. A partial rule without a type
 * counts as one of customers, so they are hidden then too.
 */
const isOfCustomers = ({ type }: Partial<KindedRule>) => type !== transferKinds.changeStatus;

/**
 * The id of an option is what the rule stores, so ids written out here must agree with the values
 * in `newRule`.
 */
const forms: FormFieldSchema<KindedRule>[] = [
  {
    type: 'cardSelect',
    key: 'type',
    label: '转移类型',
    required: true,
    options: Object.entries(kindNames).map(([id, name]) => ({ id, name })),
    // The type can be picked as long as the rule has no uid; a rule that has one keeps its type.
    disabledFn: (_, { uid }) => uid !== undefined,
  },
  {
    type: 'cardSelectDepartment',
    key: 'departmentId',
    label: '部门',
    required: true,
    subLabel: '(包含下属部门)',
    idKey: 'departmentId',
  },
  {
    type: 'cardGroup',
    key: 'date',
    items: [
      {
        type: 'cardSelect',
        key: 'dateType',
        label: '日期类型',
        required: true,
        underLine: true,
        options: dateTypes.map(({ key, label }) => ({ id: key, name: label })),
      },
      {
        type: 'cardTextInput',
        key: 'exceededDays',
        label: '超出天数',
        required: true,
        isInt: true,
        keyboardType: 'numeric',
      },
    ],
  },
  {
    type: 'cardGroup',
    key: 'customers',
    items: [
      { type: 'cardSelect', key: 'intentionKv', label: '意向', underLine: true, kvKey: dictionary.intention },
      { type: 'cardSelect', key: 'statusId', label: '状态', underLine: true, kvKey: dictionary.customerStatus },
      { type: 'cardSelect', key: 'propertyType', label: '物业类型', multiple: true, kvKey: dictionary.propertyType },
    ],
  },
  {
    type: 'cardRadio',
    key: 'isGood',
    label: '优质客是否参与',
    required: true,
    options: [
      { label: '是', key: '1' },
      { label: '否', key: '2' },
    ],
  },
  {
    type: 'cardSelect',
    key: 'attributeId',
    label: '客户属性',
    required: true,
    options: [
      { id: '1', name: '私客' },
      { id: '2', name: '公客' },
    ],
    hidden: isOfCustomers,
  },
  {
    type: 'cardSelect',
    key: 'changeToStatusId',
    label: '状态转移至',
    required: true,
    kvKey: dictionary.customerStatus,
    hidden: isOfCustomers,
  },
];

/** Makes or changes a rule by which customers move. */
export function AddOrUpdateRule({ route, navigation }: ScreenProps<'AddOrUpdateRule'>) {
  // `DataTransferAuto` pushes this screen without params to add a rule, and with the rule itself
  // to change it.
  const rule = route.params ?? newRule;
  const { page, form } = useFormEditor<KindedRule>({
    route,
    navigation,
    about: rule.uid ? String(rule.uid) : '',
    opened: rule,
    // `onto` and `tried` are passed on untouched: what is sent is decided in `saveRule`, not here.
    save: (values, write, onto, tried) => write(saveRule(values, onto, tried)),
  });

  // As long as the editor gives no `form`, the page is drawn without fields.
  return (
    <EditorPage title="新增规则" {...page}>
      {form && <Form {...form} forms={forms} />}
    </EditorPage>
  );
}
