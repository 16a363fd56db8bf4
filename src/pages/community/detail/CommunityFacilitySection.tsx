import { DetailCard, SectionGuide } from '@/components/record/detail/DetailCard';
import { HouseFacilities } from '@/components/record/house/detail/HouseFacilities';

export const CommunityFacilitySection = ({ facilities }: { facilities?: string }) => (
  <DetailCard title="小区设施" beside={<SectionGuide type="facilityInfo" />}>
    <HouseFacilities facilities={facilities} />
  </DetailCard>
);
