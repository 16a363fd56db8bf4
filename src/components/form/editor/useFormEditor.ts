import { useRef } from 'react';
import { Toast } from '@/api/toast';
import type { RecordState } from '@/components/record/WhenLoaded';
import type { FormHandle, FormProps } from '../Form';
import { checkedValues } from './checkedValues';
import type { EditorWrite } from './EditorSheet';
import { ontoOf } from './ontoOf';
import { type Onto, type SaveOptions, type Tried, useSave } from './useSave';

interface FormEditor<Values extends object>
  extends Omit<SaveOptions<Values>, 'name' | 'isOpen'>,
    Pick<FormProps<Values>, 'follow'> {
  /** The route of the screen. */
  route: { name: string };
  navigation: { goBack(): void };
  record?: RecordState;
  /** Errors beside those that the fields find by themselves. */
  check?(values: Values): readonly string[];
  /** Writes what was entered, once nothing is wrong with it. What changes a stored record lays the edit `onto` that. */
  save(values: Values, write: EditorWrite, onto: Onto<Values>, tried: Tried): void;
}

/**
 * A screen that edits one record:
 *
 *     const { page, form } = useFormEditor({ route, navigation, about: id, record, opened, save });
 *     return <EditorPage title={title} {...page}>{form && <Form {...form} forms={forms} />}</EditorPage>;
 *
 * What stands beside the form is drawn from `values` and changes them with `change`.
 */
export function useFormEditor<Values extends object>({
  route,
  navigation,
  record,
  follow,
  ...options
}: FormEditor<Values>) {
  const handle = useRef<FormHandle<Values>>(null);
  const { values, opened, change, onto, tried, save, saving } = useSave({
    leave: () => navigation.goBack(),
    ...options,
    name: route.name,
  });

  const submit = () => {
    const wrong = (values && options.check?.(values)) ?? [];
    if (!handle.current && wrong.length) return Toast.show(wrong.join('、'));
    const checked = handle.current ? checkedValues(handle.current, wrong) : values;
    if (checked) options.save(checked as Values, save, ontoOf(onto, handle.current), tried);
  };
  const changeValue: FormProps<Values>['changeValue'] = (_key, _value, all) => change(all);

  return {
    page: { goBack: navigation.goBack, save: submit, saving, record },
    /** Missing until the record is there. */
    form: opened && { ref: handle, defaultValue: opened, unsaved: values, follow, changeValue },
    values,
    change(part: Partial<Values>) {
      handle.current?.updateData(part);
      change(part);
    },
  };
}
