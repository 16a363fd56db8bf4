/** The request never left the phone. */
export const notSent = '没有网络，请检查网络后重试';
/** Where there was no answer, the backend has no words for it. */
export const noAnswer = '网络异常，请稍后重试';

/** Every answer of the backend to a failure has a code. Without one nobody knows whether what was sent has been done. */
export const isUnanswered = ({ code, message }: { code?: unknown; message?: unknown }) =>
  code === undefined && message !== notSent;

export const isOutage = (text: string) => text === notSent || text === noAnswer;

/** Whether a failure says that its record is there no more. The backend has many codes for it, but these words. */
export const isGone = (text: string) => /不存在|已删除|已被删除/.test(text);

/** How every failure reads: the backend's code, a colon and its message; without any answer, what the user can do. */
export function failureText({ code, message }: { code?: unknown; message?: unknown }): string {
  if (code === undefined) return message ? String(message) : noAnswer;
  return `${code}:${message || '操作失败，请稍后重试'}`;
}
