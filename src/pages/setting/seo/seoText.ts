import { seoVariables } from './seoVariables';

const isVariable = (piece: string) => seoVariables.includes(piece);

/** What is read of a text: its words, and the names of what the page puts in. */
export const piecesOf = (text = '') =>
  text
    .split(/[{}|]/)
    .map((piece) => piece.trim())
    .filter(Boolean)
    .map((piece) => ({ piece, isVariable: isVariable(piece) }));

/** A variable at the caret, or at the end while nobody knows of one; the caret goes behind it. */
export function withVariable(text: string, caret: number | undefined, variable: string) {
  const key = `{${variable}}`;
  const before = caret === undefined ? text : text.slice(0, caret);
  const start = before || caret !== undefined ? `${before} ${key} ` : `${key} `;
  return { text: start + text.slice(before.length), caret: start.length };
}
