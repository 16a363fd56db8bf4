/** A text of a creative as it reads: wildcards stand in braces. */
export const withoutBraces = (text = '') => text.replace(/[{}]/g, '');
