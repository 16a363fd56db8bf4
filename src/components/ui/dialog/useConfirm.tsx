import { useEffect, useRef, useState } from 'react';
import { ConfirmDialog } from './ConfirmDialog';

interface Question {
  title: string;
  message?: string;
  okText?: string;
  cancelText?: string;
  danger?: boolean;
}

interface Asked extends Question {
  answer(ok: boolean): void;
}

let ask: (asked: Asked) => void = ({ answer }) => answer(false);

/** Draws the questions of `useConfirm`, one at a time. */
export function ConfirmHost() {
  const [asked, setAsked] = useState<Asked>();
  const [visible, setVisible] = useState(false);
  const open = useRef<Asked>(undefined);

  useEffect(() => {
    ask = (next) => {
      // Whoever taps twice asks twice; the newest question is the one that is seen.
      open.current?.answer(false);
      open.current = next;
      setAsked(next);
      setVisible(true);
    };
  }, []);

  const close = (ok: boolean) => {
    const { current } = open;
    open.current = undefined;
    setVisible(false);
    current?.answer(ok);
  };
  const { answer, message = '', ...question } = asked ?? { title: '', answer: undefined };
  return (
    <ConfirmDialog
      {...question}
      message={message}
      hiddenMsg={!message}
      visible={visible}
      onConfirm={() => close(true)}
      onClose={(_, cause) => cause && close(false)}
    />
  );
}

/**
 * Asks before a step is taken: `if (await confirm({ title: '删除提醒', message: '确认删除该提醒？' })) write(…)`.
 * Once its asker has left the screen, the answer is no.
 */
export function useConfirm() {
  const isThere = useRef(true);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  return (question: Question) =>
    new Promise<boolean>((resolve) => {
      if (isThere.current) ask({ ...question, answer: (ok) => resolve(ok && isThere.current) });
      else resolve(false);
    });
}
