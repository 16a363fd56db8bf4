import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import type { Storage } from './types';

/** Android can't read a row above 2 MB, and a letter takes up to 3 bytes: what is longer goes on in further rows. */
const rowLength = 500_000;
const rowName = (key: string, row: number) => (row ? `${key}+${row}` : key);

/** The last row is empty: it ends the text, also where a longer one stood before. */
function rowsOf(key: string, text: string): [name: string, part: string][] {
  const rows: [string, string][] = [];
  for (let from = 0; from < text.length; ) {
    const end = from + rowLength;
    // A character of two units, such as an emoji, isn't cut in half.
    const isCut = /[\uD800-\uDBFF]/.test(text.charAt(end - 1));
    const part = text.slice(from, isCut ? end - 1 : end);
    rows.push([rowName(key, rows.length), part]);
    from += part.length;
  }
  return [...rows, [rowName(key, rows.length), '']];
}

export const storage: Storage = {
  async get(key) {
    const first = await AsyncStorage.getItem(key);
    let text = first ?? '';
    for (let row = 1, part = first; part; row++) {
      part = await AsyncStorage.getItem(rowName(key, row));
      text += part ?? '';
    }
    return first === null ? null : text;
  },
  set: (key, value) => AsyncStorage.multiSet(rowsOf(key, value)),
  async remove(key) {
    const names = await AsyncStorage.getAllKeys();
    await AsyncStorage.multiRemove(names.filter((name) => name === key || name.startsWith(`${key}+`)));
  },
};

/** On iOS also read while the phone is locked: a notification or a move may start the app then. */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** The system's key store. */
export const secrets: Storage = {
  get: (key) => SecureStore.getItemAsync(key),
  set: (key, value) => SecureStore.setItemAsync(key, value, options),
  remove: (key) => SecureStore.deleteItemAsync(key),
};
