import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import { device } from '@/platform/device';

/** Without a title, the text of the button is also the title. */
export type Question = { message?: string; cancelText?: string; danger?: boolean } & (
  | { title: string; okText?: string }
  | { title?: undefined; okText: string }
);

export type Asked = Question & { answer(ok: boolean): unknown };

let draw = ({ answer }: Asked): (() => void) => {
  answer(false);
  return () => {};
};
/** Registers the function that shows a question, and returns another that withdraws it. */
export const onQuestion = (listener: typeof draw) => {
  draw = listener;
};

/** Tells which permission is missing and offers to open the phone's settings: the system may not ask for it again. */
export function offerSettings(message: string) {
  const answer = (ok: boolean) => ok && device.openSettings();
  draw({ title: '权限未开启', message, okText: '去设置', answer });
}

/**
 * Asks before a step is taken: `if (await confirm({ message: '确认退出登录？', okText: '退出' })) signOut()`. For a write
 * there is the option `ask`. The answer is no once the user has left the screen that asked.
 */
export function useConfirm() {
  const navigation = use(NavigationContext);
  const isThere = useRef(true);
  const takeBack = useRef(() => {});
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
      // Signing out closes all screens, and the next user must not see the question.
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
