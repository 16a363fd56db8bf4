/**
 * Hands an address to the system (the browser, the dialler); false when nothing there opens it. The user may still cancel
 * a call.
 */
export type OpenLink = (url: string) => Promise<boolean>;
