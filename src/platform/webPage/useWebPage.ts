import { useState } from 'react';
import { whenActive } from '../whenActive';

/**
 * Phones that lack memory end the pages of web views, mostly while the app is away, and Android can't use such a view
 * again. With `page` as its key and `ending` among its properties, it is then made anew, once the app is active.
 */
export function useWebPage() {
  const [page, setPage] = useState(0);
  const end = () => whenActive(() => setPage((before) => before + 1));
  return { page, ending: { onContentProcessDidTerminate: end, onRenderProcessGone: end } };
}
