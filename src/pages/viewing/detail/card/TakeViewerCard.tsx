import type { TakeLookDetail } from '@/api/record/viewing/takeLook';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { EmployeeBox } from '../EmployeeBox';

/** Who led a viewing. */
export const TakeViewerCard = ({ viewing }: { viewing: TakeLookDetail }) => (
  <DetailCard title="带看人">
    <EmployeeBox employee={viewing.employeeIdInfo} />
  </DetailCard>
);
