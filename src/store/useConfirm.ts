import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import { device } from '@/platform/device';

/** Where the title is missing, the text of the button is one. */
export type Question = { message?: string; cancelText?: string; danger?: boolean } & (
  | { title: string; okText?: string }
  | { title?: undefined; okText: string }
);

export type Asked = Question & { answer(ok: boolean): unknown };

let draw = ({ answer }: Asked): (() => void) => {
  answer(false);
  return () => {};
};
/** Registers what draws the questions; it answers a function that withdraws one. */
export const onQuestion = (listener: typeof draw) => {
  draw = listener;
};

/** Says what the phone doesn't let the app do, and leads to its settings: it may have asked for the last time. */
export function offerSettings(message: string) {
  const answer = (ok: boolean) => ok && device.openSettings();
  draw({ title: '权限未开启', message, okText: '去设置', answer });
}

/**
 * Asks before a step is taken: `if (await confirm({ message: '确认退出登录？', okText: '退出' })) signOut()`. A write asks by
 * itself, with `ask`. Once its asker has left the screen, the answer is no.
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
      if (isThere.current) takeBack.current = draw({ ...question, answer: (ok) => resolve(ok && isThere.current) });
      else resolve(false);
    });
}
