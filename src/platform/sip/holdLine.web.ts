/** A page stays as long as its tab. */
export const holdLine = () => () => {};
