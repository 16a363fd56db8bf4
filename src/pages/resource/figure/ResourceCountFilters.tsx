/*
 * Lays out the filter buttons above the counts. The values live in the parent: each button passes
 * its change through `set`, which merges it into the present filters and hands the whole set to
 * `change`. Time goes its own way through `changeTime`. Only the company's name is kept here, and
 * its button appears on the platform alone.
 */
import { useState } from 'react';
import type { CornucopiaQuery } from '@/api/record/resource/leadQuery';
import { CompanyScopeSelect, wholePlatform } from '@/components/filter/statistics/CompanyScopeSelect';
import type { StatTime } from '@/components/filter/statistics/datePresets';
import { StatDateFilter } from '@/components/filter/statistics/StatDateFilter';
import { Grid } from '@/components/ui/Grid';
import { useAppInfo } from '@/store/useAppInfo';
import { OptionFilterButton } from '../OptionFilterButton';

/**
 * Limits the filters to fields of the query, so the parent can spread them into its request
 * without renaming.
 */
export type CountFilters = Pick<
  CornucopiaQuery,
  'companyId' | 'aggsKeyType' | 'trueFlag' | 'relevanceId' | 'houseType'
>;

interface ResourceCountFiltersProps {
  filters: CountFilters;
  change(filters: CountFilters): void;
  time: StatTime;
  changeTime(time: StatTime): void;
}

/**
 * The ids go to the backend as they are. A kind added here must also join `countedKinds` in the
 * parent, or it would be missing from the counts when nothing is chosen.
 */
const kinds = [
  { id: '4-0', name: '资源' },
  { id: '2-0', name: '预约' },
  { id: '1-2', name: '400' },
];
const numbers = [
  { id: '1', name: '实号' },
  { id: '0', name: '虚号' },
];
const states = [
  { id: 'esExistFlag', name: '已转' },
  { id: 'esNotExistFlag', name: '未转' },
];
const houses = [
  { id: '1', name: '小区' },
  { id: '2', name: '新房' },
  { id: '3', name: '二手房' },
];

/**
 * Options have text ids while these query fields take numbers. Undefined is passed on as it is,
 * since `Number` would make NaN of it and a cleared filter would no longer be empty. The id "0"
 * becomes 0, a real choice.
 */
const numberOf = (id?: string) => (id === undefined ? undefined : Number(id));

/** Which leads are counted. */
export function ResourceCountFilters({ filters, change, time, changeTime }: ResourceCountFiltersProps) {
  const isPlatform = useAppInfo((info) => info.isPlatform);
  // The filters hold only the company's id, so the name for the button is remembered separately.
  // It starts as the whole platform.
  const [companyName, setCompanyName] = useState(wholePlatform);
  // An undefined value in `changed` overwrites the old one, which is how a filter is cleared: {
  // trueFlag: 1 } with { trueFlag: undefined } leaves it undefined, and the other filters stay.
  const set = (changed: CountFilters) => change({ ...filters, ...changed });
  // Name and id change together, so the button can't show another company than the one counted.
  const changeCompany = (companyId: string, name: string) => {
    setCompanyName(name);
    set({ companyId });
  };
  return (
    <Grid
      gutter={0}
      items={[
        ...(isPlatform
          ? [<CompanyScopeSelect key="company" isPlatform companyName={companyName} onChange={changeCompany} />]
          : []),
        <OptionFilterButton
          key="kind"
          title="类型"
          options={kinds}
          value={filters.aggsKeyType}
          onChange={(aggsKeyType) => set({ aggsKeyType })}
        />,
        <OptionFilterButton
          key="number"
          title="号码"
          options={numbers}
          value={filters.trueFlag}
          onChange={(id) => set({ trueFlag: numberOf(id) })}
        />,
        <OptionFilterButton
          key="state"
          title="状态"
          options={states}
          value={filters.relevanceId}
          onChange={(relevanceId) => set({ relevanceId })}
        />,
        <OptionFilterButton
          key="house"
          title="房源"
          options={houses}
          value={filters.houseType}
          onChange={(id) => set({ houseType: numberOf(id) })}
        />,
        <StatDateFilter key="time" time={time} onChange={changeTime} />,
      ]}
    />
  );
}
