/*
 * Registers an account with a SIP server over a WebSocket and passes each incoming call to
 * `onCall`. The set `talking` holds the calls that aren't over yet, and `retired` tells whether
 * new ones are still taken. Together they decide when the agent stops: at once when it retires
 * idle, otherwise with the last call.
 */
import type { RTCSession } from 'jssip/lib/RTCSession';
import type { IncomingRTCSessionEvent, RTCSessionEvent } from 'jssip/lib/UA';
import { setting } from '../settings';
import type { SipAccount, SipAgent, SipCall } from './types';

interface Line {
  scheme: 'ws' | 'wss';
  /** What is said, where it doesn't come from the microphone. */
  voice?: MediaStream;
}

/** How often the server makes sure that a conversation still goes on, in seconds. */
const checkedEvery = 1800;

export async function startUserAgent(
  { serverIp, sipName, sipPwd }: SipAccount,
  onCall: (call: SipCall) => void,
  { scheme, voice }: Line,
): Promise<SipAgent> {
  // Loaded only when an agent is started; on phones the WebRTC globals are registered before that.
  const { UA, WebSocketInterface } = await import('jssip');
  const address = `sip:${sipName}@${serverIp}`;
  const agent = new UA({
    sockets: new WebSocketInterface(`${scheme}://${serverIp}:${setting('SIP_PORT') || '7443'}`),
    uri: address,
    contact_uri: `${address};transport=ws`,
    password: sipPwd,
    register: true,
    session_timers: false,
  });
  const talking = new Set<RTCSession>();
  let retired = false;

  const take = ({ session, request }: IncomingRTCSessionEvent) => {
    if (retired) return session.terminate();
    // Added before anybody answers, so a call that still rings also keeps a retired agent running.
    talking.add(session);
    const over = () => {
      talking.delete(session);
      if (retired && !talking.size) agent.stop();
    };
    // A call ends with one of these two events, and both must free its place, or a retired agent
    // would never stop.
    session.on('ended', over);
    session.on('failed', over);
    onCall({
      from: callerIn(request.getHeader('From')),
      answer: () =>
        session.answer({
          mediaConstraints: { audio: true, video: false },
          mediaStream: voice,
          sessionTimersExpires: checkedEvery,
        }),
      isOver: () => session.isEnded(),
      onOver(listener) {
        session.on('ended', listener);
        session.on('failed', listener);
      },
    });
  };
  agent.on('newRTCSession', (event: RTCSessionEvent) => {
    // The event also comes for calls that the agent places itself.
    if (event.originator === 'remote') take(event as IncomingRTCSessionEvent);
  });
  agent.start();

  return {
    retire() {
      retired = true;
      // Stopping would cut the calls under way, so only the registration ends now, and `over`
      // stops the agent later.
      if (talking.size) agent.unregister();
      else agent.stop();
    },
    stop: () => agent.stop(),
  };
}

/** `"13862100001" <sip:…>` names the customer on whose call the agent is to listen. */
const callerIn = (from?: string) => (from ?? '').replaceAll('"', '').split(' ')[0] ?? '';
