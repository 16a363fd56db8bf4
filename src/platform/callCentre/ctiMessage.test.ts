/*
 * Pins down the exact text that `ctiText` writes, how `ctiLines` cuts the stream into lines, and
 * what `readCtiMsg` makes of a line, readable or not. The tables hold one case a row, and the
 * helpers build the parts that all written messages share.
 */
import { ctiLines, ctiText, readCtiMsg } from './ctiMessage';

jest.mock('../settings', () => ({ setting: () => 'SIGN==' }));

// The 987 milliseconds are there to be cut off: `ts` and `no` are expected in whole seconds,
// ending in 000.
beforeEach(() => jest.useFakeTimers({ now: 1_700_000_000_987 }));
afterEach(() => jest.useRealTimers());

/**
 * `length` counts the body with its own tags, in characters and not in bytes, so 您好 adds 2.
 */
const head = (length: number, session = '') =>
  `<sign>SIGN==</sign><session_no>${session}</session_no><length>${length}</length>`;
const fixed = (cmd: string) =>
  `<cmd>${cmd}</cmd><ts>1700000000000</ts><gatewaydn></gatewaydn><no>1700000000000</no>` +
  '<version>FLASH CTILINK COMPONENT V1.1</version>';

// The expected text is put together from the row's body, session and root. The last column is the
// line's end, which requests have and responses lack.
test.each([
  ['a command', () => ctiText('request', 'HANGUP'), `<body>${fixed('HANGUP')}</body>`, '', 'request', '\n'],
  [
    'properties in their order, Chinese letters counted once each',
    () => ctiText('request', 'SENDMSG', { Uuid: '9', data: '您好' }, 'S7'),
    `<body>${fixed('SENDMSG')}<Uuid>9</Uuid><data>您好</data></body>`,
    'S7',
    'request',
    '\n',
  ],
  [
    'an answer, which doesn’t end its line',
    () => ctiText('response', 'KEEPALIVE', { data: '1' }),
    `<body>${fixed('KEEPALIVE')}<data>1</data></body>`,
    '',
    'response',
    '',
  ],
])('writes %s', (_case, text, body, session, root, end) =>
  expect(text()).toBe(`<${root}>${head(body.length, session)}${body}</${root}>${end}`),
);

// The columns are the rest kept so far, the text received, the whole lines and the new rest. In
// the second row `<re` and `quest/>` join into one line, while `<res` waits for more.
test.each([
  ['two messages in one text', '', 'a\nb\n', ['a', 'b'], ''],
  ['a message cut in two', '<re', 'quest/>\n<res', ['<request/>'], '<res'],
  ['no end yet', 'a', 'b', [], 'ab'],
  ['empty lines', '', '\n\na\n\n', ['a'], ''],
])('the stream: %s', (_case, rest, received, lines, left) =>
  expect(ctiLines(rest, received)).toEqual({ lines, rest: left }),
);

/**
 * What an unreadable line gives; the rows below name just the fields that differ from it.
 */
const nothing = { type: undefined, cmd: '', request: '', info: '', sessionno: '', username: '', properties: new Map() };

// Known fields match in any case and stay out of `properties`: `busyReason` is dropped, whereas
// `busy_reason`, with its underscore, is kept. The document type is turned away before parsing, so
// `&a;` is not resolved.
test.each([
  [
    'names in any case, numbers as texts',
    '<response><sign>x</sign><body><CMD>LOGIN</CMD><Request>500</Request><SessionNo>007</SessionNo>' +
      '<Info>sessionno is null</Info><busyReason>a</busyReason><busy_reason>b</busy_reason></body></response>',
    {
      type: 'response',
      cmd: 'LOGIN',
      request: '500',
      sessionno: '007',
      info: 'sessionno is null',
      properties: new Map([['busy_reason', 'b']]),
    },
  ],
  [
    'elements within elements',
    '<request><body><cmd>ONMONITORMSG</cmd><caller>051266180101</caller>' +
      '<msg><text>三房 & 两厅</text><no>1</no></msg></body></request>',
    {
      type: 'request',
      cmd: 'ONMONITORMSG',
      properties: new Map<string, unknown>([
        ['caller', '051266180101'],
        ['msg', { text: '三房 & 两厅', no: '1' }],
      ]),
    },
  ],
  ['a text', 'KEEPALIVE', {}],
  ['another root', '<event><body><cmd>LOGIN</cmd></body></event>', {}],
  ['broken XML', '<request><body', {}],
  ['a document type', '<!DOCTYPE r [<!ENTITY a "b">]><request><body><cmd>&a;</cmd></body></request>', {}],
  ['an empty line', '', {}],
])('reads %s', (_case, line, told) => expect(readCtiMsg(line)).toEqual({ ...nothing, ...told }));
