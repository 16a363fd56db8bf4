import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import { Toast } from '@/api/toast';
import { downloadFile } from '@/components/media/downloadFile';
import { isHiddenLayout, isMainLayout, layoutPictures } from '@/components/record/house/building/layoutTexts';
import { useConfirm } from '@/store/useConfirm';
import { useWrite } from '@/store/useWrite';

const succeeded = () => Toast.show('操作成功');

/** What can be done to a layout from its card and from its page. */
export function useLayoutActions() {
  const confirm = useConfirm();
  const { write } = useWrite();

  const remove = async (layout: RoomLayoutRecord, onRemoved?: () => void) => {
    const { roomLayoutNo } = layout;
    if (isMainLayout(layout)) return Toast.show('主推户型无法删除');
    const question = { title: '删除户型', message: '确认删除该户型？', okText: '删除' };
    if (!(await confirm(question))) return;
    write({
      fetchName: 'deleteRoomLayout',
      params: { roomLayoutNo },
      success() {
        Toast.show('删除成功');
        onRemoved?.();
      },
    });
  };

  const toggleShown = async (layout: RoomLayoutRecord) => {
    const { id } = layout;
    const isHidden = isHiddenLayout(layout);
    const okText = isHidden ? '显示' : '不显示';
    const title = isHidden ? '显示户型' : '不显示该户型';
    if (!(await confirm({ title, message: `是否确认在C端${okText}该户型`, okText }))) return;
    write({
      fetchName: 'editRoomLayout',
      params: { id, flag: 1, showType: isHidden ? 0 : 1 },
      success: succeeded,
    });
  };

  const makeMain = async ({ id }: RoomLayoutRecord) => {
    const question = { title: '更改主推', message: '是否确认把该户型更换为主推户型？', okText: '更换' };
    if (!(await confirm(question))) return;
    write({
      fetchName: 'editRoomLayout',
      params: { id, flag: 2, recommend: 1 },
      success: succeeded,
    });
  };

  const download = async (layout: RoomLayoutRecord) => {
    const pictures = layoutPictures(layout);
    if (!pictures.length) Toast.show('暂无户型图');
    for (const url of pictures) await downloadFile(url);
  };

  return { remove, toggleShown, makeMain, download };
}
