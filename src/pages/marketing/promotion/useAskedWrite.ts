import { Toast } from '@/api/toast';
import type { WriteName } from '@/store/staleAfter';
import { useConfirm } from '@/store/useConfirm';
import { useWrite, type WriteOptions } from '@/store/useWrite';

interface AskedWrite<Name extends WriteName> extends Omit<WriteOptions<Name>, 'success'> {
  /** The verb, which is the title of the question and the text of its button. */
  action: string;
  title?: string;
  message: string;
  /** The toast after success, in place of "操作成功". */
  done?: string;
  success?(): void;
}

/**
 * Changes what is promoted once the user has confirmed it, and says so:
 *
 *     change({ action: '删除', message: '确认删除该关键词？', fetchName: 'deleteKeyword', params: { ids: [id] } });
 */
export function useAskedWrite() {
  const confirm = useConfirm();
  const { write } = useWrite();
  return async <Name extends WriteName>(asked: AskedWrite<Name>) => {
    const { action, title = action, message, done = '操作成功', success, ...options } = asked;
    if (!(await confirm({ title, message, okText: action }))) return;
    write<Name>({
      ...(options as Omit<WriteOptions<Name>, 'success'>),
      success() {
        Toast.show(done);
        success?.();
      },
    });
  };
}
