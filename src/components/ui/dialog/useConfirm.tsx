import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';
import { device } from '@/platform/device';
import { ConfirmDialog } from './ConfirmDialog';

interface Question {
  title: string;
  message?: string;
  okText?: string;
  cancelText?: string;
  danger?: boolean;
}

interface Asked extends Question {
  answer(ok: boolean): unknown;
}

/** Answers a function that withdraws the question. */
let ask = ({ answer }: Asked): (() => void) => {
  answer(false);
  return () => {};
};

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
      return () => {
        if (open.current !== next) return;
        open.current = undefined;
        setVisible(false);
        next.answer(false);
      };
    };
  }, []);

  const close = (ok: boolean) => {
    const { current } = open;
    open.current = undefined;
    setVisible(false);
    current?.answer(ok);
  };
  if (!asked) return null;
  const { answer, message = '', ...question } = asked;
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

/** Says what the phone doesn't let the app do, and leads to its settings: it may have asked for the last time. */
export function offerSettings(message: string) {
  const answer = (ok: boolean) => ok && device.openSettings();
  ask({ title: '权限未开启', message, okText: '去设置', answer });
}

/**
 * Asks before a step is taken: `if (await confirm({ title: '删除提醒', message: '确认删除该提醒？' })) write(…)`.
 * Once its asker has left the screen, the answer is no.
 */
export function useConfirm() {
  const navigation = use(NavigationContext);
  const isThere = useRef(true);
  const takeBack = useRef(() => {});
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
      // The end of the sign-in takes all screens away, and the next user has nothing to answer.
      takeBack.current();
    };
  }, []);
  // A tap on a notification opens another screen, where nobody would know what is asked.
  useEffect(() => navigation?.addListener('blur', () => takeBack.current()), [navigation]);
  return (question: Question) =>
    new Promise<boolean>((resolve) => {
      if (isThere.current) takeBack.current = ask({ ...question, answer: (ok) => resolve(ok && isThere.current) });
      else resolve(false);
    });
}
