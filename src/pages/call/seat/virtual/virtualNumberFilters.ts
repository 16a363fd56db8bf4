import type { HasOne } from '@/api/record/call/seat';
import { among } from '@/components/filter/definitionParts';
import type { FilterDefinition, OptionId } from '@/components/filter/FilterDefinition';

export interface VirtualNumberValues {
  phoneNo?: string;
  belongAddress?: string;
  distributeCompanyFlag?: OptionId[];
  distributeFlag?: OptionId[];
  displayType?: OptionId[];
}

const flagOf = (chosen?: OptionId[]) => chosen?.[0] as HasOne | undefined;

export const virtualNumberFilters: FilterDefinition<'phoneList', VirtualNumberValues> = {
  filter: [
    { label: '分配', key: 'distributeCompanyFlag', ...among([1, '已分配'], [2, '未分配']) },
    { label: '绑定', key: 'distributeFlag', ...among([1, '已绑定'], [2, '未绑定']) },
    { label: '显示', key: 'displayType', ...among([1, '显经纪人'], [2, '显小号']) },
  ],
  formatFilter: (values) => ({
    phoneNo: values.phoneNo || undefined,
    belongAddress: values.belongAddress || undefined,
    distributeCompanyFlag: flagOf(values.distributeCompanyFlag),
    distributeFlag: flagOf(values.distributeFlag),
    displayType: values.displayType?.[0],
  }),
};
