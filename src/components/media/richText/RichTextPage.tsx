'use dom';

import './olderWebViews';
import { Editor } from '@tiptap/core';
import type { DOMProps } from 'expo/dom';
import { type MouseEvent, useEffect, useEffectEvent, useRef, useState } from 'react';
import { filling } from '../filling';
import { addressIn, safeHtml } from '../safeHtml';
import { EditorTools } from './EditorTools';
import { extensions, openedHtml, writtenHtml } from './richText';

interface RichTextPageProps {
  /** What the editor starts from. */
  html: string;
  placeholder: string;
  /** Called with the whole text after each change. */
  onChange(html: string): Promise<void>;
  dom?: DOMProps;
}

const style = `
  .rich-text { min-height: 100%; box-sizing: border-box; padding: 12px 16px; outline: none; font: 15px/1.6 system-ui; color: #333; overflow-wrap: anywhere; user-select: text }
  .rich-text img, .rich-text video { max-width: 100% }
  .rich-text td, .rich-text th { min-width: 24px; outline: 1px dashed #ccc }
  .rich-text li > p, .rich-text td > p, .rich-text th > p { margin: 0 }
  .rich-text a { -webkit-touch-callout: none }
`;

/**
 * Keeps links in the text from opening: another page in place of the editor could change the text. Browsers follow
 * links in what can't be edited, and iPhones offer to open one after a long press.
 */
function stay(event: MouseEvent) {
  if (addressIn(event.nativeEvent.composedPath()) !== undefined) event.preventDefault();
}

/** Where a text is written, with its tools above it. */
export default function RichTextPage({ html, placeholder, onChange }: RichTextPageProps) {
  const host = useRef<HTMLDivElement>(null);
  const [editor, setEditor] = useState<Editor | null>(null);
  const [empty, setEmpty] = useState(false);
  const start = useEffectEvent(() => openedHtml(html));
  const tell = useEffectEvent((written: string) => {
    setEmpty(!written);
    void onChange(written);
  });

  useEffect(() => {
    const made = new Editor({
      element: host.current,
      extensions,
      content: start(),
      editorProps: { attributes: { class: 'rich-text' }, transformPastedHTML: safeHtml },
      onUpdate: ({ editor: changed }) => tell(writtenHtml(changed)),
    });
    setEditor(made);
    setEmpty(made.isEmpty);
    // The opened keyboard takes room from the page.
    const showCaret = () => {
      if (made.isFocused) made.commands.scrollIntoView();
    };
    addEventListener('resize', showCaret);
    return () => {
      removeEventListener('resize', showCaret);
      made.destroy();
    };
  }, []);

  return (
    <div style={{ ...filling, display: 'flex', flexDirection: 'column', background: '#fff' }}>
      <style>{style}</style>
      {editor && <EditorTools editor={editor} />}
      {/* Its own layer, so that what the text fixes to the screen is fixed to this box. */}
      <div style={{ flex: 1, position: 'relative', overflow: 'auto', contain: 'strict' }}>
        {empty && (
          <div style={{ position: 'absolute', padding: '27px 16px', color: '#999', pointerEvents: 'none' }}>
            {placeholder}
          </div>
        )}
        {/* biome-ignore lint/a11y: the text itself is what a keyboard reaches */}
        <div ref={host} onClick={stay} style={{ height: '100%' }} />
      </div>
    </div>
  );
}
