import { createContext, type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions } from 'react-native';
import { setting } from '@/platform/settings';

/** The layouts have room for texts up to this scale. */
const largest = 1.3;

const TextScale = createContext(1);

/** Enlarges all texts below it as the phone's user has set; in a browser the setting `TEXT_SCALE` does. */
export function TextScaleProvider({ children }: { children: ReactNode }) {
  const { fontScale } = useWindowDimensions();
  const scale = Number(setting('TEXT_SCALE')) || fontScale;
  return <TextScale value={Math.min(scale, largest)}>{children}</TextScale>;
}

/** A picture that is sent away looks the same whoever made it: its texts keep the size that they are designed with. */
export const DesignedTexts = ({ children }: { children: ReactNode }) => <TextScale value={1}>{children}</TextScale>;

/** How much larger texts are drawn than designed: for what must be as high as their lines. */
export const useTextScale = () => useContext(TextScale);

/**
 * The style of a text in the user's size. React Native would enlarge it by itself, but on Android its upper limit holds
 * for letters only: the height of lines would grow without one.
 */
export function useTextStyle(style: StyleProp<TextStyle>, scales = true): StyleProp<TextStyle> {
  const scale = useTextScale();
  if (scale === 1 || !scales) return style;
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  return [
    style,
    fontSize ? { fontSize: fontSize * scale } : null,
    lineHeight ? { lineHeight: lineHeight * scale } : null,
  ];
}
