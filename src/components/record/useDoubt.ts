import { useEffect, useRef, useState } from 'react';
import { Toast } from '@/api/toast';
import { useConfirm } from '@/components/ui/dialog/useConfirm';
import type { LoadedRecord } from './useRecord';

/** A failure of the backend has a code. Without one nobody knows whether what was asked has been done. */
export const isUnknown = ({ code }: { code?: number }) => code === undefined;

/**
 * For payments whose answer was lost: what the account held before says nothing any more. Until it has been read anew it
 * isn't shown, and nothing is paid once more.
 */
export function useDoubt<Data>({ data, refresh }: LoadedRecord<Data>) {
  const [doubted, setDoubted] = useState<Data>();
  const confirm = useConfirm();
  const isThere = useRef(true);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  return {
    inDoubt: data !== undefined && data === doubted,
    /** Reads it anew and tells the user to look first; answers whether they want to see the bills. */
    async doubt(title: string, message: string) {
      if (!isThere.current) {
        Toast.show(`${title}，请在账单中核对`);
        return false;
      }
      setDoubted(data);
      refresh();
      return confirm({ title, message, okText: '查看账单', cancelText: '知道了' });
    },
  };
}
