/*
 * Shows an editor with many types of field on one page, to try them together. `forms` describes
 * the fields, `Form` draws them, and the page's save action reads them back through a ref. The
 * result is put on the page as JSON, so what the form would hand over can be read from the screen.
 * Nothing is sent by the code here.
 */
import { useRef, useState } from 'react';
import { checkedValues } from '@/components/form/editor/checkedValues';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { Form, type FormHandle } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import { ToastHost } from '@/components/ui/dialog/ToastHost';
import { Txt } from '@/components/ui/Txt';

/**
 * Lets the entries below use the short form `required`; `cardAddress` is the one that leaves it
 * out.
 */
const required = true;
/**
 * The two sides asked for by the `cardUpLoad` field, each with its own key.
 */
const cardSides = [
  { key: 'front', tips: '正面' },
  { key: 'back', tips: '反面' },
];
/**
 * The two keys differ in form: a range is a pair of strings, lower end first, while rooms are one
 * string joined by bars, so `3|2|1` stands behind the label 3-2-1.
 */
const presets = { range: [{ label: '100-120万', key: ['100', '120'] }], rooms: [{ label: '3-2-1', key: '3|2|1' }] };

/** All types of field, in the order of their names on screen. */
const forms = [
  { type: 'cardTextArea', key: 'area', label: '说明', multiline: true, required },
  { type: 'cardTextInput', key: 'text', label: '电话', isPhone: true, required },
  { type: 'cardRangeInput', key: 'range', label: '预算', options: presets.range, required },
  { type: 'multipleText', key: 'texts', label: '邮箱', required },
  { type: 'cardSelect', key: 'select', label: '装修', kvKey: 'KV602186993778032640937', required },
  { type: 'cardRadio', key: 'radio', label: '外显', required },
  { type: 'cardDate', key: 'days', label: '日期', required },
  { type: 'cardSingleDate', key: 'day', label: '生日', required },
  { type: 'cardTime', key: 'time', label: '时间', required },
  { type: 'cardSelectDepartment', key: 'department', label: '部门', idKey: 'departmentId', required },
  { type: 'cardUpLoad', key: 'card', label: '证件', items: cardSides, required },
  { type: 'cardAvatar', key: 'avatar', label: '头像', required },
  { type: 'cardLogo', key: 'logo', label: '标志', required },
  { type: 'cardAddress', key: 'address', label: '地址' },
  { type: 'cardCity', key: 'city', label: '城市', required },
  { type: 'cardMap', key: 'map', label: '位置', required },
  { type: 'cardSwitch', key: 'switch', label: '速销', required },
  { type: 'cardRate', key: 'rate', label: '评价', required },
  { type: 'cardHouse', key: 'houses', label: '楼盘', required },
  { type: 'cardHouseType', key: 'rooms', label: '户型', options: presets.rooms, required },
  { type: 'cardBuildingType', key: 'lifts', label: '梯户', required },
] as FormFieldSchema[];

/** An editor of everything that can be edited; it shows what it would save. */
export default function EveryField() {
  // Null until the form is mounted, so it is read only when saving, not while rendering.
  const form = useRef<FormHandle>(null);
  const [saved, setSaved] = useState('');
  // If there are no values, the empty string is stringified to a pair of quotes. That differs from
  // the blank text before the first save, and `setSaved` still gets a string, which
  // `JSON.stringify(undefined)` wouldn't give.
  const save = () => setSaved(JSON.stringify(checkedValues(form.current) ?? ''));
  return (
    <>
      <EditorPage title="字段" goBack={() => {}} save={save} saving={false}>
        <Form ref={form} forms={forms} />
        <Txt accessibilityLabel="saved">{saved}</Txt>
      </EditorPage>
      <ToastHost />
    </>
  );
}
