/*
 * Keeps the house last asked about and whether the question is showing; a caller renders
 * `pinDialog` and opens it with `askToPin`, and only confirming reaches `pin`.
 */
import { useState } from 'react';
import { ConfirmDialog } from '@/components/ui/dialog/ConfirmDialog';

/** Asks before a house is pinned to the top of its list or let go; `pin` gets 1 or 0. */
export function usePinDialog<House extends { isTop?: number | string }>(pin: (house: House, isTop: 0 | 1) => void) {
  const [house, setHouse] = useState<House>();
  const [visible, setVisible] = useState(false);
  const isPinned = isTop(house);
  const action = isPinned ? '取消置顶' : '置顶';

  const askToPin = (asked: House) => {
    setHouse(asked);
    setVisible(true);
  };
  const confirm = () => {
    setVisible(false);
    // The opposite of the present state is asked for: a pinned house gives 0, another 1.
    if (house) pin(house, isPinned ? 0 : 1);
  };
  const pinDialog = (
    <ConfirmDialog
      visible={visible}
      title={action}
      message={`确认${action}该房源？`}
      okText={action}
      onConfirm={confirm}
      onClose={() => setVisible(false)}
    />
  );
  return { askToPin, pinDialog };
}

/**
 * 1 and "1" both count as pinned; a missing value becomes NaN and doesn't.
 */
export const isTop = (house?: { isTop?: number | string }) => Number(house?.isTop) === 1;
