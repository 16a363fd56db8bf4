/*
 * Lists the entries of companyPages as rows in a card. A press calls the entry's own open with the
 * navigation and a page description that is the same for all rows except for its title, which is
 * the row's label.
 */
import { useNavigation } from '@react-navigation/native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet } from 'react-native';
import { companyPages } from '@/components/record/organization/companyPages';
import { Card } from '@/components/ui/Card';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';

/** Opens the editors of the pages on which a company presents itself. */
export function CompanyAboutMenu({ companyId }: { companyId: string }) {
  const navigation = useNavigation<Navigation>();
  // The request that reads and the one that saves travel together with the company's id, so
  // whichever row is pressed, its editor loads and updates this company. The const assertion keeps
  // the request names as literals instead of plain strings.
  const page = {
    fetchName: 'companyDetail',
    editFetchName: 'updateCompany',
    params: { companyId },
    hiddenSync: true,
  } as const;
  return (
    <Card style={styles.card}>
      {companyPages.map(({ label, icon: Icon, open }) => (
        <Touch key={label} style={styles.row} onPress={() => open(navigation, { ...page, title: label })}>
          <Icon size={18} color={colors.primary} />
          <Txt style={styles.title}>{label}</Txt>
          <ChevronRight size={16} color={colors.caf} />
        </Touch>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: spacings.page, marginTop: spacings.card, paddingVertical: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, height: 46 },
  title: { flex: 1 },
});
