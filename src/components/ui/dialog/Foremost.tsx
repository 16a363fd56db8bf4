import { type ReactNode, useEffect, useState } from 'react';

const outlets: ((content: ReactNode) => void)[] = [];
let foremost: ReactNode = null;

function place() {
  for (const [i, draw] of outlets.entries()) draw(i === outlets.length - 1 ? foremost : null);
}

/** Draws its content above every screen and every open dialog, wherever it stands itself; there is one at a time. */
export function Foremost({ children }: { children: ReactNode }) {
  useEffect(() => {
    foremost = children;
    place();
  }, [children]);
  useEffect(
    () => () => {
      foremost = null;
      place();
    },
    [],
  );
  return null;
}

/**
 * Where that content is drawn. The root has an outlet and so has every open dialog, since nothing of the root can lie
 * above a dialog of the system; the newest shows it.
 */
export function ForemostOutlet() {
  const [content, draw] = useState<ReactNode>(null);
  useEffect(() => {
    outlets.push(draw);
    place();
    return () => {
      outlets.splice(outlets.indexOf(draw), 1);
      place();
    };
  }, []);
  return content;
}
