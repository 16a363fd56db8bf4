import { DetailCard, SectionGuide } from '@/components/record/detail/DetailCard';
import { PersonBox } from '@/components/record/detail/PersonBox';

/** Sample content: nothing records yet when an owner entrusts the home to the firm again. */
export const SecondEntrustSection = () => (
  <DetailCard title="二次委托" beside={<SectionGuide type="secondHouseEntrust" />}>
    <PersonBox hiddenSex info={{ name: '示例：王明' }} facts={['湖东一店', '2024-05-20 10:30:00']} />
  </DetailCard>
);
