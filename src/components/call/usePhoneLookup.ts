import { useState } from 'react';
import type { CustomerContact } from '@/api/record/customer/contact';
import type { PaymentNeeded } from '@/api/record/resource/payment';
import { Toast } from '@/api/toast';
import { readJson } from '@/api/value/readJson';
import { textAnswer } from '@/api/value/textAnswer';
import { emitRefresh } from '@/store/emitRefresh';
import { useWrite } from '@/store/useWrite';
import type { ContactPhone } from './contactPhones';

const mustBePaid = 143000;

/** How the whole numbers of a kind of contact are asked for. */
export interface LookupSource {
  fetchName?: 'getFullPhone' | 'getSHFullPhone';
  /** Under what name the owner's number is sent. */
  numberKey?: 'myCustomerNo' | 'secondHouseNo';
  /** Tells that a number was looked up. */
  refrehKey?: 'fullphone' | 'shfullphone';
}

type Known = Partial<Record<ContactPhone['type'], { full: string; key: string }>>;

/** Another number may have taken the place of the one that was looked up. */
const keyOf = ({ stored, entryTime }: ContactPhone) => `${stored} ${entryTime}`;

/** The whole numbers of a contact, as long as its card is shown. One that costs coins waits for the user's consent. */
export function usePhoneLookup({ contactsId, number }: CustomerContact, source: LookupSource) {
  const { fetchName = 'getFullPhone', numberKey = 'myCustomerNo', refrehKey = 'fullphone' } = source;
  const [known, setKnown] = useState<Known>({});
  const [unpaid, setUnpaid] = useState<{ phone: ContactPhone; payment: PaymentNeeded }>();
  const { write, writing } = useWrite();

  const lookUp = (phone: ContactPhone, personalPay?: 1) =>
    write({
      fetchName,
      params: {
        contactNo: contactsId,
        phoneType: phone.type,
        [numberKey]: number,
        ...(personalPay && { personalPay }),
      },
      success(answer) {
        const full = textAnswer(answer);
        if (!full) return Toast.show('号码查看失败');
        Toast.show('号码查看成功');
        setKnown((others) => ({ ...others, [phone.type]: { full, key: keyOf(phone) } }));
        emitRefresh(refrehKey);
      },
      fail({ code, message, data }) {
        if (Number(code) === mustBePaid) setUnpaid({ phone, payment: readJson<PaymentNeeded>(data) });
        else Toast.show(message);
      },
    });

  return {
    lookUp,
    lookingUp: writing,
    fullOf: (phone: ContactPhone) => {
      const found = known[phone.type];
      return found?.key === keyOf(phone) ? found.full : undefined;
    },
    /** What the last look-up would cost. */
    payment: unpaid?.payment,
    pay: () => unpaid && lookUp(unpaid.phone, 1),
    dropPayment: () => setUnpaid(undefined),
  };
}
