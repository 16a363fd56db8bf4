import type { SchoolKind } from '@/api/record/community/aroundPlace';
import { HeaderTabs } from '@/components/ui/screen/HeaderTabs';
import { schoolTypes } from './aroundPlaces';

interface SchoolTabsProps {
  active: SchoolKind;
  change(kind: SchoolKind): void;
}

/** The kinds of schools, in the place of a title. */
export const SchoolTabs = ({ active, change }: SchoolTabsProps) => (
  <HeaderTabs tabs={schoolTypes} activeKey={active} onChange={change} />
);
