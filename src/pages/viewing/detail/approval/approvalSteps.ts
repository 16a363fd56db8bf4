import dayjs from 'dayjs';
import {
  type ApprovalInfo,
  approvalStatuses,
  type TakeLookEdit,
  type TakeLookRecord,
} from '@/api/record/viewing/takeLook';
import { readJson } from '@/api/value/readJson';

interface ApprovalStep {
  /** The status before the step and the one after it, of `approvalStatuses`. */
  from: string;
  to: string;
  /** Text for the viewing's log. */
  log: string;
  /** The new facts about the approval. */
  info(known: ApprovalInfo, employeeId?: string): ApprovalInfo;
}

const { open, underReview, approved, rejected } = approvalStatuses;
const apply = (_known: ApprovalInfo, applicant?: string): ApprovalInfo => ({
  applicant,
  applicantTime: dayjs().format('YYYY/MM/DD'),
});
const decide = ({ applicant, applicantTime }: ApprovalInfo, approver?: string): ApprovalInfo => ({
  applicant,
  applicantTime,
  approver,
});

const approvalSteps = {
  submit: { from: open, to: underReview, log: '提交了审批', info: apply },
  resubmit: { from: rejected, to: underReview, log: '重新提交了审批', info: apply },
  withdraw: { from: underReview, to: open, log: '撤销了审批', info: () => ({}) },
  agree: { from: underReview, to: approved, log: '同意了审批', info: decide },
  reject: { from: underReview, to: rejected, log: '驳回了审批', info: decide },
} satisfies Record<string, ApprovalStep>;

export type ApprovalStepName = keyof typeof approvalSteps;

/** How a step changes a viewing as it is now; nothing if its approval has taken another step meanwhile. */
export function approvalChange(
  name: ApprovalStepName,
  { approvalStatus, approvalInfo }: Pick<TakeLookRecord, 'approvalStatus' | 'approvalInfo'>,
  employeeId?: string,
  reason?: string,
): Partial<TakeLookEdit> | undefined {
  const step: ApprovalStep = approvalSteps[name];
  const known = readJson<ApprovalInfo>(approvalInfo);
  // A colleague has submitted it anew meanwhile: only they can withdraw that.
  const isOthers = name === 'withdraw' && known.applicant !== employeeId;
  if (approvalStatus !== step.from || isOthers) return;
  return {
    log: step.log,
    approvalStatus: step.to,
    approvalInfo: JSON.stringify({ ...step.info(known, employeeId), reason }),
  };
}
