import { useLayoutEffect, useRef, useState } from 'react';
import { Toast } from '@/api/toast';
import { files } from '@/platform/files';
import type { MediaChoice, PickedFile } from '@/platform/files/types';

/**
 * Lets the user pick what a dialog asks for. Phones prepare it for seconds, and for minutes a video that lies in the
 * cloud: closing the dialog meanwhile gives it up.
 */
export function useBatchPick(isOpen: boolean) {
  const [picking, setPicking] = useState(false);
  const closings = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever the dialog closes
  useLayoutEffect(
    () => () => {
      closings.current += 1;
      setPicking(false);
    },
    [isOpen],
  );

  /** Answers nothing if there is nothing to upload. */
  const pick = async (choice: MediaChoice): Promise<readonly PickedFile[] | undefined> => {
    const before = closings.current;
    setPicking(true);
    const picked = await files.pickMedia(choice).catch(() => []);
    if (closings.current !== before) {
      picked.forEach(files.remove);
      return;
    }
    setPicking(false);
    if (picked.length) return picked;
    Toast.show('操作失败');
  };
  return { picking, pick };
}
