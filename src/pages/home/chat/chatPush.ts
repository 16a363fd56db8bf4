import { chatType } from '@/api/record/app/notice';
import { type ImageSource, toUri } from '@/api/value/toUri';
import type { ImPush } from '@/platform/im/types';

interface Sender {
  eId?: string;
  eName?: string;
  avatar?: string | ImageSource | null;
}

/** The notification on the receiver's phone; a tap on it opens the chat with the sender. */
export function chatPush({ eId, eName = '', avatar }: Sender, text: string, msgID: string): ImPush {
  const data = { name: eName, userID: eId, photo: toUri(avatar).uri, msgID };
  const ext = JSON.stringify({ type: chatType, title: eName, desc: text, data });
  return { title: eName, desc: text, disablePush: false, ext };
}
