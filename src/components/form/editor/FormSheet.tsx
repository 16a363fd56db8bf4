/*
 * Puts a form into an `EditorSheet`. Each change in the form hands all its values to the sheet,
 * which keeps them as a draft and passes them back as `unsaved`, while `opened` remains the form's
 * default. On saving, the form is validated first, and the caller's `save` runs only with values
 * that passed.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/ui/theme';
import { Form, type FormHandle, type FormProps } from '../Form';
import { checkedValues } from './checkedValues';
import { type EditorProps, EditorSheet } from './EditorSheet';
import { ontoOf } from './ontoOf';

interface FormSheetProps<Values extends object>
  extends EditorProps<Values>,
    Pick<FormProps<Values>, 'forms' | 'limitedData' | 'follow'> {
  visible: boolean;
}

/** An `EditorSheet` of the rows of a form; errors in them are shown before anything is saved. */
export function FormSheet<Values extends object>({
  forms,
  limitedData,
  follow,
  save,
  ...sheet
}: FormSheetProps<Values>) {
  const form = useRef<FormHandle<Values>>(null);
  return (
    <EditorSheet<Values>
      {...sheet}
      save={(_, write, onto, tried) => {
        // The values come from the form's own validation rather than from the sheet, whose copy is
        // ignored here.
        const values = checkedValues(form.current);
        // With errors `values` is undefined: the toast has been shown, nothing is sent and the
        // sheet stays open.
        if (values) save(values, write, ontoOf(onto, form.current), tried);
      }}
    >
      {(values, change) => (
        <View style={styles.form}>
          <Form
            ref={form}
            forms={forms}
            defaultValue={sheet.opened}
            unsaved={values}
            limitedData={limitedData}
            follow={follow}
            changeValue={(_key, _value, all) => change(all)}
          />
        </View>
      )}
    </EditorSheet>
  );
}

const styles = StyleSheet.create({ form: { paddingTop: 10, backgroundColor: colors.bg } });
