/*
 * Joins the filter bar, the customer cards and the floating buttons into one list, for a screen as
 * well as for a picker. The route's start conditions and the user's choices go through
 * `useListFilter`, which returns the `params` that `RecordList` loads by and the props of the bar.
 * A tap on a card opens the customer's details, one on its link the follow-ups.
 */
import { useNavigation } from '@react-navigation/native';
import type { CustomerQuery, CustomerRecord } from '@/api/record/customer/customer';
import type { FilterState } from '@/components/filter/FilterDefinition';
import { useListFilter } from '@/components/filter/useListFilter';
import type { Navigation } from '@/components/ui/screen/route';
import { useAppInfo } from '@/store/useAppInfo';
import { RecordList, type RecordListProps } from '../../RecordList';
import { CustomerItem } from '../CustomerItem';
import { CustomerListFloatButtons } from './CustomerListFloatButtons';
import { CustomerProgressFilter } from './CustomerProgressFilter';
import { customerFilters, defaultStatus } from './customerFilters';
import type { CustomerValues } from './formatCustomerFilter';
import { useFoldedFilters } from './useFoldedFilters';

type Conditions = Partial<FilterState<CustomerQuery, CustomerValues>>;

/** What another screen opens the list with: the customers of a house in its city, or conditions of its own. */
export interface CustomerListStart {
  /**
   * Counts only together with `houseName`; either one alone is ignored.
   */
  cityCode?: string;
  houseName?: string;
  /**
   * Takes precedence over `cityCode` and `houseName`.
   */
  conditions?: Conditions;
  /** Starts without a city. */
  hiddenCity?: boolean;
  /** Starts this way whatever was chosen today. */
  impose?: boolean;
}

interface CustomerListProps extends RecordListProps<CustomerRecord, CustomerQuery> {
  route?: { params?: CustomerListStart };
}

/** The fields whose names the backend has to send along for a card to show them (`translateKeys`). */
export const customerKeys = [
  'statusId',
  'intentionKv',
  'topEmployeeId',
  'latestIntentionHouse',
  'mcIntentionBean|cityCode|areaCode|businessCode|houseNo',
];

/** The customers that the user may see, under their filters; in a picker they are chosen. */
export function CustomerList({ route, extraParams, ...props }: CustomerListProps) {
  // Without a route, as in a picker, all of these are undefined and the list starts with the
  // default conditions.
  const { impose, hiddenCity, ...start } = route?.params ?? {};
  // `extraParams` is spread last, so a caller can replace the flag and the sorting, for instance
  // with a `sort` of its own.
  const { params, bar } = useListFilter(customerFilters, {
    type: 'customer',
    base: { intentionFlag: true, sort: 'entrustDate:desc', ...extraParams },
    init: conditionsOf(start),
    impose,
    hiddenCity,
  });
  const navigation = useNavigation<Navigation>();
  const isSolo = useAppInfo((info) => info.isSolo);
  // One state for both sides: `expanded` shows or hides the main and the other filters of the bar
  // together, and the progress filter gets the same object.
  const folding = useFoldedFilters();

  return (
    <RecordList
      {...props}
      fetchName="customerList"
      params={params}
      translateKeys={customerKeys}
      bar={{
        ...bar,
        searchKey: 'fuzzySearch',
        showValue: true,
        hiddenMain: !folding.expanded,
        hiddenOther: !folding.expanded,
        extra: (values, change) => <CustomerProgressFilter {...folding} values={values} change={change} />,
      }}
      changes={{ signal: 'customer', numberKey: 'myCustomerNo' }}
      renderItem={(customer, _index, _isLast, isActive) => (
        <CustomerItem
          info={customer}
          selectMode={props.selectMode}
          isActive={isActive}
          isSolo={isSolo}
          handleAction={(action) =>
            navigation.push(action === 'follow' ? 'CustomerFollows' : 'CustomerDetail', { id: customer.myCustomerNo })
          }
        />
      )}
    >
      <CustomerListFloatButtons cityCode={params.cityCode} />
    </RecordList>
  );
}

/**
 * Given conditions win, then a city with a house name makes a search for that house, and otherwise
 * the defaults of the filters apply. A city code alone therefore yields the defaults, without that
 * city.
 */
function conditionsOf({ conditions, cityCode, houseName }: CustomerListStart): Conditions | undefined {
  if (conditions || !cityCode || !houseName) return conditions ?? customerFilters.init;
  // The conditions are written twice: here in the terms of the bar, with the city under `codes`
  // and the status as a list, and in `formatValue` in the terms of the query, with `cityCode` and
  // a single status. A change to one has to be made in the other.
  const values: CustomerValues = { fuzzySearch: houseName, codes: cityCode, statusId: [defaultStatus] };
  // `initValue` and `originValue` share one object, so neither may be changed in place.
  return {
    formatValue: { fuzzySearch: houseName, cityCode, statusId: defaultStatus },
    initValue: values,
    originValue: values,
  };
}
