/*
 * Lets agents listen to the robots' calls and step in. A socket with the protocol `sip` goes to
 * the telephone exchange, and any other exchanges lines of text here. Signing in adds the agent to
 * the call centre's shared set and starts the robot's calls; the agent then orders a call to be
 * heard, joins it and leaves it. Closing the socket undoes all of this.
 */
import type { WebSocket } from 'ws';
import { intervening } from '@/platform/callCentre/agentStatuses';
import { type CtiMsg, ctiLines, ctiText, propertyOf, readCtiMsg } from '@/platform/callCentre/ctiMessage';
import { seats } from '../../areas/call/seats';
import { ctiSign } from '../../clientSettings';
import type { Partner } from '../partner';
import { type Agent, callCentre, idle, quit, talking, tellStatus } from './calls';
import { phoneOn } from './robotCalls';

/** Supervises robots: agents sign in for messages on one web socket, and for phone calls on another. */
export const supervision: Partner = ({ firm }) => {
  const { agents, calls, sip, isCut } = callCentre(firm);

  /** What a signed-in agent asks for. */
  const orders: Record<string, (agent: Agent, msg: CtiMsg) => void> = {
    GETREALTIMESTATUS: (agent) => tellStatus(agent, idle),
    REQUESTIDLE: (agent) => tellStatus(agent, idle),
    LISTENMONITOR(agent, msg) {
      const call = calls.get(propertyOf(msg, 'Uuid'));
      // A repeated order for the same call must not ring the phone again.
      if (!call || agent.call === call) return;
      agent.leg?.hangUp();
      agent.call = call;
      agent.leg = sip.ring(agent.seat.id, call.phone);
      tellStatus(agent, talking);
    },
    TALKMONITOR(agent) {
      if (!agent.call) return;
      agent.joined = true;
      tellStatus(agent, intervening);
    },
    HANGUP(agent) {
      // Both are read first because `quit` clears them.
      const { call, joined } = agent;
      quit(agent);
      // The robot doesn't take back a customer to whom the agent has talked.
      if (joined) call?.hangUp();
    },
  };

  function signIn(socket: WebSocket) {
    const sessionNo = firm.newId('S');
    // The unfinished end of a message, put before the next one.
    let rest = '';
    let agent: Agent | undefined;
    let stop = () => {};
    const write = (type: 'request' | 'response', cmd: string, properties: Record<string, string>) =>
      socket.send(`${ctiText(type, cmd, properties, sessionNo).trimEnd()}\n`);

    const login = (line: string, msg: CtiMsg) => {
      // The refusal tells the session number, so a client that doesn't know it yet can sign in at
      // the second attempt.
      if (!line.includes(`<session_no>${sessionNo}</session_no>`))
        return write('response', 'LOGIN', { request: '500', sessionno: sessionNo, info: 'sessionno is null' });
      const seat = seats(firm).find(({ aiSeat }) => aiSeat?.agentName === msg.username);
      if (!seat?.aiSeat || !line.includes(`<passwd>${seat.aiSeat.agentPassword}</passwd>`))
        return write('response', 'LOGIN', { request: '401', info: '坐席账号或密码错误' });
      agent = { seat, socket, tell: (cmd, properties) => write('request', cmd, properties) };
      agents.add(agent);
      stop = phoneOn(agent, firm);
      write('response', 'LOGIN', { request: '200', info: 'success' });
    };

    socket.on('message', (data) => {
      const received = ctiLines(rest, String(data));
      rest = received.rest;
      for (const line of received.lines) {
        const msg = readCtiMsg(line);
        // The sign is checked on every line, not just at sign-in. Orders that come before a
        // sign-in are ignored.
        if (!line.includes(`<sign>${ctiSign}</sign>`) || msg.cmd === 'LOGOUT') socket.close();
        else if (msg.cmd === 'LOGIN') login(line, msg);
        else if (agent) orders[msg.cmd]?.(agent, msg);
      }
    });
    socket.on('close', () => {
      // This also hangs up the robot's current call; the agent may be listening to a different
      // one, so the leg is ended separately.
      stop();
      agent?.leg?.hangUp();
      if (agent) agents.delete(agent);
    });
  }

  return {
    protocols: ['fs-protool', 'sip'],
    // A cut keeps out the agents' message sockets, while phones can still connect.
    socket(socket) {
      if (socket.protocol === 'sip') sip.take(socket);
      else if (isCut()) socket.close();
      else signIn(socket);
    },
  };
};
