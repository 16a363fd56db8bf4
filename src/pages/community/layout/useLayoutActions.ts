/*
 * Offers the deletion, showing or hiding, promotion and picture download of a layout. The first
 * three hand a question and a request to the same write, while the download handles the pictures
 * directly.
 */
import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import { Toast } from '@/api/toast';
import { downloadFile } from '@/components/media/downloadFile';
import { isHiddenLayout, isMainLayout, layoutPictures } from '@/components/record/house/building/layoutTexts';
import { useWrite } from '@/store/useWrite';

/** What can be done to a layout from its card and from its page. */
export function useLayoutActions() {
  const { write } = useWrite();

  const remove = (layout: RoomLayoutRecord, onRemoved?: () => void) => {
    const { roomLayoutNo } = layout;
    // Refused before anything is asked or sent, so onRemoved isn't called either.
    if (isMainLayout(layout)) return Toast.show('主推户型无法删除');
    write({
      ask: { title: '删除户型', message: '确认删除该户型？', okText: '删除' },
      fetchName: 'deleteRoomLayout',
      params: { roomLayoutNo },
      success() {
        Toast.show('删除成功');
        onRemoved?.();
      },
    });
  };

  const toggleShown = (layout: RoomLayoutRecord) => {
    const { id } = layout;
    const isHidden = isHiddenLayout(layout);
    const okText = isHidden ? '显示' : '不显示';
    const title = isHidden ? '显示户型' : '不显示该户型';
    // The value of showType is the opposite of the present state: a hidden layout gets 0, a shown
    // one 1. Here flag is 1, while makeMain sends 2 along with recommend.
    write({
      ask: { title, message: `是否确认在C端${okText}该户型`, okText },
      fetchName: 'editRoomLayout',
      params: { id, flag: 1, showType: isHidden ? 0 : 1 },
    });
  };

  const makeMain = ({ id }: RoomLayoutRecord) =>
    write({
      ask: { title: '更改主推', message: '是否确认把该户型更换为主推户型？', okText: '更换' },
      fetchName: 'editRoomLayout',
      params: { id, flag: 2, recommend: 1 },
    });

  const download = async (layout: RoomLayoutRecord) => {
    const pictures = layoutPictures(layout);
    if (!pictures.length) Toast.show('暂无户型图');
    // One after another: a download that rejects ends the loop. Without pictures there is nothing
    // to go through, so the message above needs no return.
    for (const url of pictures) await downloadFile(url);
  };

  return { remove, toggleShown, makeMain, download };
}
