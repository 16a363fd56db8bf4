/*
 * Sends the payment for a visitor's number and, once it is known to be paid, updates the lead in
 * lists and opens its page. The stored record is read before paying, and a lead that turns out to
 * be unlocked takes the same last two steps as a payment that succeeds. Failures end in the coin
 * dialog or a toast. The caller has to render `dialog` as well as call `unlock`.
 */
import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { type ReactNode, useState } from 'react';
import { type CornucopiaItem, tooFewCoins } from '@/api/record/resource/lead';
import { resourceTypes } from '@/api/record/resource/leadKinds';
import { Toast } from '@/api/toast';
import { portraitOf } from '@/api/value/toUri';
import type { Navigation } from '@/components/ui/screen/route';
import { emitRefresh } from '@/store/emitRefresh';
import { readFirst } from '@/store/readFirst';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';
import { isUnlocked } from '../lead/leadRows';
import { CoinShortageDialog } from './CoinShortageDialog';

interface Unlocking {
  /** Missing while a number is being paid for. */
  unlock?(lead: CornucopiaItem): void;
  /**
   * Has to be rendered even while closed, as its visibility is state of this hook.
   */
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
    const resourceNo = detail?.resourceNo ?? '';
    const key = { keyType: '4-0', relatedNo: resourceNo };
    // Sends the id with just the changed fields, so a listener can tell which lead they belong to.
    const tell = (change: Partial<CornucopiaItem>) => emitRefresh('cornucopia', { id, ...change });
    const open = () => {
      // The page that opens shows it; users who have gone to another screen are told here.
      if (!navigation.isFocused()) Toast.show('疑似号码已购买，可在聚宝盆中查看');
      navigation.push('CornucopiaDetail', { ...resourceTypes['4-0'], ...key });
    };
    write({
      fetchName: 'unlockResource',
      params: { resourceNo },
      // A colleague may have paid meanwhile, or the user, if the answer was lost.
      readFirst: readFirst('getCornucopiaDetail2', key, ({ detail: now }, names) => {
        // An empty object means that no payment was found. For an unlocked lead nothing is
        // returned, and the stored time and employee are told instead of the user's own.
        if (!now || !isUnlocked(now)) return {};
        const { suspectTime, suspectEmployeeId = '' } = now;
        const agent = names[suspectEmployeeId];
        const suspectEmployeeIdInfo = agent && { name: agent.name, photo: portraitOf(agent.photo, agent.gender) };
        tell({ payFlag: 1, suspectTime, suspectEmployeeIdInfo });
        open();
      }),
      success() {
        // Written from the device's clock, as the answer isn't read here.
        const suspectTime = dayjs().format('YYYY-MM-DD HH:mm:ss');
        tell({ payFlag: 1, suspectTime, suspectEmployeeIdInfo: { name, photo: portraitOf(photo) } });
        open();
      },
      fail({ code, message }) {
        // A shortage opens the dialog just on the focused screen; elsewhere its message is a
        // toast, like other failures.
        if (Number(code) === tooFewCoins && navigation.isFocused()) setShort(true);
        else Toast.show(message);
      },
    });
  };
  // Withholding `unlock` during a write keeps a second tap from paying again.
  return {
    unlock: writing ? undefined : unlock,
    dialog: <CoinShortageDialog visible={isShort} setVisible={setShort} />,
  };
}
