import { useEffect, useRef, useState } from 'react';
import { checkedValues } from '@/components/form/editor/checkedValues';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { Form, type FormHandle } from '@/components/form/Form';
import type { ScreenProps } from '@/components/ui/screen/route';
import { companyInfoForms } from './companyInfoForms';

const checkTime = 3000;

/** Checks what is entered about the company behind a customer; the backend has no place for it. */
export function CustomerCompanyInfo({ navigation, title }: ScreenProps<'CustomerCompanyInfo'>) {
  const form = useRef<FormHandle>(null);
  const [saving, setSaving] = useState(false);

  useEffect(() => {
    if (!saving) return;
    const timer = setTimeout(() => setSaving(false), checkTime);
    return () => clearTimeout(timer);
  }, [saving]);

  const save = () => {
    const values = checkedValues(form.current);
    if (!values) return;
    console.log(title, values);
    setSaving(true);
  };

  return (
    <EditorPage title={title} goBack={navigation.goBack} save={save} saving={saving}>
      <Form ref={form} forms={companyInfoForms} />
    </EditorPage>
  );
}
