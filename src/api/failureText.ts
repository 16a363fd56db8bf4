/** The request never left the phone. */
export const notSent = '没有网络，请检查网络后重试';
/** Shown when no response came, and so no message of the backend. */
export const noAnswer = '网络异常，请稍后重试';
/** Shown instead when something may have been changed all the same. */
export const noResult = '没有收到结果，可能已经成功，请核对后再重试';

/** Whether no response came, so that the request may have been carried out: the backend's own failures have a code. */
export const isUnanswered = ({ code, message }: { code?: unknown; message?: unknown }) =>
  code === undefined && message !== notSent;

export const isOutage = (text: string) => text === notSent || text === noAnswer;

/** Whether a failure says that its record no longer exists. The backend has many codes for it, but only these words. */
export const isGone = (text: string) => /不存在|已删除|已被删除/.test(text);

/** How every failure reads: the backend's code, a colon and its message; without a response, what the user can do. */
export function failureText({ code, message }: { code?: unknown; message?: unknown }): string {
  if (code === undefined) return message ? String(message) : noAnswer;
  return `${code}:${message || '操作失败，请稍后重试'}`;
}
