import type { CompanyDetail, OnboardingStep } from '@/api/record/organization/companyDetail';
import { Toast } from '@/api/toast';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { useRecord } from '@/components/record/useRecord';
import { emitRefresh } from '@/store/emitRefresh';
import { readFirst } from '@/store/readFirst';

/** The props of every step of the onboarding. */
export interface StepProps {
  /** Name under which the step's unsaved input is kept. */
  name: string;
  step: number;
  /** Missing for a new company. */
  companyId?: string;
  /** An earlier step was opened again and covers this one. */
  hidden: boolean;
  open(step: number): void;
  /** Called once the step is saved, with the company's number. */
  goOn(companyId?: string): void;
}

interface StepContent<Values> {
  /** Turns the company into the form's values; a new company is empty. */
  read(company: Partial<CompanyDetail>): Values;
  send(values: Values, company: Partial<CompanyDetail>): OnboardingStep;
  /** What the user is told after a save. */
  told?: string;
}

/**
 * Edits what one step of the onboarding is about, and saves that alone: what others have changed of the company by then
 * stays.
 */
export function useSettleStep<Values extends object>(
  { name, step, companyId, open, goOn }: StepProps,
  { read, send, told = '操作成功' }: StepContent<Values>,
) {
  const query = { companyId: companyId ?? '' };
  const record = useRecord({ fetchName: companyId ? 'companyDetail' : undefined, params: query });
  const company = companyId ? record.data : {};
  return useFormEditor<Values>({
    route: { name },
    navigation: { goBack: () => open(step - 1) },
    about: companyId,
    record,
    opened: company && read(company),
    leave: (saved) => goOn((saved as Partial<CompanyDetail>).companyId ?? companyId),
    save(values, write, onto) {
      const success = () => Toast.show(told);
      if (!companyId) return write({ fetchName: 'companySettled', params: send(values, {}), success });
      write({
        fetchName: 'companySettled',
        readFirst: readFirst('companyDetail', query, (now) => {
          const isFinished = now.settleNode !== undefined && !Number(now.settleNode);
          if (!isFinished) return { id: now.id, ...send(onto(read(now)), now) };
          // Somebody else has finished it: saving a step now would start the onboarding again and close the company.
          Toast.show('该公司已入驻完成');
          emitRefresh('company');
          goOn();
        }),
        success,
      });
    },
  });
}
