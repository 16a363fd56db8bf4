import { readJson } from '@/api/value/readJson';
import { Txt } from '@/components/ui/Txt';
import type { ImMessage } from '@/platform/im/types';
import { ChatHouseCard } from './ChatHouseCard';

/** The kind of custom messages by which other clients send houses. */
const houseCard = 1001;

/** What a message says, inside its bubble. */
export function ChatMessageBody({ message }: { message: ImMessage }) {
  const color = message.isSelf ? 'cf' : 'c6';
  if (message.kind === 'text')
    return (
      <Txt selectable color={color} style={{ lineHeight: 20 }}>
        {message.text}
      </Txt>
    );
  const { type, houseNo } =
    message.kind === 'custom' ? readJson<{ type: unknown; houseNo: unknown }>(message.data) : {};
  if (Number(type) === houseCard && typeof houseNo === 'string') return <ChatHouseCard houseNo={houseNo} />;
  return <Txt color={color}>暂不支持此类消息内容</Txt>;
}
