import { useEffect } from 'react';
import { loadKvOptions } from '../filter/kvOptions';
import { fieldsOf } from './listFields';
import type { AnyRow, FormFieldSchema } from './schema';

/**
 * Asks for the options of a form that waits for its record: its fields would ask only once they are drawn. Called after
 * what asks for the record, which goes out first.
 */
export function useDictionaries<Values>(forms: readonly FormFieldSchema<Values>[]) {
  useEffect(() => {
    for (const field of fieldsOf(forms as readonly AnyRow[]))
      if ('kvKey' in field && field.kvKey) loadKvOptions(String(field.kvKey));
  }, [forms]);
}
