import { useConfirm } from '@/store/useConfirm';

interface Pinned {
  isTop?: number | string;
}

/** Asks before a house is pinned to the top of its list or let go; `pin` gets 1 or 0. */
export function usePin<House extends Pinned>(pin: (house: House, isTop: 0 | 1) => void) {
  const confirm = useConfirm();
  return async (house: House) => {
    const isPinned = isTop(house);
    const action = isPinned ? '取消置顶' : '置顶';
    if (await confirm({ message: `确认${action}该房源？`, okText: action })) pin(house, isPinned ? 0 : 1);
  };
}

export const isTop = (house?: Pinned) => Number(house?.isTop) === 1;
