import type { CustomerContact } from '@/api/record/customer/contact';
import { mustBePaid, type PaymentNeeded } from '@/api/record/resource/payment';
import { Toast } from '@/api/toast';
import { readJson } from '@/api/value/readJson';
import { textAnswer } from '@/api/value/textAnswer';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';
import type { ContactPhone } from './contactPhones';
import { endWait, setNumber, useFullNumbers } from './fullNumbers';

/** How the unmasked phone numbers of a kind of contact are asked for. */
export interface LookupSource {
  fetchName?: 'getFullPhone' | 'getSHFullPhone';
  /** Under what name the owner's number is sent. */
  numberKey?: 'myCustomerNo' | 'secondHouseNo';
}

/** The unmasked phone numbers of a contact. One that costs coins waits for the user's consent. */
export function usePhoneLookup({ contactsId, number }: CustomerContact, source: LookupSource) {
  const { fetchName = 'getFullPhone', numberKey = 'myCustomerNo' } = source;
  const employeeId = useAppInfo((info) => info.eId);
  // A number is shown only to the employee who asked for it.
  const owner = `${employeeId} ${contactsId} `;
  const numbers = useFullNumbers(owner);
  const { about: unpaid, ...question } = useSheet<{ phone: ContactPhone; payment: PaymentNeeded }>();
  const { write } = useWrite();
  const lookingUp = [...numbers].some(([key, full]) => full === null && key.startsWith(owner));

  // Another number may have taken the place of the one that was looked up.
  const keyOf = ({ type, stored, entryTime }: ContactPhone) => `${owner}${type} ${stored} ${entryTime}`;

  const lookUp = (phone: ContactPhone, personalPay?: 1) => {
    if (lookingUp) return;
    const key = keyOf(phone);
    const isBegun = write({
      record: `${phone.type} ${personalPay ?? ''}`,
      fetchName,
      params: {
        contactNo: contactsId,
        phoneType: phone.type,
        [numberKey]: number,
        ...(personalPay && { personalPay }),
      },
      // Only what the user has agreed to pay for costs something.
      isOnce: Boolean(personalPay),
      success(answer) {
        const full = textAnswer(answer);
        setNumber(key, full || undefined);
        Toast.show(full ? '号码查看成功' : '号码查看失败');
      },
      fail({ code, message, data }) {
        if (Number(code) === mustBePaid) question.open({ phone, payment: readJson<PaymentNeeded>(data) });
        else Toast.show(message);
      },
      final: () => endWait(key),
    });
    if (isBegun) setNumber(key, null);
  };

  return {
    lookUp,
    lookingUp,
    fullOf: (phone: ContactPhone) => numbers.get(keyOf(phone)) ?? undefined,
    /** What the last look-up would cost. */
    payment: question.state.visible ? unpaid?.payment : undefined,
    pay: () => unpaid && lookUp(unpaid.phone, 1),
    dropPayment: question.state.onClose,
  };
}
