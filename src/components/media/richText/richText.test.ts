/** @jest-environment jsdom */
import { Editor } from '@tiptap/core';
import { extensions, openedHtml, writtenHtml } from './richText';

/**
 * Opens a text the way the page does, through openedHtml, so these tests cover the cleaning and
 * the dropped line breaks as well as the editor's own parsing.
 */
const editorOf = (html: string) => new Editor({ extensions, content: openedHtml(html) });

// Opening and writing undo each other here. openedHtml makes `<p><br></p>` an empty paragraph and
// writtenHtml puts the break back, while the break between 第一行 and 第二行 stays, as no closing tag
// follows it. Bare text in a cell gets a paragraph in the editor, which writtenHtml takes off
// again.
test.each([
  '<h2 style="text-align: center;">关于 "我们" \\ \'她们\'</h2><p><br></p><p>第一行<br>第二行</p>',
  '<p><span style="color: rgb(225, 60, 57); font-size: 20px;">红</span><strong>粗</strong><u>线</u><sub>2</sub></p>',
  '<p style="line-height: 2;"><img src="https://a/b.png" alt="图" width="300" data-href="" style="width: 50%;"></p>',
  '<p><a target="_blank" href="https://a/?b=1&amp;c=2">链接</a></p>',
  '<table style="width: 100%;"><colgroup><col width="90"></colgroup><thead><tr><th colspan="2">表头</th></tr></thead><tbody><tr><td style="color: red;">1</td><td><img src="https://a/c.png"></td></tr></tbody></table>',
  '<ul><li>一<ol start="3"><li>二</li></ol></li></ul><blockquote>引</blockquote><hr>',
  '<div class="note">说明</div><div><video controls="" poster="https://a/d.png"><source src="https://a/e.mp4"></video></div>',
])('%s is stored as it was opened', (html) => expect(writtenHtml(editorOf(html))).toBe(html));

test('nothing that was stored or pasted can act, and an emptied text is empty', () => {
  const editor = editorOf('<p onclick="alert(1)">a<script>alert(1)</script><img src="x" onerror="alert(1)"></p>');
  expect(writtenHtml(editor)).toBe('<p>a<img src="x"></p>');
  editor.commands.clearContent();
  // The page shows its placeholder when the written text is an empty string, so an empty paragraph
  // in its place would hide it.
  expect(writtenHtml(editor)).toBe('');
});

// Only the mark may hold the colour. looksOf takes it out of the span's copied style and leaves
// the font size; otherwise red would be back after unsetColor.
test('a colour can be changed and taken away again', () => {
  const editor = editorOf('<p><span style="color: red; font-size: 20px">a</span></p>');
  editor.chain().selectAll().setColor('#00f').run();
  expect(writtenHtml(editor)).toContain('color: rgb(0, 0, 255)');
  editor.chain().selectAll().unsetColor().run();
  expect(writtenHtml(editor)).toBe('<p><span style="font-size: 20px;">a</span></p>');
});

test('older web views write too', () => {
  for (const name of ['at', 'findLast', 'flat', 'flatMap']) Reflect.deleteProperty(Array.prototype, name);
  for (const name of ['hasOwn', 'fromEntries']) Reflect.deleteProperty(Object, name);
  Reflect.deleteProperty(String.prototype, 'matchAll');
  // Loaded only now, because it leaves a method alone that is already there when it runs. An
  // import at the top would run before the deletions.
  jest.requireActual('./olderWebViews');
  const editor = editorOf('<ul><li>一</li><li>二</li></ul><p>三</p>');
  editor.mount(document.createElement('div'));
  const changed = jest.fn();
  editor.on('update', () => changed(writtenHtml(editor)));
  // Two positions before the end, past the paragraph's close and its one character, puts the caret
  // in front of 三. Backspace there joins the line to the last list item.
  editor.commands.setTextSelection(editor.state.doc.content.size - 2);
  editor.view.dom.dispatchEvent(new KeyboardEvent('keydown', { key: 'Backspace' }));
  expect(changed).toHaveBeenLastCalledWith('<ul><li>一</li><li>二三</li></ul>');
  expect([1, 2, 3].findLast((one) => one < 3)).toBe(2);
  // `\d*` also matches nothing, as at 0, 2 and 5. After such a match the search has to move on by
  // one, or it would find the same place for ever.
  expect([...'a1b22'.matchAll(/\d*/g)].map(({ 0: found, index }) => [index, found])).toEqual([
    [0, ''],
    [1, '1'],
    [2, ''],
    [3, '22'],
    [5, ''],
  ]);
  expect([[[1, [2, [3]]]].flat(2), [[1, [2]]].flat()]).toEqual([
    [1, 2, [3]],
    [1, [2]],
  ]);
  // A key counts even if its value is undefined, but an inherited one doesn't.
  expect([Object.hasOwn({ a: undefined }, 'a'), Object.hasOwn({}, 'toString')]).toEqual([true, false]);
});
