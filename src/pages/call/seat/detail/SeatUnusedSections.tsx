import Link from 'lucide-react-native/icons/link';
import { Empty } from '@/components/list/Empty';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { EditLink } from '@/components/ui/button/EditLink';

/** Seats can't have direct numbers yet. */
export const SeatDidSection = () => (
  <DetailCard title="关联DID" right={<EditLink disabled icon={Link} label="关联" onPress={() => {}} />}>
    <Empty size={60} tips="暂无DID~" />
  </DetailCard>
);

/** Listings have no extensions yet. */
export const SeatSecondHandExtSection = () => (
  <DetailCard title="二手房/租房分机号">
    <Empty size={60} tips="暂无二手房/租房分机号~" />
  </DetailCard>
);
