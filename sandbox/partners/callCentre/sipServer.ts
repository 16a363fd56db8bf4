/*
 * Speaks as much SIP over web sockets as it takes to register phones and ring them. Incoming
 * messages are sorted in `take`: responses go to the leg with their Call-ID, registrations are
 * checked against the account's password, and other requests except ACK are simply confirmed.
 * Sockets share the registered phones and the open legs, so a call can be started by account
 * alone. A leg passes from ringing to talking to over, or straight to over if it is refused or
 * given up.
 */
import { createHash, randomUUID } from 'node:crypto';
import type { WebSocket } from 'ws';

interface SipMessage {
  /** Of a request the method and the address, of a response "SIP/2.0" and the status code. */
  first: string;
  second: string;
  /** By their names in lower case; the first of each. */
  headers: Map<string, string>;
}

export interface SipLeg {
  hangUp(): void;
}

/**
 * What the exchange itself needs of a leg: `answered` takes the phone's responses, and `over`
 * forgets the leg without sending anything.
 */
interface Ringing extends SipLeg {
  answered(message: SipMessage): void;
  over(): void;
}

const realm = 'call-centre';
const md5 = (text: string) => createHash('md5').update(text).digest('hex');
/**
 * Responses need a tag in their To header, while one that the request already carries must stay as
 * it is.
 */
const tagged = (header = '') => (header.includes(';tag=') ? header : `${header};tag=${randomUUID()}`);

/** A telephone exchange: accounts register over a web socket with their passwords, and can then be rung. */
export function sipServer(passwordOf: (account: string) => string | undefined) {
  const phones = new Map<string, { socket: WebSocket; contact: string }>();
  const legs = new Map<string, Ringing>();

  function register(socket: WebSocket, { headers }: SipMessage, reply: (code: string, more?: string[]) => void) {
    const account = /sip:([^@]+)@/.exec(headers.get('to') ?? '')?.[1] ?? '';
    // A REGISTER without credentials ends here too. The phone takes the realm and nonce from this
    // answer and sends the request again with its digest.
    if (!isProven(headers.get('authorization') ?? '', account))
      return reply('401 Unauthorized', [
        `WWW-Authenticate: Digest realm="${realm}", nonce="${randomUUID()}", qop="auth"`,
      ]);
    const contact = headers.get('contact') ?? '';
    const leaves = headers.get('expires') === '0' || contact.includes('expires=0');
    // An account has one phone, the one registered last. A socket that has been replaced can't
    // sign off its successor, hence the comparison below.
    if (!leaves) phones.set(account, { socket, contact: /<([^>]+)>/.exec(contact)?.[1] ?? '' });
    else if (phones.get(account)?.socket === socket) phones.delete(account);
    reply('200 OK', leaves ? [] : [`Contact: ${contact}`]);
  }

  function isProven(authorization: string, account: string): boolean {
    // Reads a value with or without quotes. The word boundary keeps nonce from being found inside
    // cnonce.
    const part = (name: string) => new RegExp(`\\b${name}="?([^",]+)`).exec(authorization)?.[1] ?? '';
    const password = passwordOf(account);
    if (!password || part('username') !== account) return false;
    // Digest authentication hashes the account with its password, then the method with the
    // address, and joins both with the nonces and the counter. The phone does the same, so the
    // password itself isn't sent.
    const secret = md5(`${account}:${realm}:${password}`);
    const asked = md5(`REGISTER:${part('uri')}`);
    const [nonce, count, own] = [part('nonce'), part('nc'), part('cnonce')];
    return part('response') === md5(`${secret}:${nonce}:${count}:${own}:auth:${asked}`);
  }

  return {
    take(socket: WebSocket) {
      socket.on('message', (data) => {
        const message = read(String(data));
        const { first, headers } = message;
        const leg = legs.get(headers.get('call-id') ?? '');
        // Via, From, Call-ID and CSeq go back unchanged, because the phone matches a response to
        // its request by them.
        const reply = (code: string, more: string[] = []) =>
          socket.send(
            lines([
              `SIP/2.0 ${code}`,
              ...['via', 'from', 'call-id', 'cseq'].map((name) => `${name}: ${headers.get(name)}`),
              `to: ${tagged(headers.get('to'))}`,
              ...more,
            ]),
          );
        if (first === 'SIP/2.0') leg?.answered(message);
        else if (first === 'REGISTER') register(socket, message, reply);
        else if (first !== 'ACK') reply('200 OK');
        if (first === 'BYE') leg?.over();
      });
    },

    canRing: (account: string) => phones.has(account),

    /** Calls an account in somebody's name; nobody answers for one that isn't registered. */
    ring(account: string, from: string): SipLeg {
      const phone = phones.get(account);
      if (!phone) return { hangUp() {} };
      const { socket, contact } = phone;
      const id = randomUUID();
      const caller = `"${from}" <sip:${from}@call-centre>;tag=${randomUUID()}`;
      let callee = `<sip:${account}@call-centre>`;
      let state: 'ringing' | 'talking' | 'over' = 'ringing';
      // The turn numbers the requests of a call: ACK repeats the 1 of its INVITE, and BYE is 2.
      const send = (method: string, turn: number, body = '') =>
        socket.send(
          lines(
            [
              `${method} ${contact} SIP/2.0`,
              `Via: SIP/2.0/WS call-centre;branch=z9hG4bK${randomUUID()}`,
              'Max-Forwards: 70',
              `From: ${caller}`,
              `To: ${callee}`,
              `Call-ID: ${id}`,
              `CSeq: ${turn} ${method}`,
              'Contact: <sip:call-centre;transport=ws>',
              ...(body && ['Content-Type: application/sdp']),
            ],
            body,
          ),
        );
      const leg: Ringing = {
        answered({ second, headers }) {
          // Skips the answer to a BYE and provisional ones such as 180. Codes have three digits,
          // so comparing them as text gives the right order.
          if (!headers.get('cseq')?.endsWith('INVITE') || second < '200') return;
          // The phone has added its tag to this header, and later requests must carry it to belong
          // to the same call.
          callee = headers.get('to') ?? callee;
          // A refusal such as 486 is acknowledged as well, or the phone would keep repeating it.
          send('ACK', 1);
          if (second >= '300') return leg.over();
          // The caller hung up while the phone rang; the call can only be ended now that somebody has answered.
          if (state === 'over') send('BYE', 2);
          else state = 'talking';
        },
        over() {
          state = 'over';
          legs.delete(id);
        },
        hangUp() {
          // While the phone still rings nothing is sent and the leg stays in `legs`, so that a
          // later answer finds it and is met with a BYE.
          if (state === 'talking') {
            send('BYE', 2);
            leg.over();
          }
          state = 'over';
        },
      };
      legs.set(id, leg);
      send('INVITE', 1, offer);
      return leg;
    },
  };
}

