import Building2 from 'lucide-react-native/icons/building-2';
import { SampleNote } from '@/components/ui/tag/SampleNote';
import { Tip } from '@/components/ui/tip/Tip';
import { ReportCard } from './figure/ReportCard';
import { StatFigureGrid } from './figure/StatFigureGrid';

/** For the platform's staff; the backend has no figures for it. */
export const SettledCompanyStats = () => (
  <ReportCard Icon={Building2} title="入驻公司统计" right={<Tip message="仅统计有消费的公司" />} head={<SampleNote />}>
    <StatFigureGrid
      figures={[
        { label: '入驻公司数', value: 0 },
        { label: '共计消费(元)', value: 0 },
        { label: '平均消费(元)', value: 0 },
      ]}
    />
  </ReportCard>
);
