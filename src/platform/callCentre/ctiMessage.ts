import { XMLParser } from 'fast-xml-parser';
import { setting } from '../settings';

/** Elements of a message hold a text or further elements. */
type CtiValue = string | { [name: string]: CtiValue };

/** One message of the call centre. A line that can't be read is a message without a command. */
export interface CtiMsg {
  /** A request expects an answer. */
  type?: 'request' | 'response';
  cmd: string;
  /** Only answers have these: the result, "200" for success, and what it says about it. */
  request: string;
  info: CtiValue;
  /** Only the answer to LOGIN has one: the number under which the agent's further messages go. */
  sessionno: string;
  username: string;
  /** Everything else in the body, in the order received. */
  properties: Map<string, CtiValue>;
}

const version = 'FLASH CTILINK COMPONENT V1.1';

const element = (name: string, value: string) => `<${name}>${value}</${name}>`;

/** Nothing is escaped: the call centre takes values as they stand. */
export function ctiText(
  type: 'request' | 'response',
  cmd: string,
  properties: Record<string, string> = {},
  sessionNo = '',
): string {
  const now = String(Math.floor(Date.now() / 1000) * 1000);
  const fixed = { cmd, ts: now, gatewaydn: '', no: now, version };
  const parts = [...Object.entries(fixed), ...Object.entries(properties)];
  const body = element('body', parts.map(([name, value]) => element(name, value)).join(''));
  const head = element('sign', setting('CTI_SIGN')) + element('session_no', sessionNo);
  const text = element(type, `${head}${element('length', String(body.length))}${body}`);
  // Only requests end their line.
  return type === 'request' ? `${text}\n` : text;
}

/** The stream is cut anywhere: whole lines, and the rest that waits for what comes next. */
export function ctiLines(rest: string, received: string): { lines: string[]; rest: string } {
  const pieces = `${rest}${received}`.split('\n');
  const last = pieces.pop() ?? '';
  return { lines: pieces.filter(Boolean), rest: last };
}

/** Numbers stay texts: phones begin with zeros. */
const parser = new XMLParser({ parseTagValue: false, ignoreAttributes: true, trimValues: false });

/** Elements that are no properties, by their names in small letters. */
const fields = new Set('cmd no ts gatewaydn version request sessionno username passwd busyreason salt info'.split(' '));

export function readCtiMsg(line: string): CtiMsg {
  const { request, response } = parsed(line);
  const root = request ?? response;
  const body = typeof root === 'object' && typeof root.body === 'object' ? root.body : {};
  const own = new Map<string, CtiValue>();
  const properties = new Map<string, CtiValue>();
  for (const [name, value] of Object.entries(body)) {
    const field = name.toLowerCase();
    if (fields.has(field)) own.set(field, value);
    else properties.set(name, value);
  }
  const textOf = (field: string) => {
    const value = own.get(field);
    return typeof value === 'string' ? value : '';
  };
  const answer = response === undefined ? undefined : 'response';
  return {
    type: request === undefined ? answer : 'request',
    cmd: textOf('cmd'),
    request: textOf('request'),
    info: own.get('info') ?? '',
    sessionno: textOf('sessionno'),
    username: textOf('username'),
    properties,
  };
}

function parsed(line: string): Record<string, CtiValue | undefined> {
  // A message defines no entities of its own.
  if (line.includes('<!DOCTYPE')) return {};
  try {
    return parser.parse(line);
  } catch {
    return {};
  }
}

/** A property as a text; elements within it as JSON. */
export function propertyOf({ properties }: CtiMsg, name: string): string {
  const value = properties.get(name) ?? '';
  return typeof value === 'string' ? value : JSON.stringify(value);
}
