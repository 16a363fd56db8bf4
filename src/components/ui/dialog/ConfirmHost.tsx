/*
 * Registers one listener for questions and keeps the current one twice: as state to draw it, and
 * in a ref to answer it. Taking a question out of the ref settles it, so a second tap on a button
 * finds nothing to answer.
 */
import { useEffect, useRef, useState } from 'react';
import { Toast } from '@/api/toast';
import { type Asked, onQuestion } from '@/store/useConfirm';
import { ConfirmDialog } from './ConfirmDialog';

/** Draws the questions of `useConfirm`, one at a time. */
export function ConfirmHost() {
  // Stays set after closing, so the dialog keeps its words while it disappears.
  const [asked, setAsked] = useState<Asked>();
  const [visible, setVisible] = useState(false);
  const open = useRef<Asked>(undefined);

  useEffect(() => {
    onQuestion((next) => {
      // Whoever taps twice asks twice; the newest question is the one that is seen.
      open.current?.answer(false);
      open.current = next;
      Toast.makeRoom();
      setAsked(next);
      setVisible(true);
      return () => {
        // A question already answered or replaced can't hide the one that is open now.
        if (open.current !== next) return;
        open.current = undefined;
        setVisible(false);
        next.answer(false);
      };
    });
  }, []);

  const close = (ok: boolean) => {
    const { current } = open;
    // Emptied before answering, as the answer may lead straight to the next question.
    open.current = undefined;
    setVisible(false);
    current?.answer(ok);
  };
  if (!asked) return null;
  const { answer, message = '', ...question } = asked;
  return (
    <ConfirmDialog
      {...question}
      title={question.title ?? question.okText}
      message={message}
      hiddenMsg={!message}
      visible={visible}
      onConfirm={() => close(true)}
      onClose={(_, cause) => cause && close(false)}
    />
  );
}
