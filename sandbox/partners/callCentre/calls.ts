import type { WebSocket } from 'ws';
import { aiTaskStatuses } from '@/api/record/call/aiTask';
import { agentStatuses } from '@/platform/callCentre/agentStatuses';
import { aiTasks, endCall, nextCallee } from '../../areas/call/aiTasks';
import { type Seat, seats } from '../../areas/call/seats';
import { records } from '../../backend/records';
import type { Firm } from '../../firm';
import { type SipLeg, sipServer } from './sipServer';

const codeOf = (name: string) => Object.values(agentStatuses).indexOf(name);
export const idle = codeOf('在线空闲');
export const talking = codeOf('通话');

/** A seat whose employee is signed in. */
export interface Agent {
  seat: Seat;
  tell(cmd: string, properties: Record<string, string>): void;
  socket: WebSocket;
  /** The robot's call that the agent listens to, and the agent's own phone call by which it is heard. */
  call?: Conversation;
  leg?: SipLeg;
  /** The customer hears the agent too. */
  joined?: boolean;
}

/** A robot's call; nobody is told of it until it is answered. */
export interface Conversation {
  phone: string;
  confno: string;
  scriptId: string;
  isOver: boolean;
  answer(): void;
  robotSays(text: string): void;
  agentSays(text: string): void;
  customerSays(text: string): void;
  hangUp(): void;
}

/** Robots phone for their agents by themselves, unless a test orders the calls. */
export const callCentre = records((firm) => {
  const agents = new Set<Agent>();
  const calls = new Map<string, Conversation>();
  const busy = new Set<string>();
  let isCut = false;

  return {
    agents,
    calls,
    sip: sipServer((account) => seats(firm).find(({ id }) => id === account)?.aiSeat?.agentPassword),
    dialsItself: true,
    isCut: () => isCut,
    /** Closes the connections of all agents and refuses new ones, until it is called with `false`. */
    cut(now = true) {
      isCut = now;
      if (isCut) for (const { socket } of agents) socket.close();
    },

    /** Calls whom the newest running task of an agent has next; nobody once all have been called. */
    dial(agent = [...agents][0]): Conversation | undefined {
      const task = agent && runningTask(agent, firm);
      if (!task) return undefined;
      const { target, phone } = nextCallee(task.taskId, firm, busy) ?? {};
      if (!target || !phone) return undefined;
      busy.add(target.id);
      const confno = firm.newId('C');
      const about = { caller: '051266180101', callee: phone, callno: confno, confno };
      const tell = (cmd: string, more = {}) => {
        for (const one of agents) if (one.seat === agent.seat) one.tell(cmd, { ...about, ...more });
      };
      const say = (msg: string) => tell('ONMONITORMSG', { msg });
      const call: Conversation = {
        phone,
        confno,
        scriptId: task.scriptId,
        isOver: false,
        answer: () => tell('ONCREATEMONITOR'),
        robotSays: (text) => say(`/usr/share/voice/${confno}.wav#!0#!${text}`),
        agentSays: (text) => say(`/mnt/voice/${confno}.wav#!0#!${text}`),
        customerSays: (text) => say(`listen@@${text}#@${confno}`),
        hangUp() {
          if (call.isOver) return;
          call.isOver = true;
          calls.delete(confno);
          busy.delete(target.id);
          endCall(task.taskId, target.id, 'answered', firm);
          tell('ONRELEASEMONITOR', { hangup: '1' });
          tell('ONONHOOK');
          for (const one of agents) if (one.call === call) quit(one);
        },
      };
      calls.set(confno, call);
      return call;
    },
  };
});

const runningTask = ({ seat }: Agent, firm: Firm) =>
  aiTasks(firm)
    .filter(({ status, createId }) => status === aiTaskStatuses.running && createId === seat.distributeEmployeeId)
    .toSorted((one, other) => other.updateTime.localeCompare(one.updateTime))[0];

export const tellStatus = ({ seat, tell }: Agent, status: number) =>
  tell('ONSTATUS', { targetusername: seat.aiSeat?.agentName ?? '', status: String(status) });

/** The agent no longer hears a call. */
export function quit(agent: Agent) {
  agent.leg?.hangUp();
  agent.leg = undefined;
  agent.call = undefined;
  agent.joined = false;
  tellStatus(agent, idle);
}
