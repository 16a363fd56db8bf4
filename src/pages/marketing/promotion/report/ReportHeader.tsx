/*
 * Draws the report's title bar with the guide, a button for adding promotion and, for platform
 * staff, a picker of companies. The company itself is the parent's state: the picker reports a
 * choice through changeCompany and gets the new one back as a prop.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { platformCompanyId } from '@/api/appConfig';
import { OptionPicker } from '@/components/picker/OptionPicker';
import { useRecord } from '@/components/record/useRecord';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface Company {
  id: string;
  name: string;
}

interface ReportHeaderProps {
  goBack(): void;
  goAdd(): void;
  /** Only the platform's own staff may look at other companies. */
  isPlatform: boolean;
  company: Company;
  changeCompany(company: Company): void;
}

/**
 * The rest, choice, holds company and changeCompany, which go on to the picker untouched. As the
 * picker is mounted for platform staff alone, other users don't load the list of companies.
 */
export const ReportHeader = ({ goBack, goAdd, isPlatform, ...choice }: ReportHeaderProps) => (
  <Header
    title="推广获客"
    goBack={goBack}
    backgroundColor="transparent"
    textColor={colors.cf}
    right={
      <View style={styles.actions}>
        {isPlatform && <ReportCompanyPicker {...choice} />}
        <LearnGuideButton type="markingReport" size={20} color={colors.cf} />
        <HeaderAction hiddenLabel icon={Plus} label="新增推广" color="cf" onPress={goAdd} />
      </View>
    }
  />
);

function ReportCompanyPicker({ company, changeCompany }: Pick<ReportHeaderProps, 'company' | 'changeCompany'>) {
  // Asked for on mount, as a single page of at most 999 companies.
  const companies = useRecord({ fetchName: 'companyList', params: { validStatus: 0, current: 1, size: 999 } });
  const [picking, setPicking] = useState(false);
  // Set by a choice made here; until then OptionPicker gets no value.
  const [chosenId, setChosenId] = useState<string>();
  const options = (companies.data?.records ?? []).map(({ companyId, name }) => ({ id: companyId, name: name || '—' }));

  const open = () => {
    // Tries again after a failed load, but doesn't ask twice while one is under way. The picker
    // opens at once either way, with no options until the companies arrive.
    if (!companies.data && !companies.loading) companies.refresh();
    setPicking(true);
  };
  const choose = (id?: string) => {
    setPicking(false);
    // Looks up the whole option because the parent needs the name as well as the id. A missing or
    // unknown id just closes the picker.
    const chosen = options.find((option) => option.id === id);
    if (!chosen) return;
    setChosenId(chosen.id);
    changeCompany(chosen);
  };

  // The platform's own company is labelled 平台, whatever its name.
  return (
    <>
      <Touch style={styles.company} onPress={open}>
        <Txt bold color="cf" numberOfLines={1} style={styles.name}>
          {company.id === platformCompanyId ? '平台' : company.name || '—'}
        </Txt>
        <ChevronDown size={14} color={colors.cf} />
      </Touch>
      <OptionPicker
        required
        visible={picking}
        title="选择公司"
        options={options}
        value={chosenId}
        onChange={choose}
        onClose={() => setPicking(false)}
      />
    </>
  );
}

/**
 * With numberOfLines={1}, the width of 100 cuts long names, so the actions beside them keep their
 * room.
 */
const styles = StyleSheet.create({
  actions: { flexDirection: 'row', alignItems: 'center' },
  company: { flexDirection: 'row', alignItems: 'center', gap: 2, height: 44, paddingHorizontal: 8 },
  name: { maxWidth: 100 },
});
