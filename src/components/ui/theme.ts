import { Platform } from 'react-native';

export const colors = {
  primary: '#0090FF',
  bg1: '#74BEFF',
  bg2: '#A1D3FF',
  bg3: '#ECF7FF',
  bg4: '#E2F0FF',
  warning: '#FF6600',
  success: '#43D243',
  red: '#f00',
  successBg: '#E1FFE1',
  warningBg: '#FFF0E1',
  redBg: '#FFDCDC',
  c0: '#000',
  c3: '#333',
  c6: '#666',
  c9: '#999',
  cc: '#ccc',
  ce: '#eee',
  cf: '#fff',
  cf9: '#f9f9f9',
  cf6: '#f6f6f6',
  caf: '#afafaf',
  cd9: '#d9d9d9',
  bg: '#f6f6f6',
} as const;

export type Color = keyof typeof colors;

/** What deletes is red, wherever it stands. */
export const isDeletion = (label: string) => label.includes('删除');

/**
 * Android phones with a font of their own draw texts in it that React Native has measured in another one, and cut off
 * their ends. They keep to a font that is named, and that the build brings along.
 */
export const font = { fontFamily: Platform.OS === 'android' ? 'Roboto' : undefined };

export type FontSize = 36 | 30 | 26 | 24 | 22 | 20 | 18 | 16 | 14 | 12 | 10 | 8;

/** `raisedTab` is kept free at the end of a home tab: the middle one stands out above the tab bar. */
export const spacings = { page: 16, card: 10, gridGutter: 16, raisedTab: 32 } as const;

export const radii = { card: 10, sheet: 20 } as const;

/** From the lighter to the main blue: pill buttons and the raised tab. */
export const gradient = [colors.bg2, colors.primary] as const;

export const backdrop = 'rgba(0, 0, 0, 0.4)';
