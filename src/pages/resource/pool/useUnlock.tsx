import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { type ReactNode, useState } from 'react';
import { type CornucopiaItem, tooFewCoins } from '@/api/record/resource/lead';
import { resourceTypes } from '@/api/record/resource/leadKinds';
import { Toast } from '@/api/toast';
import type { Navigation } from '@/components/ui/screen/route';
import { emitRefresh } from '@/store/emitRefresh';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';
import { CoinShortageDialog } from './CoinShortageDialog';

interface Unlocking {
  /** Missing while a number is being paid for. */
  unlock?(lead: CornucopiaItem): void;
  dialog: ReactNode;
}

/** Pays for the virtual number of a visitor and opens the visitor's page. */
export function useUnlock(): Unlocking {
  const navigation = useNavigation<Navigation>();
  const name = useAppInfo((info) => info.eName);
  const photo = useAppInfo((info) => info.avatar);
  const { write, writing } = useWrite();
  const [isShort, setShort] = useState(false);

  const unlock = ({ id, detail }: CornucopiaItem) => {
    const { resourceNo = '' } = detail ?? {};
    write({
      fetchName: 'unlockResource',
      params: { resourceNo },
      success() {
        const suspectTime = dayjs().format('YYYY-MM-DD HH:mm:ss');
        emitRefresh('cornucopia', { id, payFlag: 1, suspectTime, suspectEmployeeIdInfo: { name, photo } });
        if (navigation.isFocused())
          navigation.push('CornucopiaDetail', { ...resourceTypes['4-0'], keyType: '4-0', relatedNo: resourceNo });
      },
      fail({ code, message }) {
        if (Number(code) === tooFewCoins) setShort(true);
        else Toast.show(message);
      },
    });
  };
  return {
    unlock: writing ? undefined : unlock,
    dialog: <CoinShortageDialog visible={isShort} setVisible={setShort} />,
  };
}
