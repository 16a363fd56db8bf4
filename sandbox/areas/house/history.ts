import type { HouseLog } from '@/api/record/house/houseLog';
import { readList } from '@/api/value/readJson';
import { records } from '../../backend/records';
import type { Employee, Firm } from '../../firm';
import { randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { dictionaryName } from '../setting/dictionary';

/** A value that somebody gave a record; it stays known when another has taken its place. */
export interface Contribution {
  id: string;
  field: string;
  value: string;
  createId: string;
  createTime: string;
}

interface History {
  /** The newest first, like the log. */
  contributions: Contribution[];
  log: HouseLog[];
}

/** What is remembered of the changes to one kind of record. */
export interface HistoryRules<Row> {
  /** What people call the fields whose values are remembered. */
  labels: { [Field in keyof Row]?: string };
  /** Fields that mean something only together: a change of one gives them all. */
  together?: readonly (keyof Row)[];
  /** What identifies the items in a field that holds more than ids or texts joined by "|". */
  items?: { [Field in keyof Row]?: (content: string) => string[] };
  /** Who had entered a field when the firm was opened. */
  writerOf(field: keyof Row, row: Row, firm: Firm, random: () => number): string | undefined;
}

const histories = records(() => new Map<string, History>());

/** Each value in a field. */
export function valuesIn<Row extends object>(
  row: Partial<Row>,
  field: keyof Row,
  { items }: HistoryRules<Row>,
): string[] {
  const content = row[field];
  if (content === undefined || content === null || content === '') return [];
  const text = Array.isArray(content) ? content.join('|') : String(content);
  return (items?.[field]?.(text) ?? text.split('|')).filter(Boolean);
}

const fieldsOf = <Row>({ labels }: HistoryRules<Row>) => Object.keys(labels) as (keyof Row & string)[];

/** The history of a record. If it was there from the start, several people entered its values at different times. */
export function historyOf<Row extends object>(no: string, row: Row, rules: HistoryRules<Row>, firm: Firm): History {
  const known = histories(firm).get(no);
  if (known) return known;
  const random = randomBy(`history ${no}`);
  const { createTime } = row as { createTime?: string };
  const since = new Date(createTime ?? firm.openedAt).getTime();
  const contributions: Contribution[] = [];
  const work = new Map<string, HouseLog & { fields: string[] }>();
  for (const field of fieldsOf(rules)) {
    const createId = rules.writerOf(field, row, firm, random);
    const values = valuesIn(row, field, rules);
    if (!createId || !values.length) continue;
    const done = work.get(createId) ?? {
      id: firm.newId('LG'),
      createId,
      createTime: timeText(since + random() * (firm.openedAt - since)),
      fields: [],
    };
    work.set(createId, done);
    done.fields.push(rules.labels[field] ?? field);
    for (const value of values)
      contributions.push({ id: firm.newId('CB'), field, value, createId, createTime: done.createTime ?? '' });
  }
  const log = [...work.values()]
    .map(({ fields, ...done }): HouseLog => ({ ...done, remarks: `填写了${fields.join('、')}` }))
    .toSorted((a, b) => (b.createTime ?? '').localeCompare(a.createTime ?? ''));
  const made = { contributions, log };
  histories(firm).set(no, made);
  return made;
}

/** Writes to a record, and remembers who gave it which values. */
export function change<Row extends object>(
  { no, row, rules }: Changeable<Row>,
  given: Partial<Row>,
  user: Employee,
  firm: Firm,
) {
  const { contributions, log } = historyOf(no, row, rules, firm);
  const now = timeText();
  const after = { ...row, ...given };
  const contribute = (field: keyof Row, value: string) =>
    contributions.unshift({
      id: firm.newId('CB'),
      field: String(field),
      value,
      createId: user.employeeId,
      createTime: now,
    });

  const remarks: string[] = [];
  let isWhole = false;
  for (const field of fieldsOf(rules).filter((one) => one in given)) {
    const [before, values] = [valuesIn(row, field, rules), valuesIn(after, field, rules)];
    if (before.join('|') === values.join('|')) continue;
    const added = values.filter((one) => !before.includes(one));
    const removed = before.filter((one) => !values.includes(one));
    remarks.push(
      rules.items?.[field]
        ? `${rules.labels[field]}新增${added.length}项、减少${removed.length}项`
        : `${rules.labels[field]}由${told(before, firm)}改为${told(values, firm)}`,
    );
    if (rules.together?.includes(field)) isWhole = true;
    else for (const value of added) contribute(field, value);
  }
  if (isWhole) for (const field of rules.together ?? []) contribute(field, valuesIn(after, field, rules).join('|'));
  if (remarks.length) log.unshift(logOf(remarks.join('；'), user, firm));
  Object.assign(row, given, { updateTime: now });
}

interface Changeable<Row> {
  no: string;
  row: Row;
  rules: HistoryRules<Row>;
}

const told = (values: string[], firm: Firm) =>
  values.map((one) => dictionaryName(one, firm)?.name ?? one).join('、') || '空';

export const logOf = (remarks: string, { employeeId }: Employee, firm: Firm): HouseLog => ({
  id: firm.newId('LG'),
  createId: employeeId,
  createTime: timeText(),
  remarks,
});

/** The values that an employee's company gave, by field. */
export function givenBy({ companyId }: Employee, { contributions }: History, firm: Firm): Record<string, string[]> {
  const colleagues = new Set(firm.employees.flatMap((one) => (one.companyId === companyId ? [one.employeeId] : [])));
  const given: Record<string, string[]> = {};
  for (const { field, value, createId } of contributions)
    if (colleagues.has(createId)) given[field] = [...(given[field] ?? []), value];
  return given;
}

/** For `HistoryRules`: what identifies the items of a list that a field holds as JSON text. */
export const itemsBy =
  <Item>(nameOf: (item: Item) => string | undefined) =>
  (content: string) =>
    readList<Item>(content).map((item) => nameOf(item) ?? '');
