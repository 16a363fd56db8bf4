import { useState } from 'react';
import { Toast } from '@/api/toast';
import type { WriteName } from '@/store/staleAfter';
import { useWrite, type WriteOptions } from '@/store/useWrite';

/**
 * Stores what another screen has handed back. That screen is gone by then: what the backend hasn't accepted stays here
 * as `unsaved`, for it to open with again.
 */
export function useUnsaved<Value>() {
  const [unsaved, setUnsaved] = useState<Value>();
  const { write } = useWrite();
  const save = <Name extends WriteName>(value: Value, options: WriteOptions<Name>) => {
    setUnsaved(value);
    write({
      ...options,
      // What comes back while the one before is on its way is stored too.
      record: JSON.stringify(value),
      success(data, names) {
        setUnsaved((kept) => (kept === value ? undefined : kept));
        Toast.show('操作成功');
        options.success?.(data, names);
      },
    });
  };
  return { unsaved, save };
}
