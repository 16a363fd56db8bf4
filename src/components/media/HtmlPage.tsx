'use dom';

import type { DOMProps } from 'expo/dom';
import { type MouseEvent, useEffect, useRef } from 'react';
import { safeHtml } from './safeHtml';

interface HtmlPageProps {
  html: string;
  /** Opens an address that was tapped; the page itself never leaves. */
  onLink(url: string): Promise<void>;
  dom?: DOMProps;
}

const style =
  '<style>:host { font: 14px/1.6 system-ui; color: #333; overflow-wrap: anywhere } img { max-width: 100% }</style>';

/** Somebody's HTML without anything that could act: it keeps its looks, and they stay inside. */
export default function HtmlPage({ html, onLink }: HtmlPageProps) {
  const host = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const root = host.current?.shadowRoot ?? host.current?.attachShadow({ mode: 'open' });
    if (root) root.innerHTML = style + safeHtml(html);
  }, [html]);

  const follow = (event: MouseEvent) => {
    const link = event.nativeEvent.composedPath().find((one) => one instanceof HTMLAnchorElement);
    if (!link) return;
    event.preventDefault();
    void onLink(link.href);
  };
  // Its own layer, so that what the HTML fixes to the screen is fixed to this box.
  // biome-ignore lint/a11y: the links inside are what a keyboard reaches
  return <div ref={host} onClick={follow} style={{ height: '100%', overflow: 'auto', contain: 'strict' }} />;
}
