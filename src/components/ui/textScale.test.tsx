/*
 * Checks that texts and inputs follow the phone's font scale up to the limit, while a text that
 * opts out keeps its size. `shownAt` sets the scale, renders one of each kind and returns their
 * font size and line height.
 */
import { render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import { Txt } from './Txt';
import { TxtInput } from './TxtInput';
import { TextScaleProvider } from './textScale';

/**
 * The window has to be set before rendering, as the provider reads the font scale from it.
 */
const shownAt = (fontScale: number) => {
  const window = { width: 360, height: 640, scale: 2, fontScale };
  Dimensions.set({ window, screen: window });
  render(
    <TextScaleProvider>
      <Txt size={10} style={{ lineHeight: 20 }}>
        text
      </Txt>
      <Txt size={10} allowFontScaling={false}>
        drawing
      </Txt>
      <TxtInput placeholder="input" style={{ fontSize: 10 }} />
    </TextScaleProvider>,
  );
  return [screen.getByText('text'), screen.getByText('drawing'), screen.getByPlaceholderText('input')].map(
    ({ props }) => {
      // The system would enlarge it once more.
      expect(props.allowFontScaling).toBe(false);
      // Styles may be nested arrays in which later entries win, so they are flattened to get the
      // size that counts.
      const { fontSize, lineHeight } = StyleSheet.flatten(props.style);
      return [fontSize, lineHeight];
    },
  );
};

test.each([
  [0.85, [8.5, 17], [8.5, undefined]],
  [1, [10, 20], [10, undefined]],
  [1.15, [11.5, 23], [11.5, undefined]],
  [2, [13, 26], [13, undefined]],
])('texts of a phone set to %d times their size', (fontScale, text, input) => {
  expect(shownAt(fontScale)).toEqual([text, [10, 15], input]);
});
