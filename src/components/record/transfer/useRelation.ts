import { Toast } from '@/api/toast';
import { madeOfLead } from '@/api/value/madeOfLead';
import { emitRefresh } from '@/store/emitRefresh';
import { readFirst } from '@/store/readFirst';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';

const keyType = '4-0';

/** Whether all customers linked to the lead so far were linked by this user. */
function isOwn(resourceNo: string, relevanceId: string[]) {
  const { linkedLead } = store.getState().commonInfo;
  const own = linkedLead?.resourceNo === resourceNo ? linkedLead.myCustomerNos : [];
  return relevanceId.every((number) => own.includes(number));
}

/** Tells the platform which customer a visitor is, unless somebody else has told it already. */
export function useRelation() {
  const isSolo = useAppInfo((info) => info.isSolo);
  const { write, writing } = useWrite();

  const relate = (resourceNo: string, appointMyCustomerNo: string, onDone: (myCustomerNo: string) => void) => {
    const lead = { keyType, relatedNo: resourceNo };
    const succeed = (myCustomerNo: string) => {
      Toast.show('关联成功');
      onDone(myCustomerNo);
    };
    write({
      fetchName: 'transferCustomer',
      params: { ...lead, appointMyCustomerNo },
      readFirst: {
        ...readFirst('getCornucopiaDetail2', lead, (now) => {
          const relevanceId = madeOfLead(now, keyType, isSolo);
          // The answer to an earlier try was lost.
          if (relevanceId.includes(appointMyCustomerNo)) succeed(appointMyCustomerNo);
          else if (isOwn(resourceNo, relevanceId)) {
            // Noted before it goes out, since the answer may get lost.
            const myCustomerNos = [...relevanceId, appointMyCustomerNo];
            store.dispatch(updateInfo({ linkedLead: { resourceNo, myCustomerNos } }));
            return {};
          } else {
            Toast.show('该资源已关联其他客户');
            emitRefresh('cornucopia', { resourceNo, relevanceId });
            emitRefresh('lead');
          }
        }),
        isCheck: true,
      },
      success({ type, myCustomerNo = appointMyCustomerNo }) {
        if (type) succeed(myCustomerNo);
        else Toast.show('关联失败');
      },
      final: (_, isUnanswered) => isUnanswered && emitRefresh('cornucopia'),
    });
  };
  return { relate, relating: writing };
}
