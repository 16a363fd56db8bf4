import type { BrokerBoard } from '@/api/record/newHouse/brokerBoard';
import { BoardSection } from '../section/BoardSection';

/** How brokers are to talk about a project. */
export const BoardTexts = ({ board }: { board: BrokerBoard }) => (
  <>
    <BoardSection title="开场白" content={board.opener} />
    <BoardSection title="楼盘描述" content={board.buildingDescription} />
    <BoardSection section title="卖点整理" content={board.sellingPoints} />
    <BoardSection section title="沟通注意事项" content={board.communicationNotice} />
  </>
);
