import { useNavigation } from '@react-navigation/native';
import BookOpen from 'lucide-react-native/icons/book-open';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Flag from 'lucide-react-native/icons/flag';
import Phone from 'lucide-react-native/icons/phone';
import Rocket from 'lucide-react-native/icons/rocket';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { StyleSheet } from 'react-native';
import { Card } from '@/components/ui/Card';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';

/** The pages that a company shows of itself on its sites. */
export function CompanyAboutMenu({ companyId }: { companyId: string }) {
  const { push } = useNavigation<Navigation>();
  const page = {
    fetchName: 'companyDetail',
    editFetchName: 'updateCompany',
    params: { companyId },
    hiddenSync: true,
  } as const;
  const rows = [
    {
      title: '关于我们',
      icon: BookOpen,
      open: (title: string) => push('About', { ...page, title, field: 'aboutContext' }),
    },
    {
      title: '我们的梦想',
      icon: Rocket,
      open: (title: string) => push('About', { ...page, title, field: 'ourdreamContext' }),
    },
    { title: '大事记', icon: Flag, open: (title: string) => push('Events', { ...page, title }) },
    { title: '联系我们', icon: Phone, open: (title: string) => push('ContactUs', { ...page, title }) },
    {
      title: '隐私声明',
      icon: ShieldCheck,
      open: (title: string) => push('About', { ...page, title, field: 'privacyContext' }),
    },
  ];
  return (
    <Card style={styles.card}>
      {rows.map(({ title, icon: Icon, open }) => (
        <Touch key={title} style={styles.row} onPress={() => open(title)}>
          <Icon size={18} color={colors.primary} />
          <Txt style={styles.title}>{title}</Txt>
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
