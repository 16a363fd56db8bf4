import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

export const groupHeaderHeight = 40;

/** A group that was asked for in the menu: it stays on top while others grow, until the user scrolls on. */
interface Wanted {
  group: number;
  top: number;
  reached: boolean;
}

/** Links a menu to `count` groups that stand below each other: it scrolls to each, and tells which one is on top. */
export function useGroupMenu(count: number, height: number, scrollTo: (y: number) => void) {
  const [active, setActive] = useState(0);
  const [room, setRoom] = useState(0);
  const heights = useRef<number[]>([]);
  const wanted = useRef<Wanted>(undefined);
  const position = useRef(0);

  const topOf = (group: number) =>
    heights.current.slice(0, group).reduce((top, below) => top + groupHeaderHeight + below, 0);
  const show = () => {
    const tops = heights.current.map((_, group) => topOf(group));
    setActive(
      Math.max(
        0,
        tops.findLastIndex((top) => top <= position.current + 1),
      ),
    );
  };

  /** Called when a group has changed its height, or the room below the last one. */
  const settle = () => {
    const { current } = wanted;
    if (!current) return show();
    const top = topOf(current.group);
    if (current.reached && top === current.top) return;
    wanted.current = { ...current, top, reached: false };
    scrollTo(top);
  };

  return {
    active,
    /** What has to be free below the last group, so that it can come to the top as well. */
    room,
    open(group: number) {
      setActive(group);
      wanted.current = { group, top: topOf(group), reached: false };
      scrollTo(wanted.current.top);
    },
    /** Called when the user starts to scroll. */
    release() {
      wanted.current = undefined;
    },
    follow(y: number) {
      position.current = y;
      const { current } = wanted;
      if (current) {
        const isThere = Math.abs(y - current.top) < 2;
        if (isThere) current.reached = true;
        if (isThere || !current.reached) return;
        wanted.current = undefined;
      }
      show();
    },
    measure(group: number, { nativeEvent }: LayoutChangeEvent) {
      heights.current[group] = nativeEvent.layout.height;
      // Phones tell the height of all groups together before that of each.
      settle();
      if (group !== count - 1) return;
      const last = groupHeaderHeight + nativeEvent.layout.height;
      setRoom(topOf(group) + last > height ? Math.max(0, height - last) : 0);
    },
    settle,
  };
}
