import { setStringAsync } from 'expo-clipboard';

/** Puts a text on the clipboard. */
export const copyText = (text: string) => void setStringAsync(text).catch((error) => console.error('clipboard', error));
