import { useEffect, useRef, useState } from 'react';
import { menuConfig } from '@/api/appConfig';
import { Toast } from '@/api/toast';
import { useConfirm } from '@/components/ui/dialog/useConfirm';
import { usePermission } from '@/store/rights';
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
  const seesBill = usePermission(menuConfig.bill);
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
      const texts = seesBill ? { okText: '查看账单', cancelText: '知道了' } : { okText: '知道了' };
      return (await confirm({ title, message, ...texts })) && seesBill;
    },
  };
}