function read(text: string): SipMessage {
  // The body after the blank line is dropped. "SIP/2.0 180 Ringing" gives "SIP/2.0" and "180".
  const [top = '', ...rest] = text.split('\r\n\r\n')[0]?.split('\r\n') ?? [];
  const [first = '', second = ''] = top.split(' ');
  const headers = new Map<string, string>();
  for (const line of rest) {
    const at = line.indexOf(':');
    const name = line.slice(0, at).toLowerCase();
    if (!headers.has(name)) headers.set(name, line.slice(at + 1).trim());
  }
  return { first, second, headers };
}

/**
 * The length counts bytes, not characters, and the empty entry makes the blank line that ends the
 * headers even without a body.
 */
const lines = (headers: string[], body = '') =>
  [...headers, `Content-Length: ${Buffer.byteLength(body)}`, '', body].join('\r\n');

/** A conversation without sound: nobody is at the address from which it would come. */
const offer = [
  'v=0',
  'o=call-centre 1 1 IN IP4 127.0.0.1',
  's=-',
  't=0 0',
  'm=audio 9 UDP/TLS/RTP/SAVPF 111',
  'c=IN IP4 0.0.0.0',
  'a=mid:0',
  'a=sendrecv',
  'a=rtcp-mux',
  'a=ice-ufrag:sandbox1',
  'a=ice-pwd:sandboxsandboxsandboxsandbox',
  `a=fingerprint:sha-256 ${Array(32).fill('5A').join(':')}`,
  'a=setup:actpass',
  'a=rtpmap:111 opus/48000/2',
  '',
].join('\r\n');
