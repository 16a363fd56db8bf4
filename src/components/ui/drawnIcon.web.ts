import type { LucideProps } from 'lucide-react-native';
import { createElement, type ReactElement } from 'react';
import { unstable_createElement } from 'react-native';

declare module 'react-native' {
  /** Browsers only: an element of the page that takes a view's style and accessibility. */
  function unstable_createElement(tag: string, props: object): ReactElement;
}

interface Drawing {
  node: [tag: string, attributes: Record<string, string>][];
}

/**
 * Replaces the icon package's own component in browsers (see `metro.config.js`), which draw an icon in one piece. The
 * package makes a component of every line, as phones need it, and half the time of a screen would go into its icons.
 */
export default function drawnIcon({ node }: Drawing) {
  const children = node.map(([tag, attributes]) => createElement(tag, attributes));
  return ({ size = 24, color, fill = 'none', strokeWidth = 2, ...others }: LucideProps) =>
    unstable_createElement('svg', {
      ...others,
      width: size,
      height: size,
      viewBox: '0 0 24 24',
      color,
      fill,
      stroke: 'currentColor',
      strokeWidth,
      strokeLinecap: 'round',
      strokeLinejoin: 'round',
      children,
    });
}
