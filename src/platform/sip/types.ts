export interface SipAccount {
  serverIp: string;
  sipName: string;
  sipPwd: string;
}

/** A call that the server has placed to the account. */
export interface SipCall {
  /** Whom the server names as its caller; empty where it names nobody. */
  from: string;
  answer(): void;
  isOver(): boolean;
  onOver(listener: () => void): void;
}

/** Takes phone calls, without pictures, for as long as it runs. */
export interface SipAgent {
  /** Takes no new calls, and stops once the last conversation has ended. */
  retire(): void;
  /** Ends every conversation too. */
  stop(): void;
}

export type StartSipAgent = (account: SipAccount, onCall: (call: SipCall) => void) => Promise<SipAgent>;
