import { IS_DOM } from 'expo/dom';
import type { CSSProperties } from 'react';

/**
 * As large as the place it stands in. On phones that is a web page of its own, whose root is only as high as its
 * content.
 */
export const filling: CSSProperties = {
  position: IS_DOM ? 'fixed' : undefined,
  top: 0,
  left: 0,
  width: '100%',
  height: '100%',
};
