import { useLayoutEffect, useRef } from 'react';
import type { TextInstance } from 'react-native';
import { Txt, type TxtProps } from './Txt';

/** Browsers don't fit letters to a line by themselves. */
export function FitTxt({ children, ...props }: TxtProps) {
  const line = useRef<TextInstance>(null);
  const fit = () => fitLetters(line.current as unknown as HTMLElement | null);
  useLayoutEffect(fit);
  return (
    <Txt {...props} ref={line} numberOfLines={1} onLayout={fit}>
      <span>{children}</span>
    </Txt>
  );
}

const smallest = 0.4;

function fitLetters(line: HTMLElement | null) {
  const letters = line?.firstElementChild as HTMLElement | null | undefined;
  if (!line || !letters) return;
  let zoom = 1;
  letters.style.zoom = '';
  // Letters don't shrink quite as much as they are told to: most need one step, some a second.
  while (zoom > smallest && widthOf(letters) > widthOf(line)) {
    zoom = Math.max(smallest, Math.min(zoom - 0.02, (zoom * widthOf(line)) / widthOf(letters)));
    letters.style.zoom = String(zoom);
  }
}

/** With its fractions: half a point too much already cuts the last letter. */
const widthOf = (element: HTMLElement) => element.getBoundingClientRect().width;
