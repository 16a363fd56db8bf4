/** Hands an address to the system (the browser, the dialler); false when nothing there opens it. */
export type OpenLink = (url: string) => Promise<boolean>;
