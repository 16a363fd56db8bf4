import type { InfoRow } from './InfoList';

type Fact = (label: string, value?: InfoRow['value'], more?: Partial<InfoRow>) => InfoRow;

/** A row of an `InfoList` with a line of its own, or more if it is long. */
export const whole: Fact = (label, value, more) => ({ key: label, label, value, ...more });

/** One that takes half a line, beside another. */
export const half: Fact = (label, value, more) => whole(label, value, { width: '50%', ...more });
