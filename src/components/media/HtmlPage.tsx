'use dom';

import type { DOMProps } from 'expo/dom';
import { type MouseEvent, useEffect, useRef } from 'react';
import { filling } from './filling';
import { addressIn, safeHtml } from './safeHtml';

interface HtmlPageProps {
  html: string;
  /** Opens an address that was tapped; the page itself never leaves. */
  onLink(url: string): Promise<void>;
  dom?: DOMProps;
}

/**
 * A picture that is too wide keeps its proportions when it shrinks. Without `touch-callout`, iPhones offer to open a
 * link after a long press, which would replace the text on this page.
 */
const style = `<style>
  :host { font: 14px/1.6 system-ui; color: #333; overflow-wrap: anywhere }
  img { max-width: 100%; object-fit: contain }
  img[width], img[style*='width'] { height: auto !important }
  a { -webkit-touch-callout: none !important }
</style>`;

/** Shows untrusted HTML: nothing in it can act, and its styles don't reach beyond it. */
export default function HtmlPage({ html, onLink }: HtmlPageProps) {
  const host = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const root = host.current?.shadowRoot ?? host.current?.attachShadow({ mode: 'open' });
    if (root) root.innerHTML = style + safeHtml(html);
  }, [html]);

  const follow = (event: MouseEvent) => {
    const address = addressIn(event.nativeEvent.composedPath());
    if (address === undefined) return;
    event.preventDefault();
    // Resolves a relative address as the page would.
    void onLink(Object.assign(document.createElement('a'), { href: address }).href);
  };
  // Its own layer, so that what the HTML fixes to the screen is fixed to this box.
  // biome-ignore lint/a11y: the links inside are what a keyboard reaches
  return <div ref={host} onClick={follow} style={{ ...filling, overflow: 'auto', contain: 'strict' }} />;
}
