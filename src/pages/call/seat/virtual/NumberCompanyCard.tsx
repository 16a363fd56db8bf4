/*
 * Shows which firm a virtual number is assigned to, or a link to assign it while it has none. The
 * assigning itself is left to the parent, which passes distribute and the number.
 */
import UserPlus from 'lucide-react-native/icons/user-plus';
import type { VirtualNumber } from '@/api/record/call/virtualNumber';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { EditLink } from '@/components/ui/button/EditLink';
import { CompanyHead } from '../part/CompanyHead';
import { companyNameOf } from '../part/companyLabels';
import { PersonLine } from '../part/PersonLine';

interface NumberCompanyCardProps {
  number: Partial<VirtualNumber>;
  distribute(): void;
}

/** The firm that has a virtual number. */
export function NumberCompanyCard({ number, distribute }: NumberCompanyCardProps) {
  // The id decides, not the name, so a firm that comes without a name still counts as assigned.
  if (!number.distributeCompanyId)
    return <DetailCard title="分配公司" right={<EditLink icon={UserPlus} label="立即分配" onPress={distribute} />} />;
  // The line on who assigned the number, and when, appears just where the number names an
  // operator.
  return (
    <DetailCard title="分配公司">
      <CompanyHead name={companyNameOf(number)} note="示例：公司使用时间：2021-12-11 至 2021-12-11" />
      {number.operatorCompanyEmployee && (
        <PersonLine
          person={number.operatorCompanyEmployeeInfo}
          label="分配时间："
          time={number.distributeCompanyStartTime}
        />
      )}
    </DetailCard>
  );
}
