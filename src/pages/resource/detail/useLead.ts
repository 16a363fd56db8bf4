/*
 * Loads one lead and shapes it for the page, combining the record, the translated names, the app's
 * mode and what the user has just made of the lead. `become` then announces a change to listeners
 * and, where it produced a customer or listing, keeps the number locally so that the page shows it
 * without loading again.
 */
import { useState } from 'react';
import type { LeadKey } from '@/api/record/resource/leadQuery';
import { transferMarks } from '@/api/record/resource/transfer';
import { useRecord } from '@/components/record/useRecord';
import { emitRefresh } from '@/store/emitRefresh';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import { madeInto } from '../lead/leadRows';
import { leadInfo } from './leadInfo';

const fields = [
  'houseNo',
  'residentialQuarterNo',
  'cityCode',
  'areaCode',
  'businessCode',
  'employeeId',
  'markStatus',
  'suspectEmployeeId',
  'companyId',
  'orientation',
];
/**
 * Asks for each field twice: at the top level, and once more under `detail` in a single joined
 * key, "detail|houseNo|residentialQuarterNo|…".
 */
const named = [...fields, ['detail', ...fields].join('|')];

/** Loads the lead of a page. `become` is told what the user has turned it into. */
export function useLead({ keyType, relatedNo, poolNo }: LeadKey) {
  const isSolo = useAppInfo((info) => info.isSolo);
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const record = useRecord({
    fetchName: 'getCornucopiaDetail2',
    params: { keyType, relatedNo, poolNo },
    translateKeys: named,
  });
  const [made, setMade] = useState<string>();
  const { data, names, refresh } = record;
  useRefreshListener('lead', refresh);
  // Undefined until data has arrived. It is computed anew on each render, so a change of `made`
  // shows at once.
  const lead = data && leadInfo(data, keyType, names, { isSolo, isPlatform }, made);

  /** `result` is the number of a customer or a listing, or one of `transferMarks`. */
  const become = (result: string) => {
    // Before the lead has loaded there is nothing to announce, so the call does nothing.
    if (!lead) return;
    emitRefresh('cornucopia', { id: lead.id, ...madeInto(result, lead) });
    // A transfer mark isn't a record number. It goes out with the event but must not land in
    // `made`, which `leadInfo` receives as the number.
    if (!Object.values<string>(transferMarks).includes(result)) setMade(result);
  };
  return { record, lead, become };
}
