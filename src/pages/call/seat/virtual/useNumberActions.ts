import { Toast } from '@/api/toast';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';

/** How the platform hands out virtual numbers and takes them back, and how firms return theirs. */
export function useNumberActions() {
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const { write } = useWrite();
  const verb = isPlatform ? '回收' : '退回';
  return {
    verb,
    remove(phoneNo: string, done?: () => void) {
      write({
        ask: { message: `确认删除该小号【${phoneNo}】？`, okText: '删除' },
        fetchName: 'deletePhones',
        params: { phoneNoList: [phoneNo] },
        success() {
          Toast.show('删除成功');
          done?.();
        },
      });
    },
    giveBack(phoneNo: string, loser = '当前公司') {
      const message = `确认${verb}该小号（${verb}后${loser}将无法使用该小号）?`;
      write({
        ask: { title: `${verb}小号`, message, okText: verb },
        fetchName: isPlatform ? 'sendBackPhone' : 'sendBackPhoneCompany',
        params: { phoneNoList: [phoneNo] },
      });
    },
    distribute: (phoneNo: string, distributeCompanyId: string) =>
      write({
        fetchName: 'distributePhone',
        params: { distributeCompanyId, phoneNoList: [phoneNo] },
        success: () => Toast.show('分配成功'),
      }),
  };
}
