import { ConfirmDialog } from '@/components/ui/dialog/ConfirmDialog';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { useWrite } from '@/store/useWrite';

/**
 * Releases all projects from a seat. Where it is a project's only seat, calls to the project would then reach nobody:
 * the `dialog` asks whether to release these too, and closing it releases nothing.
 */
export function useClearExtensions(seatNo: string) {
  const { write } = useWrite();
  const question = useSheet<number>();

  const release = (forceType: boolean) => write({ fetchName: 'unBindExt', params: { seatNo, forceType, type: 2 } });
  const clear = () => {
    const message = '确认清空当前坐席所绑定的所有分机号？';
    write({
      ask: { title: '清空分机号', message, okText: '清空' },
      fetchName: 'onlyOneExtCount',
      params: { seatNo },
      success(answer) {
        const count = Number(answer) || 0;
        if (count) question.open(count);
        else release(false);
      },
    });
  };

  const dialog = (
    <ConfirmDialog
      {...question.state}
      title={`检测到${question.about}个分机号是唯一绑定人，是否全部清除？`}
      message="清空操作无法撤回，请慎重！"
      okText="全部清除"
      cancelText="保留唯一绑定"
      danger
      onConfirm={() => {
        question.state.onClose();
        release(true);
      }}
      onCancel={() => release(false)}
    />
  );
  return { clear, dialog };
}
