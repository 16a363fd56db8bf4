import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

interface Part {
  key: string;
  tab?: string;
}

interface SectionTabsProps {
  /** All that stands on the page, from its top; the tabs show once the first part has gone. */
  parts: readonly Part[];
  /** The height of the area in which the page scrolls. */
  height: number;
  /** The height of what lies over the top of the page while it is scrolled. */
  covered: number;
  scrollTo(y: number): void;
}

/**
 * Milliseconds after the last scroll until the tab is marked, so that the tabs don't flicker while the page flies past.
 */
const pause = 20;
/**
 * The same after a tap on a tab: a page that was still moving the other way stops for a moment before it turns round.
 */
const turn = 200;
/** How long a busy phone may take to start scrolling after a tap on a tab. */
const flight = 1500;
/** For this long after a tap on a tab the page follows its section, which others push down as they load. */
const loading = 3000;

/**
 * Finds the sections of a long page and marks the one that is in sight. The parts stand one below the other without
 * gaps, so each starts where the heights of those before it end: a browser measures a part anew when it grows, but not
 * when it is only pushed down.
 */
export function useSectionTabs({ parts, height, covered, scrollTo }: SectionTabsProps) {
  const heights = useRef(new Map<string, number>());
  const position = useRef(0);
  const jump = useRef<{ key: string; time: number; stop: number }>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [activeTab, setActiveTab] = useState<string>();
  const [showTabs, setShowTabs] = useState(false);
  useEffect(() => () => clearTimeout(timer.current), []);

  /** How far the page is scrolled when a part has come up to what covers the top, or as near as it can. */
  const stops = () => {
    const heightOf = ({ key }: Part) => heights.current.get(key) ?? 0;
    const end = parts.reduce((sum, part) => sum + heightOf(part), 0) - height;
    let top = 0;
    return parts.map((part) => {
      const stop = top - covered;
      top += heightOf(part);
      return { ...part, stop, nearest: Math.min(stop, end) };
    });
  };

  const jumpTo = (wanted: string, time: number) => {
    const found = stops().find(({ key }) => key === wanted);
    if (!found || found.nearest === jump.current?.stop) return;
    jump.current = { key: wanted, time, stop: found.nearest };
    scrollTo(found.nearest);
  };
  const mark = () => {
    const all = stops();
    const wanted = all.find(({ key }) => key === jump.current?.key);
    // The last sections never come up to the top, and yet it was them that the user asked for.
    if (wanted && Math.abs(wanted.nearest - position.current) <= 2) return;
    jump.current = undefined;
    const reached = all.filter(({ tab, stop }) => tab && stop <= position.current + 2);
    setActiveTab(reached.at(-1)?.key);
  };
  const markSoon = () => {
    clearTimeout(timer.current);
    const wait = jump.current ? Math.max(turn, jump.current.time + flight - Date.now()) : pause;
    timer.current = setTimeout(mark, wait);
  };

  return {
    activeTab: activeTab ?? parts.find(({ tab }) => tab)?.key,
    showTabs,
    measure: (key: string) => (event: LayoutChangeEvent) => {
      heights.current.set(key, event.nativeEvent.layout.height);
      if (jump.current && Date.now() - jump.current.time < loading) jumpTo(jump.current.key, jump.current.time);
      markSoon();
    },
    onScroll(y: number) {
      position.current = y;
      const first = stops().find(({ tab }) => tab);
      const start = Math.max(heights.current.get(parts[0]?.key ?? '') ?? 0, first?.stop ?? Number.POSITIVE_INFINITY);
      // Exactly there, where a tap on the first tab leads, the tabs stay as they are.
      if (Math.abs(y - start) > 2) setShowTabs(y > start);
      markSoon();
    },
    openTab(key: string) {
      setActiveTab(key);
      jump.current = undefined;
      jumpTo(key, Date.now());
      // Else what was scrolled just before the tap would mark its own section.
      markSoon();
    },
  };
}
