import { seoVariables } from './seoVariables';

const isVariable = (piece: string) => seoVariables.includes(piece);

/** The pieces of a text: words, and names of variables. */
export const piecesOf = (text = '') =>
  text
    .split(/[{}|]/)
    .map((piece) => piece.trim())
    .filter(Boolean)
    .map((piece) => ({ piece, isVariable: isVariable(piece) }));

/** Inserts a variable at the caret, or at the end where the caret isn't known, and moves the caret behind it. */
export function withVariable(text: string, caret: number | undefined, variable: string) {
  const key = `{${variable}}`;
  const before = caret === undefined ? text : text.slice(0, caret);
  const start = before || caret !== undefined ? `${before} ${key} ` : `${key} `;
  return { text: start + text.slice(before.length), caret: start.length };
}
