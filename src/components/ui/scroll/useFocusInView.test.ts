/*
 * Checks how far `useFocusInView` scrolls when its area changes height, with plain objects in
 * place of native views. Each case lays the area out once, focuses a box, lays it out again and
 * compares the calls of `scrollTo`. That order matters: the hook compares a height with the one
 * before it and needs to know which box got the focus.
 */
import { renderHook } from '@testing-library/react-native';
import {
  type FocusEvent,
  type HostInstance,
  type LayoutChangeEvent,
  Platform,
  type ScrollViewInstance,
  TextInput,
} from 'react-native';
import { useFocusInView } from './useFocusInView';

const elementAt = (top: number, bottom: number, scrollTop = 0) =>
  ({ getBoundingClientRect: () => ({ top, bottom }), scrollTop }) as HostInstance;

/**
 * The area spans 100 to 500 after shrinking to 400. In the first case the box ends at 640, so 140
 * plus the card spacing is hidden; the expected 250 is the old offset 100 plus 150, which takes
 * that spacing to be 10. The high box moves only by 150 - 100 = 50, its top's distance from the
 * area's top.
 */
const cases: [about: string, box: [number, number], heights: [number, number], offset: number | undefined][] = [
  ['a box that the keyboard would cover', [600, 640], [700, 400], 250],
  ['a box that is in view already', [300, 340], [700, 400], undefined],
  ['a box that is higher than the room', [150, 900], [700, 400], 150],
  ['an area that gets higher', [600, 640], [400, 700], undefined],
];

test.each(cases)('%s', (_, place, [before, after], offset) => {
  // On any other platform the hook returns undefined, the optional calls below do nothing, and the
  // cases without an offset would pass untested.
  jest.replaceProperty(Platform, 'OS', 'ios');
  const scrollTo = jest.fn();
  // One object serves as focus target and as focused input, since the hook compares the two by
  // identity.
  const box = elementAt(...place);
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(box);
  const { result } = renderHook(() => useFocusInView({ current: { scrollTo } as unknown as ScrollViewInstance }));
  // The area begins 100 below the screen's edge, and is scrolled by 100.
  const layOut = (height: number) =>
    result.current?.onLayout({
      currentTarget: elementAt(100, 100 + height, 100),
      nativeEvent: { layout: { height } },
    } as LayoutChangeEvent);

  layOut(before);
  result.current?.onFocus({ target: box } as FocusEvent);
  layOut(after);
  expect(scrollTo.mock.calls).toEqual(offset === undefined ? [] : [[{ y: offset }]]);
});
