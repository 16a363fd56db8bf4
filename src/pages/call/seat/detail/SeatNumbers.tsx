import Link from 'lucide-react-native/icons/link';
import type { ReactElement, ReactNode } from 'react';
import type { SeatDetail } from '@/api/record/call/seat';
import { Toast } from '@/api/toast';
import { Empty } from '@/components/list/Empty';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { EditLink } from '@/components/ui/button/EditLink';
import { Grid } from '@/components/ui/Grid';

interface SeatNumbersProps {
  title: string;
  kind: '小号' | 'AI小号';
  info: SeatDetail;
  /** A `SeatNumberCard` for each. */
  numbers?: ReactElement[];
  add(): void;
  /** Above the numbers. */
  children?: ReactNode;
}

/** The numbers of one kind that a seat has; it can get some only once an employee uses it. */
export function SeatNumbers({ title, kind, info, numbers, add, children }: SeatNumbersProps) {
  const start = () => {
    if (!info.distributeEmployeeId) Toast.show(`当前坐席未绑定人员，无法关联${kind}`);
    else if (info.distributeCompanyId) add();
  };
  return (
    <DetailCard title={title} right={<EditLink icon={Link} label="关联" onPress={start} />}>
      {children}
      {numbers?.length ? (
        <Grid columns={2} gutter={20} marginB={10} items={numbers} />
      ) : (
        <Empty size={60} tips={`暂无${kind}~`} />
      )}
    </DetailCard>
  );
}
