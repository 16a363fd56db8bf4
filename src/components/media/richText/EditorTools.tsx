/*
 * The toolbar of a Tiptap editor, which itself holds the text and its formatting. A tool runs a
 * command on the editor; the transaction that follows makes the toolbar read the state again, so
 * the buttons also follow a moved cursor or typed text. The one thing kept here alone is whether
 * the row of colours is open.
 */
import type { Editor } from '@tiptap/core';
import { type CSSProperties, type ReactNode, useEffect, useState } from 'react';

const levels = [1, 2, 3, 4, 5] as const;
const inks = ['#333333', '#999999', '#e13c39', '#ff8f1f', '#f5c400', '#07b373', '#0a7cff', '#8a5cf6'];

/** How the text is written where the cursor stands. */
const stateOf = (editor: Editor) => ({
  level: levels.find((level) => editor.isActive('heading', { level })),
  bold: editor.isActive('bold'),
  underline: editor.isActive('underline'),
  color: editor.getAttributes('textStyle').color as string | undefined,
  canUndo: editor.can().undo(),
  canRedo: editor.can().redo(),
});

/** The tools of a rich text; the cursor stays in it while they are used. */
export function EditorTools({ editor }: { editor: Editor }) {
  // A copy for rendering: the editor object stays the same when its content changes, so React
  // wouldn't notice by itself.
  const [state, setState] = useState(() => stateOf(editor));
  const [choosing, setChoosing] = useState(false);
  useEffect(() => {
    // Kept in a constant because `off` needs the same function that `on` was given.
    const follow = () => setState(stateOf(editor));
    editor.on('transaction', follow);
    return () => void editor.off('transaction', follow);
  }, [editor]);

  // Starts a new chain for each command and gives the focus back to the text, which the select
  // takes away. Nothing happens until `run` is called.
  const write = () => editor.chain().focus();
  return (
    <div style={{ borderBottom: '1px solid #eee' }}>
      <div role="toolbar" style={row}>
        <select
          aria-label="标题级别"
          value={state.level ?? 0}
          style={{ ...button, width: 84 }}
          onChange={({ target }) => {
            // The select reports a string: "3" becomes 3 and finds that level, while "0" finds
            // none and turns the heading into a paragraph.
            const level = levels.find((one) => one === Number(target.value));
            if (level) write().setHeading({ level }).run();
            else write().setParagraph().run();
          }}
        >
          <option value={0}>正文</option>
          {levels.map((level) => (
            <option key={level} value={level}>
              标题{level}
            </option>
          ))}
        </select>
        <Tool label="加粗" on={state.bold} use={() => write().toggleBold().run()}>
          <b>B</b>
        </Tool>
        <Tool label="下划线" on={state.underline} use={() => write().toggleUnderline().run()}>
          <u>U</u>
        </Tool>
        <Tool label="文字颜色" on={choosing} use={() => setChoosing(!choosing)}>
          <span style={{ borderBottom: `3px solid ${state.color ?? inks[0]}`, lineHeight: 1 }}>A</span>
        </Tool>
        <Tool label="撤销" disabled={!state.canUndo} use={() => write().undo().run()}>
          <Arrow />
        </Tool>
        <Tool label="重做" disabled={!state.canRedo} use={() => write().redo().run()}>
          <Arrow flipped />
        </Tool>
      </div>
      {choosing && (
        <div style={row}>
          {inks.map((ink, i) => (
            <Tool
              key={ink}
              label={i ? `颜色${ink}` : '默认颜色'}
              use={() => {
                // The first colour is that of plain text.
                if (i) write().setColor(ink).run();
                else write().unsetColor().run();
                // One choice closes the row; the tool that opened it closes it too, without
                // changing the colour.
                setChoosing(false);
              }}
            >
              <span style={{ width: 20, height: 20, borderRadius: 10, background: ink }} />
            </Tool>
          ))}
        </div>
      )}
    </div>
  );
}

interface ToolProps {
  label: string;
  /**
   * Left out for tools that do something once, such as undo; they then have no `aria-pressed`, and
   * don't count as switches.
   */
  on?: boolean;
  disabled?: boolean;
  use(): void;
  children: ReactNode;
}

function Tool({ label, on, disabled, use, children }: ToolProps) {
  // The colour while the tool is off; one that is on turns blue instead.
  const color = disabled ? '#ccc' : '#333';
  return (
    <button
      type="button"
      aria-label={label}
      aria-pressed={on}
      disabled={disabled}
      style={{ ...button, color: on ? '#0a7cff' : color }}
      // Pressing the button would take the focus from the text, and close the keyboard.
      onMouseDown={(event) => event.preventDefault()}
      onClick={use}
    >
      {children}
    </button>
  );
}

/**
 * Drawn in `currentColor`, so it greys out with its button. It points left for undo, and flipped
 * it points right for redo.
 */
const Arrow = ({ flipped }: { flipped?: boolean }) => (
  <svg
    aria-hidden
    viewBox="0 0 24 24"
    width={18}
    fill="none"
    stroke="currentColor"
    strokeWidth={2}
    transform={flipped ? 'scale(-1 1)' : undefined}
  >
    <path d="M9 14 4 9l5-5M4 9h10.5a5.5 5.5 0 0 1 0 11H11" />
  </svg>
);

const row: CSSProperties = { display: 'flex', alignItems: 'center', justifyContent: 'space-between', padding: '0 8px' };

/**
 * Shared by the tools and the select, which overrides the width because its words need more room
 * than an icon.
 */
const button: CSSProperties = {
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  width: 40,
  height: 40,
  padding: 0,
  border: 'none',
  background: 'none',
  fontSize: 16,
};
