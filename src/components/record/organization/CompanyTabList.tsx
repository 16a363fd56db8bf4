/*
 * Searches and lists companies, either to open one or, with `selectMode`, to pick from them. The
 * search text lives in `params`, which `useKeptState` holds under the key 'search' and which the
 * list takes as its query. A refresh signal for companies reloads the list through its ref.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CompanyRecord } from '@/api/record/organization/company';
import { Toast } from '@/api/toast';
import { FilterSearchInput } from '@/components/filter/FilterSearchInput';
import { List, type ListHandle } from '@/components/list/List';
import type { SelectMode } from '@/components/list/useSelection';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import type { Navigation } from '@/components/ui/screen/route';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { CompanyCard } from './CompanyCard';

interface CompanyTabListProps {
  /** Only companies that have joined the platform, to choose from. */
  selectMode?: SelectMode;
  onConfirm?(companies: CompanyRecord[]): void;
  onClose?(): void;
}

/** The companies on the platform. */
export function CompanyTabList({ selectMode, onConfirm, onClose }: CompanyTabListProps) {
  const navigation = useNavigation<Navigation>();
  // Undefined outside a picker, and spreading undefined adds nothing, so the same spread serves
  // both modes. In a picker each query has to carry `settleNode: 0`; `setParams` gets a whole new
  // object, which is why it is spread in again with every change of the text.
  const settled = selectMode && ({ settleNode: 0 } as const);
  const [params, setParams] = useKeptState<{ criteria?: string; settleNode?: 0 }>('search', { ...settled });
  const list = useRef<ListHandle<CompanyRecord>>(null);
  // The ref is empty until the list is mounted; a signal that comes before then is ignored.
  useRefreshListener('company', () => list.current?.reload());

  const open = ({ companyId, settleNode }: CompanyRecord) => {
    // Missing, null and 0 all count as finished and open the detail page. With 2 or '2' the
    // company is still being set up, so only the toast appears.
    if (Number(settleNode)) Toast.show('该公司未入驻完成，无法进入详情');
    else navigation.push('CompanyDetail', { id: companyId });
  };

  return (
    <View style={styles.page}>
      <FilterSearchInput
        initValue={params.criteria}
        placeholder="搜索公司名称"
        delay={200}
        handleChange={(text) => setParams({ ...settled, criteria: text || undefined })}
        style={styles.search}
      />
      <List
        ref={list}
        fetchName="companyList"
        idKey="companyId"
        params={params}
        selectMode={selectMode}
        onConfirm={onConfirm}
        onClose={onClose}
        renderItem={(company, _index, _isLast, isSelected) => (
          <CompanyCard
            company={company}
            selected={selectMode && isSelected}
            onPress={() => open(company)}
            continueOnboarding={() =>
              navigation.push('SettleCompany', { id: company.companyId, settleNode: company.settleNode ?? 0 })
            }
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { marginHorizontal: spacings.page, marginTop: spacings.card, backgroundColor: colors.cf },
});
