/*
 * Shows the approval of a viewing in one of three forms, chosen by its status: a button to submit
 * while it is open, the full card once it has been submitted, and a bare titled card for any other
 * status. The facts come from the JSON text in `approvalInfo`, the people from `names`. Submitting
 * and resubmitting go through `useConfirmedStep`, while decisions on a viewing under review are
 * left to `ReviewActions`.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import BadgeX from 'lucide-react-native/icons/badge-x';
import { StyleSheet, View } from 'react-native';
import type { Names } from '@/api/record/names';
import { type ApprovalInfo, approvalStatuses, type TakeLookDetail } from '@/api/record/viewing/takeLook';
import { readJson } from '@/api/value/readJson';
import { Empty } from '@/components/list/Empty';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { Button } from '@/components/ui/button/Button';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { EmployeeBox } from '../EmployeeBox';
import { employeeOf } from '../employeeOf';
import { ApprovalProgress } from './ApprovalProgress';
import { ReviewActions } from './ReviewActions';
import { useConfirmedStep } from './useApprovalStep';

interface TakeApprovalCardProps {
  viewing: TakeLookDetail;
  names: Names;
}

const { open, underReview, approved, rejected } = approvalStatuses;
/**
 * Typed as unknown so that `includes` also accepts a status that is missing or not among the known
 * ones.
 */
const submitted: readonly unknown[] = [underReview, approved, rejected];

/** How far the approval of a viewing is, and the next step. */
export function TakeApprovalCard({ viewing, names }: TakeApprovalCardProps) {
  const { lookId, approvalStatus } = viewing;
  const employeeId = useAppInfo((info) => info.eId);
  const { take, writing } = useConfirmedStep(lookId);
  // `approver` is written only by agreeing or rejecting, `reason` only by rejecting. A new
  // application starts afresh, so neither is left over from an earlier round.
  const { applicant, applicantTime, approver, reason } = readJson<ApprovalInfo>(viewing.approvalInfo);

  if (approvalStatus === open)
    return (
      <DetailCard title="审批情况">
        <Empty tips="未提交过审批~" />
        <Button label="提交审批" busy={writing} onPress={() => take('submit')} />
      </DetailCard>
    );
  // From here on the status is one of the three submitted ones, so whatever isn't rejected is
  // approved or still under review.
  if (!submitted.includes(approvalStatus)) return <DetailCard title="审批情况" />;

  const isRejected = approvalStatus === rejected;
  const Mark = isRejected ? BadgeX : BadgeCheck;
  // Under review without an approver the card reads 待审核 and offers the review buttons. Rejected by
  // EP1 it shows that person's name with the red mark, the reason if there is one, and the button
  // to apply again.
  return (
    <DetailCard title="审批情况" right={<ApprovalProgress isDecided={Boolean(approver)} isRejected={isRejected} />}>
      <EmployeeBox employee={employeeOf(names, applicant)} />
      <View>
        <Txt size={12} color="c6" style={styles.line}>
          申请时间：{applicantTime || '—'}
        </Txt>
        <View style={styles.row}>
          <Txt size={12} color="c6" style={styles.line}>
            审核人：
          </Txt>
          <Txt size={12} color={approver ? 'c3' : 'c9'} numberOfLines={1} style={styles.name}>
            {approver ? employeeOf(names, approver).name || '—' : '待审核'}
          </Txt>
          {approver && <Mark size={14} color={isRejected ? colors.red : colors.primary} style={styles.mark} />}
        </View>
        {isRejected && reason && (
          <Txt size={12} color="c6" style={styles.line}>
            驳回原因：{reason}
          </Txt>
        )}
      </View>
      {isRejected && <Button label="重新申请" busy={writing} onPress={() => take('resubmit')} />}
      {approvalStatus === underReview && <ReviewActions lookId={lookId} isApplicant={applicant === employeeId} />}
    </DetailCard>
  );
}

/**
 * Only `name` may shrink, so a long name is cut short instead of pushing the mark out of the row.
 */
const styles = StyleSheet.create({
  line: { lineHeight: 22 },
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1 },
  mark: { marginLeft: 6 },
});
