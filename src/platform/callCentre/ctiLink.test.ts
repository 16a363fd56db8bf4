/*
 * Drives `openCtiLink` against a fake socket and fake timers, without any network. The tests play
 * the call centre: `receive` feeds answers in, `sent` lists the commands that went out, and the
 * mocks in `events` show what the link's owner is told. The newest fake socket is in `opened`, so
 * a test must open a link before it uses these helpers.
 */
import { openCtiLink } from './ctiLink';
import { readCtiMsg } from './ctiMessage';

// The port reads as empty, so the link falls back to 5008, which the first test expects in the
// address.
jest.mock('../settings', () => ({ setting: (name: string) => (name === 'CTI_SIGN' ? 'SIGN==' : '') }));

class FakeSocket {
  /**
   * The link compares `readyState` with `WebSocket.OPEN`, and this class stands in for
   * `WebSocket`. Without this constant nothing would be sent.
   */
  static OPEN = 1;
  readyState = 1;
  sent: string[] = [];
  onopen = () => {};
  onclose = () => {};
  onmessage = (_event: { data: string }) => {};
  constructor(
    readonly address: string,
    readonly protocol: string,
  ) {
    opened = this;
  }
  send = (text: string) => this.sent.push(text);
  /**
   * Calls `onclose` at once, where a real socket tells it later, so tests can check `onLost` right
   * after a close.
   */
  close = () => {
    this.readyState = 3;
    this.onclose();
  };
}
let opened: FakeSocket;
const RealSocket = globalThis.WebSocket;

// The timers must be fake before a link opens, since opening starts its regular check and reads
// the clock.
beforeEach(() => {
  jest.useFakeTimers();
  globalThis.WebSocket = FakeSocket as never;
});
afterEach(() => {
  globalThis.WebSocket = RealSocket;
  jest.useRealTimers();
});

const agent = { serverIp: 'cc.example', agentName: 'agent1', agentPwd: 'secret' };
const events = { onSignedIn: jest.fn(), onMessage: jest.fn(), onLost: jest.fn() };
beforeEach(() => jest.clearAllMocks());

/**
 * The line break at the end matters: the link holds back a line until its end has come.
 */
const receive = (root: string, fields: Record<string, string>) => {
  const body = Object.entries(fields).map(([name, value]) => `<${name}>${value}</${name}>`);
  opened.onmessage({ data: `<${root}><body>${body.join('')}</body></${root}>\n` });
};
const sent = () => opened.sent.map((line) => readCtiMsg(line).cmd);

/**
 * The full handshake: the first answer gives the number S7, the second accepts the agent.
 */
const signIn = () => {
  const link = openCtiLink(agent, events);
  opened.onopen();
  receive('response', { cmd: 'LOGIN', request: '500', sessionno: 'S7', info: 'sessionno is null' });
  receive('response', { cmd: 'LOGIN', request: '200' });
  return link;
};

// The first MONITOR goes out before the sign-in and is dropped, so just two LOGINs are sent by
// then. The answer in small letters counts as well. LOGOUT still goes out on closing, but `onLost`
// stays silent because `close` drops the events first.
test('an agent signs in under the number that the first answer gives, and only then orders anything', () => {
  const link = openCtiLink(agent, events);
  expect(opened).toMatchObject({ address: 'ws://cc.example:5008', protocol: 'fs-protool' });
  opened.onopen();
  link.send('MONITOR', { data: '1' });
  receive('response', { cmd: 'LOGIN', request: '500', sessionno: 'S7', info: 'sessionno is null' });
  expect(sent()).toEqual(['LOGIN', 'LOGIN']);
  expect(opened.sent[1]).toContain('<session_no>S7</session_no>');
  receive('response', { cmd: 'login', request: '200' });
  expect(events.onSignedIn).toHaveBeenCalledTimes(1);
  link.send('MONITOR', { data: '1' });
  receive('request', { cmd: 'onStatus', status: '3' });
  expect(events.onMessage).toHaveBeenCalledWith(expect.objectContaining({ cmd: 'ONSTATUS' }));
  link.close();
  expect(sent().slice(2)).toEqual(['MONITOR', 'LOGOUT']);
  expect(events.onLost).not.toHaveBeenCalled();
});

test.each([
  ['refuses the agent', () => receive('response', { cmd: 'LOGIN', request: '401' })],
  ['can’t be reached', () => opened.close()],
  [
    'never takes the number that it gave',
    () => {
      // S1 is taken and leads to a second LOGIN. S2 comes when a number is already set, so the
      // link closes instead of trying forever.
      for (const sessionno of ['S1', 'S2']) {
        receive('response', { cmd: 'LOGIN', request: '500', sessionno, info: 'sessionno is null' });
      }
    },
  ],
])('tells once when the call centre %s', (_case, fail) => {
  openCtiLink(agent, events);
  fail();
  expect(events.onLost).toHaveBeenCalledTimes(1);
});

test('an address that can’t be read is told as a lost link, and never opened', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const before = opened;
  openCtiLink({ ...agent, serverIp: '' }, events);
  // Without a socket the loss is told from a timeout, after the caller has got its link; this runs
  // it.
  jest.runOnlyPendingTimers();
  expect(opened).toBe(before);
  expect(events.onLost).toHaveBeenCalledTimes(1);
});

test('an agent who leaves while the line opens isn’t signed in afterwards', () => {
  const link = openCtiLink(agent, events);
  // As on Android: what isn't open yet can't be closed.
  const { close } = opened;
  opened.close = () => {};
  link.close();
  opened.close = close;
  opened.onopen();
  expect(opened).toMatchObject({ sent: [], readyState: 3 });
});

// Each check after 55 seconds of silence sends one question. After 11 checks there are 11
// questions plus the answer given above, hence 12. The twelfth check finds 11 unanswered, more
// than the 10 allowed, and closes the line.
test('a line is kept open from both ends, and given up when it stays silent', () => {
  signIn();
  receive('request', { cmd: 'KEEPALIVE', data: '0' });
  expect(opened.sent.at(-1)).toMatch(/^<response>.*<data>1<\/data><\/body><\/response>$/);
  jest.advanceTimersByTime(11 * 55_000);
  expect(sent().filter((cmd) => cmd === 'KEEPALIVE')).toHaveLength(12);
  expect(events.onLost).not.toHaveBeenCalled();
  jest.advanceTimersByTime(55_000);
  expect(events.onLost).toHaveBeenCalledTimes(1);
});
