import { useRef } from 'react';
import { Toast } from '@/api/toast';
import type { RecordState } from '@/components/record/WhenLoaded';
import type { FormHandle, FormProps } from '../Form';
import { checkedValues } from './checkedValues';
import type { EditorWrite } from './EditorSheet';
import { listFields } from './listFields';
import { type Onto, type SaveOptions, useSave } from './useSave';

interface FormEditor<Values extends object>
  extends Omit<SaveOptions<Values>, 'name'>,
    Pick<FormProps<Values>, 'forms' | 'limitedData'> {
  /** The screen's. */
  route: { name: string };
  navigation: { goBack(): void };
  record?: RecordState;
  /** What follows from a change that the user has made. */
  follow?(changed: keyof Values, values: Partial<Values>): Partial<Values> | undefined;
  /** Writes what was entered, once nothing is wrong with it. What changes a stored record lays the edit `onto` that. */
  save(values: Values, write: EditorWrite, onto: Onto<Values>): void;
}

/**
 * A screen that edits a record with a form:
 *
 *     const { page, form } = useFormEditor({ route, navigation, about: id, record, opened, forms, save });
 *     return <EditorPage title={title} {...page}>{form && <Form {...form} />}</EditorPage>;
 *
 * It closes when the save has succeeded, after the caller's `success` or, without one, with "操作成功". What stands beside
 * the form is drawn from `values` and changes them with `change`.
 */
export function useFormEditor<Values extends object>({
  route,
  navigation,
  record,
  forms,
  limitedData,
  follow,
  ...options
}: FormEditor<Values>) {
  const handle = useRef<FormHandle<Values>>(null);
  const lists = { ...listFields(forms, options.opened ?? {}), ...options.lists };
  const { values, opened, change, onto, save, saving, leave } = useSave({ ...options, name: route.name, lists });

  const write: EditorWrite = (sent) =>
    save({
      ...sent,
      success(data, names) {
        if (sent.success) sent.success(data, names);
        else Toast.show('操作成功');
        leave(navigation.goBack);
      },
    });
  const submit = () => {
    const checked = checkedValues(handle.current);
    if (checked) options.save(checked as Values, write, onto);
  };
  const changeValue: FormProps<Values>['changeValue'] = (key, _value, all) => {
    const further = follow?.(key, all);
    if (further) handle.current?.updateData(further);
    change({ ...all, ...further });
  };

  return {
    page: { goBack: navigation.goBack, save: submit, saving, record },
    /** Missing until the record is there. */
    form: opened && { ref: handle, forms, limitedData, defaultValue: opened, unsaved: values, changeValue },
    values,
    change(part: Partial<Values>) {
      handle.current?.updateData(part);
      change(part);
    },
  };
}
