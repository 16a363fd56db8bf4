import { type AnyExtension, type Editor, Extension, Mark, Node, type NodeConfig } from '@tiptap/core';
import { Image } from '@tiptap/extension-image';
import { Color, TextStyle } from '@tiptap/extension-text-style';
import { StarterKit } from '@tiptap/starter-kit';
import { safeHtml } from '../safeHtml';

/** Styles for which the editor has marks. Left on a span too, they would stay when the mark is taken off. */
const marked = ['color', 'font-weight', 'font-style', 'text-decoration'];

/** All attributes of an element, so that it keeps its looks: sizes, alignment, borders. */
function looksOf(element: HTMLElement) {
  const bare = element.cloneNode() as HTMLElement;
  if (bare.localName === 'span') for (const style of marked) bare.style.removeProperty(style);
  if (!bare.style.length) bare.removeAttribute('style');
  const looks = [...bare.attributes].map(({ name, value }) => [name, value]);
  return looks.length ? Object.fromEntries(looks) : null;
}

const Looks = Extension.create({
  name: 'looks',
  addGlobalAttributes: () => [
    { types: '*', attributes: { looks: { default: null, parseHTML: looksOf, renderHTML: ({ looks }) => looks } } },
  ],
});

/** Elements that are kept as they came. The editor has no tool for them; only the text inside can be changed. */
const kept = (name: string, tags: [string, ...string[]], config: Partial<NodeConfig>) =>
  Node.create({
    name,
    ...config,
    addAttributes: () => ({
      tag: { default: tags[0], parseHTML: ({ localName }) => localName, rendered: false },
    }),
    parseHTML: () => tags.map((tag) => ({ tag })),
    renderHTML: ({ node, HTMLAttributes }) =>
      config.content ? [node.attrs.tag, HTMLAttributes, 0] : [node.attrs.tag, HTMLAttributes],
  });

const Letters = Mark.create({
  name: 'letters',
  // Lets such marks stand inside one another.
  excludes: '',
  addAttributes: () => ({ tag: { default: 'sub', parseHTML: ({ localName }) => localName, rendered: false } }),
  parseHTML: () => ['sub', 'sup', 'mark', 'small', 'big', 'font', 'ins'].map((tag) => ({ tag })),
  renderHTML: ({ mark, HTMLAttributes }) => [mark.attrs.tag, HTMLAttributes, 0],
});

/** Stands in the text as a whole. */
const Media = Node.create({
  name: 'media',
  group: 'inline',
  inline: true,
  atom: true,
  addAttributes: () => ({ html: { parseHTML: ({ outerHTML }) => outerHTML, rendered: false } }),
  parseHTML: () => ['video', 'audio', 'picture', 'svg'].map((tag) => ({ tag })),
  renderHTML({ node }) {
    const holder = document.createElement('template');
    holder.innerHTML = node.attrs.html;
    return holder.content.firstElementChild as HTMLElement;
  },
});

/** Stored texts hold more than the editor offers. Whatever isn't named here is lost when a text is saved. */
export const extensions: AnyExtension[] = [
  StarterKit.configure({
    link: { openOnClick: false, HTMLAttributes: { target: null, rel: null } },
  }),
  TextStyle,
  Color,
  Image.configure({ inline: true, allowBase64: true }),
  Letters,
  Media,
  kept('box', ['div', 'section', 'article', 'figure', 'figcaption', 'center'], { group: 'block', content: 'block+' }),
  kept('table', ['table'], { group: 'block', content: 'tablePart+', isolating: true }),
  kept('caption', ['caption'], { group: 'tablePart', content: 'inline*' }),
  kept('columns', ['colgroup'], { group: 'tablePart', content: 'column*' }),
  kept('column', ['col'], {}),
  kept('rows', ['tbody', 'thead', 'tfoot'], { group: 'tablePart', content: 'row+' }),
  kept('row', ['tr'], { content: 'cell*' }),
  kept('cell', ['td', 'th'], { content: 'block+', isolating: true }),
  Looks,
];

/**
 * A stored text as the editor takes it, without the break at the end of a line: that only gave an empty line its
 * height.
 */
export const openedHtml = (html: string) => safeHtml(html).replace(/<br\s*\/?>(?=<\/(p|h\d|li|td|th|div)>)/g, '');

/** What is in the editor, as texts are stored; nothing when it is empty. */
export function writtenHtml(editor: Editor): string {
  if (editor.isEmpty) return '';
  const holder = document.createElement('template');
  holder.innerHTML = editor.getHTML();
  const { content } = holder;
  // The editor keeps a line to write in below everything else.
  while (content.lastElementChild?.matches('p:empty')) content.lastElementChild.remove();
  for (const line of content.querySelectorAll('p')) {
    if (!line.hasChildNodes()) line.append(document.createElement('br'));
    // Cells and list items hold lines only in the editor.
    const others = [...(line.parentElement?.children ?? [])].filter(({ localName }) => localName === 'p');
    if (line.parentElement && others.length === 1 && !line.attributes.length) line.replaceWith(...line.childNodes);
  }
  return holder.innerHTML;
}
