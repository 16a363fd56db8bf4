/*
 * Shows a form about a company, checks it and then displays the saving state for three seconds.
 * save asks checkedValues for the values and stops if there are none; otherwise it sets saving,
 * and the effect starts a timer that clears it again. The values live in the form and are reached
 * through its ref; in development they are also logged to the console.
 */
import { useEffect, useRef, useState } from 'react';
import { checkedValues } from '@/components/form/editor/checkedValues';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { Form, type FormHandle } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import type { ScreenProps } from '@/components/ui/screen/route';

const forms: FormFieldSchema[] = [
  { type: 'cardTextInput', key: 'gsmc', label: '公司名称', required: true },
  { type: 'cardMap', key: 'addressInfo', label: '公司地址' },
  {
    type: 'cardGroup',
    key: 'a',
    items: [
      { type: 'cardTextInput', key: 'name', label: '法定代表人' },
      { type: 'cardTextInput', key: 'zczb', label: '注册资本(万)', isInt: true, keyboardType: 'numeric' },
      { type: 'cardSelect', key: 'szhy', label: '所在行业', kvKey: 'KV123' },
      { type: 'cardDate', key: 'clrq', label: '成立日期' },
      { type: 'cardSelect', key: 'cxzt', label: '存续状态', kvKey: 'KV123' },
    ],
  },
  { type: 'multipleText', key: 'emalis', label: '邮箱' },
  { type: 'cardMap', key: 'zcdz', label: '注册地址' },
  { type: 'multipleText', key: 'ym', label: '域名' },
  { type: 'cardTextArea', key: 'remarks', label: '经营范围', multiline: true },
];

/**
 * Milliseconds for which saving stays true after a check has passed.
 */
const checkTime = 3000;

/** Checks what is entered about the company behind a customer; the backend has no place for it. */
export function CustomerCompanyInfo({ navigation, title }: ScreenProps<'CustomerCompanyInfo'>) {
  const form = useRef<FormHandle>(null);
  const [saving, setSaving] = useState(false);

  // Setting saving starts one timer, and the cleanup stops it if the page is left before the 3
  // seconds are over, when there is no state to set any more.
  useEffect(() => {
    if (!saving) return;
    const timer = setTimeout(() => setSaving(false), checkTime);
    return () => clearTimeout(timer);
  }, [saving]);

  const save = () => {
    const values = checkedValues(form.current);
    if (!values) return;
    if (__DEV__) console.log(title, values);
    setSaving(true);
  };

  return (
    <EditorPage title={title} goBack={navigation.goBack} save={save} saving={saving}>
      <Form ref={form} forms={forms} />
    </EditorPage>
  );
}
