/** Something that was said in a call. */
export interface TranscriptMessage {
  id: number;
  /** The number of the customer on whose call it was said. */
  phone: string;
  /** "03-01 09:30" */
  time: string;
  speaker: 'robot' | 'agent' | 'customer';
  text: string;
}

type Said = Pick<TranscriptMessage, 'speaker' | 'text'>;

/**
 * How a message starts tells who speaks: the robot and the agent by the folder of their sound file, the customer by a
 * mark. Anything else isn't speech.
 */
const marks: [start: string, speaker: Said['speaker'], textOf: (message: string) => string | undefined][] = [
  ['/usr', 'robot', (message) => message.split('#!')[2]],
  ['/mnt', 'agent', (message) => message.split('#!')[2]],
  ['listen@@', 'customer', (message) => message.slice('listen@@'.length).split('#@')[0]],
  ['##listen@@', 'customer', (message) => message.slice('##listen@@'.length).split('#@')[0]],
];

/** Reads what the call centre reports of a conversation. */
export function saidIn(message: string): Said | undefined {
  const [, speaker, textOf] = marks.find(([start]) => message.startsWith(start)) ?? [];
  const text = textOf?.(message);
  return speaker && text ? { speaker, text } : undefined;
}
