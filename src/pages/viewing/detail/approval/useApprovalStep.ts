import { useAppInfo } from '@/store/useAppInfo';
import { useWrite, type WriteOptions } from '@/store/useWrite';
import { viewingNow } from '../../viewingWrite';
import { type ApprovalStepName, approvalChange } from './approvalSteps';

/** Parameters for `write` that take a step of the approval, unless somebody else has taken one meanwhile. */
export function useApprovalStep(lookId: string) {
  const employeeId = useAppInfo((info) => info.eId);
  return (name: ApprovalStepName, reason?: string): Omit<WriteOptions<'takeLookEdit'>, 'final'> => ({
    fetchName: 'takeLookEdit',
    params: { lookId },
    readFirst: viewingNow(lookId, (now) => approvalChange(name, now, employeeId, reason)),
  });
}

/** What the user is asked before a step. A rejection has a sheet of its own. */
const questions = {
  submit: { title: '提交审批', message: '确认把该带看单提交审批（提交后无法修改）？', okText: '提交' },
  resubmit: { title: '重新提交审批', message: '确认重新把该带看单提交审批（提交后无法修改）？', okText: '重新提交' },
  withdraw: { title: '撤回审批', message: '确认撤回审批？', okText: '撤回' },
  agree: { title: '同意', message: '是否同意该带看的审批申请？', okText: '同意' },
} satisfies Partial<Record<ApprovalStepName, object>>;

/** Takes a step of the approval once the user has confirmed it. */
export function useConfirmedStep(lookId: string) {
  const step = useApprovalStep(lookId);
  const { write, writing } = useWrite();
  const take = (name: keyof typeof questions) => write({ ask: questions[name], ...step(name) });
  return { take, writing };
}
