import { getStringAsync, setStringAsync } from 'expo-clipboard';

/** Puts a text on the clipboard. */
export const copyText = (text: string) => void setStringAsync(text).catch((error) => console.error('clipboard', error));

/** What is on the clipboard; empty too when the user doesn't let the app read it. */
export const pastedText = () =>
  getStringAsync().catch((error) => {
    console.log('clipboard', error);
    return '';
  });
