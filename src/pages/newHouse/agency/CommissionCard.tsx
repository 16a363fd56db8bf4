/*
 * Shows the commission terms of a project as a two-column table with an edit link. The amounts
 * come ready as texts from commissionTexts, the flags pass through yesOrNo, and the free
 * description takes a row without a set width at the end.
 */
import type { CommissionTerms } from '@/api/record/newHouse/commission';
import { InfoList, type InfoRow } from '@/components/list/InfoList';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { EditLink } from '@/components/ui/button/EditLink';
import { reportTypes } from './CommissionEditor';
import { commissionTexts, isOn } from './commissionTerms';

/**
 * Fixes the width first and returns a maker of cells. The label doubles as the key, so no two
 * cells may share one.
 */
const cell = (width: InfoRow['width']) => (label: string, value: InfoRow['value']) => ({
  key: label,
  label,
  value,
  width,
  numberOfLines: 2,
});
/** The left column is wider, since it holds a range of amounts. */
const left = cell('55%');
/**
 * 55% and 45% fill a row exactly, so left and right cells have to alternate in the list.
 */
const right = cell('45%');
const yesOrNo = (flag: CommissionTerms['isHelpPay']) => (isOn(flag) ? '是' : '否');

/** What brokers earn with a project, and on which terms. */
export function CommissionCard({ terms, edit }: { terms: CommissionTerms; edit(): void }) {
  const { forwarding, range, rate } = commissionTexts(terms);
  // The ids are texts, hence String: 2 finds '2' and shows 微信. A missing type becomes 'undefined',
  // matches no id and leaves the value empty.
  const reportType = reportTypes.find(({ id }) => id === String(terms.reportType));
  return (
    <DetailCard title="佣金信息" right={<EditLink onPress={edit} />}>
      <InfoList
        paddingTop={0}
        paddingH={0}
        infos={[
          left('转发佣金', forwarding),
          right('团购费', terms.groupPurchasePrice),
          left('是否全款', yesOrNo(terms.isFullPayment)),
          right('是否签合同', yesOrNo(terms.isSignContract)),
          left('佣金', range),
          right('是否垫佣', yesOrNo(terms.isHelpPay)),
          left('佣金比例', rate),
          right('报备方式', reportType?.name),
          { key: 'describe', label: '佣金表述', value: terms.commissionDescribe, numberOfLines: 10 },
        ]}
      />
    </DetailCard>
  );
}
