import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { PickedEmployee } from '@/api/record/organization/employee';
import { notYet } from '@/components/ui/notYet';
import { colors, spacings } from '@/components/ui/theme';
import { setTempCity } from '@/store/section/tempCity';
import { store } from '@/store/store';
import { useAppInfo } from '@/store/useAppInfo';
import type { DeptChoice } from '../FilterDefinition';
import { FilterSearchInput, type FilterSearchInputProps } from '../FilterSearchInput';
import { CityAreaFilter } from './CityAreaFilter';
import type { DeptFilter } from './FilterItems';
import type { Values } from './filterValues';

export interface FilterTopRowProps {
  searchKey?: string;
  /** Where the search box is: after the city, or in place of the departments. Without it, on a line of its own. */
  searchPosition?: 'city' | 'dept';
  hiddenCity?: boolean;
  hiddenDept?: boolean;
  /** The list can't be filtered by department or employee yet: a choice only shows a toast that says so. */
  deptNotYet?: boolean;
}

interface Chosen {
  DeptFilter?: DeptFilter;
  values: Values;
  change(part: Values): void;
  search: Pick<FilterSearchInputProps, 'handleChange' | 'onEdit'>;
}

/** The first row of the bar: the city, the search box, and whose records are listed. */
export function FilterTopRow({ values, change, searchKey, searchPosition, ...props }: FilterTopRowProps & Chosen) {
  const { hiddenCity, hiddenDept, DeptFilter } = props;
  const isSolo = useAppInfo((info) => info.isSolo);
  const changeCity = ({ codes }: { codes: string | null }) => {
    const cityCode = codes?.split('|')[0];
    store.dispatch(setTempCity(cityCode ? { cityCode, date: dayjs().format('YYYY-MM-DD') } : null));
    change({ codes });
  };
  const changeDept = ({ departmentId, employees }: DeptChoice) => {
    if (props.deptNotYet && (departmentId || employees?.length)) notYet();
    change({ departmentId, employees });
  };
  const search = searchKey && searchPosition && (
    <FilterSearchInput
      small
      hiddenBorder={searchPosition === 'dept'}
      initValue={values[searchKey] as string | undefined}
      {...props.search}
      style={styles.search}
    />
  );
  const staff = DeptFilter && !isSolo && !hiddenDept && searchPosition !== 'dept' && (
    <DeptFilter
      value={values.departmentId as string | undefined}
      empValue={values.employees as PickedEmployee[] | undefined}
      changeValue={changeDept}
    />
  );

  return (
    <View style={styles.row}>
      {!hiddenCity && <CityAreaFilter value={values.codes as string | undefined} changeValue={changeCity} />}
      {!hiddenCity && (search || staff) && <View style={styles.divider} />}
      {search}
      {staff}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: spacings.page,
    borderBottomWidth: 1,
    borderColor: colors.cf6,
  },
  divider: { width: 1, height: 14, backgroundColor: '#e5e5e5' },
  search: { flex: 1 },
});
