import { useLayoutEffect, useRef } from 'react';
import type { Text } from 'react-native';
import { Txt, type TxtProps } from './Txt';

/** Browsers don't fit letters to a line by themselves. */
export function FitTxt({ children, ...props }: TxtProps) {
  const line = useRef<Text>(null);
  const fit = () => fitLetters(line.current as unknown as HTMLElement | null);
  useLayoutEffect(fit);
  return (
    <Txt {...props} ref={line} numberOfLines={1} onLayout={fit}>
      <span>{children}</span>
    </Txt>
  );
}

const smallest = 0.4;
const step = 0.05;

function fitLetters(line: HTMLElement | null) {
  const letters = line?.firstElementChild as HTMLElement | null | undefined;
  if (!line || !letters) return;
  letters.style.zoom = '';
  for (let zoom = 1 - step; zoom > smallest && widthOf(letters) > widthOf(line); zoom -= step)
    letters.style.zoom = String(zoom);
}

/** With its fractions: half a point too much already cuts the last letter. */
const widthOf = (element: HTMLElement) => element.getBoundingClientRect().width;
