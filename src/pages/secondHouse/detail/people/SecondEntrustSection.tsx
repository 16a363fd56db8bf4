import { DetailCard, SectionGuide } from '@/components/record/detail/DetailCard';
import { PersonBox } from '@/components/record/detail/PersonBox';

/** Who has asked for the listing again. Nothing tells it yet: this is an example. */
export const SecondEntrustSection = () => (
  <DetailCard title="二次委托" beside={<SectionGuide type="secondHouseEntrust" />}>
    <PersonBox hiddenSex info={{ name: '王明' }} facts={['湖东一店', '2024-05-20 10:30:00']} />
  </DetailCard>
);
