/*
 * Lets the user pick one company in a popup. The typed text drives the search; the typed name
 * itself is offered as the first row, followed by the companies found. Tapping a row only marks
 * it, and the choice reaches the caller when the right button at the bottom is pressed. Hiding the
 * popup is left to the caller in both cases.
 */
import Building from 'lucide-react-native/icons/building-2';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { EcCompanyOption } from '@/api/record/newHouse/ecSource';
import { FilterSearchInput } from '@/components/filter/FilterSearchInput';
import { Empty } from '@/components/list/Empty';
import { ListPopup } from '@/components/picker/ListPopup';
import { LoadAgain } from '@/components/record/detail/DetailCard';
import { useRecord } from '@/components/record/useRecord';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TagList } from '@/components/ui/tag/TagList';
import { colors, radii, spacings } from '@/components/ui/theme';

interface EcCompanySearchProps {
  visible: boolean;
  /** The caller hides it, after a choice too. */
  onClose(): void;
  /**
   * A typed name arrives with the id 'add' instead of an id from the search, so the caller can
   * tell a new company by it.
   */
  onSelect(company: EcCompanyOption): void;
}

/** Finds an agency among those that are known, or takes the name that was typed for a new one. */
export const EcCompanySearch = ({ visible, ...choice }: EcCompanySearchProps) => (
  <ListPopup visible={visible} title="选择电商公司" onClose={choice.onClose}>
    <Choice {...choice} />
  </ListPopup>
);

/** A component of its own, so that each opening starts without a text. */
function Choice({ onClose, onSelect }: Omit<EcCompanySearchProps, 'visible'>) {
  const [companyName, setCompanyName] = useKeptState('companyName', '');
  // Holds the whole company rather than its id, since the row for a typed name isn't part of the
  // search results and couldn't be looked up there.
  const [chosen, setChosen] = useKeptState<EcCompanyOption | undefined>('chosen', undefined);
  // Without a text there is no fetchName, and so nothing to search for.
  const { data, loading, error, refresh } = useRecord({
    fetchName: companyName ? 'searchCompany' : undefined,
    params: { companyName },
  });
  // Trimming makes a text of mere spaces count as none. The choice must be cleared along with it:
  // the typed row has the id 'add' for any text, so after choosing 'A' and typing 'AB' the row
  // 'AB' would look chosen while confirming would still report 'A'.
  const search = (text: string) => {
    setCompanyName(text.trim());
    setChosen(undefined);
  };
  // Rows are compared by id, which holds for the typed row too, because it is built anew on each
  // render and would not be the same object as the one chosen.
  const row = (company: EcCompanyOption, isNew = false) => (
    <CompanyRow
      key={company.id}
      company={company}
      isNew={isNew}
      isChosen={company.id === chosen?.id}
      onPress={() => setChosen(company)}
    />
  );
  // The spinner takes the place of the list only while there is no data to show. A failed search
  // offers to load again, and the hint that nothing was found is kept for searches without an
  // error. The typed row depends on neither, so a new company can be chosen even when the search
  // fails or finds nothing.
  return (
    <>
      <FilterSearchInput
        initValue={companyName}
        placeholder="请输入公司名称"
        handleChange={search}
        style={styles.search}
      />
      {loading && !data ? (
        <View style={styles.loading}>
          <ActivityIndicator color={colors.primary} />
          <Txt color="c9">加载中...</Txt>
        </View>
      ) : (
        <ScrollView style={styles.list} contentContainerStyle={styles.companies}>
          {companyName !== '' && row({ id: 'add', companyName }, true)}
          {data?.map((company) => row(company))}
          {error !== undefined && !data && <LoadAgain onPress={refresh} />}
          {error === undefined && !data?.length && <Empty tips="未查询到公司信息~" />}
        </ScrollView>
      )}
      <BottomActions disabled={!chosen} onLeft={onClose} onRight={() => chosen && onSelect(chosen)} />
    </>
  );
}

interface CompanyRowProps {
  company: EcCompanyOption;
  /** The user has typed this name, and no company of the search is chosen. */
  isNew: boolean;
  /**
   * A chosen row is also disabled: tapping it again does not undo the choice, which changes by
   * tapping another row or editing the text.
   */
  isChosen: boolean;
  onPress(): void;
}

/**
 * The icon and the tag set the two kinds of row apart: a company from the search has the building
 * and 系统, a typed name has no icon and 新增.
 */
const CompanyRow = ({ company, isNew, isChosen, onPress }: CompanyRowProps) => (
  <Touch
    accessibilityRole="radio"
    aria-checked={isChosen}
    disabled={isChosen}
    style={[styles.company, isChosen && styles.chosen]}
    onPress={onPress}
  >
    {!isNew && <Building size={20} color={colors.primary} />}
    <Txt color={isNew ? 'c6' : 'c3'} style={styles.name}>
      {company.companyName}
    </Txt>
    {isNew ? <TagList small tags={['新增']} /> : <TagList small tint tags={['系统']} />}
  </Touch>
);

/**
 * Each row has a transparent border from the start, so colouring it for the chosen one doesn't
 * shift the layout.
 */
const styles = StyleSheet.create({
  search: { margin: spacings.page, backgroundColor: colors.cf },
  loading: { flex: 1, alignItems: 'center', gap: 10, paddingTop: 60 },
  list: { flex: 1 },
  companies: { gap: 8, paddingHorizontal: spacings.page, paddingBottom: 16 },
  company: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: radii.card,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: colors.cf,
  },
  chosen: { borderColor: colors.primary, backgroundColor: colors.bg3 },
  name: { flex: 1, lineHeight: 20 },
});
