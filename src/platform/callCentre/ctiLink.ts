import { setting } from '../settings';
import { repeat } from '../timer';
import { type CtiMsg, ctiLines, ctiText, readCtiMsg } from './ctiMessage';

interface CtiAgent {
  serverIp: string;
  agentName: string;
  agentPwd: string;
}

interface CtiEvents {
  onSignedIn(): void;
  /** Whatever the call centre tells beyond sign-in and keeping the line open. */
  onMessage(msg: CtiMsg): void;
  /** The link is over, or never came about; it doesn't come back by itself. */
  onLost(): void;
}

export interface CtiLink {
  /** Does nothing unless the agent is signed in. */
  send(cmd: string, properties?: Record<string, string>): void;
  /** Signs the agent off; nothing more is heard of this link. */
  close(): void;
}

const checkedEvery = 55_000;
const quietFor = 20_000;
/** After so many unanswered questions the line counts as dead. */
const patience = 10;

/** Signs an agent in at the call centre, over one web socket that carries a message a line. */
export function openCtiLink({ serverIp, agentName, agentPwd }: CtiAgent, events: CtiEvents): CtiLink {
  let on: CtiEvents | undefined = events;
  let signedIn = false;
  let sessionNo = '';
  let rest = '';
  let heardAt = Date.now();
  let unanswered = 0;

  const socket = open(`ws://${serverIp}:${setting('CTI_PORT') || '5008'}`);
  const end = () => {
    stopChecking();
    signedIn = false;
    on?.onLost();
    on = undefined;
  };

  const write = (text: string) => {
    if (socket?.readyState === WebSocket.OPEN) socket.send(text);
  };
  const send: CtiLink['send'] = (cmd, properties) => {
    if (signedIn) write(ctiText('request', cmd, properties, sessionNo));
  };
  const signIn = () =>
    write(ctiText('request', 'LOGIN', { username: agentName, passwd: agentPwd, busy_reason: '' }, sessionNo));

  const stopChecking = repeat(() => {
    if (Date.now() - heardAt <= quietFor) return;
    if (unanswered > patience) return socket?.close();
    heardAt = Date.now();
    unanswered += 1;
    send('KEEPALIVE', { data: '0' });
  }, checkedEvery);

  /** The first answer only gives the agent's session a number, under which it signs in again. */
  const answered = ({ request, info, sessionno }: CtiMsg) => {
    if (request === '200') {
      signedIn = true;
      on?.onSignedIn();
    } else if (request === '500' && info === 'sessionno is null' && !sessionNo && sessionno) {
      sessionNo = sessionno;
      signIn();
    } else socket?.close();
  };

  const hear = (msg: CtiMsg) => {
    const cmd = msg.cmd.toUpperCase();
    if (cmd === 'LOGIN') answered(msg);
    else if (cmd !== 'KEEPALIVE') on?.onMessage({ ...msg, cmd });
    else if (msg.type === 'request' && signedIn) write(ctiText('response', 'KEEPALIVE', { data: '1' }, sessionNo));
  };

  if (socket) {
    // Android can't close a socket before it is open.
    socket.onopen = () => (on ? signIn() : socket.close());
    socket.onclose = end;
    socket.onmessage = ({ data }) => {
      heardAt = Date.now();
      unanswered = 0;
      const received = ctiLines(rest, String(data));
      rest = received.rest;
      for (const line of received.lines) hear(readCtiMsg(line));
    };
  } else setTimeout(end);

  return {
    send,
    close() {
      on = undefined;
      send('LOGOUT');
      socket?.close();
      stopChecking();
    },
  };
}

/** Undefined for an invalid address: browsers throw then, and Android ends the app. */
function open(address: string): WebSocket | undefined {
  try {
    if (!URL.canParse(address)) throw new TypeError(`invalid address: ${address}`);
    return new WebSocket(address, 'fs-protool');
  } catch (error) {
    console.error('callCentre', error);
  }
}
