import { Children, createElement, Fragment, type ReactNode } from 'react';

const hyphened = /(\d[\d.]*(?:-\d[\d.]*)+)/;
const style = { whiteSpace: 'nowrap' } as const;

function keepWhole(text: ReactNode): ReactNode {
  if (typeof text !== 'string' || !hyphened.test(text)) return text;
  const parts = text.split(hyphened).map((part, i) => (i % 2 ? createElement('span', { style }, part) : part));
  return createElement(Fragment, undefined, ...parts);
}

/** Browsers, unlike phones, would break a line after each hyphen of a date or of a range. */
export const wholeDates = (children: ReactNode): ReactNode =>
  Array.isArray(children) ? Children.map(children, keepWhole) : keepWhole(children);
