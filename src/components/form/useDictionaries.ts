import { useEffect } from 'react';
import { loadKvOptions } from '../filter/kvOptions';
import { fieldsOf } from './listFields';
import type { AnyRow, FormFieldSchema } from './schema';

/**
 * Loads the options of a form whose record is still loading: its fields would only do so once they are drawn. Call it
 * after the hook that loads the record, so that the record is requested first.
 */
export function useDictionaries<Values>(forms: readonly FormFieldSchema<Values>[]) {
  useEffect(() => {
    for (const field of fieldsOf(forms as readonly AnyRow[]))
      if ('kvKey' in field && field.kvKey) loadKvOptions(String(field.kvKey));
  }, [forms]);
}
